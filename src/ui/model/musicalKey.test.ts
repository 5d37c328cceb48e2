import { expect, test } from 'vitest'
import { keyFromText, normalizeKeyText } from './musicalKey.ts'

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

test('a stored word that is no key is kept', () => {
  expect(keyFromText(' f#m ')).toBe('F#m')
  expect(keyFromText('Intro')).toBe('Intro')
  expect(keyFromText(' ')).toBeNull()
})
