/*
 * Checks the names and scores given to held notes, then the path from frets on a ukulele through
 * the chord finder's input to the best name.
 */
import { expect, test } from 'vitest'
import { unsetPosition } from './chordEditorState.ts'
import { chordFinderInput } from './chordFinderInput.ts'
import { chordSymbolWithBass } from './chordSymbols.ts'
import { chordTuningById } from './chordTunings.ts'
import { recognizeChords } from './recognizeChords.ts'

const [C, E, G, A] = [0, 4, 7, 9]

test.each([
  [[C, E, G], C, 'C 1066, C6 673, C7 673, Cadd9 673, Cmaj7 673, Cadd11 661, Cadd#11 661, C9 627'],
  [[C, E, G], E, 'C/E 1014'],
  [[C, E, G], undefined, 'C 1006'],
  [[A, C, E, G], C, 'C6 1064, Am7/C 1012'],
  [[C, G], C, 'C5 1068, C 674, Cm 674, Csus2 674, Csus4 674'],
  [[60, 67, 72], 48, 'C5 1068'],
  [[60, 72], C, ''],
])('%j over %s may be %s', (notes, bass, expected) => {
  const names = recognizeChords(notes, bass).map((each) => `${chordSymbolWithBass(each)} ${each.score}`)
  // Only the start of the ranking is compared, as far as names are expected. An empty expectation
  // compares up to eight, the most that can be returned, so it demands an empty list: 60 and 72
  // are one pitch class, too few for a chord.
  const count = expected === '' ? 8 : expected.split(', ').length
  expect(names.slice(0, count).join(', ')).toBe(expected)
})

test('a shape on the fretboard is heard with its true bass', () => {
  const ukulele = chordTuningById('ukulele_standard')
  const best = (positions: number[], tuning = ukulele) => {
    const { notes, bass } = chordFinderInput({ positions, baseFret: 1 }, tuning)
    return recognizeChords(notes, bass).map(chordSymbolWithBass)[0]
  }
  expect(best([0, 0, 0, 3])).toBe('C')
  expect(best([0, 0, 0, 3], chordTuningById('ukulele_low_g'))).toBe('C/G')
  expect(best([unsetPosition, unsetPosition, -1, 3])).toBeUndefined()
})
