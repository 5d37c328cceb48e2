/*
 * Takes songs from their text to finished pages and checks where the words and chords land. The
 * helper lays a song out, then finishes each body with its number, the total and a fixed clock, as
 * the total is known only after the layout. Most tests look up text runs and compare their
 * positions with each other, so they do not depend on exact measures; others count what is
 * printed, to show that breaks lose and repeat nothing.
 */
import { expect, test } from 'vitest'
import { evenFonts, textRuns, textsOf, usualPrintSettings } from '../../../tests/printing.ts'
import { copySongDisplayStyle, defaultSongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import type { PrintedPage, TextRun } from './figure.ts'
import { finishSongPage, layOutSong } from './layOutSong.ts'
import { pageFormatForOptions } from './pageFormat.ts'
import { copyPrintExportOptions, defaultPrintOptions, type PrintOptionChanges } from './printExportOptions.ts'
import { noVoicings } from './songToPrint.ts'
import { createTypesetter } from './typesetter.ts'

function printed(
  text: string,
  changes: PrintOptionChanges = {},
  style = defaultSongDisplayStyle,
): readonly PrintedPage[] {
  const options = copyPrintExportOptions(defaultPrintOptions, changes)
  const typesetter = createTypesetter(evenFonts)
  // What the library knows of the song; it shows up wherever a text has no directive of its own
  // for it.
  const library = { title: 'Amber Road', artist: 'Mill Town', key: 'C', originalKey: null }
  const layout = layOutSong({
    song: { ...library, text, style, voicings: noVoicings },
    options,
    format: pageFormatForOptions(options),
    settings: usualPrintSettings,
    typesetter,
  })
  const total = layout.bodies.length
  // Pages count from 1 but bodies from 0. The month of a Date counts from 0 as well, so this is
  // the 7th of March.
  return layout.bodies.map((_, index) =>
    finishSongPage(layout, index, null, { page: index + 1, total }, new Date(2026, 2, 7, 9, 5)),
  )
}

/**
 * Takes the first run whose text matches exactly. A missing one comes back as undefined in spite
 * of the type, and fails where a test reads its position.
 */
const find = (page: PrintedPage, text: string): TextRun => textRuns(page).find((run) => run.text === text)!

test('chords stand over their syllables, and words without a chord keep to their baseline', () => {
  const [page] = printed('[C]Down by the [G]ri[Am]ver [F] where we\nonly words')
  const [down, river] = [find(page!, 'Down by the'), find(page!, 'ri')]
  expect(find(page!, 'C').x).toBe(down.x)
  expect(find(page!, 'G').x).toBeCloseTo(river.x)
  expect(find(page!, 'Am').x).toBeCloseTo(find(page!, 'ver').x)
  expect(find(page!, 'C').baseline).toBeLessThan(down.baseline)
  // Chords cut the line into several runs, and the blank after [F] may or may not belong to the
  // last one.
  const line = textRuns(page!).filter(({ text }) => /^(Down by the|ri|ver| ?where we)$/.test(text))
  // Rounded to three places, so that tiny differences from adding up numbers do not count as
  // another baseline.
  expect(new Set(line.map(({ baseline }) => baseline.toFixed(3))).size).toBe(1)
  // Makes sure that the runs were found at all; a single one would share its baseline with itself.
  expect(line.length).toBeGreaterThan(3)
})

test('a line that reads from the right begins there, its first chord with it', () => {
  const [page] = printed('[C]שלום [G]עולם')
  expect(find(page!, 'C').x).toBeGreaterThan(find(page!, 'G').x)
  const first = find(page!, 'שלום')
  // The right edges are compared here, because that is where a line read from the right begins.
  expect(first.x + first.width).toBeCloseTo(find(page!, 'C').x + find(page!, 'C').width)
})

test('the labels of a song that is read from the right stand there, and so do its head and its chords', () => {
  const verse = '{soc}\nשלום עולם\n{eoc}'
  const [page] = printed(`${verse}\n{start_of_intro}\n[C] [G]\n{end_of_intro}`)
  const edge = find(page!, 'שלום')
  for (const text of ['Amber Road', 'Key: C', 'Chorus', 'Intro']) {
    const { x, width } = find(page!, text)
    expect(x + width).toBeCloseTo(edge.x + edge.width)
  }
  // A line of nothing but chords moves to the right half with the rest of the song, yet its chords
  // still follow each other from left to right.
  expect(find(page!, 'C').x).toBeGreaterThan(page!.width / 2)
  expect(find(page!, 'C').x).toBeLessThan(find(page!, 'G').x)
})

test('what the text does not say of the song, the library does', () => {
  const [page] = printed('[C]Words')
  expect(textsOf(page!)).toEqual(['Amber Road', 'Mill Town', 'Key: C', 'C', 'Words'])
  const [own] = printed('{title: Blue}\n{key: D}\n[C]Words', { showArtist: false })
  // The title and the key in the text win over those of the library, which still says Amber Road
  // and C.
  expect(textsOf(own!)).toEqual(['Blue', 'Key: D', 'C', 'Words'])
})

test('a tuning that nobody would guess is named', () => {
  const style = copySongDisplayStyle(defaultSongDisplayStyle, { tuningId: 'guitar_dadgad' })
  // The default style brings no such line, as the full list of texts in the test above shows.
  expect(textsOf(printed('[C]Words', {}, style)[0]!)).toContain('Tuning: DADGAD')
})

/**
 * Verses with numbered labels, so that a test can tell from the labels alone whether one is
 * missing, doubled or out of order.
 */
const verses = (count: number) =>
  Array.from({ length: count }, (_, index) => `{sov: Verse ${index}}\n[C]One line [G]here\nTwo\n{eov}`).join(
    '\n',
  )

test.each([
  ['one column', {}],
  ['two columns', { columnCount: 2 }],
  ['four narrow columns', { columnCount: 4, scale: 1.5 }],
  ['header and footer', { showHeaderFooter: true, headerText: '{title}', footerText: '{page}' }],
] satisfies [string, PrintOptionChanges][])(
  'with %s everything is printed once, inside its margins, and no label stands alone',
  (_, changes) => {
    const pages = printed(verses(60), changes)
    const { scale = 1 } = changes as PrintOptionChanges
    expect(pages.length).toBeGreaterThan(1)
    const labels = pages.flatMap(textRuns).filter(({ text }) => text.startsWith('Verse '))
    expect(labels.map(({ text }) => text)).toEqual(Array.from({ length: 60 }, (_, index) => `Verse ${index}`))
    for (const page of pages) {
      // Runs that start at the same rounded x are taken as one column; a label and the words below
      // it share that edge.
      const columns = Map.groupBy(textRuns(page), ({ x }) => Math.round(x))
      for (const run of textRuns(page)) {
        // The margin grows with the scale: 30 at a scale of 1, 45 in the case with 1.5.
        expect(run.baseline).toBeLessThanOrEqual(page.height - 30 * scale)
        expect(run.x + run.width).toBeLessThanOrEqual(page.width - 30 * scale + 0.01)
      }
      for (const column of columns.values()) {
        const lowest = column.reduce((low, run) => (run.baseline > low.baseline ? run : low))
        // A label as the lowest run would have been parted from its verse by the end of the
        // column.
        expect(lowest.text).not.toMatch(/^Verse/)
      }
    }
  },
)

test('a verse begins the next page where the song needs no further one for it', () => {
  const verse = (name: string, lines: number) => `{sov: ${name}}\n${'[C]Line\n'.repeat(lines)}{eov}`
  // Gives the number of verse labels on each page, for verses of the given numbers of lines.
  const heads = (...lines: number[]) =>
    printed(lines.map((count, index) => verse(`Verse ${index}`, count)).join('\n')).map(
      (page) => textsOf(page).filter((text) => text.startsWith('Verse')).length,
    )
  // The second verse could begin on page one, but moves on whole, since two pages are enough
  // either way.
  expect(heads(9, 9, 9)).toEqual([1, 2])
  // With longer verses it stays on page one, so that the song still ends on the second page.
  expect(heads(11, 11, 11)).toEqual([2, 1])
})

test('breaks of the musician hold: columns where there are several, pages always', () => {
  const text = 'First\n{column_break}\nSecond\n{new_page}\nThird'
  const [page, next] = printed(text, { columnCount: 2 })
  expect(find(page!, 'Second').x).toBeGreaterThan(page!.width / 2)
  expect(find(page!, 'Second').baseline).toBeCloseTo(find(page!, 'First').baseline)
  expect(find(next!, 'Third')).toBeDefined()
  const [single] = printed(text)
  // With a single column there is nowhere to jump to, so both words keep the same left edge.
  expect(find(single!, 'Second').x).toBe(find(single!, 'First').x)
})

test('a last page of several columns is evened out', () => {
  const [page] = printed(verses(8), { columnCount: 2 })
  const right = textRuns(page!).filter(({ x, text }) => x > page!.width / 2 && text.startsWith('Verse'))
  // Half of the eight verses; without evening out, the first column would be filled before the
  // second gets any.
  expect(right).toHaveLength(4)
})

test('two columns leave no page for the last four lines of a song alone', () => {
  // Counts labels as well as lines of the song, but not the chords above them.
  const lines = (page: PrintedPage) => textsOf(page).filter((text) => /^(Verse|Line)/.test(text)).length
  const verse = (index: number) => `{sov: Verse ${index}}\n${'[C]Line\n'.repeat(5)}{eov}\n\n`
  const text = Array.from({ length: 30 }, (_, index) => verse(index))
    .join('')
    .split('\n')
  // Grows the song by one line of source at a time, so the end falls on many different places of a
  // page, also inside a verse that is not closed yet.
  for (let end = 10; end < text.length; end++) {
    const pages = printed(text.slice(0, end).join('\n'), { columnCount: 2 })
    if (pages.length > 1) expect(lines(pages.at(-1)!), `${end} lines`).toBeGreaterThan(4)
  }
})

test('a word that is longer than a page is wide, and a text without end, come to their end', () => {
  const pages = printed(`${'word '.repeat(3000)}\n${'x'.repeat(3000)}`, { columnCount: 3, scale: 2 })
  // Joined without anything between, because the long word is broken into many runs. Neither the
  // head nor the other words contain an x, so the count is exact.
  const letters = pages
    .flatMap(textRuns)
    .map(({ text }) => text)
    .join('')
  expect(letters.match(/x/g)).toHaveLength(3000)
  expect(letters.match(/word/g)).toHaveLength(3000)
})

test('header and footer know their page, and unknown placeholders stay as they are', () => {
  const texts = { headerText: '{Title} {nobody} {date} {time}', footerText: '{key}' }
  const pages = printed(verses(40), { showHeaderFooter: true, ...texts })
  const last = textRuns(pages.at(-1)!).map(({ text }) => text)
  // {Title} is understood in spite of its capital, and the date and time are those of the fixed
  // clock.
  expect(last).toContain('Amber Road {nobody} 2026-03-07 09:05')
  expect(last).toContain('C')
  // Neither of the two texts asks for the page count, yet it is printed.
  expect(last).toContain(`${pages.length} / ${pages.length}`)
})

test('a chorus that is only named again is printed, even without the names of the others', () => {
  const [page] = printed('{soc}\n[C]Words\n{eoc}\n{chorus: Refrain}', { showSectionHeaders: false })
  // The repeated chorus has no words here, so without its name nothing would show that it is sung
  // again.
  expect(textsOf(page!)).toEqual(expect.arrayContaining(['Words', 'Refrain']))
  const [named] = printed('{soc: Refrain}\n[C]Words\n{eoc}', { showSectionHeaders: false })
  expect(textsOf(named!)).not.toContain('Refrain')
})
