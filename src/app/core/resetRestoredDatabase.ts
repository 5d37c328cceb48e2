/*
 * Cuts a library's ties to the device it came from, inside one transaction. The reset first learns
 * which tables and columns exist, then empties the device's own tables, notes the ids of pending
 * rows without an owner, turns pending rows into local ones and clears device-bound keys from
 * app_meta. The noted ids are merged into a JSON value in app_meta, and the counts of all this go
 * back to the caller for its log.
 */
import { NewerLibraryError, schemaVersion, versionOf } from '../../db/core/migrateLocalDatabase.ts'
import { allTables, syncedTables } from '../../db/model/allTables.ts'
import { deviceBoundMetaKeys } from '../../db/model/metaKey.ts'
import type { Sqlite, SqliteConnection } from '../../platform/sqlite.ts'

const parkedKey = 'restored_library_rows'

/** Row ids by table. */
type ParkedRows = ReadonlyMap<string, ReadonlySet<string>>

/** Makes a library from another device one of this device's own, or changes nothing. The library may be of any age. */
export function resetRestoredDatabase(sqlite: Sqlite, path: string) {
  const connection = sqlite.open(path)
  try {
    // Checked before BEGIN, so a library of a newer schema is left untouched; an equal or older
    // version goes on.
    if (versionOf(connection) > schemaVersion) throw new NewerLibraryError()
    connection.exec('BEGIN')
    const counts = reset(connection)
    connection.exec('COMMIT')
    return counts
  } finally {
    // Closing an open transaction rolls it back.
    connection.close()
  }
}

function reset(connection: SqliteConnection) {
  // An older library may lack tables or columns, and a statement naming a missing one would throw
  // and undo the whole reset. So the steps below ask this map first.
  const columns = new Map<string, ReadonlySet<string>>()
  for (const { name } of connection.all(
    "SELECT name FROM sqlite_master WHERE type = 'table' AND name NOT LIKE 'sqlite\\_%' ESCAPE '\\'",
  )) {
    const info = connection.all('SELECT name FROM pragma_table_info(?)', [name!])
    columns.set(String(name), new Set(info.map((column) => String(column.name))))
  }
  const has = (table: string, ...names: string[]) => names.every((name) => columns.get(table)?.has(name))

  // What the old device had waiting for the server.
  const dropped = new Map(
    allTables
      .filter(({ name, isOfDevice }) => isOfDevice && columns.has(name))
      .map(({ name }) => [name, connection.run(`DELETE FROM "${name}"`)]),
  )
  const parked = new Map<string, ReadonlySet<string>>()
  // Where rows can belong to nobody yet, and be offered to the account that signs in.
  const offered = syncedTables().filter(
    ({ ownership, isNeverOffered }) => ownership !== 'band' && !isNeverOffered,
  )
  // This has to run before the update below, which turns 'pending' into 'local' and would leave
  // nothing to find. Deleted rows are left out where the table can tell.
  for (const { name: table } of offered.filter(({ name }) => has(name, 'id', 'owner_id', 'sync_status'))) {
    const present = has(table, 'deleted_at') ? 'AND deleted_at IS NULL' : ''
    const rows = connection.all(
      `SELECT id FROM "${table}" WHERE sync_status = 'pending' AND owner_id IS NULL ${present}`,
    )
    if (rows.length > 0) parked.set(table, new Set(rows.map(({ id }) => String(id))))
  }
  let pendingToLocal = 0
  // Covers every table with a sync_status, also rows that have an owner or are deleted and so were
  // not parked. The names come from the file itself, hence the doubled quotes.
  for (const table of [...columns.keys()].filter((table) => has(table, 'sync_status')))
    pendingToLocal += connection.run(
      `UPDATE "${table.replaceAll('"', '""')}" SET sync_status = 'local' WHERE sync_status = 'pending'`,
    )

  let metaRemoved = 0
  if (columns.has('app_meta')) {
    const marks = deviceBoundMetaKeys.map(() => '?').join(', ')
    metaRemoved = connection.run(`DELETE FROM app_meta WHERE key IN (${marks})`, deviceBoundMetaKeys)
    if (parked.size > 0) addParkedRows(connection, parked)
  }
  return {
    outbox_dropped: dropped.get('sync_change_logs') ?? 0,
    dead_letters_dropped: dropped.get('sync_dead_letter') ?? 0,
    pending_to_local: pendingToLocal,
    library_rows_parked: [...parked.values()].reduce((sum, ids) => sum + ids.size, 0),
    meta_removed: metaRemoved,
  }
}

function addParkedRows(connection: SqliteConnection, added: ParkedRows): void {
  const stored = connection.get('SELECT value FROM app_meta WHERE key = ?', [parkedKey])?.value
  const rows = new Map(decodeRestoredLibraryRows(stored))
  // Ids parked earlier stay, and the set drops duplicates: stored songs ["c"] and added ["b","a"]
  // become ["a","b","c"] once sorted.
  for (const [table, ids] of added) rows.set(table, new Set([...(rows.get(table) ?? []), ...ids]))
  const sorted = [...rows]
    .sort(([a], [b]) => (a < b ? -1 : 1))
    .map(([table, ids]) => [table, [...ids].sort()])
  connection.run('INSERT OR REPLACE INTO app_meta (key, value) VALUES (?, ?)', [
    parkedKey,
    JSON.stringify(Object.fromEntries(sorted)),
  ])
}

/** Reads what `app_meta` keeps; what is damaged counts as nothing. */
function decodeRestoredLibraryRows(stored: unknown): ParkedRows {
  try {
    const lists = Object.entries(JSON.parse(String(stored)) as Record<string, unknown>).filter(
      (entry): entry is [string, unknown[]] => Array.isArray(entry[1]) && entry[1].length > 0,
    )
    // One id that is not a string discards all lists, not just its own. A missing value ends up as
    // nothing too, since the text 'undefined' does not parse as JSON.
    const isSound = lists.every(([, ids]) => ids.every((id) => typeof id === 'string'))
    return new Map(isSound ? lists.map(([table, ids]) => [table, new Set(ids as string[])]) : [])
  } catch {
    return new Map()
  }
}
