/*
 * Tests which lists cross as a table: one of like rows must survive the way through JSON, and
 * others must be refused so that they are sent as they are.
 */
import { expect, test } from 'vitest'
import { fromTable, toTable } from './table.ts'

const list = (row: (index: number) => unknown) => Array.from({ length: 200 }, (_, index) => row(index))

test('a long list of like rows crosses as a table and comes out as it was', () => {
  const songs = list((id) => ({ id, title: `Song ${id}`, key: null, tags: ['live', { id }] }))
  expect(fromTable(JSON.parse(JSON.stringify(toTable(songs))))).toEqual(songs)
})

// Where a row is added to the 200 like ones, it comes last, so the check has to reach the end.
test.each([
  ['a short list', [{ id: 1 }]],
  ['texts', list(String)],
  ['rows without fields', list(() => ({}))],
  ['one row with a field more', [...list((id) => ({ id })), { id: 1, key: 'C' }]],
  ['one row with a field less', [...list((id) => ({ id, key: 'C' })), { id: 1 }]],
  ['the same fields in another order', [...list((id) => ({ id, key: 'C' })), { key: 'C', id: 1 }]],
  ['a field that is undefined', list((id) => ({ id, key: id ? 'C' : undefined }))],
  ['a hole', [...list((id) => ({ id })), null]],
])('%s: no table', (_, value) => {
  expect(toTable(value)).toBeUndefined()
})
