/*
 * Pins what the parser makes of a song text, from single directives to random input. Most cases
 * flatten the document into short strings with two helpers, so that a whole structure compares as
 * a list; metadata, segment ids and offsets are checked on the document itself. The last tests
 * feed in generated and very long texts, where only general rules are asserted: no failure, no
 * invented lyric, no runaway time.
 */
import fc from 'fast-check'
import { expect, test } from 'vitest'
import { secondsOfWork } from '../../../tests/secondsOfWork.ts'
import type { ChordProDocument, ChordProLine } from './chordProDocument.ts'
import { parseChordProDocument } from './parseChordProDocument.ts'

/** One text for each section: what opened it, its label, then its lines as one would write them. */
function outline({ sections }: ChordProDocument): string[] {
  // A leading "{" marks a section opened by a directive, "+" one that goes on in the same source
  // line, and "=" comes before the label. Each line adds a "|", so "verse|" holds one blank line
  // while "{chorus" holds no line at all.
  return sections.map(({ type, explicit, label, lines, continuesLine, chordDefinition }) =>
    [
      (explicit ? '{' : '') + type + (continuesLine ? '+' : '') + (label === null ? '' : `=${label}`),
      ...(chordDefinition ? [chordDefinition.name] : []),
      ...lines.map(outlineLine),
    ].join('|'),
  )
}

function outlineLine({ type, blockLabel, segments }: ChordProLine): string {
  // The dot shows where one segment ends and the next begins: "[C][G]x" gives "[C]·[G]x", a chord
  // with an empty lyric and then one with "x".
  const text = segments.map(({ chord, lyric }) => (chord === null ? lyric : `[${chord}]${lyric}`)).join('·')
  return (type === 'lyric' ? '' : `${type}:`) + (blockLabel === null ? '' : `${blockLabel}:`) + text
}

// Each row is a text and then its expected sections; a row with nothing after the text expects
// none. Two rows differ by a single {eov}: with it, the verse inside a chorus becomes lines of
// that chorus, set off by blank ones; without it, the chorus ends where the verse starts.
test.each<[text: string, ...sections: string[]]>([
  [''],
  ['Hello\nworld\n\nagain', 'verse|Hello|world||again'],
  ['[C]Hello [G]world', 'verse|[C]Hello ·[G]world'],
  ['[C][G]x[ Am7 ]', 'verse|[C]·[G]x·[Am7]'],

  // Sections
  ['{soc}\nla\n{eoc}', '{chorus|la'],
  ['{soc: Refrain 2}\nla', '{chorus=Refrain 2|la'],
  ['{soc Refrain}\nla', '{chorus=Refrain|la'],
  ['{start_of_chorus label = "Last"}\nla', '{chorus=Last|la'],
  ['{sog shape="4x4"}\n| C |\n{eog}', '{grid=4x4|| C |'],
  ['{sog: 2x8}\n| C |', '{grid=2x8|| C |'],
  ['{sog 4x4}\n| C |', '{grid|| C |'],
  ['{soc}{eoc}{eov}'],
  [
    '{soc: Refrain}{eoc}{chorus}\n\nla\n{verse: 2}',
    '{chorus=Refrain',
    '{chorus',
    'verse|',
    'verse|la',
    '{verse=2',
  ],
  ['{soc}\nA\n{sov}\nB\n{soc}\nC\n{eoc}', '{chorus|A', '{verse|B', '{chorus|C'],
  ['{soc}\nA\n{sov}\nB\n{eov}\nC\n{eoc}', '{chorus|A||B||C'],
  ['{sov}\nA\n{np}\nB', '{verse|A', 'newPage', 'verse|B'],
  ['{chorus: Refrain}\nla\n\n{verse}\nda', '{chorus=Refrain|la|', '{verse|da'],
  ['{start_of_lyrics}\nla\n{end_of_comment}da', '{lyrics|la', 'verse|da'],
  ['{start_of_solo: Guitar}\na\n{end_of_solo}', '{customBlock=Guitar|a'],
  ['{start_of_solo}\na\n{end_of_other}', '{customBlock=Solo|a'],
  ['{start_of_intro label="First"}\na\n{end_of_intro}', '{customBlock=First|a'],
  ['{soc}\n{start_of_solo: Guitar}\na\n{end_of_solo}\nb\n{so_riff}\nc\n{eoc}', '{chorus|Guitar:a||b|riff:c'],
  ['{socm}\n[C]la {x} la\n\n{comment: \\\n  a}\n{eocm}', '{commentBlock|[C]la {x} la||{comment: a}'],
  ['{start_of_footer}'],

  // Metadata and blank lines
  ['{title: X}\nla', 'verse|la'],
  ['{title: X}\n\n\nla', 'verse|', 'verse|', 'verse|la'],
  ['{soc}\na\n{title: X}\nb\n{eoc}', '{chorus|a||b'],

  // Comments and breaks
  ['la\n{c: Slowly}\nda', 'verse|la', 'comment|Slowly', 'verse|da'],
  ['{soc}\nla\n{ci: Slowly}\nda', '{chorus|la|commentItalic:Slowly|da'],
  ['{cb}', 'columnBreak'],
  ['{cb: Watch out}', 'commentBox|Watch out'],
  ['{highlight: x}\n{gc: y}\n{guitar_comment z}', 'comment|x', 'comment|y', 'comment|z'],
  ['{\n }la{comment\n}', 'verse|la'],
  ['{c: two\nlines}la', 'comment|two\nlines', 'verse|la'],
  ['{new_page extra}{title}{: x}{}{ }'],

  // Diagrams
  ['la{chord: [G] frets 3 2 0 0 0 3}da', 'verse|la', 'chordDiagram+|G', 'verse+|da'],
  ['{chord: []}{chord:}{define: G frets 3 2 0 0 0 3}'],

  // What is left open
  ['{title: two\nlines}', 'verse|{title: two|lines}'],
  ['la {title: [C]open', 'verse|la ·{title: [C]open'],
  ['la {open [C]\n{c: closed}', 'verse|la ·{open [C]', 'comment|closed'],
  ['{c: open\n{c: closed}', 'verse|{c: open', 'comment|closed'],
  ['la [Am\nda [C', 'verse|la |da '],
  ['stray } and ]', 'verse|stray } and ]'],

  // Windows line ends
  ['{title: X}\r\nla\r\n\r\n[C]da\r\n{soc}\r\n# x\r\nla [C\r\n{eoc}\r\n', 'verse|la||[C]da', '{chorus|la '],

  // A backslash joins lines
  ['la \\\n   da\\da\\', 'verse|la ·da\\da\\'],
  ['{c: Hello \\\r\n   World}', 'comment|Hello World'],
])('%j', (text, ...sections) => {
  expect(outline(parseChordProDocument(text))).toEqual(sections)
})

test('metadata: long names, the first value wins, every definition is kept', () => {
  // "T" and "title" are one name, so A stands and B is ignored. The names "__proto__" and "1" must
  // behave like others: in a plain object the first would not become an ordinary entry and the
  // second would move to the front.
  const { metadata, definitions } = parseChordProDocument(
    '{ T :A}{title: B}{al: C}{__proto__: D}{1: E}{column_break: 2}{title: con\\\n  tinued}\n' +
      '{define: G frets 3 2 0 0 0 3}\n{soc}{define: [C]}{eoc}',
  )
  expect([...metadata].join(' ')).toBe(
    'title,A album,C __proto__,D 1,E column_break,2 define,G frets 3 2 0 0 0 3',
  )
  // The metadata keeps just the first definition, while this list also has the one inside the
  // chorus.
  expect(definitions.map(({ name }) => name)).toEqual(['G', 'C'])
})

test('lines that begin with "#" vanish whole, or show as comments', () => {
  // Only a "#" in the first column starts a comment: "b #2" and " #3" stay lyrics in both modes.
  // Hidden comments leave the verse whole, shown ones split it.
  const text = 'a\n# note\nb #2\n #3\n#\n#'
  expect(outline(parseChordProDocument(text))).toEqual(['verse|a|b #2| #3'])
  expect(outline(parseChordProDocument(text, true))).toEqual(['verse|a', 'comment|note', 'verse|b #2| #3|'])
})

test('stored chord shapes find their chord again: ids, occurrences and offsets', () => {
  const text = '{c: x}\n[G]la [g]\n{socm}\n[G]\n{eocm}\n\nda[G]'
  const { sections } = parseChordProDocument(text)
  const segments = sections.flatMap(({ lines }) => lines.flatMap((line) => line.segments))
  expect(segments.map(({ id }) => id)).toEqual(segments.map((_, index) => index))
  const chords = segments.filter(({ chord }) => chord !== null)
  // Ids count segments without a chord too, hence the jump from 2 to 6. Occurrences count per
  // exact spelling, so "g" starts at 0 again, and the [G] inside the comment block is plain text
  // that does not count.
  expect(chords.map(({ id, chord, chordOccurrence }) => [id, chord, chordOccurrence])).toEqual([
    [1, 'G', 0],
    [2, 'g', 0],
    [6, 'G', 1],
  ])
  for (const { chord, chordStart, chordEnd, lyric, lyricOffset } of segments) {
    // The chord's range includes its brackets. A lyric may have no offset, and then there is
    // nothing to compare.
    if (chord !== null) expect(text.slice(chordStart!, chordEnd!)).toBe(`[${chord}]`)
    if (lyricOffset !== null) expect(text.startsWith(lyric, lyricOffset)).toBe(true)
  }
})

const pieces =
  '{ } [ ] \\ : | # " = % . 7 é \n \r\n \\\n {soc} {eoc} {sov {start_of_solo {eo_ {sog} {eog} {socm} {eocm} {c: {title: ' +
  '{chord: {define: {np} {cb} label="x" frets base-fret [G] Am la {chorus}'
/**
 * The pieces are split at spaces, so the space itself has to be added here. Several directives
 * lack their closing brace, which lets random joins produce open and nested ones.
 */
const scribble = fc.array(fc.constantFrom(...pieces.split(' '), ' ', '\n')).map((parts) => parts.join(''))

test('any text gives a document, and no lyric is made up', () => {
  fc.assert(
    fc.property(scribble, fc.boolean(), (text, showHashComments) => {
      const { sections } = parseChordProDocument(text, showHashComments)
      // A lyric may span a continued line, where the backslash, the break and the indentation are
      // gone; it is then found only in the joined text.
      const sources = [text, text.replace(/\\\r?\n[ \t]*/g, '')]
      for (const { segments } of sections.flatMap(({ lines }) => lines)) {
        // Even a blank line holds one segment, with an empty lyric.
        expect(segments.length).toBeGreaterThan(0)
        for (const { lyric } of segments) expect(sources.some((source) => source.includes(lyric))).toBe(true)
      }
    }),
    { seed: 5, numRuns: 3000 },
  )
})

// A search that starts anew at every piece would need minutes.
test.each(['{', '[', '\\', '7', '{\n', '{a\\\n', '{c:\n', '[\n'])(
  'a long run of %j is read in one pass',
  (piece) => {
    const run = piece.repeat(400_000 / piece.length)
    // The second text closes every brace, but only at the far end, so a search for the closing one
    // has to cross the whole run.
    const closed = `${run}\n:${'}'.repeat(run.length)}`
    expect(secondsOfWork(() => [run, closed].map((text) => parseChordProDocument(text)))).toBeLessThan(20)
  },
)
