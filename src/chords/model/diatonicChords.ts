import { type ChordQualityKey, chordIntervals } from './chordQualities.ts'
import { noteNameForRoot } from './chordTones.ts'
import { flatNoteNames, notePitchClass, toPitchClass } from './noteSpelling.ts'

export type KeyMode = 'major' | 'minor'

export type DiatonicChord = {
  readonly root: string
  readonly quality: ChordQualityKey
  /** The step of the scale: 'IV', 'ii' or 'vii°'. */
  readonly numeral: string
}

type Step = readonly [interval: number, triad: ChordQualityKey, seventh: ChordQualityKey, numeral: string]

const steps: Readonly<Record<KeyMode, readonly Step[]>> = {
  major: [
    [0, 'major', 'maj7', 'I'],
    [2, 'minor', 'min7', 'ii'],
    [4, 'minor', 'min7', 'iii'],
    [5, 'major', 'maj7', 'IV'],
    [7, 'major', '7', 'V'],
    [9, 'minor', 'min7', 'vi'],
    [11, 'dim', 'halfDim7', 'vii°'],
  ],
  minor: [
    [0, 'minor', 'min7', 'i'],
    [2, 'dim', 'halfDim7', 'ii°'],
    [3, 'major', 'maj7', 'III'],
    [5, 'minor', 'min7', 'iv'],
    [7, 'minor', 'min7', 'v'],
    [8, 'major', 'maj7', 'VI'],
    [10, 'major', '7', 'VII'],
  ],
}

/** The seven chords that belong to a key; none when the key's root is no note. */
export function diatonicTriads(keyRoot: string, mode: KeyMode): DiatonicChord[] {
  return diatonicChords(keyRoot, mode, ([, triad]) => triad)
}

export function diatonicSevenths(keyRoot: string, mode: KeyMode): DiatonicChord[] {
  return diatonicChords(keyRoot, mode, ([, , seventh]) => seventh)
}

function diatonicChords(
  keyRoot: string,
  mode: KeyMode,
  qualityOf: (step: Step) => ChordQualityKey,
): DiatonicChord[] {
  const keyPitchClass = notePitchClass(keyRoot)
  if (keyPitchClass < 0) return []
  // A minor key has the sharps or flats of the major one three semitones above it: D minor has a Bb.
  const spelledAs =
    mode === 'major' || keyRoot.endsWith('#') ? keyRoot : flatNoteNames[toPitchClass(keyPitchClass + 3)]!
  return steps[mode].map((step) => ({
    root: noteNameForRoot(keyPitchClass + step[0], spelledAs),
    quality: qualityOf(step),
    numeral: step[3],
  }))
}

/** The mode that the musician chose, else the one that the chord's own third suggests. */
export function keyModeOf(chosen: KeyMode | undefined, quality: string): KeyMode {
  const intervals = chordIntervals(quality)
  return chosen ?? (intervals.includes(3) && !intervals.includes(4) ? 'minor' : 'major')
}
