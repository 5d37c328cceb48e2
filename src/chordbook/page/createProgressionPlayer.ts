import { type ReadonlySignal, signal } from '@preact/signals-core'
import type { ChordSound } from '../../chords/page/WithChordSound.tsx'
import { chordMidiNotes, type ProgressionChord, type ProgressionWorkspace } from '../model/progression.ts'

/** Plays chords one after the other, each for its beats. */
export function createProgressionPlayer(progression: ReadonlySignal<ProgressionWorkspace>) {
  const playingId = signal<string | undefined>(undefined)
  let timer: ReturnType<typeof setTimeout> | undefined

  const stopProgressionPlayback = (): void => {
    clearTimeout(timer)
    playingId.value = undefined
  }

  const playNext = ([id, ...rest]: readonly string[], sound: Pick<ChordSound, 'playChordNotes'>): void => {
    playingId.value = id
    if (id === undefined) return
    const { chords, tempo } = progression.peek()
    const chord = chords.find((chord) => chord.id === id)
    if (!chord) {
      // It was removed while the others played.
      playNext(rest, sound)
      return
    }
    // One that cannot sound costs its time, and not the others.
    sound.playChordNotes(chordMidiNotes(chord)).catch(() => {})
    timer = setTimeout(() => playNext(rest, sound), (chord.beats * 60_000) / tempo)
  }

  return {
    /** The chord that sounds. */
    playingId: playingId as ReadonlySignal<string | undefined>,
    stopProgressionPlayback,
    playChords: (chords: readonly ProgressionChord[], sound: Pick<ChordSound, 'playChordNotes'>): void => {
      stopProgressionPlayback()
      playNext(
        chords.map(({ id }) => id),
        sound,
      )
    },
  }
}
