import { integer, orNull, ownNumber, text, time, timeOfInsert, withDefault } from '../columns.ts'
import { defineTable, type RowOf } from '../defineTable.ts'

/** The outbox: each local change that the server must hear of. */
export const syncChangeLogs = defineTable(
  'sync_change_logs',
  {
    id: ownNumber,
    targetTable: { ...text, columnName: 'table_name' },
    /** "__bulk__" for an entry about many songs, the setlist's id for a new order of its entries. */
    recordId: text,
    operation: text,
    payload: text,
    changedAt: timeOfInsert,
    /** `null` while the server has not accepted the entry. */
    syncedAt: orNull(time),
    /** Column names as a sorted JSON list; `null` means the whole row. */
    changedFields: orNull(text),
    mutationId: orNull(text),
    attempts: withDefault(integer, 0),
    lastError: orNull(text),
    /** "user", or "system" for what the app records on its own. */
    origin: withDefault(text, 'user'),
  },
  { isOfDevice: true },
)

export interface SyncChangeLog extends RowOf<typeof syncChangeLogs> {}
