import { computed, signal } from '@preact/signals-core'
import { core } from '../../bridge/page/core.ts'
import { limitTransposition, shownTransposition } from '../../song/model/shownTransposition.ts'
import { currentSetlistEntry } from './currentSetlistEntry.ts'
import { openSong } from './openSong.ts'
import { selectedSongId } from './selectedSong.ts'

const stored = computed(() =>
  openSong.value
    ? shownTransposition(openSong.value, currentSetlistEntry.value)
    : ({ steps: 0, source: 'song' } as const),
)

/** The latest wish, until the core has stored it: the chart moves at once. */
const transposeOverride = signal<{ readonly songId: string; readonly steps: number } | undefined>(undefined)

/** How many semitones above its text the open song is shown. */
export const effectiveTranspose = computed(() => {
  const wish = transposeOverride.value
  return wish && wish.songId === selectedSongId.value ? wish.steps : stored.value.steps
})

export const transposeSource = computed(() => stored.value.source)

/** Moves the open song to -11 … 11 semitones above its text, where it is played from now. */
export async function setSongTransposeSteps(requested: number): Promise<void> {
  const songId = selectedSongId.peek()
  if (songId === undefined) return
  const wish = { songId, steps: limitTransposition(requested) }
  transposeOverride.value = wish
  try {
    await core.songs.setSongTransposeSteps(songId, wish.steps, currentSetlistEntry.peek()?.id)
  } finally {
    if (transposeOverride.peek() === wish) transposeOverride.value = undefined
  }
}

/** One semitone up or down, as a key or a pedal asks for it. */
export const transposeSongBy = (steps: number): Promise<void> =>
  setSongTransposeSteps(effectiveTranspose.peek() + steps)
