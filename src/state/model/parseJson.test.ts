/*
 * Round trips through parseJson and encodeJson show that number spellings and key order survive,
 * and deepJsonEquals is tried on parsed values.
 */
import fc from 'fast-check'
import { expect, test } from 'vitest'
import { deepJsonEquals, encodeJson } from './json.ts'
import { parseJson } from './parseJson.ts'

test('what JavaScript would drop or round comes back as it stood', () => {
  // As plain numbers, 9007199254740993 (2^53 + 1) would come back as 9007199254740992, 1.0 as 1,
  // -0 as 0 and 1e999 as null.
  const text = '{"2":9007199254740993,"b":1.0,"c":-0,"__proto__":{"x":1e999},"":[0.10,"\\"\\\\",{},[]]}'
  expect(encodeJson(parseJson(text)!)).toBe(text)
  expect(encodeJson(parseJson(' { "a" : [ 1 , null ] ,\n"a":true } ')!)).toBe('{"a":true}')
})

test('reads whatever JSON.stringify writes', () => {
  fc.assert(
    fc.property(fc.json({ stringUnit: 'binary' }), (text) => {
      expect(encodeJson(parseJson(text)!)).toBe(text)
    }),
    { seed: 5 },
  )
})

test('any other text gives nothing', () => {
  // The last text is closed properly, so only its depth of 100000 rules it out.
  for (const text of [
    '',
    '{',
    '{"a":1,}',
    'undefined',
    '01',
    '"\n"',
    '['.repeat(1e5),
    '['.repeat(1e5) + ']'.repeat(1e5),
  ]) {
    expect(parseJson(text)).toBeUndefined()
  }
})

test.each([
  ['1', '1.0', true],
  ['9007199254740993', '9007199254740993', true],
  ['9007199254740993', '9007199254740992', false],
  ['{"a":1,"b":[2]}', '{"b":[2],"a":1}', true],
  ['{"a":null}', '{"b":null}', false],
  ['[]', '{}', false],
  ['[1]', '[1,2]', false],
  ['1', '"1"', false],
])('%s and %s are equal: %s', (a, b, equal) => {
  expect(deepJsonEquals(parseJson(a), parseJson(b))).toBe(equal)
})
