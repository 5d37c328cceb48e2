import type { ChordFingering } from './chordFingering.ts'
import type { ChordTuning } from './chordTunings.ts'
import { fretOf } from './fingeringPitches.ts'
import { stringMidiPitches } from './stringMidiPitches.ts'

/** The MIDI notes that a shape sounds, from the first string to the last. */
export function fingeringNotes(
  { instrument, positions, baseFret }: Pick<ChordFingering, 'instrument' | 'positions' | 'baseFret'>,
  tuning: ChordTuning,
  capo: number,
): number[] {
  if (instrument === 'piano') return [...positions]
  const open = stringMidiPitches(tuning)
  return positions.flatMap((position, string) =>
    position < 0 || open[string] === undefined
      ? []
      : open[string] + fretOf(position, baseFret) + capo + 12 * tuning.octaveOffset,
  )
}
