/*
 * Runs one import at a time: gather the files, settle the preferences, ask about PDFs, send the
 * files to the core in batches, let it write the songs, and report. Each step may give nothing,
 * which ends the import quietly, while an error is reported in one place. The progress signal is
 * set only while files are gathered or the plan runs, and is empty while dialogs are open. Songs
 * from the web or from a pasted text take another way and do not pass through these steps.
 */
import { type ReadonlySignal, signal } from '@preact/signals-core'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { ImportSource } from '../../library/page/useSongImport.ts'
import type { ImportResult } from '../core/writeImportedSongs.ts'
import { fileKindOf, weightOf } from '../model/fileKind.ts'
import type { ImportPreferences } from '../model/importPreferences.ts'
import type { PdfChoices } from '../model/planFileImport.ts'
import { chooseFiles, droppedFiles } from './chooseFiles.ts'
import type { ImportPlanDecision } from './ImportPlanDialog.tsx'
import {
  type ImportScreen,
  reportImport,
  reportImportFailure,
  reportNothingToImport,
} from './reportImport.tsx'
import { sendInBatches } from './sendInBatches.ts'
import { type SongFiles, scanImportFolder, songFilesOfPage } from './songFiles.ts'

export interface ImportProgress {
  readonly done: number
  /** Not known while the files are gathered. */
  readonly total?: number
  readonly cancel: () => void
}

export type SongImport = ReturnType<typeof createSongImport>

/** Brings songs into the library, from the choice of files to the result. */
export function createSongImport(screen: ImportScreen) {
  const { core, dialogs, asActions } = screen
  const importProgress = signal<ImportProgress | undefined>(undefined)
  // Set before the first await, so a second call made while the first is gathering or waiting for
  // a dialog finds it true and returns.
  let isImporting = false

  /** `gather` gives nothing when there is nothing to speak of. */
  const importSongs = async (gather: () => Promise<SongFiles | undefined>): Promise<void> => {
    if (isImporting) return
    isImporting = true
    const cancelling = new AbortController()
    const cancel = () => {
      // Gathering itself is not interrupted: the progress disappears at once, and what is gathered
      // later is dropped by the check after gather.
      cancelling.abort()
      importProgress.value = undefined
    }
    try {
      importProgress.value = { done: 0, cancel }
      const files = await gather()
      importProgress.value = undefined
      if (cancelling.signal.aborted || !files) return
      // Files that already have an outcome still need a report, even when no path is left to
      // import. They go on with an empty list, for which no dialog is shown.
      if (!files.paths.length && !files.outcomes.length) return reportNothingToImport(screen, files)

      const decision = await confirmImportPlan(files)
      if (!decision) return
      // Saved before the PDFs are asked about, so the defaults stay saved even if the musician
      // leaves that choice.
      if (decision.saveAsDefaults) await core.songImport.saveImportPreferences(decision.preferences)
      const pdfChoices = await choosePdfs(files, decision.preferences)
      if (!pdfChoices) return
      const result = await runImportPlan(files, decision.preferences, pdfChoices, cancel, cancelling.signal)
      if (result) await reportImport(screen, files, result)
    } catch (error) {
      reportImportFailure(screen, error)
    } finally {
      importProgress.value = undefined
      isImporting = false
    }
  }

  /** Nothing when the user decides against the import. */
  const confirmImportPlan = async (files: SongFiles): Promise<ImportPlanDecision | undefined> => {
    const { preferences, skipPlanDialog } = await core.songImport.loadImportPreferences()
    if (skipPlanDialog || !files.paths.length) return { preferences, saveAsDefaults: false }
    const { ImportPlanDialog } = await import('./ImportPlanDialog.tsx')
    return dialogs.show<ImportPlanDecision>((answer) => (
      <ImportPlanDialog paths={files.paths} defaults={preferences} onAnswer={answer} />
    ))
  }

  /** Nothing when she leaves the choice. */
  const choosePdfs = async (
    files: SongFiles,
    preferences: ImportPreferences,
  ): Promise<PdfChoices | undefined> => {
    const hasPdfs = files.paths.some((path) => fileKindOf(path) === 'pdf')
    // An empty record means that there is nothing to ask and the import goes on; undefined would
    // end it.
    if (preferences.pdf !== 'askEachTime' || !hasPdfs) return {}
    const { choosePdfKinds } = await import('./choosePdfKinds.tsx')
    return choosePdfKinds(screen, files)
  }

  /** Nothing when it was cancelled. */
  const runImportPlan = async (
    { paths, send }: SongFiles,
    preferences: ImportPreferences,
    pdfChoices: PdfChoices,
    cancel: () => void,
    cancelled: AbortSignal,
  ): Promise<ImportResult | undefined> => {
    const id = await core.songImport.start(preferences, pdfChoices)
    // Frees what the core holds under this id. It runs on cancelling, on leaving the page and at
    // the end of each run, also after a successful finish, and a failure of the call is ignored.
    const end = () => void core.songImport.cancel(id).catch(() => {})
    cancelled.addEventListener('abort', end)
    // A window that closes must not leave its songs in the memory of the core.
    addEventListener('pagehide', end)
    let stopShowing = () => {}
    try {
      const total = paths.length
      let read = 0
      // Reading is half of the way, writing the other. A file may hold more songs than one.
      const showProgress = (written: number) => {
        // With 10 files, all read and none written gives 5, and 4 written songs give 7. If the
        // files held 12 songs, the written count is capped at 10, so the progress ends at 10 and
        // not beyond it.
        const done = Math.floor((read + Math.min(written, total)) / 2)
        // A batch that ends after cancelling would otherwise bring the progress back to the
        // screen.
        if (!cancelled.aborted) importProgress.value = { done, total, cancel }
      }
      const showRead = (done: number) => {
        read = done
        showProgress(0)
      }
      showRead(0)
      // The range excludes its end, and start tells the core where the batch belongs in the whole
      // list. Inside this function, end is that number and hides the function of the same name.
      const readFiles = async (start: number, end: number) =>
        core.songImport.readFiles(id, start, await send(core, start, end))
      await sendInBatches(paths.map(weightOf), readFiles, showRead, cancelled)
      if (cancelled.aborted) return undefined
      // Subscribed only after reading is complete, so the second half starts from a full first
      // half. Until the core has a count, it is taken as 0.
      stopShowing = mirrorOf(core.songImport.written, id).subscribe((written = 0) => showProgress(written))
      return await core.songImport.finish(id)
    } finally {
      stopShowing()
      removeEventListener('pagehide', end)
      end()
    }
  }

  const importFolder = async (): Promise<void> => {
    const { ImportFolderDialog } = await import('./ImportFolderDialog.tsx')
    const files = await dialogs.show<SongFiles>((answer) => (
      <ImportFolderDialog
        lastFolder={core.songImport.lastFolder}
        scanFolder={(folder) => scanImportFolder(core, folder)}
        onAnswer={answer}
      />
    ))
    // The folder was already scanned in its dialog, so gathering only hands over the result.
    if (files) await importSongs(async () => files)
  }

  return {
    importProgress: importProgress as ReadonlySignal<ImportProgress | undefined>,

    ...asActions({
      /** Call it while a press is handled: only then does a browser open its file dialog. */
      startSongImport: async (source: ImportSource): Promise<void> => {
        // Checked before a dialog opens, so that nobody chooses files for an import that would
        // then not start.
        if (isImporting || !screen.maySend('importSongs')) return
        if (source === 'folder') return importFolder()
        if (source !== 'file') {
          const { importText } = await import('./importText.tsx')
          return importText(screen, source)
        }
        const files = await chooseFiles('file')
        if (files.length) await importSongs(() => songFilesOfPage(files))
      },

      /** Call it while the drop is handled: afterwards the browser has forgotten what was dropped. */
      importDroppedFiles: async (dropped: DataTransfer): Promise<void> => {
        if (!screen.maySend('importSongs')) return
        // Started here, while the drop is still being handled, but awaited inside gather, so the
        // progress shows meanwhile and a failure is reported like that of other imports.
        const files = droppedFiles(dropped)
        await importSongs(async () => {
          const found = await files
          return found && songFilesOfPage(found)
        })
      },

      /** What was once saved as "always so" is asked again. */
      resetImportDefaults: async (): Promise<void> => {
        await core.songImport.resetImportDefaults()
        const message = screen.messages.peek()('Import defaults reset.')
        screen.snackBars.showAppSnackBar({ area: 'import_song', message, milliseconds: 2000, replace: true })
      },
    }),
  }
}
