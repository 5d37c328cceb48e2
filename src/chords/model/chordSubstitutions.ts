/*
 * Looks up which chords may stand in for a given one. The intervals of the quality, not its name,
 * pick a table of candidates, each a distance in semitones above the root with a new quality and a
 * reason. The exported function then drops the candidate that equals the chord asked about and
 * turns each distance into a note name.
 */
import { type ChordQualityKey, chordIntervals } from './chordQualities.ts'
import { libraryNoteName, notePitchClass } from './noteSpelling.ts'

export const substitutionReasonLabels = {
  relativeMinor: 'Relative minor',
  relativeMajor: 'Relative major',
  parallelMinor: 'Parallel minor',
  parallelMajor: 'Parallel major',
  tritoneSub: 'Tritone sub',
  secondaryDominant: 'Approach (V7)',
  majorSeventh: 'Add maj7',
  addSixth: 'Add 6th',
  addNinth: 'Add 9th',
  addSeventh: 'Add 7th',
  dominantNine: 'Extend to 9',
  dominantThirteen: 'Extend to 13',
} as const

export type SubstitutionReason = keyof typeof substitutionReasonLabels

export type ChordSubstitution = {
  readonly root: string
  readonly quality: ChordQualityKey
  readonly reason: SubstitutionReason
}

type Candidate = readonly [semitonesAboveRoot: number, quality: ChordQualityKey, reason: SubstitutionReason]

const approach: Candidate = [7, '7', 'secondaryDominant']

/** Chords that can be played in place of another one; none for a root that is no note. */
export function chordSubstitutions(root: string, quality: string): ChordSubstitution[] {
  const pitchClass = notePitchClass(root)
  if (pitchClass < 0) return []
  // Only an unmoved root with the same quality is dropped: a '9' chord loses its 'Extend to 9' but
  // keeps 'Extend to 13'.
  return candidatesFor(quality)
    .filter(([semitones, candidate]) => semitones !== 0 || candidate !== quality)
    .map(([semitones, candidate, reason]) => ({
      root: libraryNoteName(pitchClass + semitones),
      quality: candidate,
      reason,
    }))
}

function candidatesFor(quality: string): readonly Candidate[] {
  const intervals = chordIntervals(quality)
  // Must come before the test for the major third alone, which a dominant chord would pass too.
  // For G7 the tritone candidate has pitch class 7 + 6 = 13, the note one semitone above C.
  if (intervals.includes(4) && intervals.includes(10)) {
    return [[6, '7', 'tritoneSub'], [0, '9', 'dominantNine'], [0, '13', 'dominantThirteen'], approach]
  }
  if (intervals.includes(4)) {
    const richer: readonly Candidate[] = [
      [0, 'maj7', 'majorSeventh'],
      [0, '6', 'addSixth'],
      [0, 'add9', 'addNinth'],
    ]
    // Nine semitones above C lies A, hence A minor. The added notes are offered to the plain triad
    // only; a maj7 chord gets just the other three.
    return [
      [9, 'minor', 'relativeMinor'],
      ...(quality === 'major' ? richer : []),
      [0, 'minor', 'parallelMinor'],
      approach,
    ]
  }
  if (intervals.includes(3)) {
    const richer: readonly Candidate[] = [
      [0, 'min7', 'addSeventh'],
      [0, 'min6', 'addSixth'],
      [0, 'madd9', 'addNinth'],
    ]
    return [
      [3, 'major', 'relativeMajor'],
      ...(quality === 'minor' ? richer : []),
      [0, 'major', 'parallelMajor'],
      approach,
    ]
  }
  // Without any third, as in a suspended chord, both triads on the same root are offered.
  return [
    [0, 'major', 'parallelMajor'],
    [0, 'minor', 'parallelMinor'],
  ]
}
