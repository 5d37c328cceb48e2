import { applyPendingRestoreSidecar } from './applyPendingRestoreSidecar.ts'
import { createDb, type Db } from './db.ts'
import { findDamage } from './findDamage.ts'
import { libraryFile, settleSpare } from './libraryFile.ts'
import { migrateLocalDatabase } from './migrateLocalDatabase.ts'
import type { OpeningNeeds } from './openingNeeds.ts'
import { recoverCorruptDatabase } from './recoverCorruptDatabase.ts'
import { type DatabaseRecoveryNotice, readRecoveryNotice } from './recoveryNotice.ts'
import { runStartupVacuum } from './runStartupVacuum.ts'
import { takeBackUnfinishedWrite } from './takeBackUnfinishedWrite.ts'

interface OpenLibrary {
  readonly db: Db
  /** Answers, once, what became of a damaged library, at this start or an earlier one. */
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
}

/** Opens the library, whatever state its file is in, and brings it to the present schema. */
export function openLibrary(
  needs: OpeningNeeds & { readonly reportListenerError: (error: unknown) => void },
): OpenLibrary {
  const { sqlite, files, log } = needs
  settleSpare(files.documents.now)
  applyPendingRestoreSidecar(needs)
  const damage = findLibraryDamage(needs)
  if (damage) recoverCorruptDatabase(needs, damage)

  const connection = sqlite.open(files.documents.locate(libraryFile))
  try {
    // With "FULL" each commit reaches the disk before it counts as done: a power cut takes nothing that was saved.
    connection.exec('PRAGMA busy_timeout = 1000; PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL')
    takeBackUnfinishedWrite(connection, log)
    migrateLocalDatabase(connection, log)
    runStartupVacuum(connection, log)
  } catch (error) {
    connection.close()
    throw error
  }
  let isOpen = true
  return {
    db: createDb(connection, needs.reportListenerError),
    readRecoveryNotice: () => readRecoveryNotice(needs),
    copyTo: connection.copyTo,
    close: () => {
      if (isOpen) connection.close()
      isOpen = false
    },
  }
}

function findLibraryDamage({ sqlite, files, log }: OpeningNeeds): string | undefined {
  const folder = files.documents
  try {
    // A new library begins with no file, or with an empty one.
    return folder.now.size(libraryFile) ? findDamage(sqlite, folder, libraryFile) : undefined
  } catch (error) {
    log.logEvent('db_recovery', 'library unreadable at open — not treated as corrupt', error)
    throw new LibraryUnreachableError(`The library cannot be read: ${error}`, { cause: error })
  }
}
