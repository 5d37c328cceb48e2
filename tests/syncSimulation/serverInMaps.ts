/*
 * Keeps the tables of one account as maps from id to row, and a marker for each row that was
 * removed for good. Inserts, updates and removals all draw from one revision counter, so news are
 * whatever lies above the revision that a reader names. The methods of the server decide whether a
 * write may happen; `insert`, `update` and `remove` then carry it out and keep rows, revisions and
 * markers in step. A row that breaks a rule throws a `Refusal`, which `answerEach` turns into an
 * outcome.
 */
import { type SyncedTableName, syncedTable, syncedTables } from '../../src/db/model/allTables.ts'
import type { ColumnKind } from '../../src/db/model/columns.ts'
import type { ServerRow, ServerValue } from '../../src/db/model/serverRow.ts'
import type {
  News,
  PurgeMarker,
  RemoteRow,
  SyncServer,
  WriteOutcome,
} from '../../src/sync/core/syncServer.ts'
import type { OpenAccount } from './play.ts'

interface StoredRow {
  readonly columns: Readonly<Record<string, ServerValue>>
  readonly revision: number
  /** When each column was changed last. "*" stands for all others. */
  readonly changedAt: Readonly<Record<string, number>>
}

/** What PostgreSQL would say. */
class Refusal extends Error {
  readonly code: string
  readonly constraint: string | undefined
  constructor(code: string, constraint?: string) {
    super(code)
    this.code = code
    this.constraint = constraint
  }
}

/** Who goes with whom. Some are only removed with the other one, and may stand without it. */
const parents: readonly [child: string, column: string, parent: string, isFree?: 'free'][] = [
  ['chord_fingerings', 'chord_id', 'chords'],
  ['song_tags', 'song_id', 'songs'],
  ['song_tags', 'tag_id', 'tags'],
  ['setlist_songs', 'song_id', 'songs'],
  ['setlist_songs', 'setlist_id', 'setlists'],
  ['song_sticky_notes', 'song_id', 'songs'],
  ['setlist_sticky_notes', 'setlist_id', 'setlists'],
  ['setlist_print_layouts', 'id', 'setlists', 'free'],
]

/**
 * A change of these columns leaves no time in `changedAt`, so it cannot win or lose against a
 * later edit by a time of its own.
 */
const unstamped = new Set(['updated_at', 'sync_status', 'version'])

/**
 * The server of one account in plain maps, by the rules of `backend/supabase/migrations`: fast enough for hundreds of
 * thousands of runs. It knows no bands.
 */
export function createServerInMaps(now: () => number, userId: string, rowsOfAnswer = 1000) {
  let revision = 0
  let generation = 1
  // Who raised the generation last, so that the same request, sent again, gets the same answer.
  let lastRepair: string | undefined
  const tables = new Map<string, Map<string, StoredRow>>(syncedTables().map(({ name }) => [name, new Map()]))
  const purges = new Map<string, { readonly table: string; readonly id: string; readonly revision: number }>()
  const kindsOf = new Map<string, ReadonlyMap<string, ColumnKind>>(
    syncedTables().map((table) => [table.name, new Map(table.columns.map(({ name, kind }) => [name, kind]))]),
  )
  // Times are kept in one spelling, because `update` compares them as strings to see whether a
  // column changed.
  const time = () => asStored(new Date(now()).toISOString())

  const remote = ({ columns, revision }: StoredRow) => ({ ...columns, sync_rev: revision }) as RemoteRow
  const byRevision = (rows: Iterable<StoredRow>) =>
    [...rows].sort((a, b) => a.revision - b.revision).map(remote)

  const insert = (table: string, given: ServerRow): StoredRow => {
    const columns: Record<string, ServerValue> = {}
    for (const { name, kind, nullable, defaultSql } of syncedTable(table)!.columns) {
      const value = given[name]
      // Only a column that was left out gets a default. A given null stays null and is refused
      // below if the column forbids it.
      if (value !== undefined) columns[name] = kind === 'time' ? asStored(value) : value
      else if (name === 'owner_id') columns[name] = userId
      else if (name === 'sync_status') columns[name] = 'synced'
      else if (kind === 'time' && !nullable) columns[name] = time()
      else columns[name] = defaultSql === undefined ? null : readDefault(defaultSql, kind)
      if (columns[name] === null && !nullable) throw new Refusal('23502')
    }
    if (table === 'songs') columns.text_marks = given.text_marks ?? null
    // Runs before anything is stored or counted, so a refused row leaves no trace and uses no
    // revision.
    for (const [child, column, parent, isFree] of parents)
      if (child === table && !isFree && !tables.get(parent)!.has(String(columns[column])))
        throw new Refusal('23503', `${table}_${column}_fkey`)
    // A device whose clock is two minutes ahead gets the server's time here; otherwise its row
    // would beat honest edits until the clocks meet.
    const changedAt = { '*': Math.min(Date.parse(String(columns.updated_at)), now()) }
    const row = { columns, changedAt, revision: ++revision }
    tables.get(table)!.set(String(columns.id), row)
    // A row and its marker never stand side by side: `remove` does the opposite.
    purges.delete(`${table} ${columns.id}`)
    return row
  }

  // Stores a new object and takes a new revision, even when no value differs.
  const update = (table: string, row: StoredRow, given: ServerRow, at: number): StoredRow => {
    const columns: Record<string, ServerValue> = { ...row.columns }
    const changedAt: Record<string, number> = { ...row.changedAt }
    for (const [name, value] of Object.entries(given)) {
      columns[name] = kindsOf.get(table)!.get(name) === 'time' ? asStored(value) : value
      // Writing the value that is already there keeps the older time, so it does not hold off
      // another device's edit.
      if (columns[name] !== row.columns[name] && !unstamped.has(name)) changedAt[name] = Math.min(at, now())
    }
    const changed = { columns, changedAt, revision: ++revision }
    tables.get(table)!.set(String(columns.id), changed)
    return changed
  }

  // Removes a row and, after it, those that hang on it, the free ones too. If the counter stands
  // at 10, a song with one tag link leaves markers 11 for the song and 12 for the link. A row that
  // is already gone leaves no second marker.
  const remove = (table: string, id: string): void => {
    if (!tables.get(table)!.delete(id)) return
    purges.set(`${table} ${id}`, { table, id, revision: ++revision })
    for (const [child, column, parent] of parents)
      if (parent === table)
        for (const [childId, { columns }] of tables.get(child)!)
          if (columns[column] === id) remove(child, childId)
  }

  /** One row that is refused leaves the others alone. */
  const answerEach = <Given extends { readonly id?: unknown }>(
    all: readonly Given[],
    write: (each: Given, id: string) => Omit<WriteOutcome, 'id'>,
  ): readonly WriteOutcome[] =>
    all.map((each) => {
      const id = String(each.id)
      try {
        return { id, ...write(each, id) }
      } catch (error) {
        // Other errors are mistakes in the program and must end the run.
        if (!(error instanceof Refusal)) throw error
        return {
          id,
          outcome: 'refused',
          code: error.code,
          ...(error.constraint && { constraint: error.constraint }),
        }
      }
    })

  const server: SyncServer = {
    readNews: async (read) => {
      const found: News['tables'][number][] = []
      let markers: PurgeMarker[] = []
      // One allowance for all lists, used in the order in which they were asked: with 7, five
      // songs leave room for two rows of the next list.
      let left = rowsOfAnswer
      for (const [list, after] of Object.entries(read)) {
        if (left <= 0) break
        const isNew = (row: { readonly revision: number }) => row.revision > after
        if (list === 'sync_purges') {
          markers = [...purges.values()]
            .filter(isNew)
            .sort((a, b) => a.revision - b.revision)
            .slice(0, left)
          left -= markers.length
          continue
        }
        // Sorted before it is cut, so a reader who goes on from the last revision received skips
        // no row.
        const rows = byRevision([...tables.get(list)!.values()].filter(isNew)).slice(0, left)
        left -= rows.length
        // Fingerings bring their chords along, placed before them, even chords that the reader has
        // had. These do not count against the allowance.
        if (list === 'chord_fingerings' && rows.length) {
          const named = new Set(rows.map((row) => row.chord_id))
          found.push({
            table: 'chords',
            rows: byRevision([...tables.get('chords')!.values()]).filter(({ id }) => named.has(id)),
          })
        }
        // Only who edits a text asks for its marks.
        const news = rows.map(({ text_marks: _, ...row }) => row as RemoteRow)
        if (news.length) found.push({ table: list as SyncedTableName, rows: news })
      }
      // An answer that is exactly full counts as incomplete, so the reader has to ask once more.
      return { now: now(), generation, tables: found, purges: markers, isComplete: left > 0 }
    },

    countNews: async (read) =>
      Object.entries(read).reduce((count, [list, after]) => {
        const rows = list === 'sync_purges' ? purges : tables.get(list)!
        return count + [...rows.values()].filter((row) => row.revision > after).length
      }, 0),

    readRows: async (table, column, values) =>
      [...tables.get(table)!.values()]
        .filter(({ columns }) => values.includes(String(columns[column])))
        .map(remote)
        .sort((a, b) => (a.id < b.id ? -1 : 1)),

    readIds: async (table, after, { withDeleted = true } = {}) =>
      [...tables.get(table)!]
        .filter(([id, { columns }]) => id > after && (withDeleted || columns.deleted_at === null))
        .map(([id]) => id)
        .sort()
        .slice(0, rowsOfAnswer),

    insertRows: async (table, rows, readPurges) => {
      // Taken before the batch writes, so all its outcomes carry the same number: the table's
      // highest revision until then, or 0 for an empty table.
      const previous = Math.max(0, ...[...tables.get(table)!.values()].map((row) => row.revision))
      const outcomes = answerEach(rows, (row, id) => {
        const stored = tables.get(table)!.get(id)
        if (stored) return { outcome: 'present', revision: stored.revision }
        // Whoever has not read of the removal may not bring the row back. With a marker at 9, a
        // reader who got to 8 is told "purged", one who got to 9 may insert.
        if ((purges.get(`${table} ${id}`)?.revision ?? 0) > readPurges) return { outcome: 'purged' }
        return { outcome: 'inserted', revision: insert(table, row).revision }
      })
      return outcomes.map((outcome) => ({ ...outcome, previous }))
    },

    changeRows: async (table, changes) =>
      answerEach(changes, ({ fields, changedAt, expectedRevision }, id) => {
        const row = tables.get(table)!.get(id)
        if (!row) return { outcome: 'missing', code: '23502' }
        // With an expected revision the change is taken whole or not at all. Without one, each
        // column is decided by its time.
        if (expectedRevision !== undefined && expectedRevision !== row.revision)
          return { outcome: 'newer', revision: row.revision, previous: row.revision }
        const { id: _, updated_at: __, ...given } = fields
        const at = Math.min(changedAt, now())
        const wins = (name: string) =>
          expectedRevision !== undefined || (row.changedAt[name] ?? row.changedAt['*']!) <= at
        // If the title was changed at 10:05 and the rest at 10:00, a change of 10:02 wins
        // everywhere but in the title. At equal times the newcomer wins.
        const winners = Object.entries(given).filter(([name]) => wins(name))
        const stamped = { ...Object.fromEntries(winners), ...(winners.length && { updated_at: time() }) }
        const changed = update(table, row, stamped, at)
        // A change without fields counts as written. One whose fields all lose is "newer", though
        // the row has a new revision by then.
        const isWritten = winners.length > 0 || Object.keys(given).length === 0
        return {
          outcome: isWritten ? 'written' : 'newer',
          revision: changed.revision,
          previous: row.revision,
        }
      }),

    purgeRow: async (table, id, lastRevision) => {
      const row = tables.get(table)!.get(id)
      // A row that changed after the caller last saw it stays. The answer tells whether the row is
      // gone, so asking again after a success gives true.
      if (row && row.revision <= lastRevision) remove(table, id)
      return !tables.get(table)!.has(id)
    },

    raiseGeneration: async (from, repair) => {
      // From 1, repair "a" makes it 2. The same request again also gets 2, while "b" from 1 comes
      // too late and gets undefined.
      if (generation === from) [generation, lastRepair] = [from + 1, repair]
      return generation === from + 1 && lastRepair === repair ? generation : undefined
    },

    removeFile: async () => {},
  }

  return { userId, server, rows: (table: string) => [...tables.get(table)!.values()].map(remote) }
}

/** Its answers are small, so that news come in several. */
export const openServerInMaps: OpenAccount = async (now) => createServerInMaps(now, 'ann', 7)

/** As PostgREST writes times. */
const asStored = (value: ServerValue): ServerValue =>
  value === null ? null : new Date(String(value)).toISOString().replace(/\.?0*Z$/, '+00:00')

/**
 * Reads a quoted text, with doubled quotes made single, a boolean written as 1, or a plain number;
 * `'it''s'` becomes it's.
 */
function readDefault(sql: string, kind: string): ServerValue {
  if (sql.startsWith("'")) return sql.slice(1, -1).replaceAll("''", "'")
  return kind === 'boolean' ? sql === '1' : Number(sql)
}
