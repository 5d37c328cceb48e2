import { sqliteCodeOf } from '../../platform/sqlite.ts'
import { copyNewestBackup } from './copyNewestBackup.ts'
import { checkDatabase } from './findDamage.ts'
import {
  libraryFile,
  removeJournals,
  removeUnfinished,
  settleSpare,
  spareFile,
  unfinishedFile,
} from './libraryFile.ts'
import type { OpeningNeeds } from './openingNeeds.ts'
import { quarantine } from './quarantine.ts'
import { type DatabaseRecoveryNotice, writeRecoveryMarker } from './recoveryNotice.ts'
import { type SavedSongs, salvageLibrary } from './salvageLibrary.ts'

const backupCopy = `${libraryFile}.backup_copy`

/**
 * Saves what the library still holds into a new one, with an older backup for the gaps, and sets the damaged file
 * aside. When nothing can be saved, the newest healthy backup takes its place; without one, a new library begins.
 * Throws when the disk allows none of it: then everything stays as it is.
 */
export function recoverCorruptDatabase(needs: OpeningNeeds, damage: string): void {
  const { sqlite, files, clock, log, captureIncident } = needs
  const { blocking, locate } = files.documents
  captureIncident('db_recovery', 'Local database is corrupt at open — recovering', damage, undefined, true)
  // SQLite deletes the journal beside an empty file, and that may hold every song.
  const isEmpty = !blocking.size(libraryFile)
  const result = isEmpty ? 'empty' : checkDatabase(sqlite, locate(libraryFile), 'integrity_check')
  log.logEvent('db_recovery', 'integrity_check', undefined, { result: result ?? 'ok' })

  // What takes the library's place stands ready before the damaged file moves: a crash in between must not end in an
  // empty library.
  const backup = copyNewestBackup(needs, backupCopy)
  const songs = trySalvage(needs, backup && backupCopy)
  if (songs) blocking.rename(unfinishedFile, spareFile)
  else if (backup) blocking.rename(backupCopy, spareFile)
  removeUnfinished(blocking)
  blocking.remove(backupCopy)

  const setAside = quarantine(needs, libraryFile)
  removeJournals(blocking)
  settleSpare(blocking)

  const outcome = songs ? 'saved' : backup ? 'restoredFromBackup' : 'resetToEmpty'
  if (songs) log.logEvent('db_recovery', 'saved what the damaged library held', undefined, { ...songs })
  else if (backup)
    log.logEvent('db_recovery', 'restored from auto-backup', undefined, {
      backup: backup.name,
      modified: new Date(backup.modified).toISOString(),
    })
  else log.logEvent('db_recovery', 'no healthy backup available — reset to empty database')
  const notice: DatabaseRecoveryNotice = {
    outcome,
    detectedAt: clock.now(),
    ...(backup && { backupModified: backup.modified }),
    ...(songs && { songs }),
    ...(setAside && { setAside: locate(setAside) }),
  }
  writeRecoveryMarker(needs, notice)
}

function trySalvage(needs: OpeningNeeds, backup: string | undefined): SavedSongs | undefined {
  removeUnfinished(needs.files.documents.blocking)
  try {
    return salvageLibrary(needs, unfinishedFile, backup)
  } catch (error) {
    if (isNoFaultOfTheFile(error)) throw error
    needs.captureIncident(
      'db_recovery',
      'Nothing could be saved from the damaged library',
      error,
      undefined,
      true,
    )
    return undefined
  }
}

/** A disk that is full, or may not be written: another attempt can find more than this one. */
const isNoFaultOfTheFile = (error: unknown): boolean =>
  [8, 10, 13, 14].includes((sqliteCodeOf(error) ?? 0) & 0xff) ||
  /^E[A-Z]+$/.test(String((error as { code?: unknown }).code))
