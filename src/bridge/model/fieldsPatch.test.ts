/*
 * Tests the fields patch with random records: sent as JSON, it must turn the copy that arrived
 * earlier into what the next record would be after the same crossing.
 */
import fc from 'fast-check'
import { expect, test } from 'vitest'
import { diffFields, patchFields } from './fieldsPatch.ts'

test('a patch turns any record into any other, as JSON would bring it', () => {
  const record = fc.dictionary(
    fc.constantFrom('id', 'text', 'key', '__proto__x'),
    fc.constantFrom(null, undefined, 1, 'La', [1]),
  )
  fc.assert(
    fc.property(record, record, (previous, next) => {
      const arrived = JSON.parse(JSON.stringify(previous))
      const patch = JSON.parse(JSON.stringify(diffFields(previous, next)))
      expect(patchFields(arrived, patch)).toEqual(JSON.parse(JSON.stringify(next)))
    }),
  )
  // The equal `text` is left out, and `gone` is missing rather than empty.
  expect(diffFields({ text: 'La', rating: 1 }, { text: 'La', rating: 2 })).toEqual({ changed: { rating: 2 } })
})
