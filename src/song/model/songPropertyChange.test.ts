/*
 * Checks which columns, member value and fingering shift come out of a change to key, capo or
 * transposition. Each row lays its changes over the same unchanged state.
 */
import { expect, test } from 'vitest'
import { songPropertyChange } from './songPropertyChange.ts'

const song = { songKey: 'G', capo: null }
/**
 * Equal to the song above when 2 steps are in force: a capo of null counts as 0.
 */
const unchanged = { songKey: 'G', capo: 0, transposeSteps: 2 }

// The shift is old capo plus old steps, less the new sum: 0 + 2 - (0 + 5) = -3 for five steps, and
// 2 - (2 + 0) = 0 where a capo replaces them.
test.each([
  ['nothing', {}, false, undefined],
  ['the key', { songKey: null }, false, { song: { songKey: null }, fingeringShift: 0 }],
  ['the steps', { transposeSteps: 5 }, false, { song: { transposeSteps: 5 }, fingeringShift: -3 }],
  ['a member’s steps', { transposeSteps: 0 }, true, { song: {}, memberTransposeSteps: 0, fingeringShift: 2 }],
  [
    'a capo in place of steps',
    { capo: 2, transposeSteps: 0 },
    false,
    { song: { capo: 2, transposeSteps: 0 }, fingeringShift: 0 },
  ],
])('changing %s', (_, changes, inBand, change) => {
  expect(songPropertyChange(song, 2, inBand, { ...unchanged, ...changes })).toEqual(change)
})

test('no key and an empty key are the same', () => {
  expect(
    songPropertyChange({ songKey: null, capo: 0 }, 2, false, { ...unchanged, songKey: '' }),
  ).toBeUndefined()
})
