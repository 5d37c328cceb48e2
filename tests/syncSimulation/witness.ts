import { AsyncLocalStorage } from 'node:async_hooks'
import type { SqliteConnection, SqlValue } from '../../src/platform/sqlite.ts'
import type { DiskListener } from './machine.ts'

/** What musicians write in a run, the parents first. */
export const watchedTables = [
  'songs',
  'tags',
  'song_tags',
  'setlists',
  'setlist_songs',
  'song_sticky_notes',
  'setlist_sticky_notes',
  'display_layouts',
  'print_layouts',
  'setlist_print_layouts',
  'chords',
  'chord_fingerings',
  'fingering_favorites',
  'user_settings',
] as const

export type LocalRow = Readonly<Record<string, SqlValue>>
export type Library = ReadonlyMap<string, ReadonlyMap<string, LocalRow>>

export const readLibrary = (disk: Pick<SqliteConnection, 'all'>): Library =>
  new Map(
    watchedTables.map((table) => [
      table,
      new Map(disk.all(`SELECT * FROM ${table} ORDER BY id`).map((row) => [String(row.id), row])),
    ]),
  )

/** A musician changed a row that she had before her. Without `before` she made it, without `after` she deleted it for good. */
export interface Edit {
  readonly device: string
  readonly table: string
  readonly id: string
  readonly before: LocalRow | undefined
  readonly after: LocalRow | undefined
  /** Columns that she wrote, some with the value that they had. */
  readonly written: ReadonlySet<string>
}

/** A text that could not be merged became a song of its own on this device. */
export interface Copy {
  readonly device: string
  readonly song: string
}

/**
 * Knows who changed what, and what she saw when she did. It compares the library around each transaction of a musician;
 * what the app does on its own stands outside of `act`.
 */
export function createWitness() {
  const musician = new AsyncLocalStorage<boolean>()
  const edits: Edit[] = []
  const copies: Copy[] = []

  const watch = (device: string, disk: () => SqliteConnection) => {
    let seen: Library | undefined
    let lastEntry: SqlValue = 0
    /** Those of a long write, which can still be taken back. */
    let open: Edit[] = []
    let isUnfinished = false
    return {
      begins: () => {
        if (!musician.getStore()) return
        seen = readLibrary(disk())
        lastEntry = disk().get('SELECT max(id) AS id FROM sync_change_logs')!.id ?? 0
      },
      committed: (sql) => {
        if (seen && sql === 'COMMIT') {
          open.push(...editsBetween(device, seen, readLibrary(disk()), columnsSince(disk(), lastEntry)))
          isUnfinished =
            disk().get("SELECT 1 FROM sqlite_schema WHERE name = 'unfinished_write'") !== undefined
        } else if (sql.startsWith('DROP TABLE unfinished_write')) isUnfinished = false
        seen = undefined
        if (!isUnfinished) edits.push(...open.splice(0))
      },
      /** The next process takes back what was not finished. */
      processEnded: () => {
        seen = undefined
        open = []
        isUnfinished = false
      },
    } satisfies DiskListener & { processEnded: () => void }
  }

  return {
    edits: edits as readonly Edit[],
    copies: copies as readonly Copy[],
    watch,
    act: <Result>(work: () => Result) => musician.run(true, work),
    copied: (device: string, song: string) => void copies.push({ device, song }),
  }
}

export type Witness = ReturnType<typeof createWitness>

/** The columns that the outbox names, by row. */
function columnsSince(disk: SqliteConnection, entry: SqlValue): ReadonlyMap<string, ReadonlySet<string>> {
  const columns = new Map<string, Set<string>>()
  const named = disk.all(
    `SELECT table_name || ' ' || coalesce(id.value, record_id) AS row, field.value AS field
     FROM sync_change_logs AS entry, json_each(changed_fields) AS field LEFT JOIN json_each(payload, '$.ids') AS id
     WHERE entry.id > ? AND changed_fields IS NOT NULL`,
    [entry],
  )
  const ordered = disk.all(
    `SELECT table_name || ' ' || id.value AS row, 'position' AS field
     FROM sync_change_logs AS entry, json_each(payload, '$.ordered_ids') AS id
     WHERE entry.id > ? AND operation = 'reorder'`,
    [entry],
  )
  for (const { row, field } of [...named, ...ordered])
    columns.set(String(row), (columns.get(String(row)) ?? new Set()).add(String(field)))
  return columns
}

function editsBetween(
  device: string,
  before: Library,
  after: Library,
  columns: ReadonlyMap<string, ReadonlySet<string>>,
): Edit[] {
  const edits: Edit[] = []
  for (const table of watchedTables) {
    const [old, now] = [before.get(table)!, after.get(table)!]
    for (const [id, row] of now) {
      const written = columns.get(`${table} ${id}`) ?? new Set()
      if (written.size || !isSame(old.get(id), row))
        edits.push({ device, table, id, before: old.get(id), after: row, written })
    }
    for (const [id, row] of old)
      if (!now.has(id)) edits.push({ device, table, id, before: row, after: undefined, written: new Set() })
  }
  return edits
}

function isSame(a: LocalRow | undefined, b: LocalRow): boolean {
  if (!a) return false
  for (const name in b) if (a[name] !== b[name]) return false
  return true
}
