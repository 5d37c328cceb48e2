/*
 * Feeds rows of ended cycles to the notices under a clock set by hand, and checks after which of
 * them the musician is told. One instance serves a whole row, since streaks carry over from cycle
 * to cycle.
 */
import { expect, test } from 'vitest'
import type { SyncFailure } from '../model/syncStatus.ts'
import { createFailureNotices } from './createFailureNotices.ts'

type Cycle = readonly [failure: SyncFailure | null, seconds: number, waiting?: number]

/** Which of the cycles are told about, by their number. */
function told(...cycles: readonly Cycle[]): number[] {
  let seconds = 0
  let isTold = false
  const end = createFailureNotices({
    clock: { steady: () => seconds * 1000 },
    tell: () => {
      isTold = true
    },
  })
  return cycles.flatMap(([failure, at, waiting = 0], index) => {
    seconds = at
    // Cleared before each cycle, so that a notice counts for the cycle that caused it.
    isTold = false
    end({ failure, isAnythingWaiting: () => waiting > 0 })
    return isTold ? [index + 1] : []
  })
}

// In the third row the count is only 2 of 3, but 90 seconds reach the limit of time.
test.each([
  ['the second failure in a row', told(['failed', 0], ['failed', 5], ['failed', 10]), [2, 3]],
  ['the third of a kind that passes', told(['busy', 0], ['busy', 5], ['busy', 10]), [3]],
  ['one that lasts', told(['busy', 0], ['busy', 90]), [2]],
  ['none that was made good', told(['failed', 0], [null, 5], ['failed', 60], ['busy', 61]), []],
  ['being offline once, when changes wait', told(['offline', 0], ['offline', 5, 2], ['offline', 99, 3]), [2]],
  ['the next time without a network', told(['offline', 0, 1], [null, 5], ['offline', 9, 1]), [1, 3]],
])('a musician hears of %s', (_, heard, expected) => expect(heard).toEqual(expected))
