import type { Sqlite } from '../../platform/sqlite.ts'
import { checkDatabase, findDamage, isDatabaseCorruptionError } from './findDamage.ts'
import { libraryFile, removeJournals, settleSpare, spareFile } from './libraryFile.ts'
import type { OpeningNeeds } from './openingNeeds.ts'
import { quarantine } from './quarantine.ts'
import { writeRecoveryMarker } from './recoveryNotice.ts'

/**
 * Sets a damaged library aside and puts the newest healthy backup in its place. Without one, a new library begins.
 * Throws when the disk allows neither: then everything stays as it is.
 */
export function recoverCorruptDatabase(needs: OpeningNeeds, damage: string): void {
  const { sqlite, files, clock, log, captureIncident } = needs
  const folder = files.documents
  captureIncident('db_recovery', 'Local database is corrupt at open — recovering', damage, undefined, true)
  const result = checkDatabase(sqlite, folder.locate(libraryFile), 'integrity_check') ?? 'ok'
  log.logEvent('db_recovery', 'integrity_check', undefined, { result })

  // The backup stands ready before the damaged file moves: a crash in between must not end in an empty library.
  const backup = copyNewestBackup(needs)
  quarantine(folder.now, clock, libraryFile)
  removeJournals(folder.now)
  settleSpare(folder.now)

  if (backup)
    log.logEvent('db_recovery', 'restored from auto-backup', undefined, {
      backup: backup.name,
      modified: new Date(backup.modified).toISOString(),
    })
  else log.logEvent('db_recovery', 'no healthy backup available — reset to empty database')
  writeRecoveryMarker(needs, {
    outcome: backup ? 'restoredFromBackup' : 'resetToEmpty',
    detectedAt: clock.now(),
    backupModified: backup?.modified,
  })
}

/** Copies the newest backup that is whole beside the library. */
function copyNewestBackup(needs: OpeningNeeds) {
  const { support, documents } = needs.files
  const backups = support.now
    .names('backups')
    .filter((name) => name.endsWith('.db'))
    .map((name) => ({ name, path: `backups/${name}`, modified: support.now.modified(`backups/${name}`) }))
    .sort((a, b) => b.modified - a.modified)

  for (const backup of backups) {
    if (!isWhole(needs, backup.path)) continue
    try {
      copyDatabase(needs.sqlite, support.locate(backup.path), documents.locate(spareFile))
      return backup
    } catch (error) {
      // Half a copy must not become the library.
      documents.now.remove(spareFile)
      // An older backup, or none, would not help against a full disk: it would only hide the good one.
      if (!isDatabaseCorruptionError(error)) throw error
    }
  }
  return undefined
}

function isWhole({ sqlite, files }: OpeningNeeds, backup: string): boolean {
  try {
    return !findDamage(sqlite, files.support, backup)
  } catch {
    return false
  }
}

function copyDatabase(sqlite: Sqlite, from: string, to: string): void {
  const connection = sqlite.open(from)
  try {
    connection.copyTo(to)
  } finally {
    connection.close()
  }
}
