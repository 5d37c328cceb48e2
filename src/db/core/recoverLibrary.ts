import { checkDatabase, findDamage } from './findDamage.ts'
import { libraryFile, removeJournals, settleSpare, spareFile } from './libraryFile.ts'
import type { OpeningNeeds } from './openingNeeds.ts'
import { quarantine } from './quarantine.ts'
import { writeRecoveryNotice } from './recoveryNotice.ts'

/** Sets a damaged library aside and puts the newest healthy backup in its place; without one, the next open makes a new file. */
export function recoverLibrary(needs: OpeningNeeds, damage: string): void {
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
  writeRecoveryNotice(needs, {
    outcome: backup ? 'restoredFromBackup' : 'resetToEmpty',
    detectedAt: clock.now(),
    backupModified: backup?.modified,
  })
}

/** Copies the newest backup that is whole beside the library. */
function copyNewestBackup({ sqlite, files, captureIncident }: OpeningNeeds) {
  const { support, documents } = files
  const backups = support.now
    .names('backups')
    .filter((name) => name.endsWith('.db'))
    .map((name) => ({ name, path: `backups/${name}`, modified: support.now.modified(`backups/${name}`) }))
    .sort((a, b) => b.modified - a.modified)

  for (const backup of backups) {
    try {
      if (findDamage(sqlite, support, backup.path)) continue
      documents.now.remove(spareFile)
      const connection = sqlite.open(support.locate(backup.path))
      try {
        connection.copyTo(documents.locate(spareFile))
      } finally {
        connection.close()
      }
      return backup
    } catch (error) {
      documents.now.remove(spareFile)
      captureIncident('db_recovery', 'restore-from-backup copy failed', error, undefined, true)
    }
  }
  return undefined
}
