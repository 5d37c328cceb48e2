import type { SqlValue } from '../../platform/sqlite.ts'
import type { SyncedTableName } from '../model/allTables.ts'
import type { EntryRange } from '../model/outboxOwners.ts'
import { type SyncChangeLog, syncChangeLogs } from '../model/tables/syncChangeLogs.ts'
import type { Db } from './db.ts'
import { readRows } from './readRows.ts'

const changes = { sync_change_logs: 'any' } as const

/** What the server has not accepted yet, in the order in which it happened. */
export function unsyncedChangeLogs(db: Db, ranges?: readonly EntryRange[]): SyncChangeLog[] {
  const [condition, values] = unsyncedInRanges(ranges)
  return readRows(db, syncChangeLogs, `WHERE ${condition} ORDER BY changed_at, id`, ...values)
}

export function countUnsyncedInRanges(db: Db, ranges?: readonly EntryRange[]): number {
  const [condition, values] = unsyncedInRanges(ranges)
  return db.get<{ count: number }>(
    `SELECT count(*) AS count FROM sync_change_logs WHERE ${condition}`,
    ...values,
  )!.count
}

/** Gives changes up that were never sent. */
export function deleteUnsyncedInRanges(db: Db, ranges?: readonly EntryRange[]): number {
  const [condition, values] = unsyncedInRanges(ranges)
  return db.write(changes, `DELETE FROM sync_change_logs WHERE ${condition}`, ...values)
}

/** Earlier versions have kept what the server had taken. */
export const purgeSyncedChangeLogs = (db: Db): number =>
  db.write(changes, 'DELETE FROM sync_change_logs WHERE synced_at IS NOT NULL')

/** Gives an entry up that the server will never take, and keeps it where the user can see it and try again. */
export function moveToDeadLetter(db: Db, id: number, reason: string): void {
  db.transaction(() => {
    db.write(
      { sync_dead_letter: 'any' },
      `INSERT INTO sync_dead_letter
         (mutation_id, table_name, record_id, operation, payload, changed_fields, attempts, reason)
       SELECT COALESCE(mutation_id, 'legacy-' || id), table_name, record_id, operation, payload, changed_fields,
         attempts, ? FROM sync_change_logs WHERE id = ?`,
      reason,
      id,
    )
    db.write(changes, 'DELETE FROM sync_change_logs WHERE id = ?', id)
  })
}

/** Belongs before the removal of rows for good: nothing about them is left to send. */
export function forgetChangesOf(db: Db, table: SyncedTableName, ids: readonly string[]): void {
  const rows = 'table_name = ? AND record_id IN (SELECT value FROM json_each(?))'
  const values = [table, JSON.stringify(ids)]
  db.write(changes, `DELETE FROM sync_change_logs WHERE synced_at IS NULL AND ${rows}`, ...values)
  db.write({ sync_dead_letter: 'any' }, `DELETE FROM sync_dead_letter WHERE ${rows}`, ...values)
}

/** Without ranges all unsent entries; an empty list of ranges holds none. */
function unsyncedInRanges(ranges?: readonly EntryRange[]): [condition: string, values: SqlValue[]] {
  if (!ranges) return ['synced_at IS NULL', []]
  const inRanges = ranges.map(({ to }) => (to === undefined ? 'id >= ?' : 'id >= ? AND id < ?')).join(' OR ')
  return [
    `synced_at IS NULL AND (${inRanges || 'FALSE'})`,
    ranges.flatMap(({ from, to }) => (to === undefined ? [from] : [from, to])),
  ]
}
