/*
 * Follows the bases of an edit through payloads, from the single value to the list and back, and
 * through the merging of several edits.
 */
import { expect, test } from 'vitest'
import { mergeTextBases, readTextBases, type TextBases, writeTextBases } from './textBases.ts'

test('a payload keeps the text that an edit started from, and those that were sent since', () => {
  // The 1.0 has to come out as written; a plain JSON round trip would make it 1.
  const payload = '{"n":1.0,"__text_base":"a"}'
  expect(readTextBases(payload)).toEqual(['a'])
  expect(writeTextBases(payload, ['b'])).toBe('{"n":1.0,"__text_base":"b"}')
  const sent = writeTextBases(payload, ['a', 'b', null])
  expect(readTextBases(sent)).toEqual(['a', 'b', null])
  expect(readTextBases('{"__text_base":null}')).toEqual([null])
  expect(readTextBases(writeTextBases(sent, undefined))).toBeUndefined()
  expect(writeTextBases('no JSON', ['a'])).toBe('no JSON')
})

test('of several edits the first start counts, and all that was sent', () => {
  const edits: TextBases[] = [['a', 'b'], ['b'], ['c', 'd', 'b']]
  // "c" is missing because it is where a later edit started, not something sent.
  expect(mergeTextBases(edits)).toEqual(['a', 'b', 'd'])
  expect(mergeTextBases([undefined, ['c']])).toBeUndefined()
})
