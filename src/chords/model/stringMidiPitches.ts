import type { ChordTuning } from './chordTunings.ts'
import { semitonesBetween } from './noteSpelling.ts'

const guitarStrings = [40, 45, 50, 55, 59, 64]

export type TunedStrings = Pick<ChordTuning, 'openNotes' | 'stringOctaveShifts'>

/**
 * The MIDI note of each open string. A tuning stores no octaves, so each string lies as near as possible to
 * the same string of a guitar, moved by its own octave shift. The tuning's `octaveOffset` is not included: it
 * matters only where the strings sound.
 */
export function stringMidiPitches({ openNotes, stringOctaveShifts }: TunedStrings): number[] {
  return openNotes.map((pitchClass, index) => {
    const guitarString = guitarStrings[Math.min(index, 5)]!
    const shift = stringOctaveShifts?.[index] ?? 0
    return guitarString + semitonesBetween(guitarString, pitchClass) + 12 * shift
  })
}
