import { type SyncedTableName, syncedTable, syncedTables } from './allTables.ts'
import { looksLikeCiphertext } from './looksLikeCiphertext.ts'

/** The columns that leave this device only encrypted. */
export const encryptedColumns = (table: string): readonly string[] =>
  syncedTable(table)
    ?.columns.filter((column) => column.encrypted)
    .map(({ name }) => name) ?? []

/** Without the key they can be neither sent nor read. */
export const encryptedTables = (): ReadonlySet<SyncedTableName> =>
  new Set(
    syncedTables()
      .map(({ name }) => name)
      .filter((name) => encryptedColumns(name).length > 0),
  )

/** Encrypting such a row again would make it unreadable for good. */
export const rowCarriesCiphertext = (table: string, row: Readonly<Record<string, unknown>>): boolean =>
  encryptedColumns(table).some((column) => {
    const value = row[column]
    return typeof value === 'string' && looksLikeCiphertext(value)
  })
