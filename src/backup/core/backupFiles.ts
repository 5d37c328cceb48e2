/*
 * Copies the database to a scratch file in a worker, packs that copy with a manifest, the
 * preferences and, if asked, the audio into an archive, and offers the archive under an address.
 * Both files have fixed names in the support folder, so a new backup overwrites the place of the
 * last one. `alone` therefore keeps runs apart, and `forgetFile` clears the place before a run,
 * after a failed one and on closing.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import type { Transfers } from '../../bridge/core/transfers.ts'
import type { Db } from '../../db/core/db.ts'
import { libraryFile, removeJournals } from '../../db/core/libraryFile.ts'
import type { Platform } from '../../platform/platform.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import { backupFileName, manifestText } from '../model/backupFormat.ts'
import { carriedPreferences } from './carriedPreferences.ts'
import type { CopyJob } from './copyLibrary.ts'
import { countLibrary } from './libraryCounts.ts'
import type { OneAtATime } from './oneAtATime.ts'
import { backupAudioSizeBytes, writeBackupZipEntries } from './writeBackupZipEntries.ts'

interface Needs extends Pick<Lifetime, 'onClose'> {
  readonly db: Db
  readonly appVersion: string
  readonly platform: Platform
  readonly transfers: Pick<Transfers, 'offer' | 'withdraw'>
  readonly uiPreferences: ReadonlySignal<UiPreferences>
  readonly encodedTunings: () => string
  readonly alone: OneAtATime
}

export interface BackupOptions {
  readonly keepDeletedSongs: boolean
  readonly includeAudio: boolean
}

/** A finished backup, to be fetched from this address. */
export interface BackupFile {
  readonly address: string
  readonly name: string
}

const databaseCopy = 'backup_copy.db'
const archiveFile = 'backup_file.vlbk'

/** Writes the library into one file, which waits for the page that asked for it. */
export function createBackupFiles(needs: Needs) {
  const { db, appVersion, platform, transfers, alone, onClose } = needs
  const { files, clock, workers } = platform
  const { documents, support } = files
  // Address of the archive on offer; undefined while there is none, so that nothing is withdrawn
  // twice.
  let offered: string | undefined

  // The offer goes first, so that no address leads to a file that is already removed.
  const forgetFile = (): void => {
    if (offered) transfers.withdraw(offered)
    offered = undefined
    for (const name of [databaseCopy, archiveFile]) support.blocking.remove(name)
    removeJournals(support.blocking, databaseCopy)
  }
  // A run that ended without closing may have left its files behind.
  forgetFile()
  onClose(forgetFile)

  const write = async (
    { keepDeletedSongs, includeAudio }: BackupOptions,
    cancelled: AbortSignal,
  ): Promise<void> => {
    const report = alone.report('backup')
    report(0, 0, 'database')
    const job: CopyJob = {
      from: documents.locate(libraryFile),
      to: support.locate(databaseCopy),
      keepDeletedSongs,
    }
    // The job gets no signal: a cancel during the copy takes effect only once the copy is done, at
    // the check below.
    await workers.run<CopyJob, void>('backup/core/copyLibrary.ts', job)
    // `runAlone` sees the aborted signal and turns this error into `undefined`, so the caller
    // never gets it.
    if (cancelled.aborted) throw new Error('Cancelled')
    await writeBackupZipEntries(platform, {
      target: support.locate(archiveFile),
      database: job.to,
      manifest: manifestText(clock.now(), appVersion, includeAudio),
      preferences: carriedPreferences(needs),
      includeAudio,
      cancelled,
      onProgress: report,
    })
    // The archive holds the database by now, and the copy would only take up space until the page
    // has fetched the file.
    support.blocking.remove(databaseCopy)
  }

  return {
    /** What a backup would hold, and what its audio takes. */
    readContent: async () => ({
      ...countLibrary((sql) => db.get<object>(sql)),
      audioBytes: await backupAudioSizeBytes(files),
    }),

    /** The library goes on being used meanwhile. `undefined` when it was cancelled. */
    writeBackupArchive: (options: BackupOptions) =>
      alone.runAlone('backup', async (cancelled): Promise<BackupFile> => {
        // Withdraws the previous backup even if nobody has fetched it, and frees the path at which
        // the copy job expects nothing.
        forgetFile()
        try {
          await write(options, cancelled)
        } catch (error) {
          forgetFile()
          throw error
        }
        const name = backupFileName(clock.now())
        offered = transfers.offer({
          location: support.locate(archiveFile),
          type: 'application/octet-stream',
          saveAs: name,
        })
        return { address: offered, name }
      }),

    /** Ends a backup, and leaves nothing of it. */
    cancel: alone.cancel,

    /** The page has saved the backup, or does not want it. */
    forgetFile,
  }
}
