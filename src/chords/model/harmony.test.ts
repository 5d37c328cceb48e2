/*
 * Pins down, in tables of written-out chords, which triads and sevenths belong to a key, which
 * mode a chord suggests and which chords can stand in for it. Results become symbols through
 * formatChordSymbol and are joined to one string, so a wrong order, a missing chord and a wrong
 * spelling all fail the same comparison.
 */
import { expect, test } from 'vitest'
import { chordSubstitutions } from './chordSubstitutions.ts'
import { formatChordSymbol } from './chordSymbols.ts'
import { diatonicSevenths, diatonicTriads, keyModeOf } from './diatonicChords.ts'

test.each([
  ['C', 'major', 'C I, Dm ii, Em iii, F IV, G V, Am vi, Bdim vii°', 'Cmaj7 Dm7 Em7 Fmaj7 G7 Am7 Bø7'],
  ['A', 'minor', 'Am i, Bdim ii°, C III, Dm iv, Em v, F VI, G VII', 'Am7 Bø7 Cmaj7 Dm7 Em7 Fmaj7 G7'],
  ['Bb', 'major', 'Bb I, Cm ii, Dm iii, Eb IV, F V, Gm vi, Adim vii°', 'Bbmaj7 Cm7 Dm7 Ebmaj7 F7 Gm7 Aø7'],
  ['D', 'minor', 'Dm i, Edim ii°, F III, Gm iv, Am v, Bb VI, C VII', 'Dm7 Eø7 Fmaj7 Gm7 Am7 Bbmaj7 C7'],
  [
    'C#',
    'minor',
    'C#m i, D#dim ii°, E III, F#m iv, G#m v, A VI, B VII',
    'C#m7 D#ø7 Emaj7 F#m7 G#m7 Amaj7 B7',
  ],
  ['H', 'major', '', ''],
] as const)('the chords of %s %s', (root, mode, triads, sevenths) => {
  const named = diatonicTriads(root, mode).map(
    (each) => `${formatChordSymbol(each.root, each.quality)} ${each.numeral}`,
  )
  expect(named.join(', ')).toBe(triads)
  const seventhNames = diatonicSevenths(root, mode).map((each) => formatChordSymbol(each.root, each.quality))
  expect(seventhNames.join(' ')).toBe(sevenths)
})

test('a chord with a minor third suggests a minor key until the musician chooses', () => {
  const minor = ['minor', 'min7', 'dim', 'halfDim7', 'madd9']
  expect(minor.map((quality) => keyModeOf(undefined, quality))).toEqual(minor.map(() => 'minor'))
  // The raised ninth sounds like a minor third, but the chord has a major third as well, so it
  // counts as major.
  expect(keyModeOf(undefined, '7#9')).toBe('major')
  // A chosen mode wins over the quality: min7 without a choice gives minor, as checked above.
  expect(keyModeOf('major', 'min7')).toBe('major')
})

test.each([
  [
    'C',
    'major',
    'Am relativeMinor, Cmaj7 majorSeventh, C6 addSixth, Cadd9 addNinth, Cm parallelMinor, G7 secondaryDominant',
  ],
  ['C', 'maj7', 'Am relativeMinor, Cm parallelMinor, G7 secondaryDominant'],
  [
    'A',
    'minor',
    'C relativeMajor, Am7 addSeventh, Am6 addSixth, Amadd9 addNinth, A parallelMajor, E7 secondaryDominant',
  ],
  ['G', '7', 'C#7 tritoneSub, G9 dominantNine, G13 dominantThirteen, D7 secondaryDominant'],
  ['G', '9', 'C#7 tritoneSub, G13 dominantThirteen, D7 secondaryDominant'],
  ['D', 'sus4', 'D parallelMajor, Dm parallelMinor'],
  ['H', 'major', ''],
])('what stands in for %s %s: %s', (root, quality, expected) => {
  // The root is part of the text because a substitute may stand on another one: G7 yields C#7, six
  // semitones away, with tritoneSub as its reason.
  const named = chordSubstitutions(root, quality).map(
    (each) => `${formatChordSymbol(each.root, each.quality)} ${each.reason}`,
  )
  expect(named.join(', ')).toBe(expected)
})
