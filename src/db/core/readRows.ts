import type { SqlValue } from '../../platform/sqlite.ts'
import type { RowOf, TableDescriptor } from '../model/defineTable.ts'
import type { Db } from './db.ts'

/** Whole rows of one table. `rest` is what follows the table's name: "WHERE …", "ORDER BY …". */
export function readRows<T extends TableDescriptor>(
  db: Db,
  table: T,
  rest = '',
  ...values: SqlValue[]
): RowOf<T>[] {
  const rows = db.all<Record<string, unknown>>(
    `SELECT ${table.selection} FROM "${table.name}" ${rest}`,
    ...values,
  )
  for (const { field, kind } of table.columns)
    if (kind === 'boolean') for (const row of rows) row[field] = row[field] !== 0
  return rows as RowOf<T>[]
}

export function readRow<T extends TableDescriptor>(
  db: Db,
  table: T,
  rest: string,
  ...values: SqlValue[]
): RowOf<T> | undefined {
  return readRows(db, table, `${rest} LIMIT 1`, ...values)[0]
}
