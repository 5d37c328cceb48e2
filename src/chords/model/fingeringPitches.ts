import { toPitchClass } from './noteSpelling.ts'
import { stringMidiPitches, type TunedStrings } from './stringMidiPitches.ts'

/** One position for each string: -1 muted, 0 open, n the n-th row of a diagram that begins at `baseFret`. */
export type FrettedShape = { readonly positions: readonly number[]; readonly baseFret: number }

/** The pitch class that each string sounds; -1 for a muted string and for one that the tuning lacks. */
export function soundedPitchClasses(
  { positions, baseFret }: FrettedShape,
  { openNotes }: TunedStrings,
  capo = 0,
): number[] {
  return positions.map((position, string) => {
    const openNote = openNotes[string]
    if (position < 0 || openNote === undefined) return -1
    return toPitchClass(openNote + fretOf(position, baseFret) + capo)
  })
}

/** Not always the first one: the first string of a banjo or ukulele may be its highest. */
export function lowestSoundingString(
  { positions, baseFret }: FrettedShape,
  tuning: TunedStrings,
): number | undefined {
  if (positions.length !== tuning.openNotes.length) return undefined
  const openPitches = stringMidiPitches(tuning)
  const pitches = positions.map((position, string) =>
    position < 0 ? Number.POSITIVE_INFINITY : openPitches[string]! + fretOf(position, baseFret),
  )
  const lowest = Math.min(...pitches)
  return lowest === Number.POSITIVE_INFINITY ? undefined : pitches.indexOf(lowest)
}

/** The fret on the neck; open strings are fret 0. */
export function fretOf(position: number, baseFret: number): number {
  return position > 0 ? position + baseFret - 1 : position
}

export const fretsOf = ({ positions, baseFret }: FrettedShape): number[] =>
  positions.map((position) => fretOf(position, baseFret))

/** The shape that presses these frets, in a diagram that begins at `baseFret`. */
export const shapeFrom = (frets: readonly number[], baseFret: number): FrettedShape => ({
  positions: frets.map((fret) => (fret > 0 ? fret - baseFret + 1 : fret)),
  baseFret,
})

/** 1 for a shape of open strings alone. */
export function lowestFret(frets: readonly number[]): number {
  let lowest = Number.POSITIVE_INFINITY
  for (const fret of frets) if (fret > 0 && fret < lowest) lowest = fret
  return lowest === Number.POSITIVE_INFINITY ? 1 : lowest
}
