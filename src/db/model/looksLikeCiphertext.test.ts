/*
 * Checks where whole ciphertext, a cut-off piece of it and ordinary words are told apart.
 */
import { expect, test } from 'vitest'
import { isNonOpaqueBase64, looksLikeCiphertext } from './looksLikeCiphertext.ts'

const closed = (bytes: number) => btoa('x'.repeat(bytes))

// 28 bytes just reach the length of a whole value; 10 bytes give 16 characters, under the 20 that
// a piece needs.
test.each([
  [closed(28), 'whole'],
  [closed(27), 'piece'],
  [closed(10), 'neither'],
  ['Donaudampfschifffahrtsgesellschaftskapitaene', 'neither'],
  ['Stadtjugendblasorchester', 'neither'],
  ['STADTJUGENDBLASORCHESTER', 'neither'],
  ['Seven Long Winter Night', 'neither'],
])('%s is ciphertext: %s', (text, expected) => {
  const found = looksLikeCiphertext(text) ? 'whole' : isNonOpaqueBase64(text) ? 'piece' : 'neither'
  expect(found).toBe(expected)
})
