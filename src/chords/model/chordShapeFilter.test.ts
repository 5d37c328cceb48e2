/*
 * Runs four shapes through `filterFingerings`, with each row overriding settings of `allShapes`,
 * and compares the ids that are left, in order.
 */
import { expect, test } from 'vitest'
import type { ChordFingering } from './chordFingering.ts'
import { allShapes, type ChordShapeFilter, filterFingerings } from './chordShapeFilter.ts'

const shape = (id: string, positions: number[], changes: Partial<ChordFingering> = {}): ChordFingering => ({
  id,
  positions,
  chordId: 'C_major',
  instrument: 'guitar',
  tuningId: 'guitar_standard',
  fingers: [],
  baseFret: 1,
  isFavorite: false,
  isUserCreated: false,
  sortOrder: 0,
  ...changes,
})

const shapes = [
  shape('open', [-1, 3, 2, 0, 1, 0], { isFavorite: true }),
  shape('ringing', [0, 0, 0, 0, 0, 0], { isUserCreated: true }),
  shape('barre', [1, 3, 3, 2, 1, 1], { baseFret: 8, barreFret: 8 }),
  shape('stretched', [-1, 1, 6, 0, 1, 0]),
]

// 'stretched' is not easy because its frets 1 to 6 span five, over the limit of four. 'ringing'
// has no fretted string and counts as fret 0, so a range from 1 drops it; the barre at fret 8 lies
// above 7.
test.each<[Partial<ChordShapeFilter>, string]>([
  [{}, 'open ringing barre stretched'],
  [{ easyOnly: true }, 'open ringing'],
  [{ noBarre: true }, 'open ringing stretched'],
  [{ favoritesOnly: true }, 'open'],
  [{ customOnly: true }, 'ringing'],
  [{ lowestFret: 1, highestFret: 7 }, 'open stretched'],
])('%o leaves %s', (filter, left) => {
  const found = filterFingerings(shapes, { ...allShapes, ...filter })
  expect(found.map(({ id }) => id).join(' ')).toBe(left)
})
