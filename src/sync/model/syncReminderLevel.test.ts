/*
 * Runs a table of cases through the reminder level, each as the expected level, the waiting
 * changes, the days since the last sync and the count at which it was silenced.
 */
import { expect, test } from 'vitest'
import { syncReminderLevel } from './syncReminderLevel.ts'

const day = 24 * 3_600_000
const now = 100 * day

// Silenced at 12, the reminder is back at 12 + 10 = 22 changes, not at 21.
test.each([
  ['hidden', 9, 3, null],
  ['stale', 9, 7, null],
  ['stale', 1, null, null],
  ['soft', 10, 3, null],
  ['soft', 49, 8, null],
  ['strong', 50, 3, null],
  ['hidden', 0, null, null],
  ['hidden', 21, 3, 12],
  ['soft', 22, 3, 12],
  ['hidden', 5, 8, 1],
] as const)(
  '"%s" with %j changes, %j days after the last sync, silenced at %j',
  (level, waiting, days, at) => {
    const lastSuccessAt = days === null ? null : now - days * day
    const status = { waiting, lastSuccessAt, interval: 'off', receivesOnly: false } as const
    expect(syncReminderLevel(status, at, now)).toBe(level)
    expect(syncReminderLevel({ ...status, interval: 'min5' }, at, now)).toBe('hidden')
    expect(syncReminderLevel({ ...status, receivesOnly: true }, at, now)).toBe('hidden')
  },
)
