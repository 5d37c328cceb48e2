/*
 * Works through the song list by mouse, touch and keyboard: searching, opening, ticking, rating,
 * archiving and deleting. Small helpers find the list, its rows and the search field on a given
 * page, and openWith fills a library with plain songs before the app opens. The state that counts
 * is read from the page itself: the titles in the list, the row marked as current, and the element
 * that has the focus.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { App } from '../app.ts'
import { fillLibrary } from '../fixtures/fillLibrary.ts'
import { makeSong } from '../fixtures/makeSong.ts'

const list = (page: Page) => page.getByRole('list', { name: 'Song list' })
/**
 * Gives the rows that are in the document at this moment, from top to bottom, without waiting.
 * Callers therefore poll, unless they mean to compare a single moment.
 */
const titles = (page: Page) =>
  list(page)
    .locator('[data-song]')
    .evaluateAll((rows) => rows.map((row) => row.querySelector('bdi')!.textContent))
/**
 * The name matches by part, so a title must not be contained in another row's text.
 */
const row = (page: Page, title: string) => list(page).getByRole('button', { name: title })
const search = (page: Page) => page.getByRole('searchbox', { name: 'Search songs' })

/**
 * The library is filled before the page opens, so the list shows the songs from the start.
 */
async function openWith(titles: readonly string[], size: 'phone' | 'desktop'): Promise<Page> {
  const app = await App.start()
  fillLibrary(
    app.home,
    titles.map((title) => ({ title, artist: `Band of ${title}`, chordproText: '[G]Words' })),
  )
  const page = await app.open({ size })
  await list(page).waitFor()
  return page
}

test('a new library offers a first song, which opens and stands in the list', async () => {
  const app = await App.start()
  const page = await app.open()
  await page.getByText('Your library is empty').waitFor()
  await page.getByRole('button', { name: 'New Song' }).click()
  // Both conditions must hold for the same element: the row of the new song is also the one that
  // is open.
  await row(page, 'New Song').and(page.locator('[aria-current]')).waitFor()
})

test('a search finds while one types, and the open song comes back into view when it ends', async () => {
  // Three digits each, from 000 to 299, keep any title from being part of another.
  const page = await openWith(
    Array.from({ length: 300 }, (_, number) => `Song ${String(number).padStart(3, '0')}`),
    'desktop',
  )
  await search(page).fill('"song 217"')
  await expect.poll(() => titles(page)).toEqual(['Song 217'])
  await row(page, 'Song 217').click()
  await search(page).fill('')
  await expect.poll(() => titles(page)).toContain('Song 217')
  // A row can be in the document and still lie outside the window, so its edges are measured too.
  await page.waitForFunction(() => {
    const song = document.querySelector('[role=list] [aria-current]')!.getBoundingClientRect()
    return song.top > 0 && song.bottom <= innerHeight
  })

  await row(page, 'Song 217').press('ArrowDown')
  await row(page, 'Song 218').and(page.locator('[aria-current]')).waitFor()

  // In a low window the songs need the room of what stands above them.
  await page.setViewportSize({ width: 740, height: 360 })
  // The wheel acts on what lies under the pointer.
  await list(page).hover()
  await page.mouse.wheel(0, 500)
  // The field counts as gone once its lower edge is within 60 pixels of the top of the window, or
  // above it.
  const isInSight = () => search(page).evaluate((field) => field.getBoundingClientRect().bottom > 60)
  await expect.poll(isInSight).toBe(false)
  // Turning back 200 of the 500 pixels has to be enough; one need not return to the top of the
  // list.
  await page.mouse.wheel(0, -200)
  await expect.poll(isInSight).toBe(true)

  // The list's parent is the element that scrolls, not the list.
  const place = () => list(page).evaluate((rows) => rows.parentElement!.scrollTop)
  const left = await place()
  await page.keyboard.press('Tab')
  // Moving the focus out of the row must not scroll the list.
  expect(await place()).toBe(left)
  await page.keyboard.press('Shift+Tab')
  await page.keyboard.press('End')
  await row(page, 'Song 299').and(page.locator('[aria-current]')).waitFor()
})

test('with many songs, the next start shows the open one where it stands, and nothing moves afterwards', async () => {
  const app = await App.start()
  const songs = Array.from({ length: 1500 }, (_, number) => makeSong(number))
  fillLibrary(
    app.home,
    songs.map((song, number) => ({ ...song, title: `Song ${String(number).padStart(4, '0')}` })),
  )
  const page = await app.open({ size: 'desktop' })
  await search(page).fill('"song 0750"')
  await row(page, 'Song 0750').click()
  await search(page).fill('')
  // The neighbour shows that the full list is back around the open song before the app is stopped.
  await expect.poll(() => titles(page)).toContain('Song 0749')
  await app.stop('SIGTERM')

  const next = await app.open({ size: 'desktop' })
  await row(next, 'Song 0750').and(next.locator('[aria-current]')).waitFor()
  // Taken as soon as the open row shows, possibly before the rest of the library has arrived. The
  // same rows must still be there, in the same order, when it has.
  const first = await titles(next)
  // All songs have arrived by then.
  await next.locator('[role=listitem][aria-setsize="1500"]').first().waitFor()
  expect(await titles(next)).toEqual(first)
  const moved = await next.evaluate(
    () =>
      new Promise<number>((resolve) => {
        // With buffered set, the observer also receives shifts that happened before it was made,
        // back to the loading of the page.
        new PerformanceObserver((list) => resolve(list.getEntries().length)).observe({
          type: 'layout-shift',
          buffered: true,
        })
        // The third argument is handed to resolve, so half a second without a shift gives 0. If a
        // shift is reported first, its count stands, since a promise settles only once.
        setTimeout(resolve, 500, 0)
      }),
  )
  expect(moved).toBe(0)
})

test('without a mouse, the arrow key leads from the search to what it found', async () => {
  const page = await openWith(['Alpha', 'Bravo', 'Charlie'], 'desktop')
  await page.keyboard.press('Control+f')
  await page.keyboard.type('bravo')
  // The arrow key must wait for the result, or it would lead into the unfiltered list.
  await expect.poll(() => titles(page)).toEqual(['Bravo'])
  await page.keyboard.press('ArrowDown')
  await page.keyboard.press('Enter')
  await row(page, 'Bravo').and(page.locator('[aria-current]')).waitFor()
})

test('without a mouse, a deleted song leaves the focus to the next one', async () => {
  const page = await openWith(['Alpha', 'Bravo', 'Charlie'], 'desktop')
  await page.getByRole('button', { name: 'Show row actions' }).click()
  // The second of these buttons belongs to Bravo, so the focus should pass to Charlie, the song
  // that follows it.
  await page.getByRole('button', { name: 'Delete song' }).nth(1).focus()
  await page.keyboard.press('Enter')
  await row(page, 'Charlie').and(page.locator(':focus')).waitFor()
})

test('without a mouse, ticked songs are rated and archived, and the keys go on from there', async () => {
  // The titles run from "Song 10" to "Song 69", all with two digits.
  const titlesOfMany = Array.from({ length: 60 }, (_, number) => `Song ${number + 10}`)
  const page = await openWith(titlesOfMany, 'desktop')
  const focused = (name: string) => page.getByRole('button', { name }).and(page.locator(':focus')).waitFor()
  await row(page, 'Song 10').click()
  await page.getByRole('button', { name: 'Select multiple songs' }).press('Enter')
  // The song that is open does not count as ticked.
  await page.getByText('0 selected').waitFor()
  await page.keyboard.press('Control+f')
  await search(page).and(page.locator(':focus')).waitFor()
  await page.keyboard.type('"song 65"')
  await expect.poll(() => titles(page)).toEqual(['Song 65'])
  await page.keyboard.press('ArrowDown')
  await page.keyboard.press('Space')
  await row(page, 'Song 65').and(page.locator('[aria-pressed=true]')).waitFor()

  await page.getByRole('button', { name: 'Set rating' }).press('Enter')
  await page.getByRole('menuitem', { name: '4 of 5 stars' }).press('Enter')
  await page.getByText('1 song rated').waitFor()
  await focused('Set rating')
  // The song is not ticked again after the rating, so rating must leave the selection as it was;
  // archiving then empties it.
  await page.getByRole('button', { name: 'Archive', exact: true }).press('Enter')
  await page.getByText('0 selected').waitFor()
  await focused('Archive')
  await page.keyboard.press('Control+z')
  await row(page, 'Song 65').waitFor()

  await page.keyboard.press('Control+f')
  await page.keyboard.press('Escape')
  // Escape has to lift the search: only one title matched before, and now more than five rows must
  // be back.
  await expect.poll(async () => (await titles(page)).length).toBeGreaterThan(5)
  // The search field must also be in view, not scrolled off the top.
  expect((await search(page).boundingBox())!.y).toBeGreaterThan(0)
})

test('ticked songs go to the trash together, and "Undo" brings them back', async () => {
  const page = await openWith(['Alpha', 'Bravo', 'Charlie', 'Delta'], 'phone')
  await page.getByRole('button', { name: 'Select multiple songs' }).tap()
  await row(page, 'Bravo').tap()
  // Shift takes the whole stretch from the last tap: Bravo, Charlie and Delta, which makes three.
  await row(page, 'Delta').click({ modifiers: ['Shift'] })
  await page.getByText('3 selected').waitFor()
  await page.getByRole('button', { name: 'Delete' }).tap()
  await expect.poll(() => titles(page)).toEqual(['Alpha'])
  await page.getByRole('button', { name: 'Undo' }).tap()
  await expect.poll(() => titles(page)).toEqual(['Alpha', 'Bravo', 'Charlie', 'Delta'])
})

test('an archived song shows in the archive, and its neighbour opens on the way back', async () => {
  const page = await openWith(['Alpha', 'Bravo', 'Charlie'], 'desktop')
  await row(page, 'Bravo').click()
  await page.getByRole('button', { name: 'Show row actions' }).click()
  await page.getByRole('button', { name: 'Archive', exact: true }).nth(1).click()
  // With Bravo archived, the list itself has changed over to the archive, where it is the only
  // song.
  await expect.poll(() => titles(page)).toEqual(['Bravo'])
  await page.getByRole('button', { name: 'Archived songs' }).click()
  // The way back opens the song that followed Bravo, not the one before it.
  await row(page, 'Charlie').and(page.locator('[aria-current]')).waitFor()
  expect(await titles(page)).toEqual(['Alpha', 'Charlie'])
})

test('on a phone a deleted song comes back without leaving the list, and one of the trash goes for good', async () => {
  const page = await openWith(['Alpha', 'Bravo', 'Charlie'], 'phone')
  await page.getByRole('button', { name: 'Show row actions' }).tap()
  const remove = page.getByRole('button', { name: 'Delete song' })
  await remove.nth(1).tap()
  await page.getByRole('button', { name: 'Undo' }).tap()
  // Undo restores the song as the open one, and its row is visible without any step back to the
  // list.
  await row(page, 'Bravo').and(page.locator('[aria-current]')).waitFor()
  await remove.nth(1).tap()
  await expect.poll(() => titles(page)).toEqual(['Alpha', 'Charlie'])

  await page.getByRole('button', { name: 'Filters' }).tap()
  await page.getByText('Deleted songs').tap()
  await page.keyboard.press('Escape')
  await page.getByRole('button', { name: 'Delete permanently' }).tap()
  // The question's button has the same name as the one that opened it, so it is looked for inside
  // the dialog.
  await page.getByRole('dialog').getByRole('button', { name: 'Delete permanently' }).tap()
  await page.getByText('“Bravo” permanently deleted').waitFor()
  await page.getByText('No deleted songs').waitFor()
})
