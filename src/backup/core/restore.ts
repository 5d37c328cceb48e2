import { type ReadonlySignal, signal } from '@preact/signals-core'
import type { Transfers } from '../../bridge/core/transfers.ts'
import { readAppMeta, writeAppMeta } from '../../db/core/appMeta.ts'
import type { Db } from '../../db/core/db.ts'
import {
  type EarlierLibrary,
  listEarlierLibraries,
  placeOf,
  type ReplacedLibrary,
  superfluousLibraries,
} from '../../db/core/earlierLibraries.ts'
import { libraryFile } from '../../db/core/libraryFile.ts'
import type { OpeningNeeds } from '../../db/core/openingNeeds.ts'
import type { OpenLibrary } from '../../db/core/openLibrary.ts'
import { decideRestore, decideReturn, unfinishedRestore } from '../../db/core/readyRestore.ts'
import { safetyFolder } from '../../db/model/safetyFolder.ts'
import type { Log } from '../../log/core/log.ts'
import type { Platform } from '../../platform/platform.ts'
import type { createPreferences } from '../../state/core/preferences.ts'
import { uiPreferencesToJson } from '../../state/model/backedUpPreferences.ts'
import { automaticBackups } from '../model/autoBackupEntry.ts'
import { autoBackupDirectory } from './automaticBackups.ts'
import { carriedTunings } from './carriedPreferences.ts'
import { countLibrary } from './libraryCounts.ts'
import type { OneAtATime } from './oneAtATime.ts'
import { type OpenBackup, openBackup } from './openBackup.ts'
import { type ExaminedBackup, examineStaged, settleLibrary, stagedLibrary } from './stagedLibrary.ts'

interface Needs {
  readonly db: Db
  readonly platform: Platform
  readonly transfers: Pick<Transfers, 'takeFile'>
  readonly log: Log
  readonly captureIncident: OpeningNeeds['captureIncident']
  readonly preferences: Pick<ReturnType<typeof createPreferences>, 'uiPreferences' | 'restoreUiPreferences'>
  readonly takeEncodedTunings: (text: string) => Promise<void>
  /** What became of a restore when this core opened its library. */
  readonly restore: OpenLibrary['restore']
  /** Closes this core and opens the library once more, with what was decided for it. */
  readonly startAnew: () => void
  readonly alone: OneAtATime
  readonly signedInUserId: ReadonlySignal<string | undefined>
}

/** What a musician is asked about before a restore. */
export interface BackupContent extends ExaminedBackup {
  readonly hasPreferences: boolean
  /** Without an account there is no cloud to speak of. */
  readonly hasAccount: boolean
}

export interface RestoreOptions {
  readonly keepDeletedSongs: boolean
  readonly restorePreferences: boolean
}

export type RestoreOutcome =
  | { readonly outcome: 'failed' }
  /**
   * "backup", "before" for the library from before a restore, "safetyCopy", or the version of an automatic backup.
   */
  | {
      readonly outcome: 'restored'
      readonly from: string
      readonly hasAccount: boolean
      /** The songs whose sheets, and the recordings, that were damaged in the backup. */
      readonly missing: readonly string[]
    }

/** Lays out another library beside the present one, whole and examined, and then swaps them in one step. */
export function createRestore(needs: Needs) {
  const { db, platform, transfers, log, preferences, startAnew, alone } = needs
  const { documents, support } = platform.files
  // Only a restore changes them, and after that this core is another.
  const earlierLibraries = listEarlierLibraries(documents)
  let opened: OpenBackup | undefined
  let hasFailed = needs.restore === 'failed'

  const hasAccount = () => needs.signedInUserId.peek() !== undefined

  const discard = (): void => {
    opened?.close()
    opened = undefined
    for (const { blocking } of [documents, support]) blocking.remove(unfinishedRestore)
  }

  /** Whatever fails before the swap leaves nothing behind. */
  const orDiscard = async <Result>(work: () => Promise<Result>): Promise<Result> => {
    try {
      return await work()
    } catch (error) {
      discard()
      throw error
    }
  }

  const describePresent = (): ReplacedLibrary => {
    const { categories, deletedSongCount } = countLibrary((sql) => db.get<object>(sql))
    const songs = categories.songs + categories.sheet_songs
    const isUnchanged = songs + deletedSongCount === 0 || isUnchangedSinceRestore(db)
    return { replacedAt: platform.clock.now(), songs, isUnchanged }
  }

  /** The way back leads to the preferences of now, too. */
  const decide = (decideIn: (present: ReplacedLibrary) => void, keepPreferences: boolean): void => {
    const now = JSON.stringify(uiPreferencesToJson(preferences.uiPreferences.peek()))
    if (keepPreferences) writeAppMeta(db, 'restored_preferences', now)
    try {
      decideIn(describePresent())
    } catch (error) {
      writeAppMeta(db, 'restored_preferences', undefined)
      throw error
    }
    startAnew()
  }

  const readTunings = (preferences: string): string | undefined => {
    try {
      return carriedTunings(preferences)
    } catch (error) {
      log.logEvent('backup_restore', 'Preferences of the backup unreadable; continuing', error)
      return undefined
    }
  }

  const applyRestoredPreferences = async (text: string): Promise<void> => {
    try {
      await preferences.restoreUiPreferences(JSON.parse(text))
      writeAppMeta(db, 'restored_preferences', undefined)
    } catch (error) {
      // They stay where they are, and the next start tries again.
      log.logEvent('backup_restore', 'Applying restored preferences failed; continuing', error)
    }
  }
  const takeRestore = (present: ReplacedLibrary) => decideRestore(platform.files, present)
  if (needs.restore === 'restored' && readAppMeta(db, 'restored_from') !== 'before') markRestored(db)
  const restoredPreferences = readAppMeta(db, 'restored_preferences')
  if (restoredPreferences) void applyRestoredPreferences(restoredPreferences)

  return {
    /** Examines a file that a page has sent, before anybody decides. */
    open: (body: string) =>
      alone.runAlone('restore', (): Promise<BackupContent> => {
        discard()
        return orDiscard(async () => {
          opened = await openBackup(platform, transfers.takeFile(body))
          return {
            ...(await examineStaged(needs, { isWhole: opened.isDatabaseWhole })),
            hasPreferences: opened.preferences !== undefined,
            hasAccount: hasAccount(),
          }
        })
      }),

    /** The musician has decided against it. */
    discard,

    /** Puts the opened backup in the library's place. */
    restoreBackupArchive: ({ keepDeletedSongs, restorePreferences }: RestoreOptions) =>
      alone.runAlone('restore', () =>
        orDiscard(async () => {
          if (!opened) throw new Error('No backup is open')
          const missing = await opened.extractBackupEntries(alone.report('restore'))
          const text = restorePreferences ? opened.preferences : undefined
          const tunings = opened.preferences && readTunings(opened.preferences)
          await settleLibrary(needs, stagedLibrary, {
            keepDeletedSongs,
            meta: {
              restored_from: 'backup',
              restored_preferences: text ?? null,
              restored_without: missing.length ? JSON.stringify(nameFiles(platform, missing)) : null,
            },
          })
          // Songs are written for them, whatever else the musician wants to restore.
          if (tunings) await needs.takeEncodedTunings(tunings)
          opened.close()
          opened = undefined
          decide(takeRestore, text !== undefined)
        }),
      ),

    /** Sheets, audio and preferences stay as they are. */
    restoreAutoBackup: (name: string) =>
      alone.runAlone('auto_restore', () => {
        discard()
        return orDiscard(async () => {
          const [backup] = automaticBackups([name])
          const folder = backup?.reason === 'update' ? autoBackupDirectory : safetyFolder
          if (!backup || !support.blocking.names(folder).includes(name))
            throw new Error('This backup is gone')
          alone.report('restore')(0, 0, 'database')
          await documents.write(stagedLibrary, (await support.read(`${folder}/${name}`))!)
          await examineStaged(needs)
          const meta = {
            restored_from: backup.version || 'safetyCopy',
            restored_preferences: null,
            // Without it the next start would copy the copy, and push an older one out.
            last_app_version: readAppMeta(db, 'last_app_version') ?? null,
          }
          await settleLibrary(needs, stagedLibrary, { keepDeletedSongs: true, meta })
          decide(takeRestore, false)
        })
      }),

    /** What restores have replaced, the last one first. */
    earlierLibraries: signal(earlierLibraries) as ReadonlySignal<readonly EarlierLibrary[]>,

    /** The one of them that the next restore takes away, if somebody has worked in it. */
    findLeaving: (): ReplacedLibrary | undefined =>
      superfluousLibraries([describePresent(), ...earlierLibraries]).find(({ isUnchanged }) => !isUnchanged),

    /** An earlier library takes its old place, and this one waits in its stead. */
    returnToBefore: (number: number) =>
      alone.runAlone('restore', async () => {
        const path = `${placeOf(number)}/${libraryFile}`
        try {
          await settleLibrary(needs, path, { keepDeletedSongs: true, meta: { restored_from: 'before' } })
        } catch (error) {
          // It may have been damaged: the start saves what can be read.
          log.logEvent('backup_restore', 'The earlier library could not be prepared; continuing', error)
        }
        decide((present) => decideReturn(platform.files, number, present), true)
      }),

    /** Tells once what became of a restore, to the first window that asks. */
    readOutcome: (): RestoreOutcome | undefined => {
      const from = readAppMeta(db, 'restored_from')
      if (hasFailed) {
        hasFailed = false
        return { outcome: 'failed' }
      }
      if (!from) return undefined
      writeAppMeta(db, 'restored_from', undefined)
      const missing = readAppMeta(db, 'restored_without')
      if (missing) writeAppMeta(db, 'restored_without', undefined)
      return { outcome: 'restored', from, hasAccount: hasAccount(), missing: JSON.parse(missing ?? '[]') }
    },
  }
}

/** A musician knows her sheets by their songs, and her recordings by their names. */
function nameFiles({ sqlite, files }: Platform, paths: readonly string[]): string[] {
  const library = sqlite.open(files.documents.locate(stagedLibrary), { readOnly: true })
  try {
    const names = paths.map((path) => {
      const song = library.get('SELECT title FROM songs WHERE id = ?', [path.split('/')[1]!])
      return String(song?.title ?? path.split('/').at(-1))
    })
    return [...new Set(names)]
  } finally {
    library.close()
  }
}

const lastChange = "SELECT coalesce(max(id), 0) AS id FROM sync_change_logs WHERE origin = 'user'"

const markRestored = (db: Db): void =>
  writeAppMeta(db, 'restored_until', String(db.get<{ id: number }>(lastChange)!.id))

function isUnchangedSinceRestore(db: Db): boolean {
  const until = readAppMeta(db, 'restored_until')
  return until !== undefined && db.get<{ id: number }>(lastChange)!.id <= Number(until)
}
