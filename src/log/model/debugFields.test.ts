/*
 * Pins down which texts count as safe for a log, and the tokens that stand for the size and look
 * of others.
 */
import { expect, test } from 'vitest'
import { isSafeLogToken, sizeClassToken } from './debugFields.ts'

test('only what names a thing of ours may stand in a log', () => {
  const safe = [
    'library_repair_main',
    'lb=m op=false',
    '0a ff',
    '1.0.29',
    '/song/next',
    '10.0.0.7',
    'fe80::1%wlan0',
  ]
  const unsafe = ['Ann Lee', '', 'Yesterday, all', 'a'.repeat(65), '/über']
  expect(safe.filter((text) => !isSafeLogToken(text))).toEqual([])
  expect(unsafe.filter(isSafeLogToken)).toEqual([])
})

test('a text is told by its size and by whether it looks encrypted', () => {
  // 28 bytes become 40 characters with two padding signs, and 40 / 4 * 3 - 2 = 28 just suffices.
  const ciphertext = btoa('x'.repeat(28))
  const texts = [null, '', 'x'.repeat(16), 'x'.repeat(17), ciphertext, btoa('x'.repeat(27))]
  expect(texts.map(sizeClassToken)).toEqual([
    'null',
    'lb=e op=false',
    'lb=s op=false',
    'lb=m op=false',
    'lb=m op=true',
    'lb=m op=false',
  ])
})
