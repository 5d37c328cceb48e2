import { computed, type ReadonlySignal } from '@preact/signals-core'
import { keepIdentity, sameValue } from '../../bridge/model/keepIdentity.ts'
import type { SqliteConnection, SqlValue } from '../../platform/sqlite.ts'
import { allTables } from '../model/allTables.ts'
import { mendRows } from './mendRows.ts'
import type { TableChanges } from './tableChanges.ts'

export interface LiveRowsQuery<Row> {
  /** The table whose changed rows are read again. */
  readonly table: string
  /** Selects rows with their `id`, without an ORDER BY: each row must depend on its own row of the table only. */
  readonly select: string
  readonly values?: readonly SqlValue[]
  /** Other tables that the rows depend on: after a change there, the whole list is read again. */
  readonly also?: readonly string[]
  /** Two rows are never equal: end with the id. */
  readonly order: (a: Row, b: Row) => number
}

// Reading more changed rows than this one by one costs more than reading the list.
const mostChanges = 500

export function createLiveRows<Row extends { readonly id: string }>(
  connection: SqliteConnection,
  changes: TableChanges,
  { table, select, values = [], also = [], order }: LiveRowsQuery<Row>,
  noteUnreadable: (table: string, row: Row) => void,
): ReadonlySignal<readonly Row[]> {
  const selectChanged = `SELECT * FROM (${select}) WHERE id IN (SELECT value FROM json_each(?))`
  const declared = allTables.find(({ name }) => name === table)
  const read = (sql: string, ...more: SqlValue[]): Row[] => {
    const found = connection.all(sql, [...values, ...more]) as unknown as Row[]
    return declared ? mendRows(declared, found, (row) => noteUnreadable(table, row)) : found
  }
  let rows: readonly Row[] | undefined
  let readVersion = 0
  let readOthers = ''

  return computed(() => {
    const version = changes.versionOf(table)
    const others = also.map((name) => changes.versionOf(name)).join()
    const changed = rows && others === readOthers ? changes.since(table, readVersion) : 'any'
    if (rows && changed !== 'any' && changed.size <= mostChanges) {
      const fresh = read(selectChanged, JSON.stringify([...changed]))
      rows = replaceRows(rows, changed, fresh, order)
    } else {
      rows = keepIdentity(rows, read(select).sort(order))
    }
    readVersion = version
    readOthers = others
    return rows
  })
}

function replaceRows<Row extends { readonly id: string }>(
  rows: readonly Row[],
  changed: ReadonlySet<string>,
  fresh: readonly Row[],
  order: (a: Row, b: Row) => number,
): readonly Row[] {
  const old = new Map<string, Row>()
  const next = rows.filter((row) => {
    if (!changed.has(row.id)) return true
    old.set(row.id, row)
    return false
  })
  if (old.size === fresh.length && fresh.every((row) => sameValue(old.get(row.id), row))) return rows
  for (const row of fresh) {
    const known = old.get(row.id)
    next.splice(placeOf(next, row, order), 0, known && sameValue(known, row) ? known : row)
  }
  return next
}

function placeOf<Row>(rows: readonly Row[], row: Row, order: (a: Row, b: Row) => number): number {
  let low = 0
  let high = rows.length
  while (low < high) {
    const middle = (low + high) >> 1
    if (order(rows[middle]!, row) < 0) low = middle + 1
    else high = middle
  }
  return low
}
