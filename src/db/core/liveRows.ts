import { computed, type ReadonlySignal } from '@preact/signals-core'
import { noteChangedPlaces } from '../../bridge/model/changedPlaces.ts'
import { keepIdentity } from '../../bridge/model/keepIdentity.ts'
import type { SqliteConnection, SqlValue } from '../../platform/sqlite.ts'
import { allTables } from '../model/allTables.ts'
import { mendRows } from './mendRows.ts'
import type { TableChanges } from './tableChanges.ts'

export interface LiveRowsQuery<Found = unknown, Row = Found> {
  /** The table whose changed rows are read again. */
  readonly table: string
  /** Selects rows with their `id`: each row must depend on its own row of the table only. */
  readonly select: string
  readonly values?: readonly SqlValue[]
  /** Other tables that the rows depend on: after a change there, the whole list is read again. */
  readonly also?: readonly string[]
  /** Makes what the list holds of what was read, which is not kept. Returns `before` when nothing has changed. */
  readonly make?: (found: Found, before: Row | undefined) => Row
}

export type HasId = { readonly id: string }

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
export function createLiveRows<Found extends HasId, Row extends HasId = Found>(
  connection: SqliteConnection,
  changes: TableChanges,
  {
    table,
    select,
    values = [],
    also = [],
    make = (found, before) => keepIdentity(before, found as HasId as Row),
  }: LiveRowsQuery<Found, Row>,
  noteUnreadable: (table: string, row: object) => void,
): LiveRows<Row> {
  const selectChanged = `SELECT * FROM (${select}) WHERE id IN (SELECT value FROM json_each(?))`
  const places = new Map<string, number>()
  let rows: readonly Row[] = []
  let readVersion: number | undefined
  let readOthers = ''

  const declared = allTables.find(({ name }) => name === table)
  const mend = (found: unknown): Found[] =>
    declared ? mendRows(declared, found as Found[], (row) => noteUnreadable(table, row)) : (found as Found[])
  /** `undefined` where all rows are read again. */
  const fewOf = (changed: ReadonlySet<string> | 'any'): ReadonlySet<string> | undefined =>
    changed !== 'any' && changed.size <= Math.max(alwaysFew, rows.length * largestShare) ? changed : undefined
  const read = (few: ReadonlySet<string> | undefined): readonly Found[] =>
    few
      ? mend(connection.all(selectChanged, [...values, JSON.stringify([...few])]))
      : mend(connection.all(select, values))

  /** Leaves the old list when nothing changed. */
  const replaceRows = (fresh: readonly Found[], gone: ReadonlySet<string>): void => {
    const changed = new Set<number>()
    let next = rows as Row[]
    const change = (): Row[] => {
      if (next === rows) next = [...rows]
      return next
    }
    for (const found of fresh) {
      const place = places.get(found.id) ?? next.length
      const row = make(found, next[place])
      if (row === next[place]) continue
      change()[place] = row
      places.set(row.id, place)
      changed.add(place)
    }
    for (const id of gone) {
      const place = places.get(id)
      if (place === undefined) continue
      places.delete(id)
      const last = change().pop()!
      changed.add(next.length).add(place)
      if (last.id === id) continue
      next[place] = last
      places.set(last.id, place)
    }
    if (next === rows) return
    const longest = Math.max(rows.length, next.length)
    noteChangedPlaces(
      rows,
      next,
      [...changed].filter((place) => place < longest),
    )
    rows = next
  }

  /** The last id that was read ahead, and what the table and the others were then. */
  let ahead: { readonly last: string; readonly version: number; readonly others: string } | undefined
  const readPart = (limit: number): boolean => {
    const { last, version, others } = ahead!
    const sql = `SELECT * FROM (${select}) WHERE id > ? ORDER BY id LIMIT ${limit}`
    const found = connection.all(sql, [...values, last])
    ahead = { last: String(found.at(-1)?.id ?? last), version, others }
    replaceRows(mend(found), new Set())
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
    replaceRows(fresh, gone)
    readVersion = version
    readOthers = others
    return rows
  })
  return Object.assign(live, { readAhead })
}
