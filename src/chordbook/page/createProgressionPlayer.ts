import { type ReadonlySignal, signal } from '@preact/signals-core'
import { chordMidiNotes, type ProgressionChord, type ProgressionWorkspace } from '../model/progression.ts'

interface Sound {
  playChordNotes(notes: readonly number[]): Promise<unknown>
}

/** Plays chords one after the other, each for its beats. */
export function createProgressionPlayer(progression: ReadonlySignal<ProgressionWorkspace>) {
  const playingId = signal<string | undefined>(undefined)
  let timer: ReturnType<typeof setTimeout> | undefined

  const stopProgressionPlayback = (): void => {
    clearTimeout(timer)
    playingId.value = undefined
  }

  const playNext = ([id, ...rest]: readonly string[], sound: Sound): void => {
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
    playChords: (chords: readonly ProgressionChord[], sound: Sound): void => {
      stopProgressionPlayback()
      playNext(
        chords.map(({ id }) => id),
        sound,
      )
    },
  }
}
