/*
 * Takes one setlist through its whole life on three pages of the same app: built on a tablet,
 * reordered by finger on a phone and by keys on a desktop, then played. Each page sees what the
 * others did, so every step starts from the order that the one before has left. Changes are mostly
 * undone again, which is why the order 1, 30, 2, 3 keeps coming back. Orders are polled, as a
 * change needs time to arrive.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { App } from '../app.ts'
import { finger } from '../finger.ts'
import { fillLibrary } from '../fixtures/fillLibrary.ts'

/**
 * Two digits keep one name from being part of another: a search for "Song 1" would also find "Song
 * 10".
 */
const names = Array.from({ length: 30 }, (_, index) => `Song ${String(index + 1).padStart(2, '0')}`)

const entries = (page: Page) => page.getByRole('list', { name: 'Setlist entries' })
const entry = (page: Page, name: string) => entries(page).getByRole('listitem').filter({ hasText: name })
/**
 * Reduces the rows to their song numbers from top to bottom, so that an order can be compared as a
 * short list.
 */
const order = (page: Page) =>
  entries(page)
    .getByRole('listitem')
    .evaluateAll((rows) => rows.map((row) => Number(/Song (\d+)/.exec(row.textContent!)?.[1])))
const openSong = (page: Page) => page.getByRole('main').getByRole('heading', { level: 1 })

async function carry(
  page: Page,
  from: Parameters<Awaited<ReturnType<typeof finger>>['press']>[0],
  to: typeof from,
) {
  const hand = await finger(page)
  await hand.press(from)
  // The finger has to rest until the row is lifted; moving earlier would not be a drag of that
  // row.
  await page.locator('[data-dragged]').waitFor()
  await hand.moveTo(to)
  await hand.lift()
  // The drop must be over before the next step, or a following drag could find the old row still
  // marked.
  await page.locator('[data-dragged]').waitFor({ state: 'detached' })
}

test('a gig of 25 songs: built on a tablet, reordered on a phone, played by keys and by swipes', async () => {
  const app = await App.start()
  fillLibrary(
    app.home,
    names.map((title) => ({ title, chordproText: `[C]${title}\n`.repeat(60) })),
  )

  const tablet = await app.open({ size: 'tablet' })
  await tablet.getByRole('tab', { name: 'Setlists' }).tap()
  await tablet.getByRole('button', { name: 'New Setlist' }).first().tap()
  // Typing goes to whatever has the focus, so the name field must have it first.
  await tablet.locator('header input:focus').waitFor()
  await tablet.keyboard.type('New Year')
  await tablet.keyboard.press('Enter')
  const picker = tablet.getByRole('main').getByRole('list', { name: 'Song list' })
  // These 24 and Song 30, dragged in below, make the 25 of the gig.
  for (const name of names.slice(0, 24)) await picker.getByRole('button', { name }).tap()
  await entry(tablet, 'Song 24').waitFor()
  await picker.getByRole('button', { name: 'Song 30' }).scrollIntoViewIfNeeded()
  // Adding songs has left the list further down, and Song 02 must be in sight to be dropped on.
  await entries(tablet).evaluate((list) => list.parentElement!.scrollTo(0, 0))
  await carry(tablet, picker.getByRole('button', { name: 'Song 30' }), entry(tablet, 'Song 02'))
  await expect.poll(() => order(tablet).then((songs) => songs.slice(0, 4))).toEqual([1, 30, 2, 3])

  const phone = await app.open({ size: 'phone' })
  await phone.getByRole('tab', { name: 'Setlists' }).tap()
  await phone.getByRole('button', { name: 'New Year' }).tap()
  // Carried downwards, a song lands behind the one it is dropped on: 1, 30, 2, 3 becomes 30, 2, 3,
  // 1. Carried upwards, as in the next step, it lands before it.
  await carry(phone, entry(phone, 'Song 01').getByText('Song 01'), entry(phone, 'Song 03'))
  await expect.poll(() => order(phone).then((songs) => songs.slice(0, 4))).toEqual([30, 2, 3, 1])
  await carry(phone, entry(phone, 'Song 01').getByText('Song 01'), entry(phone, 'Song 30'))
  await expect.poll(() => order(phone).then((songs) => songs.slice(0, 4))).toEqual([1, 30, 2, 3])

  // Out of the list, and back.
  await carry(
    phone,
    entry(phone, 'Song 02').getByText('Song 02'),
    phone.getByRole('button', { name: 'Details' }),
  )
  // Dropped outside the list, Song 02 has left the set.
  await expect.poll(() => order(phone).then((songs) => songs.slice(0, 3))).toEqual([1, 30, 3])
  await phone.getByRole('button', { name: 'Undo' }).tap()
  await expect.poll(() => order(phone).then((songs) => songs.slice(0, 4))).toEqual([1, 30, 2, 3])

  await entry(phone, 'Song 30').getByRole('button', { name: 'More actions' }).tap()
  await phone.getByRole('menuitem', { name: 'Select multiple songs' }).tap()
  await entry(phone, 'Song 03').getByRole('button').tap()
  await phone.getByRole('button', { name: 'Remove selected' }).tap()
  // Song 30 was selected by opening the menu on it and Song 03 by the tap, so both are gone.
  await expect.poll(() => order(phone).then((songs) => songs.slice(0, 3))).toEqual([1, 2, 4])
  await phone.getByRole('button', { name: 'Undo' }).tap()
  await expect.poll(() => order(phone).then((songs) => songs.slice(0, 4))).toEqual([1, 30, 2, 3])

  const desktop = await app.open()
  await desktop.getByRole('tab', { name: 'Setlists' }).click()
  await desktop.getByRole('button', { name: 'New Year' }).click()
  await entry(desktop, 'Song 30').getByRole('button').first().focus()
  // The first two keys each carry Song 30 one place down, past 02 and 03, and Enter sets it down.
  for (const key of ['Alt+ArrowDown', 'ArrowDown', 'Enter']) await desktop.keyboard.press(key)
  await expect.poll(() => order(desktop).then((songs) => songs.slice(0, 4))).toEqual([1, 2, 3, 30])
  await entry(desktop, 'Song 30').getByRole('button').first().focus()
  for (const key of ['Alt+ArrowUp', 'ArrowUp', 'Enter']) await desktop.keyboard.press(key)
  await expect.poll(() => order(desktop).then((songs) => songs.slice(0, 4))).toEqual([1, 30, 2, 3])
  await entry(desktop, 'Song 30').getByRole('button', { name: 'More actions' }).click()
  await desktop.getByRole('menuitem', { name: 'Select multiple songs' }).click()
  await entry(desktop, 'Song 03').getByRole('button').click()
  await desktop.keyboard.press('Delete')
  await expect.poll(() => order(desktop).then((songs) => songs.slice(0, 3))).toEqual([1, 2, 4])
  await desktop.getByRole('button', { name: 'Undo' }).click()
  await expect.poll(() => order(desktop).then((songs) => songs.slice(0, 4))).toEqual([1, 30, 2, 3])
  await desktop.getByRole('button', { name: 'Start Setlist' }).click()
  await openSong(desktop).getByText('Song 01').waitFor()
  await desktop.keyboard.press('F8')
  await openSong(desktop).getByText('Song 30').waitFor()

  // Somebody deletes the song that comes next.
  await tablet.getByRole('tab', { name: 'Songs' }).tap()
  await tablet.getByRole('button', { name: 'Show row actions' }).tap()
  // The second row of the song list is Song 02, which follows Song 30 in the set.
  await tablet.getByRole('button', { name: 'Delete song' }).nth(1).tap()
  await tablet.getByText('Song 02 deleted').waitFor()
  await desktop.keyboard.press('F8')
  await openSong(desktop).getByText('Song 03').waitFor()
  await desktop.getByText('“Song 02” is in the trash and was passed over.').waitFor()
  // Going back from Song 03 passes over the deleted song as well.
  await desktop.keyboard.press('F7')
  await openSong(desktop).getByText('Song 30').waitFor()

  await phone.getByRole('button', { name: 'Start Setlist' }).tap()
  await openSong(phone).getByText('Song 01').waitFor()
  await phone.getByRole('button', { name: 'Theater mode' }).tap()
  const hand = await finger(phone)
  // A sweep to the left goes on and one to the right goes back. Song 02 is in the trash by now, so
  // Song 03 follows Song 30.
  for (const [from, to, song] of [
    [300, 60, 'Song 30'],
    [300, 60, 'Song 03'],
    [60, 300, 'Song 30'],
  ] as const) {
    await hand.press({ x: from, y: 300 })
    // Ten pixels of slant, as no finger moves quite level.
    await hand.moveTo({ x: to, y: 310 })
    await hand.lift()
    await phone.getByRole('main').getByText(song).first().waitFor()
  }

  // What was searched lets go of the list without a word on stage. After a sweep the browser swallows taps for a while,
  // but no keys or clicks.
  await phone.keyboard.press('Escape')
  await phone.getByRole('button', { name: 'Show sidebar' }).click()
  // The search leaves Song 03 out, yet the next song of the set has to be reached all the same.
  await phone.getByRole('searchbox').fill('30')
  await phone.getByRole('list', { name: 'Song list' }).getByText('Song 30').tap()
  await phone.getByRole('button', { name: 'Jump to the next song in the setlist' }).tap()
  await openSong(phone).getByText('Song 03').waitFor()
  await expect.poll(() => phone.locator('input[type=search]').first().inputValue()).toBe('')
  // Looked at once the search field is empty, when the message would have had its cause.
  expect(await phone.getByText('Filters cleared').count()).toBe(0)
})
