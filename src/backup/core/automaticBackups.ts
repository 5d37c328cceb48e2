import { computed, signal } from '@preact/signals-core'
import { readAppMeta, writeAppMeta } from '../../db/core/appMeta.ts'
import { listAutoBackups } from '../../db/core/copyNewestBackup.ts'
import type { Db } from '../../db/core/db.ts'
import { libraryFile, removeJournals } from '../../db/core/libraryFile.ts'
import type { SafetyCopies } from '../../db/core/safetyCopies.ts'
import type { Log } from '../../log/core/log.ts'
import { classifyErrorKind } from '../../log/model/errorKind.ts'
import type { Platform } from '../../platform/platform.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import { automaticBackups, backupDatabaseFileName } from '../model/autoBackupEntry.ts'
import type { CopyJob } from './copyLibrary.ts'

interface Needs extends Pick<Lifetime, 'afterStart'> {
  readonly db: Db
  readonly appVersion: string
  readonly platform: Pick<Platform, 'files' | 'clock' | 'workers'>
  readonly log: Pick<Log, 'logBasic'>
  readonly safetyCopies: Pick<SafetyCopies, 'names'>
}

export const autoBackupDirectory = 'backups'
const keptBackups = 5
// Not yet a backup: `listAutoBackups` and the recovery of a damaged library take what ends with ".db".
const unfinishedCopy = `${autoBackupDirectory}/copying`

/** Keeps a copy of the library at each new version of the app, in case the new one spoils something. */
export function createAutomaticBackups(needs: Needs) {
  const { db, appVersion, platform, log, safetyCopies, afterStart } = needs
  const { files, clock, workers } = platform
  const { blocking } = files.support
  const list = signal<readonly string[]>(blocking.names(autoBackupDirectory))

  const autoBackupOnVersionChange = async () => {
    const last = readAppMeta(db, 'last_app_version')
    if (last === appVersion) return
    blocking.remove(unfinishedCopy)
    removeJournals(blocking, unfinishedCopy)
    // Makes the folder.
    blocking.write(unfinishedCopy, '')
    const job: CopyJob = {
      from: files.documents.locate(libraryFile),
      to: files.support.locate(unfinishedCopy),
      keepDeletedSongs: true,
    }
    await workers.run<CopyJob, void>('backup/core/copyLibrary.ts', job)
    const copy = `${autoBackupDirectory}/${backupDatabaseFileName(last ?? appVersion, clock.now())}`
    blocking.rename(unfinishedCopy, copy)
    writeAppMeta(db, 'last_app_version', appVersion)
    log.logBasic('auto_backup', 'ok', { from: last ?? '(first)', to: appVersion })
    // Whatever the clock says, the new one stays.
    const others = listAutoBackups(platform).filter(({ path }) => path !== copy)
    for (const { path } of others.slice(keptBackups - 1)) {
      try {
        blocking.remove(path)
      } catch (error) {
        log.logBasic('auto_backup', 'prune_skip', { kind: classifyErrorKind(error) })
      }
    }
    list.value = blocking.names(autoBackupDirectory)
  }

  // A failure leaves the old version in its place, so that the next start tries again.
  afterStart('automatic backup', autoBackupOnVersionChange)

  return computed(() => automaticBackups([...list.value, ...safetyCopies.names.value]))
}
