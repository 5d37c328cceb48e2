/*
 * Checks how a parsed lyric line is cut into cells held below chords and text that flows freely.
 * Most cases go through `laidOut`, which writes the pieces as one string; the others read the two
 * flags of the line.
 */
import { expect, test } from 'vitest'
import { parseChordProDocument } from '../../song/model/parseChordProDocument.ts'
import { type LyricCell, layOutLyricLine } from './lyricLine.ts'

/** Cells as {chord:text}, words with a chord change inside as {…}{…}, separated from flowing text by "·". */
function laidOut(text: string): string {
  const cell = ({ chord, text, blanks }: LyricCell) => `{${chord?.chord ?? ''}:${text}${blanks}}`
  // Only the first line of the first section is laid out, so each case must be a single line.
  const { pieces } = layOutLyricLine(parseChordProDocument(text).sections[0]!.lines[0]!.segments)
  return pieces.map((piece) => (typeof piece === 'string' ? piece : piece.map(cell).join(''))).join('·')
}

test.each([
  ['a phrase stays below its chord', '[G]Over the [C]sea', '{G:Over the}· ·{C:sea}'],
  ['a word is not torn', 'I hear some[G]thing now', 'I hear ·{:some}{G:thing}· now'],
  ['several changes in a word', '[C]Hal[G]le[D]lu[C]jah', '{C:Hal}{G:le}{D:lu}{C:jah}'],
  [
    'a long phrase flows on after its first words',
    '[Am]Somewhere in the middle of the longest night',
    '{Am:Somewhere}· in the middle of the longest night',
  ],
  [
    'a wide chord holds as many words as it needs',
    '[Fmaj7#11]I go to see the longest night of all',
    '{Fmaj7#11:I go to see the}· longest night of all',
  ],
  ['chords after the last syllable', 'Stay[D][G] [A]', '{:Stay}{D:}·{G: }·{A:}'],
  ['beat slashes stand with the chords', '| / / | [G]now', '{| / / |:}·{G:now}'],
  ['the first beat stands below its chord', '[G]/ / /', '{G:/ / /}'],
  ['beats and bars after a blank follow it', '[G] / / | [C] / /', '{G: }{/ / |:}·{C: }{/ /:}'],
  ['where nobody sings, so does every other mark', '[G] - [D] % (x2)', '{G: }{-:}·{D: }{% (x2):}'],
  ['Japanese breaks between letters', '[C]誰も知ら[G]ない歌', '{C:誰も知ら}·{G:ない歌}'],
  ['Thai breaks between words', '[C]สายน้ำ[G]ไหล[D]เอื่อย', '{C:สายน้ำ}·{G:ไหล}·{D:เอื่อย}'],
])('%s', (_, text, expected) => {
  expect(laidOut(text)).toBe(expected)
})

test('only a line with words keeps room below chords that have none', () => {
  const hasLyrics = (text: string) =>
    layOutLyricLine(parseChordProDocument(text).sections[0]!.lines[0]!.segments).hasLyrics
  // The second line counts although it has only bars: they follow their chords without a blank, so
  // they stand below them like words.
  expect(['[G] [C] [D]', '[G]| [C] |', 'oh [G]', '| / / |'].map(hasLyrics)).toEqual([
    false,
    true,
    true,
    false,
  ])
})

test('the words say from which side a line is read, not its chords', () => {
  const readsFromRight = (text: string) =>
    layOutLyricLine(parseChordProDocument(text).sections[0]!.lines[0]!.segments).readsFromRight
  // The third line mixes both directions and goes by its beginning; the last has no words, so it
  // reads from the left.
  expect(['[Dm]אני שר', '[C] (يا حبيبي)', '[C]Shalom שלום', '[C] [G]'].map(readsFromRight)).toEqual([
    true,
    true,
    false,
    false,
  ])
})
