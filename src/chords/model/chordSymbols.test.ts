/*
 * Checks that chord symbols survive writing and reading, that many other spellings lead to the
 * same parts, and that chord tones get the right letters. The first test runs through every root
 * and quality together, so a new quality whose suffix is read as another one fails here. The
 * tables after it pin single cases.
 */
import { expect, test } from 'vitest'
import { chordQualities } from './chordQualities.ts'
import { formatChordSymbol, isKnownChordName, normalizeChordName } from './chordSymbols.ts'
import { chordToneNames } from './chordTones.ts'
import { notePitchClass } from './noteSpelling.ts'

const allRoots = 'C C# Db D D# Eb E F F# Gb G G# Ab A A# Bb B'.split(' ')

test('every chord that the app writes is read back, with its notes', () => {
  expect(chordQualities.size).toBe(61)
  for (const root of allRoots) {
    // 17 roots times 61 qualities; the symbol is passed as the message, so that a failure names
    // its chord.
    for (const { key, intervals } of chordQualities.values()) {
      const symbol = formatChordSymbol(root, key)
      expect(normalizeChordName(symbol), symbol).toEqual({ root, quality: key })
      const tones = chordToneNames(root, key)
      // The remainder of a negative number is negative in JavaScript, hence the added 12: D# in a
      // B chord is 3 - 11 + 12 = 4. Intervals beyond the octave are reduced likewise, 14 to 2.
      expect(
        tones.map((tone) => (notePitchClass(tone) - notePitchClass(root) + 12) % 12),
        symbol,
      ).toEqual(intervals.map((interval) => interval % 12))
    }
  }
})

// The parts are joined by spaces, so 'A minor ' with a space at its end means an empty bass, while
// 'A minor' means that there is none. Undefined stands for a text that is no chord: 'Cb' is read
// as C with the unknown suffix 'b'.
test.each([
  ['Am', 'A minor'],
  ['(Am7)', 'A min7'],
  ['C#m7b5', 'C# halfDim7'],
  ['Cm7-5', 'C halfDim7'],
  ['E7(b9)', 'E 7b9'],
  ['E7♭9', 'E 7b9'],
  ['B♭', 'Bb major'],
  ['F°7', 'F dim7'],
  ['C7+9', 'C 7#9'],
  ['CM', 'C major'],
  ['Cmaj7', 'C maj7'],
  ['CM7', 'C maj7'],
  ['CΔ', 'C maj7'],
  ['CΔ7', 'C maj7'],
  ['CΔ9', 'C maj9'],
  ['CMA7', 'C maj7'],
  ['Bb6/9', 'Bb 69'],
  ['Cm6/9/G', 'C min69 G'],
  ['Dm/maj9', 'D minMaj9'],
  ['Am/maj7', 'A minMaj7'],
  ['Am/G', 'A minor G'],
  ['Am/', 'A minor '],
  ['Am/X', 'A minor'],
  ['C/H', 'C major B'],
  ['CMaj7', undefined],
  ['Cmin', undefined],
  ['H7', 'B 7'],
  ['B♭−7', 'Bb min7'],
  ['A-', 'A minor'],
  ['C7-5', 'C 7b5'],
  ['C△7', 'C maj7'],
  ['C6⁄9', 'C 69'],
  ['Cb', undefined],
  ['E#m', undefined],
  ['N.C.', undefined],
])('%s is read as %s', (symbol, expected) => {
  const parts = normalizeChordName(symbol)
  expect(parts && Object.values(parts).join(' ')).toBe(expected)
})

test('a quality from elsewhere is written as it stands and sounds as a major triad', () => {
  expect(formatChordSymbol('C', 'dom7')).toBe('Cdom7')
  expect(chordToneNames('C', 'dom7')).toEqual(['C', 'E', 'G'])
})

// Where the letter that the degree asks for would need a double accidental, a plain name takes its
// place: the dim7 of C ends in A, not in a double flat B.
test.each([
  ['F#', 'min7', 'F# A C# E'],
  ['Bb', '7', 'Bb D F Ab'],
  ['E', 'dim7', 'E G Bb Db'],
  ['C', 'dim7', 'C Eb Gb A'],
  ['B#', 'major', 'B# E G'],
  ['X', 'major', ''],
])('the tones of %s %s are %s', (root, quality, tones) => {
  expect(chordToneNames(root, quality).join(' ')).toBe(tones)
})

test('annotations are no chords, also when asked again', () => {
  const texts = ['Am7', '*slowly', '', 'N.C.', 'Verse']
  // The second turn gets its answers for 'Am7', 'N.C.' and 'Verse' from the memory, where a
  // remembered false must count as an answer.
  for (let turn = 0; turn < 2; turn++) expect(texts.filter(isKnownChordName)).toEqual(['Am7'])
})
