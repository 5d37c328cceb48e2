/*
 * Checks how waiting updates are grouped so that a column is sent once, by its newest change, and
 * how the surviving update inherits the text base of those it absorbs.
 */
import { expect, test } from 'vitest'
import { carryTextBase, planUpdateCoalescing } from './planUpdateCoalescing.ts'

const update = (changedAt: number, fields: string[], payload = '{}') => ({
  changedAt,
  changedFields: JSON.stringify(fields),
  origin: 'user',
  payload,
})
/**
 * Shows each group as the positions of its absorbed entries, its fields and the position of its
 * carrier.
 */
const groupsOf = (...entries: ReturnType<typeof update>[]) =>
  planUpdateCoalescing(entries).map(({ absorbed, fields, carrier }) => [
    absorbed.map((entry) => entries.indexOf(entry)),
    fields,
    entries.indexOf(carrier),
  ])

test('each column is sent by its newest change', () => {
  expect(groupsOf(update(1, ['title']), update(2, ['title']), update(3, ['artist']))).toEqual([
    [[0], ['title'], 1],
    [[], ['artist'], 2],
  ])
})

test('changes of one moment become one', () => {
  expect(groupsOf(update(1, ['title']), update(1, ['artist']))).toEqual([[[0], ['artist', 'title'], 1]])
})

test('the carrier takes over the text that the first edit started from', () => {
  const first = update(1, ['chordpro_text'], '{"chordpro_text":"b","__text_base":"a"}')
  const carrier = update(2, ['chordpro_text'], '{"n":1.0,"chordpro_text":"c","__text_base":"b"}')
  // The 1.0 must survive, which parsing and writing the payload again would turn into 1. When the
  // first edit has no base, the carrier loses its own.
  expect(carryTextBase({ absorbed: [first], carrier })).toBe(
    '{"n":1.0,"chordpro_text":"c","__text_base":"a"}',
  )
  expect(carryTextBase({ absorbed: [{ ...first, payload: '{}' }], carrier })).toBe(
    '{"n":1.0,"chordpro_text":"c"}',
  )
  expect(carryTextBase({ absorbed: [first], carrier: first })).toBeNull()
  expect(carryTextBase({ absorbed: [update(1, ['title'])], carrier })).toBeNull()
})
