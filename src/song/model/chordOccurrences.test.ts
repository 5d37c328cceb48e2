/*
 * Checks the order and numbering of a song's chords, in grids and over lyrics.
 */
import { expect, test } from 'vitest'
import { songChordOccurrences } from './chordOccurrences.ts'

test('chords in grids are numbered after those over lyrics', () => {
  const text = '{sog}\n| G . | % | G |\n{eog}\n[G]la [*soft]la [Chorus] [Am]\n{soc}\n[G]\n{eoc}'
  // Two G stand over lyrics, so the grid's begin at 2.
  expect(
    songChordOccurrences(text).map(({ chord, position, occurrence }) => [chord, position, occurrence]),
  ).toEqual([
    ['G', -1, 2],
    ['G', -2, 3],
    ['G', 1, 0],
    ['Am', 4, 0],
    ['G', 5, 1],
  ])
  expect(songChordOccurrences('')).toEqual([])
})
