import type { SqlValue } from '../../platform/sqlite.ts'
import type { ChangesOf, NewRowOf, Table, TableColumn } from '../model/defineTable.ts'
import type { Changes, Db } from './db.ts'

type Values = Readonly<Record<string, unknown>>

/** Values that are absent take their defaults. */
export function insertRow<T extends Table>(db: Db, table: T, row: NewRowOf<T>): void {
  const columns = presentColumns(table, row)
  db.write(touched(table, row), insertSql(table, columns), ...bind(columns, row))
}

/** Inserts the row, or writes the values that are present into the row that has its key. */
export function upsertRow<T extends Table>(db: Db, table: T, row: NewRowOf<T>): void {
  const columns = presentColumns(table, row)
  const updates = columns.map(({ name }) => `"${name}" = excluded."${name}"`).join(', ')
  const sql = `${insertSql(table, columns)} ON CONFLICT ("${table.key.name}") DO UPDATE SET ${updates}`
  db.write(touched(table, row), sql, ...bind(columns, row))
}

/** Absent values stay as they are, `null` clears. Answers whether a row was written. */
export function updateRow<T extends Table>(db: Db, table: T, key: string, changes: ChangesOf<T>): boolean {
  const columns = presentColumns(table, changes)
  if (!columns.length) return false
  const assignments = columns.map(({ name }) => `"${name}" = ?`).join(', ')
  const sql = `UPDATE "${table.name}" SET ${assignments} WHERE "${table.key.name}" = ?`
  return db.write({ [table.name]: [key] }, sql, ...bind(columns, changes), key) > 0
}

const presentColumns = (table: Table, values: Values): TableColumn[] =>
  table.columns.filter(({ field }) => values[field] !== undefined)

function insertSql(table: Table, columns: readonly TableColumn[]): string {
  const names = columns.map(({ name }) => `"${name}"`).join(', ')
  return `INSERT INTO "${table.name}" (${names}) VALUES (${columns.map(() => '?').join(', ')})`
}

const bind = (columns: readonly TableColumn[], values: Values): SqlValue[] =>
  columns.map(({ field }) => {
    const value = values[field]
    return typeof value === 'boolean' ? Number(value) : (value as SqlValue)
  })

function touched(table: Table, row: Values): Changes {
  const key = row[table.key.field]
  return { [table.name]: typeof key === 'string' ? [key] : 'any' }
}
