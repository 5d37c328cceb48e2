import type { SqliteConnection, SqlValue } from '../../platform/sqlite.ts'
import { allTables } from '../model/allTables.ts'
import { readTableEnd, readTree, type StoredRecord } from '../model/salvage/readCells.ts'
import type { SqlitePages } from '../model/salvage/sqlitePages.ts'

/** A table that could not be read wholly, and the keys of the rows that are missing, where its index still knows. */
export interface DamagedTable {
  readonly name: string
  readonly lostKeys?: readonly string[]
}

/** Where a table or an index begins, and the statement that made it. */
interface SchemaEntry {
  readonly root: number
  readonly sql: string
}

interface Target {
  readonly name: string
  readonly columns: readonly { readonly name: string; readonly type: string; readonly isNeeded: boolean }[]
  insert(record: StoredRecord): void
}

/**
 * Copies every row that can still be read into a new, empty file. It reads the pages themselves: SQLite gives up on a
 * whole table for one bad page. `usual` is the schema of a new library, for what the damaged one has lost of its own.
 */
export function salvageRows(
  pages: SqlitePages,
  usual: SqliteConnection,
  into: SqliteConnection,
): readonly DamagedTable[] {
  const seen = new Set<number>()
  const schema = readSchema(pages, usual, seen)
  // Another program's database.
  if (!schema.has('songs')) return allTables
  const targets = allTables.flatMap(({ name }) => {
    const entry = schema.get(name)
    if (!entry) return []
    const { sql } = usual.get("SELECT sql FROM sqlite_master WHERE type = 'table' AND name = ?", [name])!
    return [{ entry, target: createTarget(into, name, [entry.sql, String(sql)]) }]
  })
  const damaged = targets
    .filter(({ entry, target }) => !readTree(pages, entry.root, seen, target.insert))
    .map(({ target }) => target)
  if (damaged.length) takeStrayPages(pages, seen, damaged)
  keepNumbers(pages, schema, into)
  return damaged.map(({ name }) => ({ name, lostKeys: findLostKeys(pages, schema, into, name) }))
}

function readSchema(pages: SqlitePages, usual: SqliteConnection, seen: Set<number>) {
  const schema = new Map<string, SchemaEntry>()
  for (const { name, rootpage, sql } of usual.all('SELECT name, rootpage, sql FROM sqlite_master'))
    schema.set(String(name), { root: Number(rootpage), sql: String(sql ?? '') })
  const own = new Map<string, SchemaEntry>()
  const isWhole = readTree(pages, 1, seen, ({ values: [, name, , root, sql] }) =>
    own.set(String(name), { root: Number(root), sql: String(sql ?? '') }),
  )
  return isWhole ? own : new Map([...schema, ...own])
}

/** `run` takes the first statement only, whatever the damaged file has made of the text. */
function tryCreate(into: SqliteConnection, name: string, sql: string): boolean {
  try {
    if (/^CREATE TABLE /i.test(sql)) into.run(sql)
    return into.get("SELECT 1 FROM sqlite_master WHERE type = 'table' AND name = ?", [name]) !== undefined
  } catch {
    return false
  }
}

function createTarget(into: SqliteConnection, name: string, statements: readonly string[]): Target {
  statements.some((sql) => tryCreate(into, name, sql))
  const info = into.all('SELECT name, type, "notnull" AS needed, pk FROM pragma_table_info(?)', [name])
  const columns = info.map((column) => ({
    name: String(column.name),
    type: String(column.type).toUpperCase(),
    isNeeded: column.needed === 1,
    // The row's own number stands in its place, and nothing in the field.
    isRowid: column.pk === 1 && String(column.type).toUpperCase() === 'INTEGER',
  }))
  const key = info.find(({ pk }) => pk === 1)?.name
  const isDated = columns.some((column) => column.name === 'updated_at')

  const insertions = new Map<number, string>()
  const statementFor = (length: number) => {
    const names = columns.slice(0, length).map((column) => `"${column.name}"`)
    const marks = names.map(() => '?').join(', ')
    // A row can stand in the file twice, as it is and as it was.
    const newer = isDated
      ? `ON CONFLICT ("${key}") DO UPDATE SET ${names.map((column) => `${column} = excluded.${column}`).join(', ')}
         WHERE excluded.updated_at > "${name}".updated_at`
      : 'ON CONFLICT DO NOTHING'
    const statement = `INSERT INTO "${name}" (${names.join(', ')}) VALUES (${marks}) ${newer}`
    insertions.set(length, statement)
    return statement
  }

  return {
    name,
    columns,
    insert: ({ rowid, values }) => {
      const row = values
        .slice(0, columns.length)
        .map((value, index): SqlValue => (columns[index]!.isRowid ? rowid : value))
      // The end of a long text lay on a page that has lost its content.
      if (row.some((value) => typeof value === 'string' && value.endsWith('\0'))) return
      try {
        into.run(insertions.get(row.length) ?? statementFor(row.length), row)
      } catch {
        // Damage has made of it what the table does not take. Its key counts as lost.
      }
    },
  }
}

/** Rows whose way from the beginning of their table is lost are known by their form. */
function takeStrayPages(pages: SqlitePages, seen: ReadonlySet<number>, damaged: readonly Target[]): void {
  const free = readFreePages(pages)
  for (let number = 2; number <= pages.count; number++) {
    if (seen.has(number) || free.has(number)) continue
    const records = readTableEnd(pages, number)
    const fitting = records[0] ? damaged.filter((target) => fits(target, records[0]!)) : []
    if (fitting.length === 1) records.forEach(fitting[0]!.insert)
  }
}

function fits({ columns }: Target, { values }: StoredRecord): boolean {
  return (
    values.length === columns.length &&
    columns.every(({ type, isNeeded }, index) => {
      const value = values[index]!
      if (value === null) return !isNeeded || type === 'INTEGER'
      return type === 'TEXT' ? typeof value === 'string' : typeof value === 'number'
    })
  )
}

/** What was deleted for good still stands on them. */
function readFreePages(pages: SqlitePages): ReadonlySet<number> {
  const free = new Set<number>()
  const viewOf = (page: Uint8Array) => new DataView(page.buffer, page.byteOffset, page.length)
  const first = pages.page(1)
  let next = first ? viewOf(first).getUint32(32) : 0
  while (next > 0 && next <= pages.count && !free.has(next)) {
    free.add(next)
    const page = pages.page(next)
    if (!page) break
    const view = viewOf(page)
    const count = Math.min(view.getUint32(4), pages.usable / 4 - 2)
    for (let index = 0; index < count; index++) free.add(view.getUint32(8 + index * 4))
    next = view.getUint32(0)
  }
  return free
}

/** A number that was given to a row never comes back, also after the row is gone. */
function keepNumbers(
  pages: SqlitePages,
  schema: ReadonlyMap<string, SchemaEntry>,
  into: SqliteConnection,
): void {
  const last = schema.get('sqlite_sequence')
  if (!last || !into.get("SELECT 1 FROM sqlite_schema WHERE name = 'sqlite_sequence'")) return
  readTree(pages, last.root, new Set(), ({ values: [name = null, number = null] }) => {
    if (!into.run('UPDATE sqlite_sequence SET seq = max(seq, ?) WHERE name = ?', [number, name]))
      into.run('INSERT INTO sqlite_sequence (name, seq) VALUES (?, ?)', [name, number])
  })
}

function findLostKeys(
  pages: SqlitePages,
  schema: ReadonlyMap<string, SchemaEntry>,
  into: SqliteConnection,
  name: string,
): readonly string[] | undefined {
  const index = schema.get(`sqlite_autoindex_${name}_1`)
  const keys: string[] = []
  if (!index || !readTree(pages, index.root, new Set(), ({ values }) => void keys.push(String(values[0]))))
    return undefined
  const { key } = allTables.find((table) => table.name === name)!
  const saved = new Set(into.all(`SELECT "${key.name}" AS key FROM "${name}"`).map((row) => String(row.key)))
  return keys.filter((known) => !saved.has(known))
}
