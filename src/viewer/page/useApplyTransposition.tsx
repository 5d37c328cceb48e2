/*
 * Offers the step that writes the shown transposition into the song's text, and the reason when it
 * is barred. One check serves both: callers get `obstacle` for display, and `apply` shows it as a
 * message instead of going on.
 */
import { core } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { TransposeSource } from '../../song/model/shownTransposition.ts'
import { useDialogs } from '../../ui/page/DialogHost.tsx'
import { useSnackBars } from '../../ui/page/SnackBarHost.tsx'
import { ApplyTransposeConfirmation } from './ApplyTransposeConfirmation.tsx'
import { openSong } from './openSong.ts'
import { flushSongDraft } from './songEditDrafts.ts'
import { effectiveTranspose, transposeSource } from './transposition.ts'

/** Writing the transposition into the song for good: `obstacle` says why that can't be done now. */
export function useApplyTransposition() {
  const t = useMessages()
  const dialogs = useDialogs()
  const snackBars = useSnackBars()
  const steps = useValue(effectiveTranspose)
  const source = useValue(transposeSource)

  const obstacle = transposeApplyBlockReason(t, steps, source)

  const apply = async () => {
    // Held from here on, so the answer goes to this song even if another is selected while the
    // dialog is open.
    const song = openSong.peek()
    if (!song) return
    if (obstacle) {
      snackBars.showAppSnackBar({ area: 'song', message: obstacle, replace: true })
      return
    }
    const choice = await dialogs.show<{ readonly foldCapo: boolean }>((answer) => (
      <ApplyTransposeConfirmation song={song} steps={steps} onAnswer={answer} />
    ))
    // No answer ends it with nothing written. `{ foldCapo: false }` is an answer too and goes on.
    if (!choice) return
    // Waiting edits are stored first; if that fails, the error ends `apply` before the text is
    // touched.
    await flushSongDraft(song.id)
    await core.songs.applyTranspositionToSongText(song.id, choice)
  }

  return { apply, obstacle }
}

function transposeApplyBlockReason(t: Messages, steps: number, source: TransposeSource): string | undefined {
  // Zero is asked first, so a setlist entry at 0 steps gets this message and not the one about
  // setlists.
  if (steps === 0) return t('Nothing to apply: the song is not transposed right now — use ♭ / ♯ first.')
  if (source === 'bandOverlay')
    return t(
      "Not available here: this transposition belongs to the band's copy of the song, not to the song itself — applying it would push one person's choice onto everyone in the band.",
    )
  if (source === 'setlistEntry')
    return t(
      'Not available here: this transposition belongs to the setlist entry, not to the song itself. Set it back to 0 with the middle transpose button, leave the setlist with the exit button next to the position display, then transpose the song and apply it.',
    )
  return undefined
}
