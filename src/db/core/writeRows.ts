import type { SqlValue } from '../../platform/sqlite.ts'
import type { ChangesOf, ColumnDefinition, NewRowOf, TableDescriptor } from '../model/defineTable.ts'
import type { Changes, Db } from './db.ts'
import { fits } from './mendRows.ts'

type Values = Readonly<Record<string, unknown>>

/** Values that are absent take their defaults. */
export function insertRow<T extends TableDescriptor>(db: Db, table: T, row: NewRowOf<T>): void {
  const { columns, insert } = wordsFor(table, row)
  db.write(touched(table, row[table.key.field]), insert, ...bind(columns, row))
}

/** Inserts the row, or writes the values that are present into the row that has its key. */
export function upsertRow<T extends TableDescriptor>(db: Db, table: T, row: NewRowOf<T>): void {
  const { columns, upsert } = wordsFor(table, row)
  db.write(touched(table, row[table.key.field]), upsert, ...bind(columns, row))
}

/** Absent values stay as they are, `null` clears. Returns whether a row was written. */
export function updateRow<T extends TableDescriptor>(
  db: Db,
  table: T,
  key: string | number,
  changes: ChangesOf<T>,
): boolean {
  const { columns, update } = wordsFor(table, changes)
  return columns.length > 0 && db.write(touched(table, key), update, ...bind(columns, changes), key) > 0
}

/** The statements that write one set of columns. */
interface Words {
  readonly columns: readonly ColumnDefinition[]
  readonly insert: string
  readonly upsert: string
  readonly update: string
}

// Writes repeat a few sets of columns, and making the text anew would cost as much as a tenth of the write.
const knownWords = new WeakMap<TableDescriptor, Map<number, Words>>()

function wordsFor(table: TableDescriptor, values: Values): Words {
  // One bit for each column: no table has more than 31.
  const present = table.columns.reduce(
    (bits, { field }, index) => (values[field] === undefined ? bits : bits | (1 << index)),
    0,
  )
  const ofTable = knownWords.get(table) ?? new Map<number, Words>()
  const words = ofTable.get(present) ?? makeWords(table, values)
  ofTable.set(present, words)
  knownWords.set(table, ofTable)
  return words
}

function makeWords({ name, key, columns: all }: TableDescriptor, values: Values): Words {
  const columns = all.filter(({ field }) => values[field] !== undefined)
  const list = (word: (column: string) => string) =>
    columns.map((column) => word(`"${column.name}"`)).join(', ')
  const insert = `INSERT INTO "${name}" (${list((column) => column)}) VALUES (${list(() => '?')})`
  return {
    columns,
    insert,
    upsert: `${insert} ON CONFLICT ("${key.name}") DO UPDATE SET ${list((column) => `${column} = excluded.${column}`)}`,
    update: `UPDATE "${name}" SET ${list((column) => `${column} = ?`)} WHERE "${key.name}" = ?`,
  }
}

const bind = (columns: readonly ColumnDefinition[], values: Values): SqlValue[] =>
  columns.map((column) => {
    const value = values[column.field]
    // SQLite would keep it, and every list that reads it would have to cope.
    if (value !== null && !fits(column, value)) throw new WrongValueError(column, value)
    return typeof value === 'boolean' ? Number(value) : (value as SqlValue)
  })

class WrongValueError extends TypeError {
  override name = 'WrongValueError'
  constructor({ field, kind }: ColumnDefinition, value: unknown) {
    super(`"${field}" takes a value of the kind ${kind}, not ${JSON.stringify(value)}`)
  }
}

const touched = (table: TableDescriptor, key: unknown): Changes => ({
  [table.name]: typeof key === 'string' ? [key] : 'any',
})
