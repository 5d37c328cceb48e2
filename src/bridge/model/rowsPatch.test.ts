import fc from 'fast-check'
import { expect, test } from 'vitest'
import { diffRows, patchRows } from './rowsPatch.ts'

test('a patch turns any list into any other and keeps the objects that stay', () => {
  const rows = Array.from({ length: 12 }, (_, id) => ({ id }))
  const list = fc.uniqueArray(fc.constantFrom(...rows))
  fc.assert(
    fc.property(list, list, (previous, next) => {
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

test('one changed row of a long list costs one row', () => {
  const previous = Array.from({ length: 1000 }, (_, id) => ({ id }))
  const next = previous.with(500, { id: -1 })
  expect(diffRows(previous, next)).toEqual({ head: 500, tail: 499, middle: [{ row: { id: -1 } }] })
})
