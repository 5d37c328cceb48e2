import { chordIntervals } from './chordQualities.ts'
import {
  flatNoteNames,
  noteLetterIndex,
  noteNameOnLetter,
  notePitchClass,
  semitonesFromLetter,
  sharpNoteNames,
  toPitchClass,
} from './noteSpelling.ts'

const flatRootNames: ReadonlySet<string> = new Set(['F', 'Bb', 'Eb', 'Ab', 'Db', 'Gb', 'Cb'])

/** Which step of the scale a tone is, by its semitones above the root: it fixes the letter of the tone. */
const intervalDegrees: Readonly<Record<number, number>> = {
  0: 1,
  2: 2,
  3: 3,
  4: 3,
  5: 4,
  6: 5,
  7: 5,
  8: 5,
  9: 6,
  10: 7,
  11: 7,
  13: 2,
  14: 2,
  15: 2,
  17: 4,
  18: 4,
  20: 6,
  21: 6,
}

/** The notes of a chord as a musician spells them: F#m7 is F#, A, C#, E. Empty for an unknown root. */
export function chordToneNames(root: string, quality: string): string[] {
  const rootPitchClass = notePitchClass(root)
  if (rootPitchClass < 0) return []
  return chordIntervals(quality).map((interval) => chordToneName(root, rootPitchClass, interval, quality))
}

function chordToneName(root: string, rootPitchClass: number, interval: number, quality: string): string {
  const pitchClass = toPitchClass(rootPitchClass + interval)
  const degree = quality === 'dim7' && interval === 9 ? 7 : intervalDegrees[interval]
  if (!degree) return noteNameForRoot(pitchClass, root)

  const letter = noteLetterIndex(root) + degree - 1
  const neighbours = semitonesFromLetter(letter, pitchClass) > 0 ? sharpNoteNames : flatNoteNames
  return noteNameOnLetter(letter, pitchClass) ?? neighbours[pitchClass]!
}

/** A flat name below a flat root, a sharp name below any other. */
export function noteNameForRoot(pitchClass: number, root: string): string {
  return (flatRootNames.has(root) ? flatNoteNames : sharpNoteNames)[toPitchClass(pitchClass)]!
}
