/*
 * Checks how sheets from elsewhere become song text: pasting converts only where nothing but
 * directives stands around.
 */
import { expect, test } from 'vitest'
import { chordProFromSheet, readPastedText } from './chordProFromSheet.ts'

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

test.each([
  [
    'amid a song',
    '[C]a\n{transpose: 2}\n[C]b\n{transpose 4}\n[C]c\n{transpose}\n[C]d',
    '[C]a\n[D]b\n[E]c\n[D]d',
  ],
  ['above it', '{transpose: 2}\n[C]a\n{transpose: 4}\n[C]b', '{transpose: 2}\n[C]a\n[D]b'],
  ['below it', '[C]a\n{transpose: 2}\n# exported', '[C]a\n{transpose: 2}\n# exported'],
])('a transposition %s moves what it shall', (_, text, expected) => {
  // An empty {transpose} returns to the value before: 2, 4, 2 turn C into D, E, D. One above all
  // chords stays, and later ones count from it, so 4 after 2 moves C by 2.
  expect(chordProFromSheet(text)).toBe(expected)
})
