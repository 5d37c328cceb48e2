/*
 * Takes one import from gathering files to its report: gather, confirm the plan, start it in the
 * core, send the files, finish, report. Two signals tell the rest of the page how it stands, and
 * `isImporting` also bars a second run. One AbortController spans the whole run: its signal
 * discards gathered files, stops the sending and tells the core to drop the import. Whatever way a
 * run ends, its `finally` blocks clear the progress, release the bar and cancel the id in the
 * core.
 */
import { signal } from '@preact/signals-core'
import { core, mirrorOf } from '../../bridge/page/core.ts'
import type { ImportResult } from '../core/writeImportedSongs.ts'
import type { ImportPreferences } from '../model/importPreferences.ts'
import { type ImportPlanDecision, ImportPlanDialog } from './ImportPlanDialog.tsx'
import {
  type ImportScreen,
  reportImport,
  reportImportFailure,
  reportNothingToImport,
} from './reportImport.tsx'
import { sendInBatches } from './sendInBatches.ts'
import type { SongFiles } from './songFiles.ts'

export interface ImportProgress {
  readonly done: number
  /** Not known while the files are gathered. */
  readonly total?: number
  readonly cancel: () => void
}

export const importProgress = signal<ImportProgress | undefined>(undefined)

/** From the choice of files to the result. Another import cannot begin meanwhile. */
export const isImporting = signal(false)

/** `gather` answers nothing when there is nothing to speak of. */
export async function importSongs(
  gather: () => Promise<SongFiles | undefined>,
  screen: ImportScreen,
): Promise<void> {
  // No `await` stands between this check and the next line, so two quick calls cannot both get
  // past it.
  if (isImporting.peek()) return
  isImporting.value = true
  const cancelling = new AbortController()
  const cancel = () => {
    cancelling.abort()
    importProgress.value = undefined
  }
  try {
    importProgress.value = { done: 0, cancel }
    const files = await gather()
    importProgress.value = undefined
    // `gather` gets no signal and may run on after a cancel; what it brings then is dropped here.
    if (cancelling.signal.aborted || !files) return
    // With outcomes but no paths the import goes on without the plan dialog, so that
    // `reportImport` can list those failures.
    if (!files.paths.length && !files.outcomes.length) return reportNothingToImport(screen, files)

    const decision = await confirmImportPlan(files, screen)
    if (!decision) return
    if (decision.saveAsDefaults) await core.songImport.saveImportPreferences(decision.preferences)
    const result = await runImportPlan(files, decision.preferences, cancel, cancelling.signal)
    if (result) reportImport(screen, files, result)
  } catch (error) {
    reportImportFailure(screen, error)
  } finally {
    importProgress.value = undefined
    isImporting.value = false
  }
}

/** Nothing when the user decides against the import. */
async function confirmImportPlan(
  files: SongFiles,
  { dialogs }: ImportScreen,
): Promise<ImportPlanDecision | undefined> {
  const { preferences, skipPlanDialog } = await core.songImport.loadImportPreferences()
  if (skipPlanDialog || !files.paths.length) return { preferences, saveAsDefaults: false }
  return dialogs.show<ImportPlanDecision>((answer) => (
    <ImportPlanDialog paths={files.paths} defaults={preferences} onAnswer={answer} />
  ))
}

/** Nothing when it was cancelled. */
async function runImportPlan(
  { paths, send }: SongFiles,
  preferences: ImportPreferences,
  cancel: () => void,
  cancelled: AbortSignal,
): Promise<ImportResult | undefined> {
  const id = await core.songImport.start(preferences)
  const end = () => void core.songImport.cancel(id).catch(() => {})
  cancelled.addEventListener('abort', end)
  // A window that closes must not leave its songs in the memory of the core.
  addEventListener('pagehide', end)
  let stopShowing = () => {}
  try {
    const total = paths.length
    let read = 0
    // Reading is half of the way, writing the other.
    const showProgress = (written: number) => {
      // With 10 files, 5 read shows 2; all read and 4 written shows 7. The check keeps a late
      // batch from bringing back progress that `cancel` has cleared.
      if (!cancelled.aborted) importProgress.value = { done: Math.floor((read + written) / 2), total, cancel }
    }
    const showRead = (done: number) => {
      read = done
      showProgress(0)
    }
    showRead(0)
    const readFiles = async (start: number, end: number) =>
      core.songImport.readFiles(id, start, await send(start, end))
    await sendInBatches(total, readFiles, showRead, cancelled)
    // A cancel ends `sendInBatches` without an error, so it has to be told apart from success
    // here.
    if (cancelled.aborted) return undefined
    stopShowing = mirrorOf(core.songImport.written, id).subscribe((written = 0) => showProgress(written))
    // The `await` matters: without it `finally` would run at once and cancel the import while it
    // is still finishing.
    return await core.songImport.finish(id)
  } finally {
    stopShowing()
    removeEventListener('pagehide', end)
    end()
  }
}
