import type { AppLog } from '../../log/core/appLog.ts'
import type { SqliteConnection } from '../../platform/sqlite.ts'
import { allTables } from '../model/allTables.ts'
import { columnSql, createTableSql } from '../model/createTableSql.ts'
import type { TableDescriptor } from '../model/defineTable.ts'
import { rollBack } from './rollBack.ts'
import { tableColumnNames } from './tableColumnNames.ts'
import { upgradeSteps } from './upgradeSteps.ts'

export const schemaVersion = 38

const indexes: Readonly<Record<string, string>> = {
  sync_change_logs_pending_idx: 'sync_change_logs (synced_at) WHERE synced_at IS NULL',
  // The first sync of a large library asks for its records a hundred times.
  sync_change_logs_record_idx: 'sync_change_logs (table_name, record_id)',
  // Which bands share a song is asked with each change of one. Its payloads are long.
  band_songs_song_idx: 'band_songs (song_id, band_id, deleted_at, updated_at)',
  band_song_prefs_song_idx: 'band_song_prefs (song_id, owner_id)',
  // What the list of songs reads at each start. In the table itself it lies scattered between the texts.
  songs_listed_idx: `songs (
    id, title, artist, album, song_key, transpose_steps, rating, workflow_status, song_content_kind, archived_at,
    deleted_at, content_modified_at, updated_at, playback_settings
  )`,
}

/** A newer version of the app made the library. Written by this one, its songs could lose what they hold. */
export class NewerLibraryError extends Error {
  override name = 'NewerLibraryError'
  override message = 'A newer version of Versaloom made this library'
}

export const versionOf = (connection: Pick<SqliteConnection, 'get'>): number =>
  Number(connection.get('PRAGMA user_version')!.user_version)

/** Creates the tables in a new file and brings an older one to the present schema: wholly, or not at all. */
export function migrateLocalDatabase(connection: SqliteConnection, log: Pick<AppLog, 'logEvent'>): void {
  const stored = versionOf(connection)
  if (stored > schemaVersion) throw new NewerLibraryError()
  const present = new Set(connection.all('SELECT name FROM sqlite_schema').map(({ name }) => name))
  const expected = [...allTables.map(({ name }) => name), ...Object.keys(indexes)]
  if (stored === schemaVersion && expected.every((name) => present.has(name))) return

  connection.exec('BEGIN IMMEDIATE')
  try {
    for (const table of allTables) {
      connection.exec(createTableSql(table))
      if (stored > 0) addMissingColumns(connection, table)
    }
    if (stored > 0)
      for (const [version, upgrade] of upgradeSteps) if (version > stored) upgrade(connection, log)
    for (const [name, columns] of Object.entries(indexes))
      connection.exec(`CREATE INDEX IF NOT EXISTS ${name} ON ${columns}`)
    connection.exec(`PRAGMA user_version = ${schemaVersion}`)
    connection.exec('COMMIT')
  } catch (error) {
    rollBack(connection)
    throw error
  }
}

function addMissingColumns(connection: SqliteConnection, table: TableDescriptor): void {
  const present = tableColumnNames(connection, table.name)
  for (const column of table.columns) {
    if (present.has(column.name)) continue
    // SQLite cannot add a column that must have a value and has no fixed default. The step that rebuilds the table
    // gives it its declared form.
    const addable = column.nullable || (column.defaultSql && !column.defaultSql.startsWith('('))
    const declared = addable ? column : { ...column, nullable: true, defaultSql: undefined }
    connection.exec(`ALTER TABLE "${table.name}" ADD COLUMN ${columnSql(declared)}`)
  }
}
