import { type ReadonlySignal, type Signal, signal } from '@preact/signals-core'
import { Family } from '../../bridge/core/family.ts'
import type { Transfers } from '../../bridge/core/transfers.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import type { Log } from '../../log/core/log.ts'
import type { Clock } from '../../platform/clock.ts'
import type { PreferencesStore } from '../../platform/preferencesStore.ts'
import type { FolderContent, UserFolders } from '../../platform/userFolders.ts'
import type { Workers } from '../../platform/workers.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import { fileErrorReason } from '../model/fileErrorReason.ts'
import { canReadKind, fileKindOf } from '../model/fileKind.ts'
import type { ImportPreferences } from '../model/importPreferences.ts'
import type { ImportOutcome } from '../model/importProblem.ts'
import type { ReadingOptions, SongFile } from '../model/readSongFileForImport.ts'
import { createImportDefaults } from './importDefaults.ts'
import type { ReadFile, SongFilesJob } from './readSongFiles.ts'
import { type ImportResult, writeImportedSongs } from './writeImportedSongs.ts'

interface Needs extends SyncedWriteNeeds {
  readonly clock: Clock
  readonly log: Pick<Log, 'logBasic'>
  readonly store: PreferencesStore
  readonly transfers: Pick<Transfers, 'takeBody'>
  readonly workers: Workers
  readonly userFolders: UserFolders
  readonly uiPreferences: ReadonlySignal<UiPreferences>
}

/** Some files of an import: sent by the page as one body, or to be read from a folder of this machine. */
export type FileBatch =
  | { readonly body: string; readonly files: readonly SentFile[] }
  | { readonly folder: string; readonly paths: readonly string[] }

/** Where it begins in the body follows from the sizes; the page could not read those with a problem. */
export type SentFile = { readonly path: string; readonly size: number } | ImportOutcome

interface RunningImport {
  readonly options: ReadingOptions
  /** By the index of each batch's first file: batches overtake each other. */
  readonly batches: Map<number, readonly ReadFile[]>
  readonly written: Signal<number>
  readonly cancelling: AbortController
}

const lastFolderKey = 'song_import_last_folder_dir'

/**
 * A page decides on an import and sends its files in batches; the core reads them and keeps the songs until the last
 * batch has come. Before `finish` nothing is in the library.
 */
export function createSongImport(needs: Needs) {
  const { log, random, store, transfers, workers, userFolders, uiPreferences } = needs
  const imports = new Map<string, RunningImport>()

  const importOf = (id: string): RunningImport => {
    const found = imports.get(id)
    if (!found) throw new Error('This import has ended')
    return found
  }

  const readBatch = async (batch: FileBatch): Promise<(SongFile | ImportOutcome)[]> =>
    'body' in batch
      ? splitBody(await transfers.takeBody(batch.body), batch.files)
      : Promise.all(batch.paths.map((path) => readUserFile(userFolders, batch.folder, path)))

  return {
    ...createImportDefaults(needs),

    /** The folder that was named last. */
    lastFolder: (): string => String(store.get(lastFolderKey) ?? ''),

    /** What is below a folder that the user named. */
    listFolder: async (folder: string): Promise<FolderContent> => {
      const content = await userFolders.list(folder)
      void store.set(lastFolderKey, folder).catch(() => {})
      return content
    },

    /** Returns the name of the new import. */
    start: (preferences: ImportPreferences): string => {
      const id = random.uuid()
      const { autoRemoveFieldDirectives } = uiPreferences.peek()
      imports.set(id, {
        options: { preferences, autoRemoveFieldDirectives },
        batches: new Map(),
        written: signal(0),
        cancelling: new AbortController(),
      })
      return id
    },

    /** `start` is the index of the batch's first file among all files. */
    readFiles: async (id: string, start: number, batch: FileBatch): Promise<void> => {
      const { options, batches } = importOf(id)
      const files = await readBatch(batch)
      const job: SongFilesJob = { files, options }
      batches.set(start, await workers.run<SongFilesJob, ReadFile[]>('transfer/core/readSongFiles.ts', job))
    },

    /** How many songs of an import are in the library; `finish` writes them. */
    written: new Family((id: string) => importOf(id).written),

    /** `undefined` when it was cancelled meanwhile. */
    finish: async (id: string): Promise<ImportResult | undefined> => {
      const { batches, written, cancelling } = importOf(id)
      const starts = [...batches.keys()].sort((a, b) => a - b)
      const files = starts.flatMap((start) => batches.get(start)!)
      batches.clear()
      const onProgress = (count: number) => {
        written.value = count
      }
      try {
        const result = await writeImportedSongs(needs, files, { onProgress, cancelled: cancelling.signal })
        log.logBasic('import_song', 'done', { n: result?.imported, failed: result?.outcomes.length })
        return result
      } finally {
        imports.delete(id)
      }
    },

    cancel: (id: string): void => {
      imports.get(id)?.cancelling.abort()
      imports.delete(id)
    },
  }
}

function splitBody(body: Uint8Array, files: readonly SentFile[]): (SongFile | ImportOutcome)[] {
  let end = 0
  return files.map((file) => {
    if ('problem' in file) return file
    const start = end
    end += file.size
    return { path: file.path, bytes: body.subarray(start, end) }
  })
}

async function readUserFile(
  userFolders: UserFolders,
  folder: string,
  path: string,
): Promise<SongFile | ImportOutcome> {
  try {
    const hasText = canReadKind(fileKindOf(path))
    return { path, bytes: hasText ? await userFolders.read(folder, path) : new Uint8Array() }
  } catch (error) {
    return { path, problem: { kind: 'readFailed', error: fileErrorReason(error) } }
  }
}
