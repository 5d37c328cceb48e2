/*
 * Exercises the chores of keeping a library in order: tags, duplicates, the trash and sticky
 * notes. Each test gets its own app through openWith, which stores the given texts as songs before
 * the window opens. Outcomes are mostly read from the titles in the list, polled because that
 * reading does not wait for the page to catch up.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { App } from '../app.ts'
import { fillLibrary } from '../fixtures/fillLibrary.ts'
import { showSettings } from '../showSettings.ts'

const list = (page: Page) => page.getByRole('list', { name: 'Song list' })
/**
 * The name matches as a part of the button's name, so a title must not be contained in that of
 * another row.
 */
const row = (page: Page, title: string) => list(page).getByRole('button', { name: title })
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
/** Also while a dialog stands before them. */
const titles = (page: Page) =>
  page.locator('[data-song]').evaluateAll((rows) => rows.map((row) => row.querySelector('bdi')!.textContent))

/**
 * The keys are titles and are trimmed before they are stored. An object cannot hold the same key
 * twice, so 'Tide' and 'Tide ' are how a test asks for two songs called Tide.
 */
async function openWith(texts: Readonly<Record<string, string>>, size: 'phone' | 'tablet'): Promise<Page> {
  const app = await App.start()
  fillLibrary(
    app.home,
    Object.entries(texts).map(([title, chordproText]) => ({ title: title.trim(), chordproText })),
  )
  const page = await app.open({ size })
  // Reading the titles takes whatever rows exist at that moment, so the list must be there before
  // a test starts.
  await list(page).waitFor()
  return page
}

test('songs are tagged together, found by their tag, and a deleted tag hides nothing', async () => {
  const page = await openWith({ Alpha: 'a', Bravo: 'b', Charlie: 'c' }, 'tablet')
  await button(page, 'Select multiple songs').tap()
  await row(page, 'Alpha').tap()
  await row(page, 'Charlie').tap()
  await button(page, 'Tags').tap()
  const field = page.getByPlaceholder('Add tag…')
  // The comma separates two tags that differ only in case. They have to end up as one, in the
  // spelling that came first, as the message below shows.
  await field.fill('Übung, übung')
  await field.press('Enter')
  await page.getByText('“Übung” added to 2 songs').waitFor()
  await page.getByRole('button', { name: '✓ Übung' }).waitFor()
  await button(page, 'Close').first().tap()

  await button(page, 'Filters').tap()
  await button(page, 'Übung').tap()
  await expect.poll(() => titles(page)).toEqual(['Alpha', 'Charlie'])
  await button(page, 'Edit tags').tap()
  // The tag is deleted while the list is still filtered by it. The filter must go with it, or the
  // list would stay empty.
  await button(page, 'Delete tag “Übung”').tap()
  // The question opens on top of the tag dialog, so it is the last one in the page.
  await page.getByRole('dialog').last().getByRole('button', { name: 'Delete' }).tap()
  await expect.poll(() => titles(page)).toEqual(['Alpha', 'Bravo', 'Charlie'])
})

test('the newest of equal songs stays, and "Undo" brings the others back', async () => {
  // All three share the same text, but Other has a title of its own and must survive. Only the two
  // called Tide count as equal.
  const page = await openWith({ Tide: 'same', 'Tide ': 'same', Other: 'same' }, 'tablet')
  await showSettings(page, 'Clean up and reset', 'Maintenance')
  await button(page, 'Find duplicates').tap()
  await button(page, 'Delete: Same song, same song settings').tap()
  await page.getByRole('dialog').last().getByRole('button', { name: 'Delete', exact: true }).tap()
  await expect.poll(() => titles(page)).toEqual(['Other', 'Tide'])
  await button(page, 'Undo').tap()
  // Both Tides have to be listed again, so the deleted one returns as a song of its own.
  await expect.poll(() => titles(page)).toEqual(['Other', 'Tide', 'Tide'])
})

test('a song of the trash is read before it comes back', async () => {
  const page = await openWith({ Alpha: '[G]Amber road', Bravo: 'b' }, 'tablet')
  await row(page, 'Alpha').tap()
  await button(page, 'Show row actions (stars, archive, delete)').tap()
  await page.getByRole('button', { name: 'Delete song' }).first().tap()
  await button(page, 'Filters').tap()
  await page.getByText('Deleted songs').tap()
  await page.keyboard.press('Escape')
  await row(page, 'Alpha').tap()
  // The word comes from the song's text, not its title, so it shows that a deleted song can be
  // opened and read.
  await page.getByText('Amber').waitFor()
  await button(page, 'Restore this song to your library').first().tap()
  // Alpha was the only song in the trash, so restoring it leaves the trash empty.
  await page.getByText('No deleted songs').waitFor()
})

test('a sticky note is written, moved, and scrolls with the song on stage', async () => {
  // Eighty lines make the song longer than a phone's window, which the scrolling below needs.
  const page = await openWith({ Long: Array(80).fill('[G]Amber road').join('\n') }, 'phone')
  await row(page, 'Long').tap()
  await button(page, 'More actions for this song').tap()
  await page.getByRole('menuitem', { name: 'Sticky notes' }).tap()
  await page.getByText('Song sheet').tap()
  await button(page, 'Add sticky note').tap()
  await page.getByPlaceholder('Note…').fill('Slower')
  await page.keyboard.press('Escape')
  const note = page.getByRole('group', { name: 'Slower' })
  const top = async () => (await note.boundingBox())!.y

  const before = await top()
  // With the focus on the note, the arrow key moves the note instead of scrolling the page.
  await note.focus()
  await page.keyboard.press('ArrowDown')
  // One press moves the note down by 16 pixels. With 0 digits the comparison allows less than half
  // a pixel of difference, so from 200 a reading of 216.3 passes and 217 does not.
  await expect.poll(top).toBeCloseTo(before + 16, 0)
  await page.getByRole('region', { name: 'Sticky notes' }).getByRole('button', { name: 'Close' }).tap()
  await button(page, 'Theater mode').tap()
  // Measured anew, because theater mode lays out the page differently.
  const onStage = await top()
  await page.mouse.move(300, 500)
  await page.mouse.wheel(0, 40)
  // The note has to move up by the same 40 pixels as the words, which shows that it is fixed to
  // the song and not to the window.
  await expect.poll(top).toBeCloseTo(onStage - 40, 0)
  await button(page, 'Hide sticky notes').tap()
  await expect.poll(() => note.count()).toBe(0)
})
