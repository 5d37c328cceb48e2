import type { E2eeKeyring } from '../../account/core/e2eeKeyring.ts'
import type { Db } from '../../db/core/db.ts'
import { readRows } from '../../db/core/readRows.ts'
import type { AnySyncedTable } from '../../db/model/allTables.ts'
import { encryptedColumns } from '../../db/model/encryptedColumns.ts'
import { type ServerRow, toServerRow } from '../../db/model/serverRow.ts'

/**
 * Rows as the account sends them, by their ids, without those that stay on this device. Their encrypted columns are
 * still open.
 */
export function readOutboundRows(
  db: Db,
  table: AnySyncedTable,
  ids: readonly string[],
): ReadonlyMap<string, ServerRow> {
  const condition = `WHERE id IN (SELECT value FROM json_each(?)) AND ${table.sentRows ?? 'TRUE'}`
  const rows = readRows(db, table, condition, JSON.stringify(ids))
  return new Map(rows.map((row) => [row.id, { ...toServerRow(table, row), sync_status: 'synced' }]))
}

/** Closes the columns that leave this device only encrypted. */
export async function closeColumns(
  keyring: E2eeKeyring | undefined,
  table: string,
  row: ServerRow,
): Promise<ServerRow> {
  const columns = encryptedColumns(table).filter((column) => typeof row[column] === 'string')
  if (!columns.length) return row
  if (!keyring) throw new Error(`Without a key, nothing of "${table}" leaves this device`)
  const closed = await Promise.all(
    columns.map(async (column) => [column, await keyring.encryptColumnValue(String(row[column]))] as const),
  )
  return { ...row, ...Object.fromEntries(closed) }
}
