import { type ReadonlySignal, signal } from '@preact/signals-core'
import type { Log } from '../../log/core/log.ts'
import type { Platform } from '../../platform/platform.ts'
import { compactTimestamp } from '../model/compactTimestamp.ts'
import { safetyFolder } from '../model/safetyFolder.ts'
import type { CopyAndCheckJob } from './copyAndCheck.ts'
import { createDb, type Db } from './db.ts'
import { libraryFile, removeJournals } from './libraryFile.ts'
import { migrateLocalDatabase } from './migrateLocalDatabase.ts'

/** "repair": the library that the server had before a repair. "catchUp": the one that this device had before. */
export type SafetyReason = 'repair' | 'catchUp'

/** A library beside the one in use. Whoever goes on after a pause or a crash finds what is there. */
export interface LibraryBeside {
  readonly db: Db
  close(): void
  /** Removes it. */
  discard(): void
}

export interface SafetyCopies {
  readonly names: ReadonlySignal<readonly string[]>
  /** Opens the library beside; where none is left, an empty one. */
  openBeside(): LibraryBeside
  /** Copies the library in use, or the one beside. Rejects unless the copy is whole. Returns its name. */
  keep(reason: SafetyReason): Promise<string>
}

interface Needs {
  readonly platform: Pick<Platform, 'clock' | 'files' | 'sqlite' | 'workers'>
  readonly log: Pick<Log, 'logEvent' | 'logBasic'>
  readonly reportListenerError: (error: unknown) => void
}

const beside = `${safetyFolder}/beside`
const unfinishedCopy = `${safetyFolder}/copying`
const endings = { repair: 'pre-repair-cloud', catchUp: 'pre-repair' } as const
const keptCopies = 5

/** What a musician agrees to give up stands here first, and the restore of automatic backups brings it back. */
export function createSafetyCopies({ platform, log, reportListenerError }: Needs): SafetyCopies {
  const { clock, files, sqlite, workers } = platform
  const { support, documents } = files
  const readNames = () => support.blocking.names(safetyFolder).filter((name) => name.endsWith('.db'))
  const names = signal<readonly string[]>(readNames())
  const remove = (path: string): void => {
    support.blocking.remove(path)
    removeJournals(support.blocking, path)
  }
  const open = () => {
    // Makes the folder.
    if (!support.blocking.has(beside)) support.blocking.write(beside, '')
    const connection = sqlite.open(support.locate(beside))
    try {
      connection.exec('PRAGMA synchronous = NORMAL')
      migrateLocalDatabase(connection, log)
      return connection
    } catch (error) {
      connection.close()
      throw error
    }
  }

  return {
    names,

    openBeside: () => {
      let connection: ReturnType<typeof open>
      try {
        connection = open()
      } catch (error) {
        // It can be fetched again.
        log.logEvent('library_repair', 'library beside not opened, begun anew', error)
        remove(beside)
        connection = open()
      }
      return {
        db: createDb(connection, reportListenerError),
        close: connection.close,
        discard: () => {
          connection.close()
          remove(beside)
        },
      }
    },

    keep: async (reason) => {
      remove(unfinishedCopy)
      support.blocking.write(unfinishedCopy, '')
      const job: CopyAndCheckJob = {
        from: reason === 'repair' ? support.locate(beside) : documents.locate(libraryFile),
        to: support.locate(unfinishedCopy),
      }
      const damage = await workers.run<CopyAndCheckJob, string | null>('db/core/copyAndCheck.ts', job)
      if (damage) throw new Error(`The safety copy is not whole: ${damage}`)
      const name = `vellario_${endings[reason]}_${compactTimestamp(clock.now()).replace('T', '_')}.db`
      support.blocking.rename(unfinishedCopy, `${safetyFolder}/${name}`)
      log.logEvent('library_repair', 'safety backup written', undefined, { name })
      const stampOf = (each: string) => each.slice(-18)
      const [, ...older] = readNames().sort((a, b) => Number(stampOf(a) < stampOf(b)) * 2 - 1)
      for (const superfluous of older.slice(keptCopies - 1)) remove(`${safetyFolder}/${superfluous}`)
      names.value = readNames()
      return name
    },
  }
}
