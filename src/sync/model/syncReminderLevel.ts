import type { SyncStatus } from './syncStatus.ts'

/** "stale": few changes wait, but for long. */
export type SyncReminderLevel = 'hidden' | 'stale' | 'soft' | 'strong'

const week = 7 * 24 * 3_600_000
const many = 10
const veryMany = 50

type Known = Pick<SyncStatus, 'interval' | 'lastSuccessAt' | 'receivesOnly' | 'waiting'>

/**
 * How much to remind whoever syncs by hand that her changes exist only on this device. `silencedAt`: so many were
 * waiting when she last did not want to hear of it.
 */
export function syncReminderLevel(status: Known, silencedAt: number | null, now: number): SyncReminderLevel {
  const { interval, lastSuccessAt, receivesOnly, waiting } = status
  const isByHand = interval === 'off' || interval === 'offNeverAsk'
  if (!isByHand || receivesOnly || waiting === 0) return 'hidden'
  const isStale = lastSuccessAt === null || now - lastSuccessAt >= week
  if (waiting < many && !isStale) return 'hidden'
  if (silencedAt !== null && waiting < silencedAt + many) return 'hidden'
  if (waiting >= veryMany) return 'strong'
  return waiting >= many ? 'soft' : 'stale'
}
