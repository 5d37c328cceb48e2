import type { AnySyncedTable } from '../model/allTables.ts'
import { changedFieldsOfPayload } from '../model/changedFieldsOfPayload.ts'
import { changePayload } from '../model/changePayload.ts'
import type { ChangesOf, NewRowOf } from '../model/defineTable.ts'
import { unixSeconds } from '../model/unixSeconds.ts'
import { insertRow, updateRow } from './writeRows.ts'
import {
  type ChangeLogEntry,
  recordChangeLogEntry,
  type SyncedWriteNeeds,
  writeRowWithChangeLog,
} from './writeRowWithChangeLog.ts'

// The usual writes of a synced row: stamped with the time, marked as pending and recorded for the server.

export function insertSyncedRow<T extends AnySyncedTable>(
  needs: SyncedWriteNeeds,
  table: T,
  row: NewRowOf<T> & { readonly id: string },
): void {
  const now = unixSeconds(needs.clock)
  const payload = changePayload(table, row)
  writeRowWithChangeLog(needs, { table: table.name, recordId: row.id, operation: 'insert', payload }, () =>
    insertRow(needs.db, table, { createdAt: now, updatedAt: now, ...row, syncStatus: 'pending' }),
  )
}

/** Returns whether it wrote anything: not without such a row, and not without changes. */
export function updateSyncedRow<T extends AnySyncedTable>(
  needs: SyncedWriteNeeds,
  table: T,
  id: string,
  changes: ChangesOf<T>,
): boolean {
  const payload = { id, ...changePayload(table, changes) }
  const changedFields = changedFieldsOfPayload(payload)
  // An entry without fields would send the whole row, over what other devices have written since.
  if (!changedFields.length) return false
  return change(needs, table, changes, {
    table: table.name,
    recordId: id,
    operation: 'update',
    payload,
    changedFields,
  })
}

/** The row stays, marked as deleted. A row of a band names "deleted_at" as its changed field. */
export function deleteSyncedRow(
  needs: SyncedWriteNeeds,
  table: AnySyncedTable,
  id: string,
  changedFields?: readonly 'deleted_at'[],
): boolean {
  return change(
    needs,
    table,
    { deletedAt: unixSeconds(needs.clock) },
    {
      table: table.name,
      recordId: id,
      operation: 'delete',
      payload: { id },
      changedFields,
    },
  )
}

function change(
  needs: SyncedWriteNeeds,
  table: AnySyncedTable,
  changes: ChangesOf<AnySyncedTable>,
  entry: ChangeLogEntry,
): boolean {
  return needs.db.transaction(() => {
    const stamped = { ...changes, updatedAt: unixSeconds(needs.clock), syncStatus: 'pending' }
    const written = updateRow(needs.db, table, entry.recordId, stamped)
    if (written) recordChangeLogEntry(needs, entry)
    return written
  })
}
