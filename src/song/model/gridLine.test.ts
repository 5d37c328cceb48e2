/*
 * Checks how a chord grid line splits into measures, bars and the texts around them.
 */
import { expect, test } from 'vitest'
import { chordProGridBarLine, gridLineChordTokens } from './gridLine.ts'

test('a grid line is read into measures and bars', () => {
  // "|||." reads as "||" then "|.", with an empty measure between them, hence the last cell ''.
  expect(chordProGridBarLine(' A |: Am | . :|: C . G|||.end ')).toEqual({
    margin: 'A',
    cells: ['Am', null, 'C . G', ''],
    bars: ['repeatStart', 'single', 'repeatBoth', 'doubleBar', 'endBar'],
    comment: 'end',
  })
  expect(chordProGridBarLine('Am F')).toBeUndefined()
})

test('the chords of a line are its words without the dots', () => {
  expect(gridLineChordTokens('A | C  . G | . | % || 2x')).toEqual(['C', 'G', '%'])
})
