/*
 * Checks the spellings that normalizeKeyText brings into one form, and the texts it answers with
 * null, such as "Cm7".
 */
import { expect, test } from 'vitest'
import { normalizeKeyText } from './musicalKey.ts'

test.for([
  ['c#m', 'C#m'],
  [' C♯m ', 'C#m'],
  ['c♯M', 'C#'],
  ['CM', 'C'],
  ['CMM', null],
  ['bb', 'Bb'],
  ['BB', 'Bb'],
  ['cMAJOR', 'Cmajor'],
  ['H', null],
  ['C##', null],
  ['Cm7', null],
  ['Cdim', null],
  ['', null],
])('%s reads as %s', ([text, key]) => {
  expect(normalizeKeyText(text as string)).toBe(key)
})
