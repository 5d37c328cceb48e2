import { computed, type ReadonlySignal, signal } from '@preact/signals-core'
import { createOptimistic } from '../../bridge/page/optimistic.ts'
import type { Song } from '../../db/model/tables/songs.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import {
  limitTransposition,
  shownTransposition,
  type TransposeSource,
} from '../../song/model/shownTransposition.ts'
import type { SongDrafts } from './createSongDrafts.ts'
import type { SongScreen } from './createSongScreen.ts'

type Needs = Pick<PageNeeds, 'core' | 'messages' | 'dialogs' | 'snackBars' | 'asActions'> &
  Pick<
    SongScreen,
    'openSong' | 'storedSong' | 'selectedSongId' | 'currentSetlistEntry' | 'leaderTransposition'
  > &
  Pick<SongDrafts, 'flushSongDraft'>

export type Transposition = ReturnType<typeof createTransposition>

/** The key of the open song's text, and how far the song is moved from there. */
export function createTransposition(needs: Needs) {
  const { core, messages, dialogs, snackBars, openSong, storedSong, selectedSongId, currentSetlistEntry } =
    needs
  const stored = computed(() =>
    openSong.value
      ? shownTransposition(openSong.value, currentSetlistEntry.value, needs.leaderTransposition.value)
      : ({ steps: 0, source: 'song' } as const),
  )
  const shown = createOptimistic(
    computed(() => stored.value.steps),
    (steps, wish: { readonly songId: string; readonly steps: number }) =>
      wish.songId === selectedSongId.value ? wish.steps : steps,
  )
  const effectiveTranspose = shown.value
  const transposeObstacle = computed(() =>
    transposeApplyBlockReason(messages.value, effectiveTranspose.value, stored.value.source),
  )

  const transposeTo = async (requested: number): Promise<void> => {
    const songId = selectedSongId.peek()
    if (songId === undefined) return
    const steps = limitTransposition(requested)
    if (steps === effectiveTranspose.peek()) return
    await shown.change({ songId, steps }, () =>
      core.songs.setSongTransposeSteps(songId, steps, currentSetlistEntry.peek()?.id),
    )
  }

  const songBeforeRewriting = signal<Song | undefined>(undefined)

  return {
    /** Set while all chords of the open song are rewritten: the change that arrives meanwhile can be taken back. */
    songBeforeRewriting: songBeforeRewriting as ReadonlySignal<Song | undefined>,

    /** How many semitones above its text the open song is shown. */
    effectiveTranspose,

    /** Why the transposition cannot be written into the song for good now. */
    transposeObstacle,

    ...needs.asActions({
      setSongCapo: core.songs.setSongCapo,
      setSongKey: core.songs.setSongKey,

      /** Moves the open song to -11 … 11 semitones above its text, where it is played from now. */
      setSongTransposeSteps: transposeTo,

      /** One semitone up or down, as a key or a pedal asks for it. */
      transposeSongBy: (steps: number) => transposeTo(effectiveTranspose.peek() + steps),

      /** Writes the transposition into the song's text for good, once the musician has confirmed it. */
      applyTransposition: async (): Promise<void> => {
        const song = openSong.peek()
        const obstacle = transposeObstacle.peek()
        if (!song) return
        if (obstacle) return snackBars.showAppSnackBar({ area: 'song', message: obstacle, replace: true })
        const { ApplyTransposeConfirmation } = await import('./ApplyTransposeConfirmation.tsx')
        const choice = await dialogs.show<{ readonly foldCapo: boolean }>((answer) => (
          <ApplyTransposeConfirmation song={song} steps={effectiveTranspose.peek()} onAnswer={answer} />
        ))
        if (!choice) return
        const saved = await needs.flushSongDraft(song.id)
        if (saved?.outcome === 'conflict') return
        songBeforeRewriting.value = storedSong.peek() ?? undefined
        try {
          await core.songs.applyTranspositionToSongText(song.id, choice)
        } finally {
          songBeforeRewriting.value = undefined
        }
      },
    }),
  }
}

function transposeApplyBlockReason(t: Messages, steps: number, source: TransposeSource): string | undefined {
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
