/*
 * Exercises the main window: its sidebar at several sizes, its keys, the question before closing,
 * and its messages when the library is unreadable or damaged. Most journeys here prepare files
 * under the app's home first and open a page afterwards, so that the app meets them when it
 * starts. Those that need a library with two songs share one helper, and small locators for song
 * and list serve throughout. Where something must last, the app is stopped and a second page is
 * opened.
 */
import { mkdir, rm, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { App, type PageOptions } from '../app.ts'
import { fillLibrary } from '../fixtures/fillLibrary.ts'

async function openWithSongs(options: PageOptions): Promise<{ app: App; page: Page }> {
  const app = await App.start()
  const titles = ['Amber Road', 'Blue Harbour']
  fillLibrary(
    app.home,
    titles.map((title) => ({ title, chordproText: `[G]${title} [C]again`, songKey: 'G' })),
  )
  return { app, page: await app.open(options) }
}

const song = (page: Page, title: string) => page.getByRole('heading', { name: title }).first()
const list = (page: Page) => page.getByRole('list', { name: 'Song list' })

test('on a phone, list and song take turns, and the song is there again the next day', async () => {
  const { app, page } = await openWithSongs({ size: 'phone' })
  await list(page).getByText('Blue Harbour').tap()
  await song(page, 'Blue Harbour').waitFor()
  await list(page).waitFor({ state: 'hidden' })

  await page.getByRole('button', { name: 'Show sidebar' }).tap()
  // The song is already open, so tapping it changes no selection, and the list must give way all
  // the same.
  await list(page).getByText('Blue Harbour').tap()
  await list(page).waitFor({ state: 'hidden' })
  // An element that sticks out at the side would push this width above 360.
  expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(360)

  await app.stop('SIGTERM')
  const nextDay = await app.open({ size: 'phone' })
  await song(nextDay, 'Blue Harbour').waitFor()
  await list(nextDay).waitFor({ state: 'hidden' })
})

test('a tablet that is turned goes on showing its song, and the list is back where it fits', async () => {
  const { page } = await openWithSongs({ size: 'tablet' })
  await list(page).getByText('Blue Harbour').tap()
  // Swapping width and height is the turn of the tablet. At 590 the list has no room beside the
  // song, and at 960 it returns without a tap.
  await page.setViewportSize({ width: 590, height: 960 })
  await list(page).waitFor({ state: 'hidden' })
  await song(page, 'Blue Harbour').waitFor()
  await page.setViewportSize({ width: 960, height: 590 })
  await list(page).waitFor()
  await page.getByRole('button', { name: 'Hide sidebar' }).tap()
  await list(page).waitFor({ state: 'hidden' })
})

test('who saves by hand is asked before a window takes unsaved changes with it', async () => {
  const app = await App.start()
  fillLibrary(app.home, [{ title: 'Amber Road', chordproText: '[G]Amber' }])
  // This has to be written before the page opens. With autosave on, the change below could be
  // saved before the window closes, and no question would come.
  await writeFile(join(app.home, 'support/preferences.json'), '{ "autosave_mode": "off" }')
  const page = await app.open()
  await list(page).getByText('Amber Road').click()
  await song(page, 'Amber Road').waitFor()
  await page.keyboard.press('Control+=')

  // Closing with beforeunload does not wait for the page to be gone, so the question is awaited
  // apart from it. Dismissing it keeps the page open for the save that follows.
  const question = page.waitForEvent('dialog')
  await page.close({ runBeforeUnload: true })
  await (await question).dismiss()
  await page.keyboard.press('Control+s')
  await page.getByText('Saved', { exact: true }).waitFor()
  // Now nothing is unsaved, and the page has to close without a question. Were one to come, it
  // would be dismissed for want of a listener, the page would stay, and this wait would run out.
  const closed = page.waitForEvent('close')
  await page.close({ runBeforeUnload: true })
  await closed
})

test('on a desktop, the sidebar keeps the width that it was given', async () => {
  const { app, page } = await openWithSongs({ size: 'desktop' })
  const divider = (page: Page) => page.getByRole('separator', { name: 'Drag to resize the sidebar' })
  const width = (page: Page) => divider(page).getAttribute('aria-valuenow')

  const box = (await divider(page).boundingBox())!
  await page.mouse.move(box.x + 4, box.y + 100)
  await page.mouse.down()
  await page.mouse.move(box.x + 64, box.y + 100, { steps: 4 })
  await page.mouse.up()
  expect(await width(page)).toBe('320')
  // The divider has followed the first drag by 60 pixels, so it is gripped where that one ended.
  // The second drag aims far beyond the limit, and the width stops at 390.
  await page.mouse.move(box.x + 64, box.y + 100)
  await page.mouse.down()
  await page.mouse.move(1200, box.y + 100)
  await page.mouse.up()
  expect(await width(page)).toBe('390')

  await app.stop('SIGTERM')
  expect(await width(await app.open())).toBe('390')
})

test('the keys of the main window', async () => {
  const { page } = await openWithSongs({ size: 'desktop' })
  // A key without effect shows itself as a wait that runs out, so the shorter limit makes such a
  // failure come sooner.
  page.setDefaultTimeout(5000)
  await list(page).getByText('Amber Road').click()
  await song(page, 'Amber Road').waitFor()
  const chord = (name: string) => page.locator('article').getByText(name, { exact: true }).first()
  const search = page.getByRole('searchbox', { name: 'Search songs' })
  const playing = page.locator('button .lucide-pause')
  const stopped = page.locator('button .lucide-play')

  // The order matters, as each entry starts from the state that the one before it left. Space
  // starts and stops the playing at first, but once Control+f has put the cursor into the search
  // field it types a blank there. Control+Shift+Space works even from that field, and the playing
  // it starts has to go on to the end of the test.
  const keys: readonly (readonly [keys: string, effect: () => Promise<unknown>])[] = [
    ['Control+l', () => list(page).waitFor({ state: 'hidden' })],
    ['Meta+l', () => list(page).waitFor()],
    ['Control+ArrowUp', () => chord('Ab').waitFor()],
    ['Control+0', () => chord('G').waitFor()],
    ['Control+t', () => list(page).waitFor({ state: 'hidden' })],
    ['Escape', () => list(page).waitFor()],
    ['Space', () => playing.waitFor()],
    ['Space', () => stopped.waitFor()],
    [
      'Control+f',
      () => expect.poll(() => search.evaluate((field) => field === document.activeElement)).toBe(true),
    ],
    ['Space', () => expect.poll(() => search.inputValue()).toBe(' ')],
    ['Control+Shift+Space', () => playing.waitFor()],
    ['Control+.', () => playing.waitFor()],
  ]
  for (const [key, effect] of keys) {
    await page.keyboard.press(key)
    await effect()
  }

  // A button reached by the keyboard takes Space for itself, and nothing else happens.
  await page.getByRole('button', { name: 'Theater mode' }).focus()
  // Going away and coming back makes the focus one that the keyboard has set, which a call from a
  // script does not ensure.
  await page.keyboard.press('Tab')
  await page.keyboard.press('Shift+Tab')
  await page.keyboard.press('Space')
  await list(page).waitFor({ state: 'hidden' })
  await page.keyboard.press('Escape')
  // Had Space reached the player as well as the button, the playing would have stopped by now.
  await playing.waitFor()
})

test('a library that cannot be read is named, and the app starts as soon as it can be', async () => {
  const app = await App.start()
  const library = join(app.home, 'documents/vellario.db')
  // A directory in the place of the database file cannot be opened as one, and it is easily
  // removed again to bring the library back.
  await mkdir(library, { recursive: true })
  const page = await app.open({ size: 'phone' })
  await page.getByText("Your library isn't reachable").waitFor()
  await page.getByText(library).waitFor()
  await page.getByRole('button', { name: 'Try again' }).click()
  await page.getByText('Still not reachable.').waitFor()

  await rm(library, { recursive: true })
  await page.getByRole('button', { name: 'Try again' }).click()
  await page.getByText('Your library is empty').waitFor()
})

test('a musician learns, once, that a damaged library was replaced', async () => {
  const app = await App.start()
  await mkdir(join(app.home, 'documents'), { recursive: true })
  await writeFile(join(app.home, 'documents/vellario.db'), 'no database')
  const page = await app.open({ size: 'phone' })
  const notice = page.getByRole('dialog', { name: 'Library was reset' })
  await notice.getByRole('button', { name: 'Close' }).click()
  await page.reload()
  // Waiting for the loaded app comes first, because a count taken too early would be zero even if
  // the notice were still to come.
  await page.getByText('Your library is empty').waitFor()
  expect(await notice.count()).toBe(0)
})
