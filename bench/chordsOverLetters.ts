/*
 * Turns fixture songs into PDFs in two ways, reads them back with extractPdfText and counts the
 * chords that no longer stand at their letter. sungLines reduces each song to lyrics with chord
 * positions, which serve both as the source of the PDFs and as the measure of the result.
 * readSungLine parses songs and extracted text alike, so both sides follow the same rules. Files
 * are matched to songs by index and must keep their order.
 */
import { readFileSync } from 'node:fs'
import PDFDocument from 'pdfkit'
import { locatePackageFile } from '../src/platform/node/packageFiles.ts'
import { openPdfium, pdfiumFile } from '../src/sheet/core/pdfium.ts'
import { extractPdfText } from '../src/transfer/core/extractPdfText.ts'
import { makeSong } from '../tests/fixtures/makeSong.ts'
import { launchBrowser } from '../tests/launchBrowser.ts'
import type { Figure } from './figure.ts'

interface SungLine {
  readonly lyrics: string
  readonly chords: readonly { readonly chord: string; readonly at: number }[]
}

/** How many chords of a PDF stand over the right letter once it is read as text. */
export async function chordsOverLetters(): Promise<Figure[]> {
  const songs = Array.from({ length: 20 }, (_, number) => sungLines(makeSong(number).chordproText))
  const pdfium = await openPdfium(readFileSync(locatePackageFile(pdfiumFile)))
  const browser = await launchBrowser()
  const page = await browser.newPage()
  const printed: Uint8Array[] = []
  for (const lines of songs) {
    await page.setContent(twoColumnPage(lines))
    printed.push(await page.pdf({ format: 'A4' }))
  }
  await browser.close()
  const typed = await Promise.all(songs.map(typedPdf))

  const figure = (name: string, files: readonly Uint8Array[]): Figure => {
    const wrong = files.map((file, index) => wrongChords(songs[index]!, extractPdfText(pdfium, file)))
    const all = songs.flat().flatMap(({ chords }) => chords).length
    const missed = wrong.reduce((sum, count) => sum + count, 0)
    return {
      name: `chords beside their letter, ${name}`,
      value: (100 * missed) / all,
      unit: '%',
      comparedTo: `${all} chords of ${songs.length} songs`,
      limit: 2,
    }
  }
  return [
    figure('printed by a browser in two columns', printed),
    figure('typed with spaces in a proportional font', typed),
  ]
}

function sungLines(text: string): SungLine[] {
  // Keeps lines whose first chord sits right before a letter, with no brace, hash or bar ahead of
  // it, which leaves directives and comment lines out. Lyrics of 10 characters or fewer are
  // dropped, too.
  const lines = text
    .split('\n')
    .filter((line) => /^[^{#|[\n]*\[[^\]]+\]\p{L}/u.test(line) || /^\[[^\]]+\]\p{L}/u.test(line))
  return lines.map(readSungLine).filter(({ lyrics }) => lyrics.length > 10)
}

function readSungLine(line: string): SungLine {
  const chords: { chord: string; at: number }[] = []
  let lyrics = ''
  // Each match is an optional chord and the words up to the next bracket. In [C]Golden [G]light, C
  // gets 0 and G gets 7, the length of Golden and its space.
  for (const [, chord, words] of line.matchAll(/(?:\[([^\]]+)\])?([^[]*)/g)) {
    const last = chords.at(-1)
    // Where chords would cover each other, a musician writes fewer of them.
    const hasRoom = !last || lyrics.length - last.at > 2 * last.chord.length
    // A chord without room is left out, but its words stay: in [Am7]Oh [G]my, 3 characters are not
    // more than 6, so G goes.
    if (chord && hasRoom) chords.push({ chord, at: lyrics.length })
    lyrics += words
  }
  return { lyrics, chords }
}

/** As a web site prints it: each chord hangs above its syllable. */
function twoColumnPage(lines: readonly SungLine[]): string {
  const html = lines.map(({ lyrics, chords }) => {
    let end = 0
    // end marks how much of the lyrics is already written. Each chord goes in right before its
    // letter; positioned absolutely but without a left edge, it keeps that place and takes no
    // width from the words.
    const parts = chords.map(({ chord, at }) => {
      const before = lyrics.slice(end, at)
      end = at
      return `${before}<i>${chord}</i>`
    })
    return `<p>${parts.join('')}${lyrics.slice(end)}</p>`
  })
  return `<!doctype html><style>
    body { columns: 2; font: 9px Georgia, serif } p { position: relative; margin: 0; padding-top: 11px; white-space: nowrap; break-inside: avoid }
    h1 { column-span: all; text-align: center } i { position: absolute; top: 0; font: bold 8px Arial, sans-serif }
    </style><h1>Golden Harbour</h1>${html.join('')}`
}

/** As musicians write it: spaces push each chord to where it looks right. */
function typedPdf(lines: readonly SungLine[]): Promise<Uint8Array> {
  const pdf = new PDFDocument({ autoFirstPage: false })
  const parts: Uint8Array[] = []
  const { promise, resolve } = Promise.withResolvers<Uint8Array>()
  pdf.on('data', (part) => parts.push(part))
  pdf.on('end', () => resolve(new Uint8Array(Buffer.concat(parts))))
  const font = pdf as unknown as { widthOfString(text: string): number }
  lines.forEach(({ lyrics, chords }, index) => {
    // 24 pairs of 32 points fit a page: the last chords stand at 776 and their lyrics at 790 of
    // 842 points.
    if (index % 24 === 0) pdf.addPage({ size: [595, 842], margin: 0 })
    pdf.font('Times-Roman').fontSize(12)
    let typed = ''
    for (const { chord, at } of chords) {
      // Measured afresh for the whole row, so rounding does not add up. 28 points short, with a
      // space of 3 points, gives 9 spaces; between two chords there is at least one.
      const missing = font.widthOfString(lyrics.slice(0, at)) - font.widthOfString(typed)
      typed += ' '.repeat(Math.max(typed ? 1 : 0, Math.round(missing / font.widthOfString(' ')))) + chord
    }
    const top = 40 + 32 * (index % 24)
    pdf.text(typed, 50, top, { lineBreak: false, baseline: 'alphabetic' })
    pdf.text(lyrics, 50, top + 14, { lineBreak: false, baseline: 'alphabetic' })
  })
  pdf.end()
  return promise
}

function wrongChords(lines: readonly SungLine[], text: string): number {
  const read = text.split('\n').map(readSungLine)
  let wrong = 0
  for (const { lyrics, chords } of lines) {
    const found = read.find((line) => line.lyrics.trim() === lyrics.trim())
    // A line that was not found again counts all its chords as wrong, and a chord just one letter
    // off is wrong, too.
    for (const { chord, at } of chords)
      if (!found?.chords.some((other) => other.chord === chord && other.at === at)) wrong++
  }
  return wrong
}
