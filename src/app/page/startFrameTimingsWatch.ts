/*
 * Listens for the browser's long-animation-frame entries and logs a slow frame with its time split
 * into building and drawing. Slow frames that start within the pause after a reported one are only
 * collected; their number and worst length go out with the next report.
 */
import type { RemoteCore } from '../../bridge/page/core.ts'

const slow = 96
const pause = 2000

/** Chromium's own record of a frame that took long. */
interface FrameEntry extends PerformanceEntry {
  readonly renderStart: number
}

/** Writes down when the window stood still for a moment, at most every two seconds. */
export function startFrameTimingsWatch(log: RemoteCore['app']): void {
  if (!PerformanceObserver.supportedEntryTypes.includes('long-animation-frame')) return
  let lastReport = Number.NEGATIVE_INFINITY
  let suppressed: number[] = []

  const observer = new PerformanceObserver((list) => {
    for (const { startTime, duration, renderStart } of list.getEntries() as FrameEntry[]) {
      if (duration < slow) continue
      if (startTime - lastReport < pause) {
        suppressed.push(duration)
        continue
      }
      // A frame starting at 1000 with duration 300 and renderStart 1180 gives 120 drawn and 180
      // built. A renderStart of 0 means that nothing was rendered, so all of it counts as
      // building.
      const drawn = renderStart ? startTime + duration - renderStart : 0
      const fields = {
        total_ms: Math.trunc(duration),
        build_ms: Math.trunc(duration - drawn),
        raster_ms: Math.trunc(drawn),
        ...(suppressed.length > 0 && {
          suppressed: suppressed.length,
          suppressed_worst_ms: Math.trunc(Math.max(...suppressed)),
        }),
      }
      log.logEssential('perf', 'frame stall', fields).catch(() => {})
      lastReport = startTime
      suppressed = []
    }
  })
  observer.observe({ type: 'long-animation-frame' })
}
