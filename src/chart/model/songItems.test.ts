/*
 * Runs song texts through the real parser and `songItems`, then checks the items that come out.
 * Most cases reduce each item to a short string, so that a whole chart compares as a list; the
 * others match only the fields in question. Style changes are laid over the default style, while
 * the preferences stay the same throughout.
 */
import { expect, test } from 'vitest'
import { parseChordProDocument } from '../../song/model/parseChordProDocument.ts'
import { copySongDisplayStyle, defaultSongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { type SongItem, songItems } from './songItems.ts'

type StyleChanges = Parameters<typeof copySongDisplayStyle>[1]

/**
 * Labels and numbers are switched on here, so where a summary lacks them, the rules for sections
 * or the style left them out.
 */
const preferences = {
  sourceDrivenSpacing: true,
  showVerseLabel: true,
  numberSectionLabels: true,
  chordNotation: 'western',
} as const

const itemsOf = (text: string, style: StyleChanges = {}) =>
  songItems(parseChordProDocument(text), copySongDisplayStyle(defaultSongDisplayStyle, style), preferences)

/**
 * A section reads as its kind, then its label, then its bar. A label that the song gives stands in
 * quotes, which tells `chorus "Last"` from the generated `chorus chorus3`.
 */
function summary(item: SongItem): string {
  if (item.type === 'gap') return `gap ${item.lines}`
  if (item.type === 'break') return item.isPageBreak ? 'page' : 'column'
  if (item.type === 'diagrams') return `diagrams ${item.definitions.map(({ name }) => name).join(' ')}`
  const { section, label, bar } = item
  const name = label && ('text' in label ? `"${label.text}"` : `${label.type}${label.number ?? ''}`)
  // The bar is written only when its section differs from the item's own. A section without any
  // bar therefore reads `bar:undefined`, and `filter` drops the parts that are undefined or false.
  return [section, name, bar?.section !== section && `bar:${bar?.section}`].filter(Boolean).join(' ')
}

test('a section stands where most of its words begin, and what has none goes with the song', () => {
  const sides = (text: string) =>
    itemsOf(text).flatMap((item) => (item.type === 'section' ? (item.readsFromRight ? 'right' : 'left') : []))
  // Two of the three lines begin in Hebrew, so the verse stands at the right in spite of its
  // English line.
  const hebrew = '{sov}\n[Am]שלום לך\nנהר גדול\nSing it\n{eov}'
  const english = '{soc}\nHold on\n{eoc}'
  const played = '{c: Twice}\n{start_of_intro}\n[Am] [G]\n{end_of_intro}\n{sot}\n--1--\n{eot}'
  // Over the whole song four Hebrew lines stand against three English ones. The remark, the intro
  // of bare chords and the tab have no say of their own and follow that majority to the right.
  expect(sides([hebrew, hebrew, english, played].join('\n'))).toEqual([
    'right',
    'right',
    'left',
    ...Array(3).fill('right'),
  ])
  // Now two Hebrew lines stand against five English ones, and the same last three items change
  // sides.
  expect(sides([hebrew, english, english, english, english, played].join('\n')).slice(-3)).toEqual(
    Array(3).fill('left'),
  )
})

// In the first row the chorus labelled "Last" shows no number but still takes the second place, so
// the next one is `chorus3`. The only bridge stays without a number, and loose text is a verse
// without a label. In the second row the choruses that are only named are not counted.
test.each([
  [
    'numbers only what comes more than once and has no label of its own',
    '{soc}\na\n{eoc}\n{soc: Last}\nb\n{eoc}\n{soc}\nc\n{eoc}\n{sob}\nd\n{eob}\nloose',
    ['chorus chorus1', 'chorus "Last"', 'chorus chorus3', 'bridge bridge', 'verse'],
  ],
  [
    'names a section that is only repeated, without a number, and a verse too',
    '{soc}\na\n{eoc}\n{soc}\nb\n{eoc}\n\n{chorus}\n\nc\n{verse}\n{start_of_chorus: Last}\n{eoc}\n{start_of_chorus}\n\n{eoc}',
    [
      'chorus chorus1',
      'chorus chorus2',
      'gap 1',
      'chorus chorus',
      'gap 1',
      'verse',
      'verse verse',
      'chorus "Last"',
      'chorus chorus',
    ],
  ],
  [
    'names blocks as the song does',
    '{start_of_intro}\na\n{end_of_intro}\n{start_of_guitar_solo: Ann}\nb\n{end_of_guitar_solo}\n{sobl}\nc\n{eobl}',
    ['customBlock "Intro"', 'customBlock "Ann"', 'customBlock customBlock'],
  ],
  [
    'gives a tab the bar of the section that it follows, remarks aside',
    '{sot}\n--\n{eot}\n{soc}\na\n{eoc}\n{c: twice}\n{sot}\n--\n{eot}',
    ['tab tab bar:undefined', 'chorus chorus', 'comment bar:undefined', 'tab tab bar:chorus'],
  ],
  [
    'gives remarks no bar, nor a tab after them',
    '{cb: x}\n{sot}\n--\n{eot}',
    ['commentBox bar:undefined', 'tab tab bar:undefined'],
  ],
  [
    'puts diagrams that follow each other side by side',
    '{chord: C frets 0 3 2 0 1 0}\n{chord: G}\nla',
    ['diagrams C G', 'verse'],
  ],
  [
    'keeps breaks and blank lines',
    '{soc}\na\n{eoc}\n\n\n{np}\nb\n{colb}',
    ['chorus chorus', 'gap 1', 'gap 1', 'page', 'verse', 'column'],
  ],
])('%s', (_, text, expected) => {
  expect(itemsOf(text).map(summary)).toEqual(expected)
})

// The words before the diagram make the item, and the diagram and ` ring` hang on its line as two
// extras in that order. The verse before it gets none, and the text after the blank line is an
// item of its own.
test('a line goes on after a diagram in its middle', () => {
  const [section, ...rest] = itemsOf('{sov}\nfirst\n{eov}\nlet it {chord: A} ring\n\nnext')
  expect(section).toMatchObject({ body: { lines: [{ extras: [] }] } })
  expect(rest[0]).toMatchObject({
    body: { lines: [{ extras: [{ diagrams: [{ name: 'A' }] }, { line: { pieces: [' ring'] } }] }] },
  })
  expect(rest.slice(1).map(summary)).toEqual(['verse'])
})

test('without chords, lines that are only played leave no gap', () => {
  const text = '{sov}\n[G]la\n[G] [C] | [D]\n[D]la\n{eov}'
  // `toMatchObject` also compares the length of arrays, so the two empty objects prove that the
  // middle line is gone.
  expect(itemsOf(text, { showChords: false })).toMatchObject([{ body: { lines: [{}, {}] } }])
})

test('hides what the style hides, remarks inside a verse included', () => {
  const text = '{sov}\na\n{c: softly}\n{eov}\n{c: x}\n{sog}\n| A |\n{eog}\n{sot}\n--\n{eot}'
  const items = itemsOf(text, {
    showComments: false,
    showGrid: false,
    showTabs: false,
    showSectionLabels: false,
  })
  expect(items.map(summary)).toEqual(['verse'])
  // A chorus that is only named keeps its label even with labels hidden, since there is nothing
  // else in it to show.
  expect(itemsOf('{soc}\na\n{eoc}\n{chorus}', { showSectionLabels: false }).map(summary)).toEqual([
    'chorus',
    'chorus chorus',
  ])
  // One line is left of the verse: the remark inside it went with the remarks that are sections.
  expect(items[0]).toMatchObject({ body: { lines: [{ type: 'lyric' }] } })
})

test('a custom block takes the look that is kept under its name', () => {
  const solo = { ...defaultSongDisplayStyle.customBlockStyle, fontSize: 30 }
  const items = itemsOf('{start_of_solo: Solo}\nla\n{end_of_solo}', {
    customBlockStyles: new Map([['Solo', solo]]),
  })
  // The kept style differs from the default one only in its font size, so 30 shows which of the
  // two was taken.
  expect(items[0]).toMatchObject({ style: { fontSize: 30 } })
})
