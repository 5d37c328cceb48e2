/*
 * Tests that a rows patch rebuilds the next list from the previous one, with random objects and
 * random numbers, and that it stays small.
 */
import fc from 'fast-check'
import { expect, test } from 'vitest'
import { diffRows, patchRows } from './rowsPatch.ts'

test('a patch turns any list into any other and keeps the objects that stay', () => {
  const rows = Array.from({ length: 12 }, (_, id) => ({ id }))
  const list = fc.uniqueArray(fc.constantFrom(...rows))
  fc.assert(
    fc.property(list, list, (previous, next) => {
      // Rows inside the patch come out of JSON as copies, so a row that was there before must be
      // taken from `previous` to stay the same object.
      const crossed = JSON.parse(JSON.stringify(diffRows(previous, next)))
      const patched = patchRows(previous, crossed)
      expect(patched).toEqual(next)
      patched.forEach((row, index) => {
        if (previous.includes(next[index]!)) expect(row).toBe(next[index])
      })
    }),
    { seed: 7 },
  )
})

test('a patch turns any order into any other', () => {
  const order = fc.uniqueArray(fc.nat(30))
  fc.assert(
    fc.property(order, order, (previous, next) => {
      expect(patchRows(previous, diffRows(previous, next))).toEqual(next)
    }),
  )
  // 1 and 4 stay at the ends; 2 and 3 are two old rows from place 1.
  expect(diffRows([1, 2, 3, 4], [1, 9, 8, 2, 3, 7, 4])).toEqual({
    ...{ head: 1, tail: 1 },
    middle: [{ rows: [9, 8] }, { kept: [1, 2] }, { rows: [7] }],
  })
})

test('one changed row of a long list costs one row', () => {
  const previous = Array.from({ length: 1000 }, (_, id) => ({ id }))
  const next = previous.with(500, { id: -1 })
  // 500 rows before the changed one and 499 after it are only counted.
  expect(diffRows(previous, next)).toEqual({ head: 500, tail: 499, middle: [{ rows: [{ id: -1 }] }] })
})
