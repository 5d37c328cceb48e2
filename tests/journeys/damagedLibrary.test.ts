/*
 * Spoils the library file and checks what the musician is told. One test overwrites a database
 * page after the app was stopped and expects a repaired library with a count of the saved songs.
 * The other renames a column before the first start and expects a window with a notice instead of
 * songs.
 */
import { readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { DatabaseSync } from 'node:sqlite'
import { expect, test } from 'vitest'
import { App } from '../app.ts'
import { fillLibrary } from '../fixtures/fillLibrary.ts'

/**
 * The text of a song is 300 lines of 8 or 9 bytes, at most 2700 in all. Two don't fit into a page
 * of 4096 bytes, so one lost page costs one song, and 59 of 60 remain.
 */
const songs = Array.from({ length: 60 }, (_, number) => ({
  title: `Song ${number}`,
  chordproText: `[C]La ${number}\n`.repeat(300),
}))

/** Overwrites one page in the middle of the songs. */
function damage(home: string): void {
  const path = join(home, 'documents/vellario.db')
  const database = new DatabaseSync(path, { readOnly: true })
  // dbstat lists the pages that a table occupies. The rows are in the leaves; the 21st leaf
  // returned is well inside the table.
  const { page } = database
    .prepare("SELECT pageno AS page FROM dbstat WHERE name = 'songs' AND pagetype = 'leaf' LIMIT 1 OFFSET 20")
    .get() as { page: number }
  database.close()
  const bytes = readFileSync(path)
  // Pages are counted from 1: page 3 covers the bytes from 8192 up to, but not including, 12288.
  writeFileSync(path, bytes.fill(0xa5, (page - 1) * 4096, page * 4096))
}

test.each([
  ['beside the open window, after a run that ended well', 'SIGTERM'],
  ['before the window shows songs, after a run that was killed', 'SIGKILL'],
] as const)('damage is found %s, and the musician hears how many songs are saved', async (_, ending) => {
  const app = await App.start()
  fillLibrary(app.home, songs)
  const before = await app.open()
  await before.getByText('Song 1', { exact: true }).waitFor()
  // The core has to be gone before the file is changed beneath it.
  await app.stop(ending)
  await before.close()
  damage(app.home)

  const page = await app.open()
  const notice = page.getByRole('dialog', { name: 'Library repaired' })
  await notice.getByText('59 of 60 songs were saved.').waitFor()
  // The damaged file is kept under a name with a varying end, so just the beginning is compared.
  expect(await notice.innerText()).toContain(join(app.home, 'documents/vellario.db.corrupt-'))
  await notice.getByRole('button', { name: 'Close' }).click()
  await page.getByText('Song 1', { exact: true }).waitFor()
  // The notice is given once. count() doesn't wait, so the song has to be there first.
  await page.reload()
  await page.getByText('Song 1', { exact: true }).waitFor()
  expect(await notice.count()).toBe(0)
})

test('a library whose songs cannot be read opens a window that says so', async () => {
  const app = await App.start()
  fillLibrary(app.home, songs.slice(0, 2))
  const database = new DatabaseSync(join(app.home, 'documents/vellario.db'))
  // The file itself stays sound, but a query that names the column rating now fails.
  database.exec('ALTER TABLE songs RENAME COLUMN rating TO stars')
  database.close()

  const page = await app.open()
  const notice = page.getByRole('alert').filter({ hasText: "Part of your library can't be read right now." })
  await notice.getByText('no such column: rating').waitFor()
  // The column is still missing, so the notice has to be there after another attempt as well.
  await notice.getByRole('button', { name: 'Try again' }).click()
  await notice.waitFor()
  expect(await page.getByRole('tab', { name: 'Songs' }).isVisible()).toBe(true)
})
