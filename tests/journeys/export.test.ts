/*
 * Drives the app in a browser and checks what leaves it as files. Both tests hand the action that
 * triggers a download to one shared helper, which answers with the suggested name and the place on
 * disk. The first test unpacks the archive from there and looks into its texts. The second feeds
 * the saved setlist to another started app, so that export and import are checked against one
 * another.
 */
import { readFileSync } from 'node:fs'
import { strFromU8, unzipSync } from 'fflate'
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { App } from '../app.ts'
import { fillWholeLibrary } from '../fixtures/wholeLibrary.ts'

/** Returns the name and the place of what the browser saves then. */
async function saving(page: Page, ask: () => Promise<unknown>): Promise<{ name: string; path: string }> {
  // Without the dialog for files, the browser saves where it always does.
  await page.evaluate(() => Object.assign(window, { showSaveFilePicker: undefined }))
  // The listener has to stand before the action runs, since a download that starts sooner would be
  // missed. The path is answered once the download has ended, so the file is whole when a test
  // reads it.
  const download = page.waitForEvent('download')
  await ask()
  const file = await download
  return { name: file.suggestedFilename(), path: await file.path() }
}

test('all songs leave as ChordPro files, one song alone as well', async () => {
  const app = await App.start()
  fillWholeLibrary(app.home, 300)
  const page = await app.open()
  const list = page.getByRole('list').getByRole('button')
  await list.nth(1).click()
  const one = await saving(page, async () => {
    await page.getByRole('button', { name: 'Play' }).first().waitFor()
    await page.keyboard.press('Control+Shift+E')
  })
  expect(one.name).toMatch(/^\S.*\.pro$/)
  const all = await saving(page, () => page.keyboard.press('Control+Shift+Alt+E'))
  await page.getByText('Saved to VellArio_ChordPro.zip').waitFor()
  const files = unzipSync(readFileSync(all.path))
  expect(Object.keys(files)).toHaveLength(285)
  // The export note has to be the last line of the text, and what follows its dash may hold no
  // space.
  for (const text of Object.values(files))
    expect(strFromU8(text)).toMatch(/{title: .+}[\s\S]*\n# exported by Versaloom - \S+\n$/)
})

test('a setlist goes to another musician as one file', async () => {
  const from = await App.start()
  fillWholeLibrary(from.home, 60)
  const page = await from.open()
  await page.getByRole('tab', { name: 'Setlists' }).click()
  await page.getByRole('button', { name: 'Gig 0' }).click()
  const { name, path } = await saving(page, () =>
    page.getByRole('button', { name: 'Export setlist' }).click(),
  )
  expect(name).toBe('Gig 0.vlsl')
  await page.getByText('Setlist exported.').waitFor()

  const to = await App.start()
  const other = await to.open({ size: 'phone' })
  await other.getByRole('tab', { name: 'Setlists' }).click()
  // As with a download, the wait for the chooser begins before the click that opens it.
  const choosing = other.waitForEvent('filechooser')
  await other.getByRole('button', { name: 'Import setlist file…' }).click()
  await (await choosing).setFiles(path)
  await other.getByText('Imported setlist "Gig 0" with 20 songs.').waitFor()
  await other.getByRole('button', { name: 'Gig 0' }).first().waitFor()
})
