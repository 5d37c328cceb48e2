/*
 * Offers the app input that it has to refuse or survive. The first test writes six files, chooses
 * them in one import and follows each to its outcome: a dialog of its own, a skip, a reason in the
 * list of failures, or a song in the library. The second leaves the mark of a window that broke
 * down while opening a song, and checks what the next load does with it.
 */
import { writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { zipSync } from 'fflate'
import { expect, test } from 'vitest'
import { App } from '../app.ts'
import { fillLibrary } from '../fixtures/fillLibrary.ts'

const bytes = (text: string) => new TextEncoder().encode(text)

test('files that are no songs are named with their reason, and the song among them comes in', async () => {
  const app = await App.start()
  const locked = zipSync({ 'secret.cho': bytes('{title: Secret}\n') })
  // Makes the archive look encrypted without encrypting it. The end record of a zip without a
  // comment keeps the offset of the central directory 6 bytes before the end, and 8 bytes into the
  // first entry there lie its flags, whose lowest bit means a password.
  locked[new DataView(locked.buffer).getUint32(locked.length - 6, true) + 8]! |= 1
  // The book is 9 bytes repeated 5,000,000 times, 45 MB in all. The photo and the PDF bear endings
  // that their content does not live up to.
  const files = {
    'book.txt': bytes('La la la\n'.repeat(5_000_000)),
    'locked.zip': locked,
    'notes.rtf': 'Dear Ada',
    'open.zip': zipSync({ 'River.cho': bytes('{title: River}\n[C]La'), 'River.mp3': bytes('ID3') }),
    'photo.jpg': 'Dear Ada',
    'torn.pdf': '%PDF-1.4',
  }
  const paths = Object.entries(files).map(([name, content]) => {
    writeFileSync(join(app.home, name), content)
    return join(app.home, name)
  })
  const page = await app.open()
  await page.getByText('Your library is empty').waitFor()
  const choosing = page.waitForEvent('filechooser')
  await page.getByRole('button', { name: 'Import songs' }).first().click()
  await page.getByRole('menuitem', { name: 'From file' }).click()
  await (await choosing).setFiles(paths)
  await page.getByRole('dialog').getByRole('button', { name: 'Import' }).click()
  const torn = page.getByRole('dialog', { name: 'torn.pdf' })
  await torn.getByText('This PDF is damaged and cannot be displayed.').waitFor()
  await torn.getByRole('button', { name: 'Continue' }).click()
  // The count reaches into the archive: one of the two is the recording beside the song in
  // open.zip, the other is notes.rtf.
  await page.getByText('2 files skipped (.mp3, .rtf)').waitFor()
  const reasons = page.getByRole('dialog', { name: /could not be imported/ })
  await reasons.getByText('This image is damaged and cannot be displayed.').waitFor()
  await reasons.getByText('This zip file has a password.').waitFor()
  await reasons.getByText('This text is too long for one song.').waitFor()
  await page.keyboard.press('Escape')
  await page.getByRole('list', { name: 'Song list' }).getByText('River').waitFor()
})

test('a song that brought its window down is not opened again by the next one', async () => {
  const app = await App.start()
  fillLibrary(app.home, [{ title: 'Heavy', chordproText: '[C]La' }])
  const page = await app.open()
  await page.getByRole('list', { name: 'Song list' }).getByText('Heavy').click()
  await page.getByRole('heading', { level: 1, name: 'Heavy' }).waitFor()
  // A window that hangs or crashes says no goodbye.
  const id = await page.evaluate(() => document.querySelector('[data-song]')?.getAttribute('data-song'))
  // The script runs at the reload before the page's own code, so the app finds the mark at its
  // start. The id is passed along because the function cannot see variables of the test.
  await page.addInitScript((id) => localStorage.setItem('openingSong', id!), id)
  await page.reload()
  await page.getByText('Select a song from the list').waitFor()
  // The song is passed over at the start, but it must stay in the library.
  expect(await page.getByRole('list', { name: 'Song list' }).getByText('Heavy').count()).toBe(1)
})
