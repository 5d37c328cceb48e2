/*
 * Checks that custom tunings survive reading and writing, including entries and fields that the
 * parser doesn't understand, and which texts count as unreadable altogether.
 */
import { expect, test } from 'vitest'
import { encodeCustomTunings, parseCustomTuningsBlob } from './customTunings.ts'

const dadgad = '{"id":"custom_1","name":"Mine","instrument":"guitar","openNotes":[2,9,2,7,9,2]}'

test('what this build cannot read comes back as it was, behind the tunings', () => {
  // Each entry fails for another reason: an unknown instrument, a note that is no whole number, no
  // notes, an id that is no text, no object at all, and an object without the needed fields.
  const unreadable = [
    '{"id":"custom_2","name":"New","instrument":"bouzouki","openNotes":[7,2,9,2]}',
    '{"id":"custom_3","name":"Half","openNotes":[4,9.5]}',
    '{"id":"custom_4","name":"None","openNotes":[]}',
    '{"id":5,"name":"Number","openNotes":[1]}',
    '"later"',
    '{"b":1.0,"a":null}',
  ]
  // 1.0 must not come back as 1, or the text would differ from the one stored.
  const withColor = dadgad.replace('}', ',"color":1.0,"more":{"deep":[]}}')
  const tunings = parseCustomTuningsBlob(`[${[...unreadable, withColor].join(', ')}]`)!
  expect(tunings.tunings).toEqual([
    { id: 'custom_1', name: 'Mine', instrument: 'guitar', openNotes: [2, 9, 2, 7, 9, 2], octaveOffset: 0 },
  ])
  // The readable tuning stood last and now leads; the others keep their order.
  expect(encodeCustomTunings(tunings)).toBe(`[${[withColor, ...unreadable].join()}]`)
})

test('a tuning without an instrument is one for the guitar', () => {
  const tunings = parseCustomTuningsBlob(`[${dadgad.replace('"instrument":"guitar",', '')}]`)!
  // The missing instrument is written out, so this text does change.
  expect(encodeCustomTunings(tunings)).toBe(`[${dadgad}]`)
})

test('no text and an empty list hold nothing; any other text is unreadable', () => {
  for (const text of ['', '[]']) expect(parseCustomTuningsBlob(text)?.tunings).toEqual([])
  // Undefined differs from an empty list: it tells the caller that something is stored which could
  // not be read.
  for (const text of ['{', '{}', '1']) expect(parseCustomTuningsBlob(text)).toBeUndefined()
})
