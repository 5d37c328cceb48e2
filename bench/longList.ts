import { serveGallery } from '../gallery/serveGallery.ts'
import type { Figure } from './figure.ts'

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

/** 10,000 rows scrolled from end to end in nine seconds: how long does each frame spend in scripts? */
export async function longList(): Promise<Figure[]> {
  const gallery = await serveGallery()
  const page = await gallery.browser.newPage({ viewport: { width: 600, height: 700 } })
  await page.goto(gallery.addressOf('LongList'))
  await page.locator('[data-index]').first().waitFor()

  const machine = await page.context().newCDPSession(page)
  const events: TraceEvent[] = []
  machine.on('Tracing.dataCollected', ({ value }) => events.push(...(value as unknown as TraceEvent[])))
  const categories = 'devtools.timeline,disabled-by-default-devtools.timeline'
  await machine.send('Tracing.start', { categories, transferMode: 'ReportEvents' })
  await machine.send('Input.synthesizeScrollGesture', { x: 200, y: 400, yDistance: -530_000, speed: 60_000 })
  const complete = new Promise((resolve) => machine.once('Tracing.tracingComplete', resolve))
  await machine.send('Tracing.end')
  await complete
  await gallery.close()

  const frames = scriptPerFrame(events)
  const comparedTo = 'the time of a frame at 60 Hz, 16.7 ms'
  return [
    { name: 'script in a usual frame', value: frames[frames.length >> 1]!, unit: 'ms', comparedTo },
    { name: 'script in the longest frame', value: frames.at(-1)!, unit: 'ms', comparedTo, limit: 16.7 },
  ]
}

/** Processor time of the page's scripts in milliseconds, from the shortest frame to the longest. */
function scriptPerFrame(events: readonly TraceEvent[]): number[] {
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
