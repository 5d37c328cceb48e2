/*
 * Feeds plain sheets to the detection and the conversion and compares the converted text exactly,
 * spaces and line breaks included. The tests go from small to large: single chord names, whether a
 * text is a sheet at all, one chord line above its lyrics, then whole songs with headers, tabs and
 * numbered verses. Columns count in these strings: one space more before a chord can move it to
 * another letter in the expected text.
 */
import { expect, test } from 'vitest'
import { chordTokenText } from './chordLine.ts'
import { convertChordsOverLyrics, looksLikeChordsOverLyrics } from './chordsOverLyrics.ts'

test('chord names are told from other words, also after a long run of digits', () => {
  const chords = 'C Am7 F#m Bb/F Gsus4 Cmaj7 E7b9 Dadd9 (Am) H7 B♭ Am(maj7) C° A-7 D6/9 E7(#9) N.C. G*'
  // The words after the chords begin like chord names or stand among them in sheets. The filter
  // keeps the order, so the joined result equals the first list only if no chord is lost and no
  // word gets in.
  const words = `${chords} c Chorus (x2) Add Emma Base Ebb Do Egad`.split(' ')
  expect(words.filter((word) => chordTokenText(word) !== undefined).join(' ')).toBe(chords)
  // The x makes it no chord, but only after 50,000 digits: a pattern that tries them again and
  // again would take far too long here.
  expect(chordTokenText(`A${'1'.repeat(50_000)}x`)).toBeUndefined()
})

// Two chord lines are enough, or one with three chords, so "C G" alone is too little. [Am]Hello
// has its chord in place and rules the text out, but two headers are counted before that. Three
// strings in a row make a tab, one line of dashes does not.
test.each([
  ['G C\nHello there\nAm\nagain', true],
  ['C G\n', false],
  ['G C then stop\nG (2x)', true],
  ['A man\nG stop\nwalks', false],
  ['G C\nD G\n[Am]Hello', false],
  ['[Chorus]\nG C\nHello\n[A]\nD G\nthere [x2]', true],
  ['e|--0--|\nB|--1--|\nG|--0--|', true],
  ['one\n-----\ntwo', false],
])('%j holds chords over lyrics: %s', (text, expected) => {
  expect(looksLikeChordsOverLyrics(text)).toBe(expected)
})

// In the first case G stands at column 8, which is the first "e" of "there", hence th[G]ere.
// Chords beyond the end of the lyrics follow after a space. A line with a remark such as (x2) is
// not merged: its chords get brackets where they stand.
test.each([
  ['C       G\nHello there world', '[C]Hello th[G]ere world'],
  ['G         D   A\nHi', '[G]Hi [D][A]'],
  ['  G   D/F#   Em  (x2)\nHello', '  [G]   [D/F#]   [Em]  (x2)\nHello'],
  ['(Am)   C\n\nHello', '[Am]   [C]\n\nHello'],
  ['G C\nD\nHello', '[G] [C]\n[D]Hello'],
  // Bar lines, dashes and what stops the chords
  ['|G  |C / | N.C.  |', '|[G]  |[C] / | [N.C.]  |'],
  ['|G    |C    |\nHello there', '[|][G]Hello [|][C]there [|]'],
  ['G - D-Em\nHello there', '[G]Hell[D]o [Em]there'],
  // Names of refrains have low numbers, and no chords beside them.
  ['C5   F\nHello there\nC9\nla', '[C5]Hello [F]there\n[C9]la'],
  // Columns: tab stops, letters of two widths, accents without any
  ['G\tC\nHello\tthere', '[G]Hello   [C]there'],
  ['C   G\n静かな夜', '[C]静か[G]な夜'],
  ['C  G\nน้ำใส', '[C]น้ำใ[G]ส'],
])('%j becomes %j', (text, chordPro) => {
  expect(convertChordsOverLyrics(text)).toBe(chordPro)
})

// The second [Chorus] has the next header as its first written line below, and the last one has
// nothing below, so both become a single directive without an end. The chords beside "Intro:"
// close their section at once.
test('headers become sections that end where the next one begins; a repeated one is only named', () => {
  const sheet = `Capo 2

Intro: G  D (x2)

[Verse 1]
G
One

two
[Chorus]
D
Three

Verse 2:
four

[Chorus]

PRE-CHORUS
five
(Bridge)
G  C
Refrain 2
six

Chorus x2`
  expect(convertChordsOverLyrics(sheet)).toBe(`Capo 2

{start_of_verse: Intro}
[G]  [D] (x2)
{end_of_verse}

{start_of_verse: Verse 1}
[G]One

two
{end_of_verse}

{start_of_chorus}
[D]Three
{end_of_chorus}

{start_of_verse: Verse 2}
four
{end_of_verse}

{chorus}

{start_of_pre_chorus}
five
{end_of_pre_chorus}

{start_of_bridge}
[G]  [C]
{end_of_bridge}

{start_of_chorus: Refrain 2}
six
{end_of_chorus}

{chorus: Chorus x2}`)
})

// The name becomes the label of the tab instead of opening a verse. The empty line between the two
// systems stays inside, while the one after the last string comes after the end directive.
test('a tab stays as it is, with the chords above it and the name before it', () => {
  const tab = ['  G', 'e|--3--|', 'B|--0--|', 'G|-0-0-|', '', 'e|--0--|', 'B|--1--|', 'G|--0--|']
  expect(convertChordsOverLyrics(['[Solo]', ...tab, '', 'G', 'Hello'].join('\n'))).toBe(
    ['{start_of_tab: Solo}', ...tab, '{end_of_tab}', '', '[G]Hello'].join('\n'),
  )
})

// In the hymn, "2. do" stays in the refrain because "1. da" is right above it. The D above "2.
// Two" ends the refrain: 2 is more than the one verse counted so far, and an empty line is above.
// The later "Refrain" is only named, since verse 3 follows it.
test.each([
  [
    'chords in brackets above the lyrics',
    '[Verse]\n[G]   [C]\nHello there\n[D]\nBye',
    '{start_of_verse}\n[G]Hello [C]there\n[D]Bye\n{end_of_verse}',
  ],
  [
    'headers between lines that have their chords already',
    '[Verse 1]\n[G]Hello\n[G]\n[Solo] G  C\n[Chorus]',
    '{start_of_verse: Verse 1}\n[G]Hello\n[G]\n{end_of_verse}\n\n{start_of_verse: Solo}\n[G]  [C]\n{end_of_verse}\n\n{chorus}',
  ],
  [
    'letters that mark parts, and remarks among the chords',
    '[A]\nDm7  G7 (hold)\nHello there\nB:\nC D',
    '{start_of_verse: A}\n[Dm7]Hello [G7]th[(hold)]ere\n{end_of_verse}\n\n{start_of_verse: B}\n[C] [D]\n{end_of_verse}',
  ],
  [
    'names in other languages, and any name before chords, but no tuning',
    'Tuning: D A D G A D\nRefrén 2:\nla\nПрипев\nda\nRiff I: G C',
    'Tuning: D A D G A D\n\n{start_of_chorus: Refrén 2}\nla\n{end_of_chorus}\n\n{start_of_chorus: Припев}\nda\n{end_of_chorus}\n\n{start_of_verse: Riff I}\n[G] [C]\n{end_of_verse}',
  ],
  [
    'chords beside a name, and a verse below them that has none',
    'Intro: G  C\n       D\n\nG\nla\n\nSolo: G\nda',
    '{start_of_verse: Intro}\n[G]  [C]\n       [D]\n{end_of_verse}\n\n[G]la\n\n{start_of_verse: Solo}\n[G]da\n{end_of_verse}',
  ],
  [
    'short names, and a last chord beside its name',
    '1.\nG\nla\nR:\nda\nC1\nEnd: C',
    '{start_of_verse: 1.}\n[G]la\n{end_of_verse}\n\n{start_of_chorus: R}\nda\n{end_of_chorus}\n\n{chorus: C1}\n\n{start_of_verse: End}\n[C]\n{end_of_verse}',
  ],
  [
    'a hymn whose verses have numbers, and whose refrain is only named later',
    '1. One\n\nRefrain:\nG  C\nla la\n1. da\n2. do\n\n   D\n2. Two\n\nRefrain\n\n3. Three',
    '1. One\n\n{start_of_chorus: Refrain}\n[G]la [C]la\n1. da\n2. do\n{end_of_chorus}\n\n2. [D]Two\n\n{chorus: Refrain}\n\n3. Three',
  ],
  [
    'the same with its chords in place',
    '[Refrain]\n[G]la\n\n[D]1. One\n\n[Coda]\nda',
    '{start_of_chorus: Refrain}\n[G]la\n{end_of_chorus}\n\n[D]1. One\n\n{start_of_verse: Coda}\nda\n{end_of_verse}',
  ],
])('%s', (_, sheet, song) => {
  // What the conversion handles must be recognized as a sheet too, so each case checks both.
  expect(looksLikeChordsOverLyrics(sheet)).toBe(true)
  expect(convertChordsOverLyrics(sheet)).toBe(song)
})
