import type { Clock } from '../../platform/clock.ts'
import type { Random } from '../../platform/random.ts'
import type { SyncedTableName } from '../model/allTables.ts'
import { syncChangeLogs } from '../model/tables/syncChangeLogs.ts'
import { unixSeconds } from '../model/unixSeconds.ts'
import type { Db } from './db.ts'
import { insertRow } from './writeRows.ts'

/** What every write of a synced row needs. */
export interface SyncedWriteNeeds {
  readonly db: Db
  readonly clock: Pick<Clock, 'now'>
  readonly random: Pick<Random, 'uuid'>
}

export interface ChangeLogEntry {
  readonly table: SyncedTableName
  /** The row's id, "__bulk__" for a change of many songs, the setlist's id for "reorder". */
  readonly recordId: string
  readonly operation: 'insert' | 'update' | 'upsert' | 'delete' | 'hard_delete' | 'reorder' | `bulk_${string}`
  /** By column name, as `toServerRow` gives it. */
  readonly payload: Readonly<Record<string, unknown>>
  /** Names of columns; none means that the whole row is sent. */
  readonly changedFields?: Iterable<string>
  /** "system" for what the app does on its own. */
  readonly origin?: 'user' | 'system'
}

/**
 * Writes a row of a synced table and records it for the server, both or neither. The write itself sets the row's
 * `syncStatus` to "pending".
 */
export function writeRowWithChangeLog<Result>(
  needs: SyncedWriteNeeds,
  entry: ChangeLogEntry,
  write: () => Result,
): Result {
  return needs.db.transaction(() => {
    const result = write()
    recordChangeLogEntry(needs, entry)
    return result
  })
}

/** Belongs into the transaction that writes the row: an entry without its change would send what never was. */
export function recordChangeLogEntry({ db, clock, random }: SyncedWriteNeeds, entry: ChangeLogEntry): void {
  const changedFields = [...(entry.changedFields ?? [])].sort()
  insertRow(db, syncChangeLogs, {
    targetTable: entry.table,
    recordId: entry.recordId,
    operation: entry.operation,
    payload: JSON.stringify(entry.payload),
    changedAt: unixSeconds(clock),
    changedFields: changedFields.length ? JSON.stringify(changedFields) : undefined,
    mutationId: random.uuid(),
    origin: entry.origin,
  })
}
