/*
 * Checks the edge of the month and the short ids, both without a real clock.
 */
import { expect, test } from 'vitest'
import { isInactive, shortDeviceId } from './deviceState.ts'

test('a device that nobody used for a month may lie in a drawer', () => {
  const day = 24 * 3_600_000
  expect([30 * day, 30 * day + 1].map((now) => isInactive({ lastSeen: 0 }, now))).toEqual([false, true])
})

test('two devices of one name are told apart by their ids', () => {
  // "ab-c" has too few characters and is filled with zeros; "local-this-device" has only six
  // hexadecimal ones, so its plain letters are used.
  const ids = ['3b6fc5de-1111-4222-8333-444455556666', 'ab-c', 'local-this-device']
  expect(ids.map(shortDeviceId)).toEqual(['3B6F·C5DE', 'ABC0·0000', 'LOCA·LTHI'])
})
