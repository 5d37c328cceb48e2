import { readAppMeta, writeAppMeta } from '../../db/core/appMeta.ts'
import type { Db } from '../../db/core/db.ts'
import type { SyncChangeLog } from '../../db/model/tables/syncChangeLogs.ts'
import type { SyncCycle, SyncNeeds } from './syncCycle.ts'

// The newest change of a column wins, so changes need times that all devices agree on. The own clock can be wrong by
// hours, and even a right one can't tell that somebody saw a value before she replaced it.

/** What was written after the entry is later than the time, in milliseconds by the server's clock. */
type Moment = readonly [entry: number, time: number]

const keyOf = (userId: string) => `sync_times:user:${userId}` as const

const readMoments = (db: Db, userId: string): readonly Moment[] =>
  JSON.parse(readAppMeta(db, keyOf(userId)) ?? '[]')

export const newestEntry = (db: Db): number =>
  db.get<{ seq: number }>("SELECT seq FROM sqlite_sequence WHERE name = 'sync_change_logs'")?.seq ?? 0

/**
 * Belongs into each transaction that writes what others have changed until then: what is edited from now on counts as
 * later than all of it.
 */
export function noteServerTime(db: Db, userId: string, time: number, entry = newestEntry(db)): void {
  const moments = readMoments(db, userId)
  if (moments.some(([before, known]) => before <= entry && known >= time)) return
  const oldest = db.get<{ id: number }>(
    'SELECT id FROM sync_change_logs WHERE synced_at IS NULL ORDER BY id LIMIT 1',
  )
  const kept = [
    ...moments.filter(([before]) => before < entry),
    [entry, time] as const,
    ...moments.filter(([before, known]) => before > entry && known > time),
  ]
  // Only the last of those before all entries that wait still says something.
  const first = kept.findLastIndex(([before]) => before < (oldest?.id ?? Number.POSITIVE_INFINITY))
  writeAppMeta(db, keyOf(userId), JSON.stringify(kept.slice(Math.max(0, first))))
}

/** When entries of the outbox were written, by the server's clock. */
export function createEntryTimes({ db, clock }: SyncNeeds, { userId, clockOffset }: SyncCycle) {
  const moments = readMoments(db, userId)
  return ({ id, changedAt }: Pick<SyncChangeLog, 'id' | 'changedAt'>): number => {
    const seen = moments.findLast(([before]) => before < id)?.[1] ?? 0
    return Math.max(seen, Math.min(changedAt * 1000, clock.now()) + clockOffset)
  }
}
