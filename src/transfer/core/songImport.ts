import { type ReadonlySignal, type Signal, signal } from '@preact/signals-core'
import { createBriefFiles } from '../../bridge/core/briefFiles.ts'
import { Family } from '../../bridge/core/family.ts'
import type { Transfers } from '../../bridge/core/transfers.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import type { Log } from '../../log/core/log.ts'
import type { Clock } from '../../platform/clock.ts'
import type { Platform } from '../../platform/platform.ts'
import type { PreferencesStore } from '../../platform/preferencesStore.ts'
import type { FolderContent } from '../../platform/userFolders.ts'
import { fileLimits, SlowJobError } from '../../platform/workers.ts'
import { pdfiumFile } from '../../sheet/core/pdfium.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import { fileErrorReason } from '../model/fileErrorReason.ts'
import type { ImportPreferences } from '../model/importPreferences.ts'
import type { ImportOutcome, ImportProblem } from '../model/importProblem.ts'
import type { PdfChoices } from '../model/planFileImport.ts'
import type { ImportedSong, ReadingOptions, SongFile } from '../model/readSongFileForImport.ts'
import { createImportDefaults } from './importDefaults.ts'
import { createImportedSheets } from './importedSheets.ts'
import type { PdfPreview, PreviewPdfJob } from './previewPdfJob.ts'
import type { ReadFile, SongFilesJob } from './readSongFiles.ts'
import { createWaitingSongs, type WaitingSong } from './waitingSongs.ts'
import { type ImportResult, writeImportedSongs } from './writeImportedSongs.ts'

interface Needs
  extends SyncedWriteNeeds,
    Pick<Platform, 'files' | 'workers' | 'userFolders' | 'locatePackageFile'>,
    Pick<Lifetime, 'afterStart'> {
  readonly clock: Clock
  readonly log: Pick<Log, 'logBasic'>
  readonly store: PreferencesStore
  readonly transfers: Pick<Transfers, 'takeBody' | 'offer' | 'withdraw'>
  readonly uiPreferences: ReadonlySignal<UiPreferences>
}

/** What a PDF file would become, or why it can become nothing. */
export interface PdfToChoose {
  readonly problem: ImportProblem | undefined
  readonly text: string
  /** Where to fetch the first page. */
  readonly page: string | undefined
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
  readonly batches: Map<number, readonly (WaitingSong | ImportOutcome)[]>
  readonly written: Signal<number>
  readonly cancelling: AbortController
  isFinishing: boolean
}

const lastFolderKey = 'song_import_last_folder_dir'

/**
 * A page decides on an import and sends its files in batches; the core reads them and keeps the songs until the last
 * batch has come. Before `finish` nothing is in the library.
 */
export function createSongImport(needs: Needs) {
  const { log, random, store, transfers, workers, userFolders, uiPreferences } = needs
  const imports = new Map<string, RunningImport>()
  const sheets = createImportedSheets(needs)
  const waitingSongs = createWaitingSongs(needs)
  const offerPreview = createBriefFiles(needs, 'import_previews')
  const pdfiumLocation = needs.locatePackageFile(pdfiumFile)

  const clear = async (id: string): Promise<void> => {
    await waitingSongs.remove(id)
    await sheets.removeUnused(id)
  }

  const importOf = (id: string): RunningImport => {
    const found = imports.get(id)
    if (!found) throw new Error('This import has ended')
    return found
  }

  const readBatch = async (batch: FileBatch): Promise<(SongFile | ImportOutcome)[]> =>
    'body' in batch
      ? splitBody(await transfers.takeBody(batch.body), batch.files)
      : Promise.all(batch.paths.map((path) => readUserFile(userFolders, batch.folder, path)))

  /** One file that would take for ever must not keep those beside it from their owner. */
  const readInTime = async (
    files: readonly (SongFile | ImportOutcome)[],
    options: ReadingOptions,
    cancelled: AbortSignal,
  ): Promise<readonly ReadFile[]> => {
    const job: SongFilesJob = { files, options, pdfiumLocation }
    const limits = { ...fileLimits, cancelled }
    try {
      return await workers.run<SongFilesJob, ReadFile[]>('transfer/core/readSongFiles.ts', job, limits)
    } catch (error) {
      if (!(error instanceof SlowJobError)) throw error
      if (files.length === 1) return [{ path: files[0]!.path, problem: { kind: 'tooSlow' } }]
      const alone = files.map((file) => readInTime([file], options, cancelled))
      return (await Promise.all(alone)).flat()
    }
  }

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
    start: (preferences: ImportPreferences, pdfChoices: PdfChoices = {}): string => {
      const id = random.uuid()
      const { autoRemoveFieldDirectives } = uiPreferences.peek()
      imports.set(id, {
        options: { preferences, autoRemoveFieldDirectives, pdfChoices },
        batches: new Map(),
        written: signal(0),
        cancelling: new AbortController(),
        isFinishing: false,
      })
      return id
    },

    /** What a PDF file would look like as a text and as a sheet. */
    previewPdf: async (batch: FileBatch): Promise<PdfToChoose> => {
      const [file] = await readBatch(batch)
      if (!file || 'problem' in file) return { problem: file?.problem, text: '', page: undefined }
      const job: PreviewPdfJob = { path: file.path, content: file.bytes, pdfiumLocation }
      const { problem, text, page } = await workers.run<PreviewPdfJob, PdfPreview>(
        'transfer/core/previewPdfJob.ts',
        job,
        fileLimits,
      )
      return {
        problem: problem && { kind: problem },
        text,
        page: page && (await offerPreview(page, 'image/png')),
      }
    },

    /** `start` is the index of the batch's first file among all files. */
    readFiles: async (id: string, start: number, batch: FileBatch): Promise<void> => {
      const { options, batches, cancelling } = importOf(id)
      const read = await readInTime(await readBatch(batch), options, cancelling.signal).catch((error) => {
        if (cancelling.signal.aborted) return []
        throw error
      })
      const kept: (ImportedSong | ImportOutcome)[] = []
      for (const file of read) kept.push('sheet' in file ? await sheets.store(id, file) : file)
      batches.set(start, await waitingSongs.keep(id, start, kept))
      // Cancelled meanwhile: nobody else will ask for them.
      if (!imports.has(id)) await clear(id)
    },

    /** How many songs of an import are in the library; `finish` writes them. */
    written: new Family((id: string) => importOf(id).written),

    /** `undefined` when it was cancelled meanwhile. */
    finish: async (id: string): Promise<ImportResult | undefined> => {
      const running = importOf(id)
      const { batches, written, cancelling } = running
      running.isFinishing = true
      const starts = [...batches.keys()].sort((a, b) => a - b)
      const files = starts.flatMap((start) => batches.get(start)!)
      batches.clear()
      const onProgress = (count: number) => {
        written.value = count
      }
      try {
        const result = await writeImportedSongs(needs, files, waitingSongs.createReader(), {
          onProgress,
          cancelled: cancelling.signal,
        })
        log.logBasic('import_song', 'done', { n: result?.imported, failed: result?.outcomes.length })
        return result
      } finally {
        imports.delete(id)
        await clear(id)
      }
    },

    cancel: async (id: string): Promise<void> => {
      const running = imports.get(id)
      running?.cancelling.abort()
      // What is being written is first taken back.
      if (!running || running.isFinishing) return
      imports.delete(id)
      await clear(id)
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
  userFolders: Platform['userFolders'],
  folder: string,
  path: string,
): Promise<SongFile | ImportOutcome> {
  try {
    return { path, bytes: await userFolders.read(folder, path) }
  } catch (error) {
    return { path, problem: { kind: 'readFailed', error: fileErrorReason(error) } }
  }
}
