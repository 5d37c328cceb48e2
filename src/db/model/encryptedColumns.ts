import { looksLikeCiphertext } from './looksLikeCiphertext.ts'
import { syncedTables } from './syncedTables.ts'

/** For each table that has any, the columns that leave this device only encrypted. */
export const encryptedColumns: ReadonlyMap<string, readonly string[]> = new Map(
  syncedTables
    .map(
      (table) =>
        [table.name, table.columns.filter((column) => column.encrypted).map(({ name }) => name)] as const,
    )
    .filter(([, columns]) => columns.length > 0),
)

/** Encrypting such a row again would make it unreadable for good. */
export const rowCarriesCiphertext = (table: string, row: Readonly<Record<string, unknown>>): boolean =>
  (encryptedColumns.get(table) ?? []).some((column) => {
    const value = row[column]
    return typeof value === 'string' && looksLikeCiphertext(value)
  })
