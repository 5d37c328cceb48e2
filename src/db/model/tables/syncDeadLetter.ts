/*
 * Keeps the content of a given-up entry together with the reason. `mutationId` may be null in
 * `syncChangeLogs` but not here, so an entry needs one by the time it is moved.
 */
import { integer, orNull, ownNumber, text, timeOfInsert, withDefault } from '../columns.ts'
import { defineTable, type RowOf } from '../defineTable.ts'

/** Entries of the outbox on which the push gave up. */
export const syncDeadLetter = defineTable(
  'sync_dead_letter',
  {
    id: ownNumber,
    mutationId: text,
    targetTable: { ...text, columnName: 'table_name' },
    recordId: text,
    operation: text,
    payload: text,
    changedFields: orNull(text),
    attempts: withDefault(integer, 0),
    reason: text,
    movedAt: timeOfInsert,
  },
  { isOfDevice: true },
)

export interface SyncDeadLetterData extends RowOf<typeof syncDeadLetter> {}
