/*
 * Checks the way from chords above lyrics to inline chords in three steps: single words, the
 * decision whether a text is such a sheet, and the rewritten text. Each table row is a test of its
 * own.
 */
import { expect, test } from 'vitest'
import { chordTokenText, convertChordsOverLyrics, looksLikeChordsOverLyrics } from './chordsOverLyrics.ts'

test('chord names are told from other words, also after a long run of digits', () => {
  const words = 'C Am7 F#m Bb/F Gsus4 Cmaj7 E7b9 Dadd9 (Am) H c Am(maj7) N.C. Chorus (x2)'.split(' ')
  expect(words.filter((word) => chordTokenText(word) !== undefined).join(' ')).toBe(
    'C Am7 F#m Bb/F Gsus4 Cmaj7 E7b9 Dadd9 (Am)',
  )
  // If the pattern could split the digits in several ways, the wrong letter at the end would make
  // it try them all.
  expect(chordTokenText(`A${'1'.repeat(50_000)}x`)).toBeUndefined()
})

test.each([
  ['G C\nHello there\nAm\nagain', true],
  ['C G\n', false],
  ['G C then stop\nG (2x)', true],
  ['A man\nG stop\nwalks', false],
  ['G C\nD G\n[Am]Hello', false],
])('%j holds chords over lyrics: %s', (text, expected) => {
  expect(looksLikeChordsOverLyrics(text)).toBe(expected)
})

// In the first row G stands at column 8, so it goes in after the eight characters "Hello th".
test.each([
  ['C       G\nHello there world', '[C]Hello th[G]ere world'],
  ['G         D   A\nHi', '[G]Hi [D][A]'],
  ['\tG\n\tHi', '\t[G]Hi'],
  ['C     G\r\nHi\r\n', '[C]Hi [G]\r\n'],
  ['  G   D/F#   Em  (x2)\nHello', '  [G]   [D/F#]   [Em]  (x2)\nHello'],
  ['(Am)   C\n\nHello', '[Am]   [C]\n\nHello'],
  ['G C\nD\nHello', '[G] [C]\n[D]Hello'],
  [
    'PRE-CHORUS:\nIntro\nRefrain 2\nChorus x2',
    '{start_of_pre_chorus}\n{start_of_verse}\n{start_of_chorus}\nChorus x2',
  ],
])('%j becomes %j', (text, chordPro) => {
  expect(convertChordsOverLyrics(text)).toBe(chordPro)
})
