/*
 * Saves and restores libraries through the settings and compares what comes back with what was
 * there. Two tests carry a backup file over to an emptied home, where nothing but the file can
 * bring the data. The other two restore an automatic backup over a living library and then go back
 * to the one it replaced. The app is stopped before a library is read for comparison, so both
 * sides are at rest.
 */
import { existsSync, readdirSync, rmSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { App } from '../app.ts'
import { fillLibrary } from '../fixtures/fillLibrary.ts'
import { fillWholeLibrary, readWholeLibrary } from '../fixtures/wholeLibrary.ts'
import { showSettings } from '../showSettings.ts'

const showBackups = (page: Page) => showSettings(page, 'Backup / restore', 'Maintenance')

/** Returns where the browser has put it. */
async function saveBackup(page: Page): Promise<string> {
  // Without the dialog for files, the browser saves where it always does.
  await page.evaluate(() => Object.assign(window, { showSaveFilePicker: undefined }))
  await page.getByRole('button', { name: 'Backup…' }).click()
  // The wait is set up before the click, or a quick download could be missed.
  const saving = page.waitForEvent('download')
  await page.getByRole('button', { name: 'Create backup', exact: true }).click()
  const file = await saving
  expect(file.suggestedFilename()).toMatch(/^vellario_backup_\d{4}-\d\d-\d\d\.vlbk$/)
  return file.path()
}

async function chooseBackup(page: Page, path: string): Promise<void> {
  // Here too the wait comes first, since the click opens the chooser.
  const choosing = page.waitForEvent('filechooser')
  await page.getByRole('button', { name: 'Restore…' }).click()
  await (await choosing).setFiles(path)
}

test('a library of 2,000 songs comes back from one file, with every row and every file', async () => {
  const app = await App.start()
  fillWholeLibrary(app.home, 2000)
  const page = await app.open()
  // A library without the built-in chords gets them again after it is restored.
  const metaRows = () => readWholeLibrary(app.home).app_meta?.join()
  // The app adds its built-in chords after the start. A backup made earlier would lack them, the
  // restored library would get them later, and the comparison would fail.
  await expect.poll(metaRows, { interval: 300, timeout: 60_000 }).toContain('chord_seed_version')
  await showBackups(page)
  const backup = await saveBackup(page)
  await page.getByText('Backup exported.').waitFor()
  await app.stop('SIGTERM')
  const before = readWholeLibrary(app.home)
  expect(before.songs).toHaveLength(2000)

  // The backup lies where the browser put it, outside this folder, so it survives.
  rmSync(app.home, { recursive: true })
  const next = await app.open()
  await next.getByText('Your library is empty').waitFor()
  await showBackups(next)
  await chooseBackup(next, backup)
  const question = next.getByRole('dialog', { name: 'Restore this backup?' })
  await question.getByRole('button', { name: 'Restore' }).click()
  await next.getByText('Library restored from backup').waitFor()
  await next.getByRole('button', { name: 'Close' }).click()
  await next.getByText(/^\D+$/).first().waitFor()
  await app.stop('SIGTERM')
  const after = readWholeLibrary(app.home)
  // The names of the tables are compared first, then the rows table by table, so that a failure
  // names the table.
  expect(Object.keys(after)).toEqual(Object.keys(before))
  for (const [name, rows] of Object.entries(before)) expect(after[name], name).toEqual(rows)
})

test('a song in a tuning of her own is printed from its backup as it was before', async () => {
  const app = await App.start()
  const tuning = { id: 'custom_low', name: 'Low C', instrument: 'guitar', openNotes: [0, 7, 2, 7, 9, 2] }
  // The song holds just the id of the tuning, and the tuning itself is in the preferences. The
  // printed shape can be the same only if the backup carries both.
  const displaySettings = JSON.stringify({ instrument: 'guitar', tuningId: tuning.id })
  fillLibrary(app.home, [{ title: 'Amber', chordproText: '{chord: C}\n[C]Over the hill', displaySettings }])
  const preferences = { chord_custom_tunings_v1: JSON.stringify([tuning]) }
  writeFileSync(join(app.home, 'support/preferences.json'), JSON.stringify(preferences))

  // Returns the drawing of the first chord as text. It waits for a circle in it, so an unfinished
  // drawing is not taken, and closes the dialog so that the page can be used again.
  const printed = async (page: Page) => {
    await page.getByRole('button', { name: 'Amber' }).click()
    await page.getByText('Over the').waitFor()
    await page.keyboard.press('Control+p')
    const dialog = page.getByRole('dialog', { name: 'Print / Export PDF' })
    await dialog.locator('[role=document] svg circle').first().waitFor()
    const drawing = await dialog.locator('[role=document] svg').first().innerHTML()
    await dialog.getByRole('button', { name: 'Close' }).click()
    return drawing
  }
  const page = await app.open()
  const before = await printed(page)
  await showBackups(page)
  const backup = await saveBackup(page)
  await page.getByText('Backup exported.').waitFor()
  await app.stop('SIGTERM')

  rmSync(app.home, { recursive: true })
  const next = await app.open()
  await next.getByText('Your library is empty').waitFor()
  await showBackups(next)
  await chooseBackup(next, backup)
  await next
    .getByRole('dialog', { name: 'Restore this backup?' })
    .getByRole('button', { name: 'Restore' })
    .click()
  await next.getByText('Library restored from backup').waitFor()
  await next.getByRole('button', { name: 'Close' }).click()
  expect(await printed(next)).toBe(before)
})

test('an automatic backup takes the place of the library in every window, and the way back is open', async () => {
  const app = await App.start()
  fillWholeLibrary(app.home, 20)
  const page = await app.open({ size: 'phone' })
  const other = await app.open()
  await showBackups(page)
  await page.getByText('AUTOMATIC BACKUPS').waitFor()
  // The song is made after the automatic backup is listed, so the backup does not have it. Its
  // presence tells the two libraries apart from here on.
  await other.getByRole('button', { name: 'Add songs' }).click()
  await other.getByRole('menuitem', { name: 'New Song' }).click()
  const newSong = other.getByRole('list').getByText('New Song')
  await newSong.first().waitFor()

  // The question opens on top of the settings, which are a dialog too, so the last one is meant.
  const answer = (name: string) => page.getByRole('dialog').last().getByRole('button', { name }).click()
  const ways = page.getByRole('button', { name: 'Go back…' })
  // Each restore puts the library it replaces aside and adds one way back. After two rounds there
  // are two: the library with the new song, and the one from the first restore.
  for (const restores of [1, 2]) {
    await page.getByRole('button', { name: 'Restore', exact: true }).click()
    await page.getByText('You can go back to the present one afterwards.').waitFor()
    await answer('Restore')
    await newSong.first().waitFor({ state: 'detached' })
    await expect.poll(() => ways.count()).toBe(restores)
  }
  // The newest way back stands first, so the last one leads to the library that has the new song.
  await ways.last().click()
  await page.getByText('It takes its old place').waitFor()
  await answer('Go back')
  await newSong.first().waitFor()
})

test('words that are not saved yet stay with their library when another one takes its place', async () => {
  const app = await App.start()
  const [id] = fillLibrary(app.home, [{ title: 'Amber Road', chordproText: 'Over the hill' }])
  // The song opens at the start, and with autosave off the typed words remain unsaved.
  const preferences = { last_song_id: id, autosave_mode: 'off' }
  writeFileSync(join(app.home, 'support/preferences.json'), JSON.stringify(preferences))
  const page = await app.open()
  const chart = page.locator('main article')
  await chart.getByText('Over the hill').waitFor()
  // The automatic backup has to exist before the typing begins, since it is the one restored
  // below.
  await expect.poll(() => existsSync(join(app.home, 'support/backups'))).toBe(true)
  await page.keyboard.press('Control+e')
  await page.getByRole('textbox', { name: 'Song text' }).waitFor()
  await page.keyboard.press('Control+End')
  await page.keyboard.type(' and far away')
  await chart.getByText('and far away').waitFor()

  await showBackups(page)
  const answer = (name: string) => page.getByRole('dialog').last().getByRole('button', { name }).click()
  await page.getByRole('button', { name: 'Restore', exact: true }).click()
  await answer('Restore')
  // The unsaved words must not move over to the restored library. They show again only when their
  // own library is back.
  await chart.getByText('and far away').waitFor({ state: 'detached' })
  await page.getByRole('button', { name: 'Go back…' }).click()
  await answer('Go back')
  await chart.getByText('and far away').waitFor()
  // Reading a missing folder throws, so this asks for a folder that is there and holds no draft.
  expect(readdirSync(join(app.home, 'support/drafts'))).toEqual([])
})
