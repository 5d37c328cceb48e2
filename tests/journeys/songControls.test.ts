/*
 * Plays one long song in a real page and checks what its controls do to it. openWithSong prepares
 * a home with that song and the given preferences, opens the app and returns once the chart shows.
 * The journeys then cover rating, key, capo and chord shapes, scrolling in theater mode with the
 * screen kept awake, and pages that turn by themselves.
 */
import { writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { App } from '../app.ts'
import { fillLibrary } from '../fixtures/fillLibrary.ts'

/**
 * The preferences carry the keys of the stored file, such as theater_lock_chords, and have to be
 * written before the page opens.
 */
async function openWithSong(size: 'tablet' | 'desktop', preferences = {}): Promise<Page> {
  const app = await App.start()
  // Eighty lines are more than a screen holds, so there is something to scroll and a second page
  // to turn to. Each line begins with a G, which makes G the first chord of the article.
  const lines = Array.from({ length: 80 }, (_, line) => `[G]Line ${line} of a [C]long song`)
  const playbackSettings = JSON.stringify({ playbackDuration: 6 })
  fillLibrary(app.home, [{ title: 'Amber Road', chordproText: lines.join('\n'), playbackSettings }])
  await writeFile(join(app.home, 'support/preferences.json'), JSON.stringify(preferences))
  const page = await app.open({ size })
  await page.getByRole('list', { name: 'Song list' }).getByText('Amber Road').click()
  await page.locator('article').getByText('Line 0').first().waitFor()
  return page
}

test('stars, key, capo and chord shapes stay with the song as they were chosen', async () => {
  const page = await openWithSong('desktop')
  const button = (name: string | RegExp) => page.getByRole('button', { name })
  const stars = page.getByRole('slider', { name: 'Rating' })
  await button('Show row actions').click()
  await stars.locator('[data-star="4"]').click()
  await expect.poll(() => stars.getAttribute('aria-valuetext')).toBe('4 of 5 stars')
  // The same star once more takes the rating away: 4, then 0.
  await stars.locator('[data-star="4"]').click()
  await expect.poll(() => stars.getAttribute('aria-valuenow')).toBe('0')

  await button('Key/Capo').click()
  await page.getByRole('slider', { name: 'Capo' }).press('ArrowRight')
  await page.getByRole('textbox', { name: 'Key' }).fill('A')
  await page.keyboard.press('Enter')
  await page.keyboard.press('Escape')
  await button('Key/Capo').getByText('Capo 1').waitFor()
  await button('Key/Capo').getByText('A', { exact: true }).waitFor()

  const dialog = page.getByRole('dialog', { name: 'G', exact: true })
  const tapChord = () => page.locator('article [data-segment]').first().click()
  await tapChord()
  // Found anew at each use, so after the dialog has been reopened it means the shape that is
  // pressed then.
  const chosen = dialog.locator('li > [aria-pressed=true]')
  await chosen.waitFor()
  const second = dialog.locator('li > [aria-pressed=false]').first()
  // Must be read before the click. Afterwards this shape is the pressed one, and "second" would
  // find a different one.
  const picture = await second.locator('svg').innerHTML()
  await second.click()
  await dialog.getByRole('button', { name: 'Assign', exact: true }).click()
  await dialog.waitFor({ state: 'detached' })
  await tapChord()
  await expect.poll(() => chosen.locator('svg').innerHTML()).toBe(picture)
})

test('in theater mode a song scrolls while it plays and the screen stays on; afterwards it is at its start', async () => {
  const page = await openWithSong('tablet')
  // A browser without a screen has none to keep awake.
  await page.evaluate(() => {
    const lock = {
      release: async () => {
        document.title = 'dark'
      },
    }
    const request = async () => {
      document.title = 'awake'
      return lock
    }
    // The browser offers wakeLock through a getter, which a plain assignment would not replace. It
    // has to be in place before theater mode asks for the lock.
    Object.defineProperty(navigator, 'wakeLock', { value: { request } })
  })
  const top = async () => (await page.locator('article').boundingBox())!.y
  await page.getByRole('button', { name: 'Theater mode' }).tap()
  await expect.poll(() => page.title()).toBe('awake')
  // Measured only in theater mode, because entering it may move the article.
  const start = await top()
  await page.keyboard.press('Space')
  // The article's upper edge rises as the song scrolls, so from 40 it has to get below -60.
  await expect.poll(top).toBeLessThan(start - 100)
  await page.keyboard.press('Control+.')
  await expect.poll(top).toBe(start)
  await page.keyboard.press('Escape')
  await expect.poll(() => page.title()).toBe('dark')
})

test('pages can turn by themselves; chords that are locked rest under a finger, and the margin keeps off the edge', async () => {
  const page = await openWithSong('tablet', {
    theater_advance_mode: 'autoPageTurn',
    theater_lock_chords: true,
  })
  const button = (name: string | RegExp) => page.getByRole('button', { name })
  await button('Theater mode').tap()
  const shownPage = page.getByText(/^\d \/ \d$/)
  await expect.poll(() => shownPage.textContent()).toMatch(/^1/)
  await page.locator('article [data-segment]').first().tap()

  const left = async () => (await page.locator('article').boundingBox())!.x
  const before = await left()
  await button(/^Left margin/).tap()
  await button('+10px').tap()
  await expect.poll(left).toBe(before + 10)
  // Asked only after the margin was changed, so a dialog called up by the tap on the chord would
  // have had time to appear.
  expect(await page.getByRole('dialog').count()).toBe(0)

  await page.keyboard.press('Control+Shift+Space')
  // No key for turning is pressed after playing begins. The turn comes with time, hence a longer
  // wait than usual.
  await expect.poll(() => shownPage.textContent(), { timeout: 5000 }).toMatch(/^2/)
})
