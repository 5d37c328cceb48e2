/*
 * Brings songs in by three ways: from PDF files, from a web address and from the clipboard. Each
 * test makes its own source, be it a temporary folder, a small server on this machine or a second
 * page in the same browser, so no outside site is needed. The import is then driven through its
 * dialogs, and the result is read from the text field or from the opened song.
 */
import { mkdtemp, rm, writeFile } from 'node:fs/promises'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { Page } from 'playwright-core'
import { expect, onTestFinished, test } from 'vitest'
import { App } from '../app.ts'
import { pdfOfTexts } from '../fixtures/pdfOfTexts.ts'
import { songPages } from '../fixtures/songPages.ts'

test('of two PDF files one becomes a text and one a sheet, which turns its pages on stage', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'documents-'))
  // Registered as soon as the folder exists, so it is removed even if a later step fails.
  onTestFinished(() => rm(folder, { recursive: true }))
  await writeFile(join(folder, 'Lyrics.pdf'), pdfOfTexts(['Amber and gold']))
  await writeFile(join(folder, 'Score.pdf'), pdfOfTexts(['One', 'Two', 'Three']))
  const app = await App.start()
  const page = await app.open({ size: 'tablet' })
  await page.getByText('Your library is empty').waitFor()

  // The waiting begins before the taps and is awaited after them; otherwise the chooser could open
  // before anyone listens.
  const choosing = page.waitForEvent('filechooser')
  await page.getByRole('button', { name: 'Import songs' }).tap()
  await page.getByRole('menuitem', { name: 'From file' }).tap()
  // The order counts: Lyrics is asked about as PDF 1 and Score as PDF 2.
  await (await choosing).setFiles(['Lyrics.pdf', 'Score.pdf'].map((name) => join(folder, name)))
  await page.getByRole('dialog').getByRole('button', { name: 'Import' }).tap()
  await page.getByText('PDF 1 of 2').waitFor()
  await page.getByText('Amber and gold').waitFor()
  await page.getByRole('button', { name: 'Import as text' }).tap()
  await page.getByText('PDF 2 of 2').waitFor()
  await page.getByRole('button', { name: 'Import as sheet' }).tap()
  await page.getByText('Imported 2 songs.').waitFor()

  // The last one is open, as wide as its room.
  const first = page.getByRole('img', { name: 'Page 1' })
  await first.waitFor()
  expect((await first.boundingBox())!.width).toBe((await songRoom(page)).width)
  await page.getByRole('button', { name: 'Theater mode' }).tap()
  // The third page has to be there as well before a page is turned.
  await page.getByRole('img', { name: 'Page 3' }).waitFor()
  await page.keyboard.press('ArrowRight')
  // Once the page is turned, the top of page 1 lies above the upper edge, so its y is negative.
  await expect.poll(async () => (await first.boundingBox())!.y).toBeLessThan(0)
  // The song list is needed next, so the stage is left first.
  await page.keyboard.press('Escape')

  await page.getByRole('list', { name: 'Song list' }).getByText('Lyrics').tap()
  await page.getByText('Amber and gold').waitFor()
})

test('a song of a web page is looked at, named and added', async () => {
  // The title has an umlaut, which comes out right only if the bytes are read in their proper
  // encoding.
  const { type, bytes } = songPages[4]!
  const server = createServer((_, response) => response.writeHead(200, { 'Content-Type': type }).end(bytes))
  onTestFinished(() => void server.close())
  // Port 0 lets the system pick a free one. The number is known once the server listens, so that
  // is awaited before address() is read.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve))
  const app = await App.start()
  const page = await app.open()
  await page.getByRole('button', { name: 'Add songs' }).click()
  await page.getByRole('menuitem', { name: 'From web' }).click()
  await page.getByLabel('Song page URL').fill(`http://127.0.0.1:${(server.address() as AddressInfo).port}/`)
  // Found without a name, which works as long as it is the only checkbox on the page.
  await page.getByRole('checkbox').click()
  await page.getByRole('button', { name: 'Fetch' }).click()
  await page.getByLabel('Artist').fill('Ada')
  // The field writes into the song text, as a directive.
  expect(await page.getByLabel('Song text').inputValue()).toContain('{artist: Ada}')
  await page.getByRole('button', { name: 'Add to library' }).click()
  await page.getByText('Imported “Über” from 127.0.0.1.').waitFor()
  await page.getByRole('heading', { level: 1, name: 'Über' }).waitFor()
})

test('of a web page that is copied whole, only the song comes in', async () => {
  const app = await App.start()
  const page = await app.open()
  const site = await page.context().newPage()
  // The links, the word "Chords" in the heading and the songs named at the end are surroundings
  // that must not come in. The spaces in the pre element matter, as they place the chords over the
  // words.
  await site.setContent(
    `<ul><li><a href="/">Home</a><li><a href="/">Top 100</a><li><a href="/">Singers</a></ul><h1>Amber Road Chords</h1>
     Recorded by Ada<pre>G        D\nHello there, old friend\nC\nAmber Road</pre>More songs<br>Blue Evening`,
  )
  await site.keyboard.press('ControlOrMeta+A')
  await site.keyboard.press('ControlOrMeta+C')
  // The keys for pasting have to go to the app and not to the copied page.
  await page.bringToFront()
  await page.getByRole('button', { name: 'Add songs' }).click()
  await page.getByRole('menuitem', { name: 'From text' }).click()
  await page.getByRole('checkbox').click()
  await page.getByLabel('Song text').focus()
  await page.keyboard.press('ControlOrMeta+V')
  await page.getByRole('button', { name: 'Convert' }).click()
  // D stands in column 9, counted from 0. "Hello the" has nine characters, so the chord goes
  // before the "re" of "there".
  await expect
    .poll(() => page.getByLabel('Song text').last().inputValue())
    .toBe('{title: Amber Road}\n{artist: Ada}\n{tag: Imported}\n[G]Hello the[D]re, old friend\n[C]Amber Road')
})

/**
 * boundingBox() gives null for an element that isn't visible; the pane has to be on screen when
 * this is called.
 */
const songRoom = async (page: Page) => (await page.locator('[data-song-pane]').boundingBox())!
