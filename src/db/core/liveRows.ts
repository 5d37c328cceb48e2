import { computed, type ReadonlySignal } from '@preact/signals-core'
import { sameValue } from '../../bridge/model/keepIdentity.ts'
import type { SqliteConnection, SqlValue } from '../../platform/sqlite.ts'
import { allTables } from '../model/allTables.ts'
import { mendRows } from './mendRows.ts'
import type { TableChanges } from './tableChanges.ts'

export interface LiveRowsQuery {
  /** The table whose changed rows are read again. */
  readonly table: string
  /** Selects rows with their `id`: each row must depend on its own row of the table only. */
  readonly select: string
  readonly values?: readonly SqlValue[]
  /** Other tables that the rows depend on: after a change there, the whole list is read again. */
  readonly also?: readonly string[]
}

export interface LiveRows<Row> extends ReadonlySignal<readonly Row[]> {
  /** Reads the rows before anybody looks, in parts. Whoever looks earlier reads what is missing. */
  readonly readAhead: (pause: () => Promise<void>) => Promise<void>
}

// Reading a larger share of the list one by one costs more than reading all of it.
const largestShare = 0.2
const alwaysFew = 500

// They take a few milliseconds: a window that opens meanwhile asks for one thing after the other.
const rowsOfPart = 500

/**
 * The rows stand in no order, but each keeps its place, so that orders and searches can speak of places. A new row
 * comes at the end; when one goes, the last one takes its place.
 */
export function createLiveRows<Row extends { readonly id: string }>(
  connection: SqliteConnection,
  changes: TableChanges,
  { table, select, values = [], also = [] }: LiveRowsQuery,
  noteUnreadable: (table: string, row: object) => void,
): LiveRows<Row> {
  const selectChanged = `SELECT * FROM (${select}) WHERE id IN (SELECT value FROM json_each(?))`
  const places = new Map<string, number>()
  let rows: readonly Row[] = []
  let readVersion: number | undefined
  let readOthers = ''

  const declared = allTables.find(({ name }) => name === table)
  const mend = (found: unknown): Row[] =>
    declared ? mendRows(declared, found as Row[], (row) => noteUnreadable(table, row)) : (found as Row[])
  /** `undefined` where all rows are read again. */
  const fewOf = (changed: ReadonlySet<string> | 'any'): ReadonlySet<string> | undefined =>
    changed !== 'any' && changed.size <= Math.max(alwaysFew, rows.length * largestShare) ? changed : undefined
  const read = (few: ReadonlySet<string> | undefined): readonly Row[] =>
    few
      ? mend(connection.all(selectChanged, [...values, JSON.stringify([...few])]))
      : mend(connection.all(select, values))

  /** The last id that was read ahead, and what the table and the others were then. */
  let ahead: { readonly last: string; readonly version: number; readonly others: string } | undefined
  const readPart = (limit: number): boolean => {
    const { last, version, others } = ahead!
    const sql = `SELECT * FROM (${select}) WHERE id > ? ORDER BY id LIMIT ${limit}`
    const found = connection.all(sql, [...values, last])
    ahead = { last: String(found.at(-1)?.id ?? last), version, others }
    rows = replaceRows(rows, places, mend(found), new Set())
    return found.length === limit
  }
  const finishReadingAhead = () => {
    readPart(-1)
    readVersion = ahead!.version
    readOthers = ahead!.others
    ahead = undefined
  }

  const readAhead = async (pause: () => Promise<void>): Promise<void> => {
    if (readVersion !== undefined || ahead) return
    const others = also.map((name) => changes.peekVersionOf(name)).join()
    ahead = { last: '', version: changes.peekVersionOf(table), others }
    while (ahead && readPart(rowsOfPart)) await pause()
    if (ahead) finishReadingAhead()
  }

  const live = computed(() => {
    if (ahead) finishReadingAhead()
    const version = changes.versionOf(table)
    const others = also.map((name) => changes.versionOf(name)).join()
    const isKnown = readVersion !== undefined && others === readOthers
    const changed = isKnown ? fewOf(changes.since(table, readVersion!)) : undefined
    const fresh = read(changed)
    const gone = new Set(changed ?? places.keys())
    for (const { id } of fresh) gone.delete(id)
    rows = replaceRows(rows, places, fresh, gone)
    readVersion = version
    readOthers = others
    return rows
  })
  return Object.assign(live, { readAhead })
}

/** Returns the old list when nothing changed. */
function replaceRows<Row extends { readonly id: string }>(
  rows: readonly Row[],
  places: Map<string, number>,
  fresh: readonly Row[],
  gone: ReadonlySet<string>,
): readonly Row[] {
  let next: Row[] | undefined
  for (const row of fresh) {
    const place = places.get(row.id) ?? (next ?? rows).length
    if (sameValue(rows[place], row)) continue
    next ??= [...rows]
    next[place] = row
    places.set(row.id, place)
  }
  for (const id of gone) {
    const place = places.get(id)
    if (place === undefined) continue
    next ??= [...rows]
    places.delete(id)
    const last = next.pop()!
    if (last.id === id) continue
    next[place] = last
    places.set(last.id, place)
  }
  return next ?? rows
}
