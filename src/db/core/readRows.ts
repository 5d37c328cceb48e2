import type { SqlValue } from '../../platform/sqlite.ts'
import type { RowOf, TableDescriptor } from '../model/defineTable.ts'
import type { Db } from './db.ts'
import { mendRows } from './mendRows.ts'

/** Whole rows of one table. `rest` is what follows the table's name: "WHERE …", "ORDER BY …". */
export function readRows<T extends TableDescriptor>(
  db: Db,
  table: T,
  rest = '',
  ...values: SqlValue[]
): RowOf<T>[] {
  const rows = db.all<RowOf<T>>(`SELECT ${table.selection} FROM "${table.name}" ${rest}`, ...values)
  return mendRows(table, rows, (row) => db.noteUnreadable(table.name, row))
}

export function readRow<T extends TableDescriptor>(
  db: Db,
  table: T,
  rest: string,
  ...values: SqlValue[]
): RowOf<T> | undefined {
  return readRows(db, table, `${rest} LIMIT 1`, ...values)[0]
}
