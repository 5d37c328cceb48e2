import type { Db } from '../../db/core/db.ts'
import { syncedTable } from '../../db/model/allTables.ts'
import type { SyncNeeds } from './syncCycle.ts'
import type { RemoteRow } from './syncServer.ts'

/** Those that only the server needs, and those that an earlier version had. */
const expected = new Set([
  'sync_rev',
  'field_updated_at',
  'sync_library_generation',
  'songs.artist_id',
  'songs.text_marks',
  'bands.archived_at',
])

const noted = new WeakMap<Db, Set<string>>()

/** What this version does not know is left out. Where somebody uses it, the musician hears that there is a newer one. */
export function noteNewerColumns(
  { db, log, tell }: SyncNeeds,
  table: string,
  rows: readonly RemoteRow[],
): void {
  const known = new Set(syncedTable(table)!.columns.map(({ name }) => name))
  const newer = Object.keys(rows[0] ?? {}).filter(
    (name) =>
      !known.has(name) &&
      !expected.has(name) &&
      !expected.has(`${table}.${name}`) &&
      rows.some((row) => row[name] !== null),
  )
  const before = noted.get(db) ?? new Set()
  noted.set(db, before)
  for (const column of newer.filter((name) => !before.has(`${table}.${name}`))) {
    if (!before.size) tell({ kind: 'newerVersion' })
    before.add(`${table}.${column}`)
    log.logEventUngated('sync', 'pull: a newer app version has written a column', undefined, {
      table,
      column,
    })
  }
}
