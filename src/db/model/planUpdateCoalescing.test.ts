/*
 * Checks which text base a carrier ends up with after it absorbs older edits.
 */
import { expect, test } from 'vitest'
import { carryTextBase } from './planUpdateCoalescing.ts'

const update = (changedAt: number, fields: string[], payload = '{}') => ({
  changedAt,
  changedFields: JSON.stringify(fields),
  origin: 'user',
  payload,
})

test('the carrier takes over the text that the first edit started from', () => {
  const first = update(1, ['chordpro_text'], '{"chordpro_text":"b","__text_base":"a"}')
  // The 1.0 has to survive into the result: parsing the payload and writing it anew would turn it
  // into 1.
  const carrier = update(2, ['chordpro_text'], '{"n":1.0,"chordpro_text":"c","__text_base":"b"}')
  expect(carryTextBase({ absorbed: [first], carrier })).toBe(
    '{"n":1.0,"chordpro_text":"c","__text_base":"a"}',
  )
  // The absorbed text edit has no base here, so the carrier must lose its own.
  expect(carryTextBase({ absorbed: [{ ...first, payload: '{}' }], carrier })).toBe(
    '{"n":1.0,"chordpro_text":"c"}',
  )
  // Null stands for no new payload: here the carrier already has the first base, below the
  // absorbed edit left the text alone.
  expect(carryTextBase({ absorbed: [first], carrier: first })).toBeNull()
  expect(carryTextBase({ absorbed: [update(1, ['title'])], carrier })).toBeNull()
})
