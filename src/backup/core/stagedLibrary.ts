import { readAppMeta } from '../../db/core/appMeta.ts'
import type { Db } from '../../db/core/db.ts'
import { removeJournals } from '../../db/core/libraryFile.ts'
import { migrateLocalDatabase, NewerLibraryError } from '../../db/core/migrateLocalDatabase.ts'
import type { OpeningNeeds } from '../../db/core/openingNeeds.ts'
import { unfinishedRestore } from '../../db/core/readyRestore.ts'
import { type SavedSongs, salvageLibrary } from '../../db/core/salvageLibrary.ts'
import { deviceBoundMetaKeys } from '../../db/model/metaKey.ts'
import type { Platform } from '../../platform/platform.ts'
import { databaseName } from '../model/backupFormat.ts'
import type { ExaminedLibrary } from './examineLibrary.ts'
import type { LibraryCounts } from './libraryCounts.ts'
import type { OwnLibraryJob } from './makeOwnLibrary.ts'
import { DamagedBackupError, NotABackupError } from './restoreErrors.ts'

type Needs = Pick<OpeningNeeds, 'log' | 'captureIncident'> & {
  readonly db: Db
  readonly platform: Platform
}

/** Where the database of a restore lies until it is decided, in the documents. */
export const stagedLibrary = `${unfinishedRestore}/${databaseName}`

export interface ExaminedBackup extends LibraryCounts {
  /** The backup is damaged, and this much of it could be read. */
  readonly saved?: SavedSongs
}

/** Makes sure that the staged library can be opened, and saves what can be read from a damaged one. */
export async function examineStaged(
  { platform, ...needs }: Needs,
  { isWhole = true } = {},
): Promise<ExaminedBackup> {
  const { documents } = platform.files
  const examine = () =>
    platform.workers.run<string, ExaminedLibrary>(
      'backup/core/examineLibrary.ts',
      documents.locate(stagedLibrary),
    )
  const found = await examine()
  if (found === 'notOurs') throw new NotABackupError()
  if (found === 'newer') throw new NewerLibraryError()
  if (found !== 'damaged') return isWhole ? found : { ...found, saved: allSongsOf(found) }

  const target = `${stagedLibrary}.saved`
  const saved = salvageLibrary({ ...needs, ...platform }, target, undefined, stagedLibrary)
  if (!saved?.saved) throw new DamagedBackupError()
  removeJournals(documents.blocking, stagedLibrary)
  documents.blocking.rename(target, stagedLibrary)
  const counts = await examine()
  if (typeof counts === 'string') throw new DamagedBackupError()
  return { ...counts, saved }
}

function allSongsOf({ categories: { songs, sheet_songs } }: LibraryCounts): SavedSongs {
  return { saved: songs + sheet_songs, fromBackup: 0 }
}

/**
 * Brings a library from the documents to the present schema and makes it this device's own: what belongs to the device
 * and not to its library stays, also where the backup is another device's.
 */
export async function settleLibrary(
  { db, platform, log }: Needs,
  path: string,
  { keepDeletedSongs, meta }: Pick<OwnLibraryJob, 'keepDeletedSongs' | 'meta'>,
): Promise<void> {
  const location = platform.files.documents.locate(path)
  const library = platform.sqlite.open(location)
  try {
    migrateLocalDatabase(library, log)
  } finally {
    library.close()
  }
  const ofDevice = deviceBoundMetaKeys.map((key) => [key, readAppMeta(db, key) ?? null])
  await platform.workers.run<OwnLibraryJob, void>('backup/core/makeOwnLibrary.ts', {
    location,
    keepDeletedSongs,
    isForeign: path === stagedLibrary,
    meta: {
      ...Object.fromEntries(ofDevice),
      // The sync compares the restored rows with the server's before it sends any, and skips older removals.
      post_restore_outbox_reconcile_pending: '1',
      post_restore_purge_skip: 'head',
      ...meta,
    },
  })
}
