/*
 * Checks how bar lines of a chord grid become numbered cells, and which columns several such rows
 * need together.
 */
import { expect, test } from 'vitest'
import { chordProGridBarLine } from '../../song/model/gridLine.ts'
import { gridColumns, splitGridBarTokens } from './gridRows.ts'

const rowOf = (line: string) => splitGridBarTokens(chordProGridBarLine(line)!)

test('beats and bars get their places', () => {
  // `C . G .` fills cells 0 to 3, so the next bar stands before cell 4.
  expect(rowOf('A | C . G . | Am :| x2')).toEqual({
    cells: ['C', null, 'G', null, 'Am'],
    bars: new Map([
      [0, '|'],
      [4, '|'],
      [5, ':|'],
    ]),
    lead: 'A',
    trail: 'x2',
  })
  expect(rowOf('|  |').cells).toEqual([null])
})

test('the columns have room for the longest row and every bar', () => {
  // The bars stand at 0, 1, 2 and at 0, 3, 6; shared places count once.
  expect(gridColumns([rowOf('| A | B |'), rowOf('| A . . | B . . | end')])).toEqual({
    cellCount: 6,
    barPlaces: [0, 1, 2, 3, 6],
    hasLead: false,
    hasTrail: true,
  })
  expect(gridColumns([]).cellCount).toBe(0)
})
