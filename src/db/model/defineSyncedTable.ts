import { integer, orNull, text, time, timeOfInsert, withDefault } from './columns.ts'
import { defineTable, type Fields, type TableDescriptor } from './defineTable.ts'

/**
 * Whose rows the table holds: "account" one account's alone, "band" also those of other members of the user's
 * bands, "library" rows that carry no owner of their own.
 */
type Ownership = 'account' | 'band' | 'library'

const syncedColumns = {
  createdAt: timeOfInsert,
  updatedAt: timeOfInsert,
  /** A deleted row stays, so that other devices hear of it. */
  deletedAt: orNull(time),
  /** `null` until an account takes the row. */
  ownerId: orNull(text),
  /** "local" is not queued, "pending" waits for the server, "synced" agrees with it. */
  syncStatus: withDefault(text, 'local'),
  version: withDefault(integer, 1),
  id: text,
}

export interface SyncedTable<Name extends string = string, Declared extends Fields = typeof syncedColumns>
  extends TableDescriptor<Name, Declared> {
  readonly ownership: Ownership
}

export function defineSyncedTable<const Name extends string, Own extends Fields>(
  name: Name,
  ownership: Ownership,
  own: Own,
  { uniqueKeys }: { uniqueKeys?: (keyof (typeof syncedColumns & Own) & string)[][] } = {},
): SyncedTable<Name, typeof syncedColumns & Own> {
  return { ...defineTable(name, { ...syncedColumns, ...own }, { uniqueKeys }), ownership }
}
