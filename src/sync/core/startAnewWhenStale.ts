import { readAppMeta, writeAppMeta } from '../../db/core/appMeta.ts'
import { syncedTables } from '../../db/model/allTables.ts'
import { tryParseDateTime } from '../../db/model/tryParseDateTime.ts'
import type { SyncNeeds } from './syncCycle.ts'

const longestPause = 30 * 24 * 60 * 60 * 1000

/**
 * After a month without a sync this device reads everything once more. So does a library of an early version, whose
 * cursors could stand behind rows that it had never read.
 */
export function startAnewWhenStale({ db, clock, log }: SyncNeeds, userId: string): void {
  const last = tryParseDateTime(readAppMeta(db, `last_sync_ts:${userId}`) ?? '')
  const isEarly = !readAppMeta(db, 'sync_rev_cursor_undo_head_seed_v3')
  const isStale = last !== undefined && (isEarly || clock.now() - last > longestPause)
  if (!isEarly && !isStale) return
  db.transaction(() => {
    writeAppMeta(db, 'sync_rev_cursor_undo_head_seed_v3', 'done')
    if (!isStale) return
    for (const { name } of syncedTables()) writeAppMeta(db, `cursor_rev:user:${userId}:${name}`, undefined)
    // The pull may be cut off, and go on tomorrow.
    writeAppMeta(db, `last_sync_ts:${userId}`, undefined)
  })
  if (isStale) log.logBasic('pull', 'stale cursor → full pull')
}
