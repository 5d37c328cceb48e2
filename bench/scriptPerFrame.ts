import type { Page } from 'playwright-core'
import { tracePage } from './tracePage.ts'

const script = new Set(['EventDispatch', 'FireAnimationFrame', 'FunctionCall', 'RunMicrotasks', 'TimerFire'])

/** Processor time of the page's scripts in milliseconds, from the shortest frame to the longest, while `work` runs. */
export async function scriptPerFrame(page: Page, work: () => Promise<unknown>): Promise<readonly number[]> {
  const frames = [0]
  let outerEnd = 0
  for (const { name, ph, ts, dur = 0, tdur = dur } of await tracePage(page, work)) {
    if (name === 'PrePaint') frames.push(0)
    if (ph !== 'X' || !script.has(name) || ts < outerEnd) continue
    outerEnd = ts + dur
    frames[frames.length - 1]! += tdur / 1000
  }
  return frames.sort((a, b) => a - b)
}
