/*
 * Gives the reader one valid call, which must come back whole, and texts that it must turn into
 * nothing.
 */
import { expect, test } from 'vitest'
import { readPageMessage } from './readPageMessage.ts'

test('what no page says is not taken for a message', () => {
  const call = { type: 'call', id: 1, path: 'songs.rename', args: { 0: 'a', 2: null } }
  expect(readPageMessage(JSON.stringify(call))).toEqual(call)
  const wrong = [
    '',
    '{',
    'null',
    '[]',
    '"call"',
    '{"type":"close"}',
    // As a list, this would take all memory.
    JSON.stringify({ ...call, args: { length: 4_294_967_295 } }),
    JSON.stringify({ ...call, args: { 4294967294: 1 } }),
    JSON.stringify({ ...call, id: 'x' }),
  ]
  // `filter` keeps a text that was read as a message, so an empty list means that none was.
  expect(wrong.filter(readPageMessage)).toEqual([])
})
