import type { ChordEditorState } from './chordEditorState.ts'
import type { ChordTuning } from './chordTunings.ts'
import { lowestSoundingString, soundedPitchClasses } from './fingeringPitches.ts'

/** What a drawn shape sounds. Unlike in a saved shape, a string that is not decided yet is silent. */
export function chordFinderInput(
  shape: Pick<ChordEditorState, 'positions' | 'baseFret'>,
  tuning: ChordTuning,
): { notes: number[]; bass?: number } {
  const sounded = soundedPitchClasses(shape, tuning)
  const lowest = lowestSoundingString(shape, tuning)
  return {
    notes: sounded.filter((tone) => tone >= 0),
    ...(lowest !== undefined && { bass: sounded[lowest] }),
  }
}
