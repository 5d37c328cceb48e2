import { type ChordTuning, defaultChordTuning } from './chordTunings.ts'
import { semitonesBetween, toPitchClass } from './noteSpelling.ts'

/** Absolute frets, one for each string; -1 for a muted one. */
export type Frets = readonly number[]

/** How a tuning differs from the usual one of its instrument: as a whole, and single strings beyond that. */
export interface TuningDifference {
  readonly shift: number
  readonly strings: readonly number[]
}

/** Undefined when most strings differ: the hand finds nothing there that it knows. */
export function differenceFromUsual({ instrument, openNotes }: ChordTuning): TuningDifference | undefined {
  const usual = defaultChordTuning(instrument).openNotes
  if (openNotes.length !== usual.length) return undefined
  const steps = openNotes.map((note, string) => semitonesBetween(usual[string]!, note))
  const shift = steps.find((step) => steps.filter((other) => other === step).length > steps.length / 2)
  return shift === undefined ? undefined : { shift, strings: steps.map((step) => step - shift) }
}

/**
 * A shape of the usual tuning, as a player takes it along: a string that is tuned otherwise is left out, rings open, or
 * is pressed where its note lies now.
 */
export function moveKnownShape(
  frets: Frets,
  { strings }: TuningDifference,
  openNotes: readonly number[],
  pitchClasses: readonly number[],
): Frets[] {
  let moved: Frets[] = [[]]
  for (const [string, fret] of frets.entries()) {
    const difference = strings[string]!
    const options = new Set([difference === 0 ? fret : -1])
    if (difference !== 0 && pitchClasses.includes(openNotes[string]!)) options.add(0)
    if (difference !== 0 && fret >= 0 && fret >= difference) options.add(fret - difference)
    moved = moved.flatMap((begun) => [...options].map((option) => [...begun, option]))
  }
  return moved
}

/** The hand stays on the chord and finds another bass: D/F# is D with a finger more. */
export function changeBass(frets: Frets, bass: number, openNotes: readonly number[]): Frets[] {
  return openNotes.slice(0, -3).map((openNote, string) => {
    const fret = toPitchClass(bass - openNote)
    return frets.map((each, other) => (other < string ? -1 : other === string ? fret : each))
  })
}
