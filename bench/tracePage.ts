/*
 * Records a Chromium trace over the DevTools protocol while some work runs on a page, and returns
 * the events of the thread that painted it, sorted by start time.
 */
import type { Page } from 'playwright-core'

export interface TraceEvent {
  readonly name: string
  readonly ph: string
  readonly pid: number
  readonly tid: number
  /** In microseconds, as all times here. */
  readonly ts: number
  readonly dur?: number
  readonly tdur?: number
  readonly args: { readonly data?: { readonly type?: string } }
}

/** What the browser does for the page while `work` runs, in order. */
export async function tracePage(page: Page, work: () => Promise<unknown>): Promise<readonly TraceEvent[]> {
  const machine = await page.context().newCDPSession(page)
  const events: TraceEvent[] = []
  machine.on('Tracing.dataCollected', ({ value }) => events.push(...(value as unknown as TraceEvent[])))
  const categories = 'blink.user_timing,devtools.timeline,disabled-by-default-devtools.timeline'
  await machine.send('Tracing.start', { categories, transferMode: 'ReportEvents' })
  await work()
  // The listener is there before the end is requested, so the event can't slip by. The last
  // batches of data arrive before it.
  const complete = new Promise((resolve) => machine.once('Tracing.tracingComplete', resolve))
  await machine.send('Tracing.end')
  await complete
  // `PrePaint` marks the page's main thread, so `work` has to make the page paint at least once.
  const { pid, tid } = events.find(({ name }) => name === 'PrePaint')!
  return events.filter((event) => event.pid === pid && event.tid === tid).sort((a, b) => a.ts - b.ts)
}
