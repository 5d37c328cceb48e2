/*
 * Opens the print dialog for a song, a setlist and a sheet, saves what it offers and reads the
 * saved PDF back with pdfium. The preview is compared with the widths meant for print, and the
 * text of each page with what the library was filled with. The setlist tests share one library of
 * three songs, whose middle one is a PDF of two pages. Saving goes through one helper, which turns
 * the file dialog into a plain download.
 */
import { mkdir, readFile, writeFile } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { insertSongRow } from '../../src/db/core/songRows.ts'
import { insertSyncedRow } from '../../src/db/core/syncedRows.ts'
import { setlistSongs } from '../../src/db/model/tables/setlistSongs.ts'
import { setlists } from '../../src/db/model/tables/setlists.ts'
import { locatePackageFile } from '../../src/platform/node/packageFiles.ts'
import { openPdfium, pdfiumFile } from '../../src/sheet/core/pdfium.ts'
import { App } from '../app.ts'
import { fillLibrary } from '../fixtures/fillLibrary.ts'
import { openLibraryIn } from '../fixtures/openLibraryIn.ts'
import { pdfOfTexts } from '../fixtures/pdfOfTexts.ts'
import { readPdfText } from '../readPdfText.ts'

/**
 * Letters whose width is hard to foretell: pairs such as AV that move together, Japanese, Arabic
 * that joins and runs from right to left, and Devanagari whose signs combine.
 */
const text = `{key: Am}
[Am]Down by the [F]river, "AVATAR" fits
[Am]さくら [Dm]野山も
[Am]يا نهر [Dm]الحب
[C]नदी के [G]किनारे`

test('the preview shows letters exactly as wide as they are printed, and the saved file holds them', async () => {
  const app = await App.start()
  const [id] = fillLibrary(app.home, [{ title: 'Amber/Road', chordproText: text }])
  await writeFile(join(app.home, 'support/preferences.json'), JSON.stringify({ last_song_id: id }))
  const page = await app.open()
  await page.getByText('Down by the').waitFor()

  await page.keyboard.press('Control+p')
  const dialog = page.getByRole('dialog', { name: 'Print / Export PDF' })
  // The preview has to hold the song before its widths are collected, as evaluateAll does not
  // wait.
  await dialog.locator('svg text', { hasText: 'さくら' }).first().waitFor()
  const widths = await dialog.locator('[role=document] svg text').evaluateAll((elements) =>
    elements.map((element) => {
      const shown = element as SVGTextElement
      return [shown.textContent, shown.getComputedTextLength(), Number(shown.dataset.width)] as const
    }),
  )
  // An empty list would let the loop below pass without a single comparison.
  expect(widths.length).toBeGreaterThan(15)
  // With 0 digits the two may differ by less than half a unit: 120.3 against 120.7 passes, 120
  // against 121 does not.
  for (const [letters, shown, printed] of widths) expect(shown, letters!).toBeCloseTo(printed, 0)

  const { name, pages } = await savePdf(page)
  // The slash of the title cannot stand in a file name and comes out as an underscore.
  expect(name).toBe('Amber_Road.pdf')
  await page.getByText('Saved to Amber_Road.pdf').waitFor()
  expect(pages[0]).toContain('さくら')
})

test('a setlist becomes a book with its sheet, and a run sheet', async () => {
  const app = await App.start()
  await fillSetlist(app.home, pdfOfTexts(['Notes by hand', 'The other side']))
  const page = await app.open()
  await page.getByRole('tab', { name: 'Setlists' }).click()
  await page.getByRole('button', { name: 'Summer Gig' }).click()

  await page.getByRole('button', { name: 'Export as songbook' }).click()
  const dialog = page.getByRole('dialog')
  await dialog.getByRole('button', { name: 'Blue' }).first().click()
  // With Blue chosen, the switch counts for that song alone: in the pages below Amber keeps its
  // Mill Town and Blue has lost it.
  await dialog.getByRole('switch', { name: 'Artist' }).click()
  await dialog.getByRole('img', { name: 'Customised' }).waitFor()
  // What it shows of the sheet is a picture; what it prints is the sheet itself.
  await dialog.locator('svg image').first().waitFor({ state: 'attached' })
  const book = await savePdf(page)
  expect(book.name).toBe('Summer Gig.pdf')
  // Cover and contents are not counted. Amber is page 1, the sheet fills 2 and 3, and so Blue is
  // listed on 4.
  expect(book.pages.map((text) => text.replaceAll(/\s+/g, ' ').trim())).toEqual([
    'Summer Gig',
    expect.stringMatching(/^Contents Amber .*1 .*Sheet .*2 Blue .*4/),
    'Amber Mill Town Key: C C Words',
    'Notes by hand',
    'The other side',
    'Blue Key: C C Words',
  ])
  await dialog.getByRole('button', { name: 'Close' }).click()

  await page.getByRole('button', { name: 'Print Setlist' }).click()
  await dialog.locator('svg text', { hasText: 'Blue' }).first().waitFor()
  await dialog.getByRole('switch', { name: 'Artist', exact: true }).click()
  // Waits until the preview has dropped the artist, so that the file is not saved from the earlier
  // state.
  await dialog.locator('svg text', { hasText: 'Mill Town' }).first().waitFor({ state: 'detached' })
  const runSheet = await savePdf(page)
  expect(runSheet.pages[0]!.split(/\s+/)).toEqual('Summer Gig 1. Amber C 2. Sheet 3. Blue C'.split(' '))
})

test('a sheet is printed as it is; where the browser shows no documents, it is saved', async () => {
  const app = await App.start()
  await fillSetlist(app.home, pdfOfTexts(['Notes by hand', 'The other side']))
  const page = await app.open()
  // Has to be set before the button is pressed, so that printing finds no viewer and falls back to
  // a download.
  await page.evaluate(() => Object.defineProperty(navigator, 'pdfViewerEnabled', { value: false }))
  await page.getByRole('button', { name: /^Sheet/ }).click()
  const { name, pages } = await savePdf(page, () => page.getByRole('button', { name: 'Print…' }).click())
  expect([name, ...pages]).toEqual(['Sheet.pdf', 'Notes by hand', 'The other side'])
})

/** Three songs, the second of which is a sheet. */
async function fillSetlist(home: string, sheet: Uint8Array): Promise<void> {
  // Relative to the support folder. The same path goes into the row and to the disk, and both must
  // agree for the sheet to be found.
  const path = 'song_attachments/sheet/original.pdf'
  const file = {
    mime: 'application/pdf',
    originalName: '',
    sha256: '',
    bytes: sheet.length,
    previewKind: 'pdf',
  }
  const library = openLibraryIn(home)
  const text = { chordproText: '[C]Words', artist: 'Mill Town' }
  insertSongRow(library, { id: 'amber', title: 'Amber', ...text })
  insertSongRow(library, {
    id: 'sheet',
    title: 'Sheet',
    songContentKind: 'sheet',
    attachmentJson: JSON.stringify({ ...file, localRelativePath: path }),
  })
  insertSongRow(library, { id: 'blue', title: 'Blue', ...text })
  insertSyncedRow(library, setlists, { id: 'gig', title: 'Summer Gig' })
  // Positions count from 0 in the order of this list, which is the order that the book and the run
  // sheet are checked for.
  for (const [position, songId] of ['amber', 'sheet', 'blue'].entries())
    insertSyncedRow(library, setlistSongs, { id: `entry ${songId}`, setlistId: 'gig', songId, position })
  library.close()
  await mkdir(dirname(join(home, 'support', path)), { recursive: true })
  await writeFile(join(home, 'support', path), sheet)
}

const pressSave = (page: Page) => page.getByRole('dialog').getByRole('button', { name: 'Save PDF' }).click()

/** Returns the name of the saved file and the text of each page. */
async function savePdf(page: Page, press = pressSave): Promise<{ name: string; pages: string[] }> {
  // Without the dialog for files, the browser saves where it always does.
  await page.evaluate(() => Object.assign(window, { showSaveFilePicker: undefined }))
  // Listens before the press, as a quick download could otherwise be over before anybody waits for
  // it.
  const saving = page.waitForEvent('download')
  await press(page)
  const file = await saving
  // The text is read from the bytes that were saved, not from the preview.
  const pdfium = await openPdfium(await readFile(locatePackageFile(pdfiumFile)))
  return {
    name: file.suggestedFilename(),
    pages: readPdfText(pdfium, await readFile(await file.path())),
  }
}
