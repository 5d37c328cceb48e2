/*
 * Moves a clock by hand and lets its time jump without a timer for a sleep, to check which gaps
 * count as suspended.
 */
import { expect, test } from 'vitest'
import { createHandClock } from '../../platform/memory/clock.ts'
import { watchSuspensions } from './suspensions.ts'

test('time in which the machine slept is told apart from time in which it worked', () => {
  const clock = createHandClock()
  let slept = 0
  // While the machine sleeps its clock goes on, and no timer fires.
  const { suspendedTimeSince, close } = watchSuspensions({ ...clock, now: () => clock.now() + slept })
  const start = clock.now()

  clock.advance(20_000)
  slept += 59_000
  clock.advance(10_000)
  // The beat comes 59 s late, just under the shortest stall.
  expect(suspendedTimeSince(start)).toBe(0)

  clock.advance(15_000)
  slept += 300_000
  // Asking beats at once: 300 s since the last beat, less the usual 15 s, leaves 285 s.
  expect(suspendedTimeSince(start)).toBeGreaterThanOrEqual(285_000)
  expect(suspendedTimeSince(clock.now() + slept - 100_000)).toBe(100_000)
  clock.advance(60_000)
  expect(suspendedTimeSince(start)).toBeLessThanOrEqual(300_000)
  close()
})
