import { expect, test } from 'vitest'
import { readPastedText } from './chordProFromSheet.ts'

test.each([
  [
    'a whole sheet',
    '{title: New}\n\n',
    '[Chorus]\r\nG    C\r\nHello there\r\nD\r\nBye',
    '{start_of_chorus}\n[G]Hello [C]there\n[D]Bye\n{end_of_chorus}',
  ],
  ['the same among other words', 'la\n', 'G    C\r\nHello there\r\nD\r\nBye', 'G    C\nHello there\nD\nBye'],
  ['a few words', '', 'Hello\r\nthere', 'Hello\nthere'],
])('pasted: %s', (_, around, text, expected) => {
  expect(readPastedText(text, around)).toBe(expected)
})
