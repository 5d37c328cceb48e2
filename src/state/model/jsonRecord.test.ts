/*
 * Checks that values which could not be read, and keys which are not known, survive reading and
 * writing a record. The tests share one small form and compare the written text, so that raw
 * values and the order of keys count too.
 */
import { expect, test } from 'vitest'
import { encodeJson, isJsonObject } from './json.ts'
import { integerField, optionalTextField, realField } from './jsonFields.ts'
import { defineJsonRecord } from './jsonRecord.ts'
import { parseJson } from './parseJson.ts'
import { dropPreservedJsonKeys, filterMapByKeys } from './preservedJsonFields.ts'

const form = defineJsonRecord({
  size: realField(1),
  name: optionalTextField,
  count: integerField(4, { leftOut: 4, minimum: 1, maximum: 9 }),
})
const read = (text: string) => {
  const source = parseJson(text)
  return form.read(isJsonObject(source) ? source : new Map())
}

test('raw values come back in the place of their key, or at the end', () => {
  // Size is written with its fallback 1, which the raw value replaces in place. Name and count
  // would be left out, so their raw values are appended, ahead of the unknown key.
  const record = read('{"later":{"b":1.0,"a":0},"count":"many","name":[],"size":"big"}')
  expect(encodeJson(form.write(record))).toBe(
    '{"size":"big","name":[],"count":"many","later":{"b":1.0,"a":0}}',
  )
})

test('a changed setting stands, and its raw value returns with the value read', () => {
  const record = read('{"count":12}')
  // An undefined size changes nothing. 12 was read as 9, so 5 is written as it stands, while 9
  // brings 12 back.
  const changed = form.copy(record, { count: 5, size: undefined })
  expect(encodeJson(form.write(changed))).toBe('{"size":1,"count":5}')
  expect(encodeJson(form.write(form.copy(changed, { count: 9 })))).toBe('{"size":1,"count":12}')
})

test('null, and numbers of either form, are no reason to set anything aside', () => {
  const record = read('{"size":2.0,"count":3.0,"name":null}')
  expect(record).toMatchObject({ size: 2, count: 3, name: null })
  expect(encodeJson(form.write(record))).toBe('{"size":2,"count":3}')
  // Being the very same map shows that nothing was collected.
  expect(record.preservedJsonFields).toBe(read('{}').preservedJsonFields)
})

test('preserved fields can be chosen by key', () => {
  const { preservedJsonFields } = read('{"size":"a","name":1}')
  expect([...dropPreservedJsonKeys(preservedJsonFields, ['size']).keys()]).toEqual(['name'])
  expect([...filterMapByKeys(preservedJsonFields, ['size']).keys()]).toEqual(['size'])
  expect(dropPreservedJsonKeys(preservedJsonFields, ['other'])).toBe(preservedJsonFields)
})
