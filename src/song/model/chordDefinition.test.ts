/*
 * Runs chord definitions through the parser, from complete ones to those with missing values or no
 * name.
 */
import { expect, test } from 'vitest'
import { parseChordDefinition } from './chordDefinition.ts'

test.each([
  [
    'Am base-fret 1 frets x 0 2 2 1 0 fingers 0 0 2 3 1 n',
    { name: 'Am', baseFret: 1, frets: [-1, 0, 2, 2, 1, 0], fingers: [0, 0, 2, 3, 1, 0] },
  ],
  [' [ C ] BASE_FRET 3 display Cis keys 0 4 ? ', { name: 'C', baseFret: 3, display: 'Cis', keys: [0, 4, 0] }],
  ['C display frets 1 base-fret 0 frets 2', { name: 'C', baseFret: 1, frets: [2] }],
  ['G/B 2 x 1 - 0 0 3', { name: 'G/B', baseFret: 2, frets: [-1, 1, -1, 0, 0, 3] }],
  ['C fingers 1 2 base-fret 5', { name: 'C', baseFret: 1 }],
  ['C frets 1 base-fret', { name: 'C', baseFret: 1, frets: [1] }],
  ['', undefined],
  ['[] frets 1', undefined],
  ['[C frets 1', undefined],
])('%j', (value, definition) => {
  // toEqual passes over undefined properties, so rows list only what was read. In the third,
  // base-fret 0 rises to 1 and the later frets replace the earlier.
  expect(parseChordDefinition(value)).toEqual(definition)
})
