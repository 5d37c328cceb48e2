/*
 * Checks the text that extractPdfText gets from PDF files made on the spot with pdfkit. Each test
 * places strings at exact points of a page, read() writes and reads back the file, and the result
 * is compared as plain text. So the coordinates are the real input: small changes to them can turn
 * a chord row, a gap or a column into something else.
 */
import { readFileSync } from 'node:fs'
import PDFDocument from 'pdfkit'
import { expect, test } from 'vitest'
import { locatePackageFile } from '../../platform/node/packageFiles.ts'
import { openPdfium, pdfiumFile } from '../../sheet/core/pdfium.ts'
import { extractPdfText } from './extractPdfText.ts'

/**
 * Left and base are in points from the top left corner of the page, and base is the line that the
 * letters stand on.
 */
type Placed = readonly [text: string, left: number, base: number, font?: string, size?: number]

/**
 * Takes one list of placed texts per page, and an empty list makes an empty page.
 */
async function read(...pages: readonly (readonly Placed[])[]): Promise<string> {
  const pdf = new PDFDocument({ autoFirstPage: false })
  const parts: Uint8Array[] = []
  // The file comes in chunks, and they are complete only at the end event, so read() waits for it
  // before joining them.
  const written = new Promise<void>((resolve) => {
    pdf.on('data', (part) => parts.push(part))
    pdf.on('end', resolve)
  })
  for (const texts of pages) {
    pdf.addPage({ size: [595, 842], margin: 0 })
    for (const [text, left, base, font = 'Helvetica', size = 12] of texts)
      pdf.font(font).fontSize(size).text(text, left, base, { lineBreak: false, baseline: 'alphabetic' })
  }
  pdf.end()
  await written
  const pdfium = await openPdfium(readFileSync(locatePackageFile(pdfiumFile)))
  return extractPdfText(pdfium, new Uint8Array(Buffer.concat(parts)))
}

// The second G lies 0.3 points beside the first, as print that is made bold by doubling, and
// counts once. The 7 is smaller and stands 4 points higher than the D, yet joins it as D7.
test('a chord stands before the letter below it, a raised 7 belongs to it, and bold print is read once', async () => {
  expect(
    await read([
      ['G', 50, 100, 'Helvetica-Bold'],
      ['G', 50.3, 100, 'Helvetica-Bold'],
      ['D', 119.5, 100, 'Helvetica-Bold'],
      ['7', 128.2, 96, 'Helvetica-Bold', 8],
      ['Will it still be little in the hills', 50, 114],
    ]),
  ).toBe('[G]Will it still be [D7]little in the hills')
})

test('lines that come again stay, and gaps part the verses', async () => {
  const chords = (base: number): Placed => ['G   D   Em   C', 50, base]
  expect(
    await read([
      chords(100),
      chords(116),
      chords(132),
      ['Hello there', 50, 180],
      ['Hello there', 50, 196],
      ['Bye', 50, 212],
    ]),
  ).toBe('[G] [D] [Em] [C]\n[G] [D] [Em] [C]\n[G] [D] [Em] [C]\n\nHello there\nHello there\nBye')
})

// Both columns use the same heights, so reading straight across the page would mix Left and Right.
test('columns are read one after the other, below what goes over both', async () => {
  const column = (name: string, left: number): Placed[] =>
    [0, 1, 2, 3, 4].flatMap((line): Placed[] => [
      ['C', left, 200 + 30 * line],
      [`${name} has line ${line}`, left, 214 + 30 * line],
    ])
  const text = await read([
    ['A title that is wide enough for two', 200, 100],
    ...column('Left', 50),
    ...column('Right', 320),
  ])
  const lines = (name: string) => [0, 1, 2, 3, 4].map((line) => `[C]${name} has line ${line}`)
  // Empty lines are dropped here, so the test fixes the order of the lines but not where the gaps
  // fall.
  expect(text.split('\n').filter(Boolean)).toEqual([
    'A title that is wide enough for two',
    ...lines('Left'),
    ...lines('Right'),
  ])
})

// Within a verse the lines are 14 points apart, and 28 lie between verses: Ada ends at 142 and Bea
// starts at 170. Dora stands beside Ada alone and is still read last.
test('a small line below a title, verses of two lines and a last verse beside them stay what they are', async () => {
  const verse = (name: string, left: number, base: number): Placed[] => [
    ['G', left, base],
    [`${name} walks along the long and`, left, base + 14],
    ['D', left, base + 28],
    [`winding road until the morning`, left, base + 42],
  ]
  const text = await read([
    ['Evening', 50, 60, 'Helvetica-Bold', 20],
    ['Words: nobody', 50, 69, 'Helvetica', 9],
    ...['Ada', 'Bea', 'Cleo'].flatMap((name, at) => verse(name, 50, 100 + 70 * at)),
    ...verse('Dora', 230, 100),
  ])
  const verses = ['Ada', 'Bea', 'Cleo', 'Dora'].map(
    (name) => `[G]${name} walks along the long and\n[D]winding road until the morning`,
  )
  expect(text).toBe(['Evening\nWords: nobody', ...verses].join('\n\n'))
})

// The leading spaces of the tab have to survive, or the chords would no longer stand over their
// frets. Numbers at the edge of a page go, but 1984 and 2 within the text stay, and the empty last
// page adds no gap.
test('a tab keeps its columns, and page numbers are left out', async () => {
  const tab = ['  G     C', 'e|--3---0--|', 'B|--0---1--|', 'G|--0---0--|']
  const text = await read(
    [...tab.map((line, at): Placed => [line, 50, 100 + 14 * at, 'Courier']), ['Page 1 of 2', 280, 800]],
    [
      ['12/30/26, 5:46 PM', 20, 20],
      ['Waltz', 50, 100],
      ['https://example.org/waltz', 20, 820],
      ['1/1', 560, 820],
    ],
    [
      ['1984', 50, 100],
      ['2', 50, 120],
      ['la', 50, 140],
      ['- 2 -', 280, 800],
    ],
    [],
  )
  expect(text).toBe(`${tab.join('\n')}\n\nWaltz\n\n1984\n2\nla`)
})
