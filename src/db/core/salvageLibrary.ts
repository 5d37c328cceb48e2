import type { SqliteConnection } from '../../platform/sqlite.ts'
import { allTables } from '../model/allTables.ts'
import { hasHeader, openSqlitePages } from '../model/salvage/sqlitePages.ts'
import { libraryFile } from './libraryFile.ts'
import { migrateLocalDatabase, schemaVersion } from './migrateLocalDatabase.ts'
import type { OpeningNeeds } from './openingNeeds.ts'
import { type DamagedTable, salvageRows } from './salvageRows.ts'
import { tableColumnNames } from './tableColumnNames.ts'

export interface SavedSongs {
  /** Songs that the damaged file still held; those in the trash do not count. */
  readonly saved: number
  /** How many there were, where that can still be told. */
  readonly total?: number
  /** Songs that an older backup gave back. */
  readonly fromBackup: number
}

/**
 * Writes a new library to `target` from all that the damaged one and its journal still hold, and fills the gaps from a
 * backup. The damaged files are only read. Returns nothing when they held no song: then a whole backup is better.
 */
export function salvageLibrary(
  needs: OpeningNeeds,
  target: string,
  backup: string | undefined,
  source = libraryFile,
): SavedSongs | undefined {
  const { locate } = needs.files.documents
  const into = needs.sqlite.open(locate(target))
  try {
    const damaged = salvage(needs, source, into)
    const saved = countSongs(into)
    const damagedSongs = damaged.find(({ name }) => name === 'songs')
    if (!saved && damagedSongs) return undefined
    if (backup) fillFromBackup(into, locate(backup), damaged)
    return {
      saved,
      total: damagedSongs ? damagedSongs.lostKeys && saved + damagedSongs.lostKeys.length : saved,
      fromBackup: countSongs(into) - saved,
    }
  } finally {
    into.close()
  }
}

/** How many songs could be saved out of a file, however damaged it is. */
export function countReadableSongs(needs: OpeningNeeds, file: string): number {
  const into = needs.sqlite.open(':memory:')
  try {
    salvage(needs, file, into)
    return countSongs(into)
  } finally {
    into.close()
  }
}

function salvage({ sqlite, files, log }: OpeningNeeds, file: string, into: SqliteConnection) {
  const { blocking } = files.documents
  const pages = openSqlitePages(blocking.read(file), blocking.read(`${file}-wal`))
  const first = pages.page(1)
  const version = first && hasHeader(first) ? new DataView(first.buffer, first.byteOffset).getInt32(60) : 0

  const usual = sqlite.open(':memory:')
  try {
    migrateLocalDatabase(usual, log)
    // A value that its column does not allow is no reason to lose the row.
    into.exec('PRAGMA ignore_check_constraints = ON; BEGIN')
    const damaged = salvageRows(pages, usual, into)
    // Below the present version in any case: whatever the damaged file lacks is then created.
    into.exec(`PRAGMA user_version = ${Math.min(version || schemaVersion, schemaVersion - 1)}`)
    into.exec('COMMIT')
    migrateLocalDatabase(into, log)
    return damaged
  } finally {
    usual.close()
  }
}

const countSongs = (connection: SqliteConnection): number =>
  Number(connection.get('SELECT count(*) AS count FROM songs WHERE deleted_at IS NULL')!.count)

/** Only rows that are known to be lost, or may be: what was deleted since the backup stays deleted. */
function fillFromBackup(into: SqliteConnection, backup: string, damaged: readonly DamagedTable[]): void {
  into.run('ATTACH DATABASE ? AS backup', [backup])
  for (const { name, lostKeys } of damaged) {
    const { key } = allTables.find((table) => table.name === name)!
    // Numbered rows are what waits for the server, and from an older day that would undo newer changes.
    if (key.kind !== 'text') continue
    const columns = [...tableColumnNames(into, name)].map((column) => `"${column}"`).join(', ')
    const chosen = lostKeys ? `WHERE "${key.name}" IN (SELECT value FROM json_each(?))` : ''
    into.run(
      `INSERT OR IGNORE INTO main."${name}" (${columns}) SELECT ${columns} FROM backup."${name}" ${chosen}`,
      lostKeys ? [JSON.stringify(lostKeys)] : [],
    )
  }
  into.exec('DETACH DATABASE backup')
}
