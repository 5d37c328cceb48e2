import { tryParseDateTime } from '../model/tryParseDateTime.ts'
import { libraryFile } from './libraryFile.ts'
import type { OpeningNeeds } from './openingNeeds.ts'

/** What became of a damaged library, for the user to read once. Times are milliseconds since 1970. */
export interface DatabaseRecoveryNotice {
  readonly outcome: 'restoredFromBackup' | 'resetToEmpty'
  readonly detectedAt: number
  readonly backupModified?: number
}

type Needs = Pick<OpeningNeeds, 'files' | 'clock' | 'log'>

const noticeFile = `${libraryFile}.recovery_notice.json`

export function writeRecoveryMarker({ files, log }: Needs, notice: DatabaseRecoveryNotice): void {
  const stored = {
    outcome: notice.outcome,
    detected_at: new Date(notice.detectedAt).toISOString(),
    backup_modified: notice.backupModified && new Date(notice.backupModified).toISOString(),
  }
  try {
    files.documents.now.write(noticeFile, JSON.stringify(stored))
  } catch (error) {
    log.logEvent('db_recovery', 'Failed to write recovery marker', error)
  }
}

/** Answers the notice once: it waits on the disk, in case the app ends before anybody sees it. */
export function readRecoveryNotice({ files, clock, log }: Needs): DatabaseRecoveryNotice | undefined {
  const { now } = files.documents
  try {
    const bytes = now.read(noticeFile)
    if (!bytes) return undefined
    now.remove(noticeFile)
    const { outcome, detected_at, backup_modified } = JSON.parse(new TextDecoder().decode(bytes))
    if (outcome !== 'restoredFromBackup' && outcome !== 'resetToEmpty') return undefined
    return {
      outcome,
      detectedAt: tryParseDateTime(String(detected_at)) ?? clock.now(),
      backupModified: tryParseDateTime(String(backup_modified)),
    }
  } catch (error) {
    log.logEvent('db_recovery', 'Recovery marker unreadable; ignored', error)
    return undefined
  }
}
