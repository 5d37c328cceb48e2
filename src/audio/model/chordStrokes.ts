import type { ChordInstrument } from '../../chords/model/chordTunings.ts'
import { clamp } from '../../ui/model/clamp.ts'

/** A string or a key that is struck. */
interface Stroke {
  /** As MIDI counts them. */
  readonly note: number
  readonly velocity: number
  /** In seconds from the start of the chord. */
  readonly at: number
}

/** A chord as it is played. */
export interface PlayedChord {
  /** Its program in the bank of General MIDI sounds. */
  readonly sound: { readonly program: number; readonly bank: number }
  readonly strokes: readonly Stroke[]
  /** In seconds, until it has faded away. */
  readonly length: number
}

const sounds: Readonly<Record<ChordInstrument, PlayedChord['sound']>> = {
  guitar: { program: 24, bank: 0 },
  ukulele: { program: 24, bank: 8 },
  mandolin: { program: 25, bank: 16 },
  banjo: { program: 105, bank: 0 },
  piano: { program: 1, bank: 0 },
}

export const chordSounds = Object.values(sounds)

/**
 * Strums the notes from the first string to the last; on a piano all keys go down together. No two chords are quite the
 * same, as no hand strikes twice alike.
 */
export function strikeChord(
  notes: readonly number[],
  instrument: ChordInstrument,
  random: () => number = Math.random,
): PlayedChord {
  const upTo = (most: number) => Math.floor(random() * most)
  const isStrummed = instrument !== 'piano'
  let at = 0
  const strokes = notes.map((note, index) => {
    if (isStrummed && index > 0) at += (80 + upTo(20)) / 1000
    const strength = isStrummed ? 95 - 2 * index + upTo(20) : 90 + upTo(25)
    return { note: clamp(note, 0, 127), velocity: clamp(strength, 70, 120), at }
  })
  return { sound: sounds[instrument], strokes, length: at + (isStrummed ? 3 : 2.5) }
}
