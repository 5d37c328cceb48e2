/*
 * Turns the end of an import into what the musician sees: a snack bar, a library without filter,
 * the new song selected, and a dialog when files failed. A finished import of files and a single
 * imported text each have their own report, while an empty or broken import ends in the same red
 * snack bar. Texts are translated through the current `messages`, but the log gets English ones.
 * Usage counts and log entries are sent without waiting, and their failures are swallowed, so they
 * cannot disturb the report.
 */
import { english, type Messages } from '../../l10n/model/messages.ts'
import { noFilter } from '../../library/model/songFilter.ts'
import type { LibrarySongList } from '../../library/page/createLibrarySongList.ts'
import { userFacingErrorText } from '../../log/model/userFacingErrorText.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { ImportResult } from '../core/writeImportedSongs.ts'
import { fileKindOf } from '../model/fileKind.ts'
import type { SkippedFilesSummary } from '../model/importCandidates.ts'
import { type ImportOutcome, importProblemMessage } from '../model/importProblem.ts'
import type { TextPreview } from '../model/textPreview.ts'
import type { SongFiles } from './songFiles.ts'

/** What an import asks and reports with. */
export interface ImportScreen
  extends Pick<PageNeeds, 'core' | 'messages' | 'maySend' | 'dialogs' | 'snackBars' | 'asActions' | 'shell'> {
  readonly songList: Pick<LibrarySongList, 'changeFilter'>
  readonly songScreen: Pick<SongScreen, 'selectSong'>
}

/**
 * More extensions than this are cut off with an ellipsis in the summary of skipped files.
 */
const mostNamedExtensions = 6

/** Opens the last song, says how many there are, and names each file that gave none. */
export async function reportImport(
  screen: ImportScreen,
  files: SongFiles,
  result: ImportResult,
): Promise<void> {
  const { core, dialogs, snackBars, songList, songScreen, shell } = screen
  const t = screen.messages.peek()
  // Problems met while gathering come first, then those the core met; both count as failed files.
  const outcomes = [...files.outcomes, ...result.outcomes]
  core.usage.countSongsImported(result.imported).catch(() => {})
  const imported = t('Imported {count} songs.', { count: result.imported })
  if (result.lastSongId) {
    // The new songs show without a word about filters: the result is what the musician shall read.
    songList.changeFilter(noFilter)
    songScreen.selectSong(result.lastSongId)
    // Of many, she wants to see the list.
    if (result.imported === 1) shell.bringCentreToFront()
  }

  // Either the number 0 or a text, so it serves below as condition and as part of the message.
  const failed = outcomes.length && t('{failed} files failed.', { failed: outcomes.length })
  snackBars.showAppSnackBar({
    area: failed ? 'song_import_partial' : 'song_import',
    replace: true,
    message: withSkippedSummary(t, failed ? `${imported} ${failed}` : imported, files.skipped),
    milliseconds: failed || files.skipped.count ? 4000 : 2000,
  })
  if (!failed) return
  // Logged before the dialog is loaded, so the entry is sent even if that loading fails.
  logOutcomes(core, outcomes)
  const { ImportFailuresDialog } = await import('./ImportFailuresDialog.tsx')
  void dialogs.show<void>((close) => <ImportFailuresDialog outcomes={outcomes} onClose={close} />)
}

/** Which files they were is for the musician alone. */
function logOutcomes(core: ImportScreen['core'], outcomes: readonly ImportOutcome[]): void {
  // Only the kind of the file is taken from its path, and the problem is put in English whatever
  // language the page shows.
  const reasons = outcomes.map(
    ({ path, problem }) =>
      `${fileKindOf(path)} — ${english.withoutNames(importProblemMessage(english, problem))}`,
  )
  // Equal reasons fall together: three files with the same kind and problem give one line that
  // begins with “3 ×”.
  const lines = Map.groupBy(reasons, (reason) => reason)
    .entries()
    .map(([reason, { length }]) => `${length} × ${reason}`)
    .toArray()
  void core.app.logUserVisibleEvent('song_import_partial', lines.join('\n')).catch(() => {})
}

/** The same for a song from a web page or a pasted text. */
export function reportImportedText(screen: ImportScreen, songId: string, { title, host }: TextPreview): void {
  const t = screen.messages.peek()
  const message = host
    ? t('Imported “{title}” from {source}.', { title, source: host })
    : t('Imported “{title}”.', { title })
  screen.core.usage.countSongsImported(1).catch(() => {})
  screen.songList.changeFilter(noFilter)
  screen.songScreen.selectSong(songId)
  screen.shell.bringCentreToFront()
  screen.snackBars.showAppSnackBar({ area: 'song_import', replace: true, message })
}

/**
 * Expects that neither paths nor outcomes were found. Files that were skipped are still summed up,
 * which may explain why nothing was left.
 */
export function reportNothingToImport(screen: ImportScreen, { skipped, isFolder }: SongFiles): void {
  const t = screen.messages.peek()
  const reason = isFolder
    ? t('No supported song files found in the selected folder.')
    : t('No importable files found.')
  reportFailure(
    screen,
    withSkippedSummary(t, t('Import failed: {error}', 'result', { error: reason }), skipped),
  )
}

export function reportImportFailure(screen: ImportScreen, error: unknown): void {
  const t = screen.messages.peek()
  reportFailure(screen, t('Import failed: {error}', 'result', { error: userFacingErrorText(t, error) }))
}

function reportFailure({ snackBars }: ImportScreen, message: string): void {
  snackBars.showAppSnackBar({ area: 'song_import', message, tone: 'danger' })
}

function withSkippedSummary(
  t: Messages,
  message: string,
  { count, extensions }: SkippedFilesSummary,
): string {
  // Nothing skipped leaves the message as it is, without an empty second line.
  if (!count) return message
  // Eight extensions give the first six and “…”; exactly six are all named, without it.
  const named = extensions.slice(0, mostNamedExtensions).join(', ')
  const reason = extensions.length > mostNamedExtensions ? `${named}…` : named
  return `${message}\n${t('{count} files skipped ({reason})', { count, reason })}`
}
