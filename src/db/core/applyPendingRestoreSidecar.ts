import type { Sqlite } from '../../platform/sqlite.ts'
import { findDamage, isDatabaseCorruptionError } from './findDamage.ts'
import { libraryFile, pendingRestoreFile, removeJournals, settleSpare, spareFile } from './libraryFile.ts'
import type { OpeningNeeds } from './openingNeeds.ts'
import { quarantine } from './quarantine.ts'

/** Swaps in the library that a restore left waiting. Whatever fails, one of the two opens afterwards. */
export function applyPendingRestoreSidecar(needs: OpeningNeeds): void {
  const { sqlite, files, log } = needs
  const folder = files.documents
  const { blocking } = folder
  if (!blocking.has(pendingRestoreFile)) return
  try {
    const damage = findDamage(sqlite, folder, pendingRestoreFile)
    if (damage) {
      quarantine(needs, pendingRestoreFile)
      log.logEvent('backup_restore', 'Restored library is damaged, set aside', damage)
      return
    }
    if (blocking.has(libraryFile)) {
      settleJournal(sqlite, folder.locate(libraryFile))
      blocking.rename(libraryFile, spareFile)
    }
    removeJournals(blocking)
    blocking.rename(pendingRestoreFile, libraryFile)
    log.logEvent('backup_restore', 'Sidecar restore applied at startup (pending → live)')
  } catch (error) {
    log.logEvent('backup_restore', 'Sidecar restore swap-in failed at startup', error)
  }
  settleSpare(blocking)
}

/**
 * Brings the last writes from the journal into the file, which then can be moved alone. Fails while another process has
 * the library open: what it wrote from then on would go into the old file.
 */
function settleJournal(sqlite: Sqlite, path: string): void {
  const connection = sqlite.open(path)
  try {
    connection.exec('PRAGMA journal_mode = DELETE')
  } catch (error) {
    if (!isDatabaseCorruptionError(error)) throw error
  } finally {
    connection.close()
  }
}
