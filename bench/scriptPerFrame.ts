import type { Page } from 'playwright-core'

type TraceEvent = {
  readonly name: string
  readonly ph: string
  readonly pid: number
  readonly tid: number
  readonly ts: number
  readonly dur?: number
  readonly tdur?: number
}

const script = new Set(['EventDispatch', 'FireAnimationFrame', 'FunctionCall', 'RunMicrotasks', 'TimerFire'])

/** Processor time of the page's scripts in milliseconds, from the shortest frame to the longest, while `work` runs. */
export async function scriptPerFrame(page: Page, work: () => Promise<unknown>): Promise<readonly number[]> {
  const machine = await page.context().newCDPSession(page)
  const events: TraceEvent[] = []
  machine.on('Tracing.dataCollected', ({ value }) => events.push(...(value as unknown as TraceEvent[])))
  const categories = 'devtools.timeline,disabled-by-default-devtools.timeline'
  await machine.send('Tracing.start', { categories, transferMode: 'ReportEvents' })
  await work()
  const complete = new Promise((resolve) => machine.once('Tracing.tracingComplete', resolve))
  await machine.send('Tracing.end')
  await complete
  return framesOf(events)
}

function framesOf(events: readonly TraceEvent[]): number[] {
  const { pid, tid } = events.find(({ name }) => name === 'PrePaint')!
  const page = events.filter((event) => event.pid === pid && event.tid === tid).sort((a, b) => a.ts - b.ts)
  const frames = [0]
  let outerEnd = 0
  for (const { name, ph, ts, dur = 0, tdur = dur } of page) {
    if (name === 'PrePaint') frames.push(0)
    if (ph !== 'X' || !script.has(name) || ts < outerEnd) continue
    outerEnd = ts + dur
    frames[frames.length - 1]! += tdur / 1000
  }
  return frames.sort((a, b) => a - b)
}
