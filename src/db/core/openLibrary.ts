import type { Sqlite, SqliteConnection } from '../../platform/sqlite.ts'
import { listAutoBackups } from './copyNewestBackup.ts'
import { createDb, type Db } from './db.ts'
import { findDamage, isDamagedFileError, isSqliteDatabaseFile } from './findDamage.ts'
import { libraryFile, settleSpare, wipedMarker } from './libraryFile.ts'
import { migrateLocalDatabase, NewerLibraryError, schemaVersion, versionOf } from './migrateLocalDatabase.ts'
import type { OpeningNeeds } from './openingNeeds.ts'
import { takeReadyRestore } from './readyRestore.ts'
import { recoverCorruptDatabase } from './recoverCorruptDatabase.ts'
import { type DatabaseRecoveryNotice, readRecoveryNotice } from './recoveryNotice.ts'
import { reportingDamage } from './reportingDamage.ts'
import { runStartupVacuum } from './runStartupVacuum.ts'
import { takeBackUnfinishedWrite } from './takeBackUnfinishedWrite.ts'

export interface OpenLibrary {
  readonly db: Db
  /** What became of a restore that waited for this opening. */
  readonly restore: 'restored' | 'failed' | undefined
  /** Returns, once, what became of a damaged library, at this start or an earlier one. */
  readRecoveryNotice(): DatabaseRecoveryNotice | undefined
  /**
   * Writes a copy to a path where nothing stands; copying the file itself could catch it half written. When it fails,
   * part of the copy may be left there.
   */
  copyTo(path: string): void
  close(): void
}

/** The library's file is there but cannot be read. It may be whole, so it is left alone. */
export class LibraryUnreachableError extends Error {
  override name = 'LibraryUnreachableError'
  /** What the system says, such as "EIO". */
  readonly code: string | undefined

  constructor(cause: unknown) {
    super(`The library cannot be read: ${cause}`, { cause })
    this.code = (cause as { code?: string }).code
  }
}

interface Needs extends OpeningNeeds {
  readonly reportListenerError: (error: unknown) => void
  /** Hears of damage that shows while the library is open. Opened once more, it saves what can be read. */
  readonly reportDamage?: (error: unknown) => void
  /**
   * What a check of the whole file has found, or `null` when it found nothing or runs beside the open library. Without
   * it the check runs here, and takes seconds with a large library.
   */
  readonly damage?: string | null
}

/** Opens the library, whatever state its file is in, and brings it to the present schema. */
export function openLibrary(needs: Needs): OpenLibrary {
  const restore = takeReadyRestore(needs)
  settleSpare(needs.files.documents.blocking)
  const damage = findLibraryDamage(needs)
  if (damage) recoverCorruptDatabase(needs, damage)
  let connection: SqliteConnection
  try {
    connection = connect(needs)
  } catch (error) {
    if (damage || !isDamagedFileError(error)) throw error
    recoverCorruptDatabase(needs, String(error))
    connection = connect(needs)
  }
  let isOpen = true
  return {
    db: createDb(connection, needs.reportListenerError),
    restore,
    readRecoveryNotice: () => readRecoveryNotice(needs),
    copyTo: connection.copyTo,
    close: () => {
      if (isOpen) connection.close()
      isOpen = false
    },
  }
}

function connect({ sqlite, files, log, reportDamage = () => {} }: Needs): SqliteConnection {
  const connection = sqlite.open(files.documents.locate(libraryFile))
  try {
    // With "FULL" each commit reaches the disk before it counts as done: a power cut takes nothing that was saved.
    connection.exec('PRAGMA busy_timeout = 1000; PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL')
    takeBackUnfinishedWrite(connection, log)
    migrateLocalDatabase(connection, log)
    runStartupVacuum(connection, log)
    files.support.blocking.remove(wipedMarker)
    return reportingDamage(connection, reportDamage)
  } catch (error) {
    connection.close()
    throw error
  }
}

function findLibraryDamage(needs: Needs): string | undefined {
  const { sqlite, files, log, damage } = needs
  const folder = files.documents
  try {
    if (!folder.blocking.size(libraryFile)) return findLostLibrary(needs)
    if (!isSqliteDatabaseFile(folder, libraryFile)) return 'file header is not SQLite'
    const stranger = findStranger(sqlite, folder.locate(libraryFile))
    if (stranger) return stranger
    return damage === undefined ? findDamage(sqlite, folder, libraryFile) : (damage ?? undefined)
  } catch (error) {
    if (error instanceof NewerLibraryError) throw error
    log.logEvent('db_recovery', 'library unreadable at open — not treated as corrupt', error)
    throw new LibraryUnreachableError(error)
  }
}

/** A new library begins with no file, or with an empty one. So does the loss of an old one, which leaves traces. */
function findLostLibrary(needs: Needs): string | undefined {
  const { documents, support } = needs.files
  if (support.blocking.has(wipedMarker)) return undefined
  if (documents.blocking.size(`${libraryFile}-wal`)) return 'only the journal is there'
  return listAutoBackups(needs).length ? 'the file is missing' : undefined
}

/** Another program's database has nothing of ours. One of a newer version is refused as it is. */
function findStranger(sqlite: Sqlite, path: string): string | undefined {
  try {
    const connection = sqlite.open(path, { readOnly: true })
    try {
      const tables = connection.all("SELECT name FROM sqlite_master WHERE type = 'table'")
      if (tables.length && !tables.some(({ name }) => name === 'songs')) return 'the tables are not ours'
      if (versionOf(connection) > schemaVersion) throw new NewerLibraryError()
    } finally {
      connection.close()
    }
  } catch (error) {
    // Whatever else keeps it from being read is found by the next steps.
    if (error instanceof NewerLibraryError) throw error
  }
  return undefined
}
