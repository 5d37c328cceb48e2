/*
 * Checks which chords of a printed song are listed as needing a diagram.
 */
import { expect, test } from 'vitest'
import { chordOccurrencesForPrint } from './chordOccurrencesForPrint.ts'

test('a chord that is only named needs a diagram from the library, one that brings its shape does not', () => {
  const text = '{chord: Am}\n{chord: G base-fret 1 frets 3 2 0 0 0 3}\n[G]one [Am]two [G]three'
  // The {chord} line for G adds no entry, but both G over lyrics still do.
  expect(chordOccurrencesForPrint(text)).toEqual([
    { chord: 'Am', position: -1, occurrence: 0 },
    { chord: 'G', position: 0, occurrence: 0 },
    { chord: 'Am', position: 1, occurrence: 0 },
    { chord: 'G', position: 2, occurrence: 1 },
  ])
})
