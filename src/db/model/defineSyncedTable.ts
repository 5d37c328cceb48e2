import { integer, orNull, text, time, timeOfInsert, withDefault } from './columns.ts'
import { defineTable, type Fields, type TableDescriptor } from './defineTable.ts'

/**
 * Whose rows the table holds: "account" one account's alone, "band" a band's, whichever member made them, "either" both
 * kinds, "library" rows that carry no owner of their own.
 */
type Ownership = 'account' | 'band' | 'either' | 'library'

export interface Reference {
  readonly column: string
  readonly parent: string
  /** Where the row may be found instead, under the same column. */
  readonly orElse?: string
}

/** How the sync and a restore treat the table. */
export interface SyncedTableRules {
  readonly ownership: Ownership
  /** Which rows leave this device, where it is not all of them: an SQL condition. */
  readonly sentRows?: string
  /** Rows that point to something missing can be found by these. */
  readonly references?: readonly Reference[]
  /** Rows without an owner are no work of the user's: the account that signs in is not asked to take them. */
  readonly isNeverOffered?: true
}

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
  extends TableDescriptor<Name, Declared>,
    SyncedTableRules {}

export function defineSyncedTable<const Name extends string, Own extends Fields>(
  name: Name,
  ownership: Ownership,
  own: Own,
  {
    uniqueKeys,
    ...rules
  }: Omit<SyncedTableRules, 'ownership'> & {
    uniqueKeys?: (keyof (typeof syncedColumns & Own) & string)[][]
  } = {},
): SyncedTable<Name, typeof syncedColumns & Own> {
  return { ...defineTable(name, { ...syncedColumns, ...own }, { uniqueKeys }), ...rules, ownership }
}
