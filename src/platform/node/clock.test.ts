import { afterEach, expect, test, vi } from 'vitest'
import { nodeClock } from './clock.ts'

afterEach(() => vi.useRealTimers())

test('a monthly timer waits a month', () => {
  vi.useFakeTimers()
  const month = 43_200 * 60_000
  let calls = 0
  const release = nodeClock.every(month, () => calls++)
  vi.advanceTimersByTime(month - 1)
  expect(calls).toBe(0)
  vi.advanceTimersByTime(month + 1)
  expect(calls).toBe(2)
  release()
  vi.advanceTimersByTime(month * 2)
  expect(calls).toBe(2)
})
