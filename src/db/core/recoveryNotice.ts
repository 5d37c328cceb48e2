/*
 * Keeps the outcome of a recovery as JSON beside the library until it is read. Times are stored as
 * ISO text and turned back into milliseconds on reading. Reading takes the file away, so a second
 * read returns nothing. A failed write or an unreadable file is logged and not thrown.
 */
import { tryParseDateTime } from '../model/tryParseDateTime.ts'
import { libraryFile } from './libraryFile.ts'
import type { OpeningNeeds } from './openingNeeds.ts'
import type { SavedSongs } from './salvageLibrary.ts'

/** What became of a damaged library, for the user to read once. Times are milliseconds since 1970. */
export interface DatabaseRecoveryNotice {
  readonly outcome: 'saved' | 'restoredFromBackup' | 'resetToEmpty'
  readonly detectedAt: number
  readonly backupModified?: number
  readonly songs?: SavedSongs
  /** The damaged file, with its folder. */
  readonly setAside?: string
}

type Needs = Pick<OpeningNeeds, 'files' | 'clock' | 'log'>

const noticeFile = `${libraryFile}.recovery_notice.json`

const outcomes: readonly unknown[] = ['saved', 'restoredFromBackup', 'resetToEmpty']

export function writeRecoveryMarker({ files, log }: Needs, notice: DatabaseRecoveryNotice): void {
  // JSON.stringify leaves out fields that are undefined, so without a backup no backup_modified is
  // stored.
  const stored = {
    outcome: notice.outcome,
    detected_at: new Date(notice.detectedAt).toISOString(),
    backup_modified: notice.backupModified && new Date(notice.backupModified).toISOString(),
    songs: notice.songs,
    set_aside: notice.setAside,
  }
  try {
    files.documents.blocking.write(noticeFile, JSON.stringify(stored))
  } catch (error) {
    log.logEvent('db_recovery', 'Failed to write recovery marker', error)
  }
}

/** Returns the notice once: it waits on the disk, in case the app ends before anybody sees it. */
export function readRecoveryNotice({ files, clock, log }: Needs): DatabaseRecoveryNotice | undefined {
  const { blocking } = files.documents
  try {
    const bytes = blocking.read(noticeFile)
    if (!bytes) return undefined
    // Goes before parsing: a file that cannot be parsed would otherwise fail again at every read.
    blocking.remove(noticeFile)
    const { outcome, detected_at, backup_modified, songs, set_aside } = JSON.parse(
      new TextDecoder().decode(bytes),
    )
    // An outcome outside the three known ones yields no notice, and the file is already gone.
    if (!outcomes.includes(outcome)) return undefined
    // `detectedAt` is required, so a time that does not parse gives way to the present one.
    return {
      outcome,
      detectedAt: tryParseDateTime(String(detected_at)) ?? clock.now(),
      backupModified: tryParseDateTime(String(backup_modified)),
      ...(songs && { songs }),
      ...(set_aside && { setAside: String(set_aside) }),
    }
  } catch (error) {
    log.logEvent('db_recovery', 'Recovery marker unreadable; ignored', error)
    return undefined
  }
}
