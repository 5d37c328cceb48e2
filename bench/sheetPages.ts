/*
 * Draws a book of 60 pages as a PDF, stores it as the sheet of a song and turns through it in
 * theater mode on a touch screen. While the pages turn, `scriptPerFrame` collects the script time
 * of each frame, and the loop notes how long each next picture takes. The book has to be stored
 * and its library closed before the app opens the same home.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import PDFDocument from 'pdfkit'
import { insertSongRow } from '../src/db/core/songRows.ts'
import { openPlatform } from '../src/platform/node/platform.ts'
import { storeSheetAttachment } from '../src/sheet/core/storeSheetAttachment.ts'
import { openLibraryIn } from '../tests/fixtures/openLibraryIn.ts'
import { type Figure, frame, median } from './figure.ts'
import { openApp } from './openApp.ts'
import { scriptPerFrame } from './scriptPerFrame.ts'

const pageCount = 60

/** A musician turns through a book of sheet music on a tablet. */
export async function sheetPages(): Promise<Figure[]> {
  const home = mkdtempSync(join(tmpdir(), 'versaloom-bench-'))
  await fillWithSheet(home)
  const preferences = { last_song_id: 'book', theater_advance_mode: 'manualPageTurn' }
  writeFileSync(join(home, 'support/preferences.json'), JSON.stringify(preferences))

  const { window, close } = await openApp({ home, viewport: { width: 820, height: 1180 }, touch: true })
  await window.getByRole('button', { name: 'Theater mode' }).tap()
  // Without `exact`, the name would also match Page 10 and those after it.
  await window.getByRole('img', { name: 'Page 1', exact: true }).waitFor()
  await window.waitForTimeout(2000)
  const waits: number[] = []
  const frames = await scriptPerFrame(window, async () => {
    for (let number = 2; number <= pageCount; number++) {
      // This clock runs outside the browser, so a wait also includes the way to the page and back.
      const start = performance.now()
      await window.keyboard.press('ArrowRight')
      await window.getByRole('img', { name: `Page ${number}`, exact: true }).waitFor()
      waits.push(performance.now() - start)
      await window.waitForTimeout(400)
    }
  })
  await close()
  rmSync(home, { recursive: true })
  return [
    {
      name: `frames with more than 16.7 ms of script while ${pageCount} pages turn`,
      value: frames.filter((time) => time > frame).length,
      unit: 'frames',
      comparedTo: `${frames.length} frames; the longest has ${frames.at(-1)!.toFixed(1)} ms`,
      limit: 0,
    },
    {
      name: 'from the press to the picture of the next page',
      value: median(waits),
      unit: 'ms',
      comparedTo: `the slowest of ${waits.length} (${Math.max(...waits).toFixed(0)} ms)`,
      limit: 150,
    },
  ]
}

async function fillWithSheet(home: string): Promise<void> {
  const pdf = new PDFDocument({ autoFirstPage: false })
  const parts: Uint8Array[] = []
  // Both listeners are set before anything is drawn. `parts` is complete only when `end` has come,
  // so it may be joined only after `written`.
  const written = new Promise<void>((resolve) => {
    pdf.on('data', (part) => parts.push(part))
    pdf.on('end', resolve)
  })
  for (let number = 1; number <= pageCount; number++) {
    pdf.addPage({ size: [595, 842], margin: 0 })
    for (let staff = 0; staff < 11; staff++) {
      for (let line = 0; line < 5; line++) {
        // Eleven staves of five lines: the lowest line lies at 60 + 680 + 28 = 768 on a page 842
        // high.
        const top = 60 + 68 * staff + 7 * line
        pdf.moveTo(40, top).lineTo(555, top).stroke()
      }
      // The page number shifts the notes, so neighbouring pages differ. On page 1, note 5 lies (35
      // + 3) % 28 = 10 below the top line of its staff.
      for (let note = 0; note < 32; note++)
        pdf.circle(50 + 15.5 * note, 60 + 68 * staff + ((7 * note + 3 * number) % 28), 3).fill()
    }
  }
  pdf.end()
  await written
  const platform = openPlatform(home)
  const attachmentJson = await storeSheetAttachment(platform, 'book', {
    content: new Uint8Array(Buffer.concat(parts)),
    mime: 'application/pdf',
    originalName: 'Book.pdf',
    previewKind: 'pdf',
  })
  await platform.close()
  const library = openLibraryIn(home)
  // The id has to be the one that the attachment was stored under and that the preferences name as
  // the last song.
  insertSongRow(library, { id: 'book', title: 'Book', songContentKind: 'sheet', attachmentJson })
  library.close()
}
