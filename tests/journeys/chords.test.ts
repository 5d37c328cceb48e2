/*
 * Tries the chords area and what reaches from it into songs: own tunings and shapes, the fret
 * filter, the progression builder and the sound of a diagram. The tests are independent, each with
 * an app of its own. Where one has to begin at the chords, library and preferences are written
 * into the app's home before the page is opened. Results are read where a musician would meet
 * them: in the print, in the first diagram, in the order of the rows, in the samples that are
 * played.
 */
import { writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { App } from '../app.ts'
import { finger } from '../finger.ts'
import { fillLibrary } from '../fixtures/fillLibrary.ts'
import { showSettings } from '../showSettings.ts'

/** The number beside a diagram that begins further up the neck. */
const baseFrets = (page: Page, place: string) => page.locator(`${place} svg text`).filter({ hasText: /^7$/ })

// The own shape lies so far up the neck that its diagram bears the number 7. That number later
// tells whether the print shows this shape.
test('an own tuning and an own shape go with a song, its keys and its print', async () => {
  const app = await App.start()
  const [id] = fillLibrary(app.home, [{ title: 'Amber', chordproText: '[G]Amber road, [G]amber sky' }])
  await writeFile(
    join(app.home, 'support/preferences.json'),
    JSON.stringify({ last_song_id: id, active_main_tab: 'chords' }),
  )
  const page = await app.open()
  // A locator is resolved at each use, so this one stands for whichever dialog is open at the
  // time.
  const dialog = page.getByRole('dialog')

  await page.getByRole('button', { name: 'Custom tunings' }).click()
  await dialog.getByRole('button', { name: 'Add tuning' }).click()
  // Opened from within another dialog, and therefore told apart by its name.
  const editor = page.getByRole('dialog', { name: 'New tuning' })
  await editor.getByLabel('My tuning').fill('Low D')
  await editor.getByLabel('String 1').click()
  // Without exact, the letter would also match other options that contain it.
  await page.getByRole('option', { name: 'D', exact: true }).click()
  await editor.getByRole('button', { name: 'Save' }).click()
  await dialog.getByRole('button', { name: /^Low D/ }).click()
  await page
    .getByRole('combobox', { name: /^Tuning/ })
    .filter({ hasText: 'Low D' })
    .waitFor()

  await page.getByLabel('Chord name').fill('g')
  await page.getByRole('button', { name: 'Create diagram' }).click()
  // Six clicks take the base fret from 1 to 7. Frets 7 and 8, needed next, are then on the board,
  // and the saved diagram gets the 7 that baseFrets() looks for.
  await dialog.getByRole('button', { name: 'Base fret +' }).click({ clickCount: 6 })
  await dialog.getByRole('button', { name: 'String 5, Fret 8' }).click()
  await dialog.getByRole('button', { name: 'String 6, Fret 7' }).click()
  await dialog.getByRole('button', { name: 'Save' }).click()
  await dialog.waitFor({ state: 'hidden' })
  const first = page.getByRole('region', { name: 'Diagrams' }).getByRole('listitem').first()
  // The button for deleting marks the diagram as a custom one. Finding it on the first item shows
  // that the saved shape comes before the others.
  await first.getByRole('button', { name: 'Delete custom diagram' }).waitFor()

  // The song is played in the new tuning.
  await page.getByRole('tab', { name: 'Songs' }).click()
  await showSettings(page, 'Chords')
  await dialog.getByRole('combobox', { name: 'Tuning' }).click()
  await page.getByRole('option', { name: 'Low D' }).click()
  await dialog.getByRole('button', { name: 'Close' }).click()
  await dialog.waitFor({ state: 'hidden' })

  await page.locator('[data-chord]').first().click()
  await dialog.getByRole('button', { name: 'Custom', exact: true }).click()
  await dialog.getByRole('button', { name: 'Assign all' }).click()
  await dialog.waitFor({ state: 'hidden' })

  // Another key has shapes of its own; the first one keeps what was chosen.
  const printed = async () => {
    // Opens the print dialog, turns the diagrams on and tells whether one of them begins at fret
    // 7. It closes the dialog again, so that it can be called repeatedly and the next shortcut
    // reaches the song.
    await page.keyboard.press('Control+p')
    await dialog.getByRole('combobox', { name: 'Chord diagrams' }).click()
    await page.getByRole('option').nth(1).click()
    // With the first dot of a diagram, all of it is there.
    await page.locator('[role=document] svg circle').first().waitFor()
    // count() doesn't wait, so it would give 0 if it were asked before the diagrams are drawn.
    const count = await baseFrets(page, '[role=document]').count()
    await dialog.getByRole('button', { name: 'Close' }).click()
    return count > 0
  }
  expect(await printed()).toBe(true)
  await page.keyboard.press('Control+ArrowUp')
  // One semitone up, G is written as G# or Ab. Waiting for the new name keeps the print from being
  // opened in the old key.
  await page.locator('[data-chord]', { hasText: /G#|Ab/ }).first().waitFor()
  expect(await printed()).toBe(false)
  // Back in the first key the 7 has to return, which shows that changing keys did not discard the
  // chosen shape.
  await page.keyboard.press('Control+ArrowDown')
  expect(await printed()).toBe(true)
})

test('shapes are limited to a stretch of the neck', async () => {
  const app = await App.start()
  fillLibrary(app.home, [])
  await writeFile(join(app.home, 'support/preferences.json'), JSON.stringify({ active_main_tab: 'chords' }))
  const page = await app.open({ size: 'phone' })
  const first = page.getByRole('region', { name: 'Diagrams' }).getByRole('listitem').first()
  // The markup of the first diagram stands for the list: it has to differ under the filter and be
  // the same again without it.
  const before = await first.innerHTML()
  await page.getByRole('button', { name: 'Fret', exact: true }).tap()
  // The first slider is the lower end of the range. Five steps bring it to 5 while the upper end
  // stays at 24, which the button then shows as 5-24fr.
  for (let fret = 0; fret < 5; fret++)
    await page.getByRole('slider', { name: 'Fret' }).first().press('ArrowRight')
  await page.getByRole('button', { name: '5-24fr' }).waitFor()
  await expect.poll(() => first.innerHTML()).not.toBe(before)
  await page.keyboard.press('Escape')
  await page.getByRole('button', { name: 'Clear all chord diagram filters' }).tap()
  // While a range is set, the button bears the range as its name; its plain name is back once the
  // filter is cleared.
  await page.getByRole('button', { name: 'Fret', exact: true }).waitFor()
  await expect.poll(() => first.innerHTML()).toBe(before)
})

test('on a phone chords come first; a progression becomes a song', async () => {
  const app = await App.start()
  const page = await app.open({ size: 'phone' })
  await page.getByRole('tab', { name: 'Chords' }).click()
  await page.getByRole('heading', { name: 'C', exact: true }).waitFor()
  await page.getByRole('button', { name: 'Progression builder' }).click()
  const dialog = page.getByRole('dialog')
  await dialog.getByLabel('Type chords').fill('C G | Am F')
  await dialog.getByRole('button', { name: 'Add chords from text' }).click()
  const rows = dialog.getByRole('listitem')
  // The bar line is not taken for a chord, so "C G | Am F" gives four rows.
  expect(await rows.locator('strong').allTextContents()).toEqual(['C', 'G', 'Am', 'F'])
  // The finger works with places on the screen, so the row where it lets go has to be in view.
  await rows.last().scrollIntoViewIfNeeded()
  const hand = await finger(page)
  // The first row is carried by its diagram to the place of the last: C, G, Am, F becomes G, Am,
  // F, C. The new song has to take over this order.
  await hand.press(rows.first().locator('svg').first())
  await hand.moveTo(rows.last())
  await hand.lift()
  expect(await rows.locator('strong').allTextContents()).toEqual(['G', 'Am', 'F', 'C'])
  await dialog.getByRole('button', { name: 'Copy to new song' }).click()
  await page.getByText('Progression copied to a new song.').waitFor()
  await page.locator('.cm-content', { hasText: '[G] [Am] [F] [C]' }).waitFor()
})

test('a tapped diagram is heard', async () => {
  const app = await App.start()
  fillLibrary(app.home, [])
  await writeFile(join(app.home, 'support/preferences.json'), JSON.stringify({ active_main_tab: 'chords' }))
  const page = await app.open({ size: 'phone' })
  // Wraps the page's own start() before the tap. If the first channel of a buffer has a sample
  // beyond 0.05, where 1 is full level, the title of the page changes, and the test can read that
  // from outside. A silent buffer leaves the title alone.
  await page.evaluate(() => {
    const start = AudioBufferSourceNode.prototype.start
    // Not an arrow function, because "this" has to be the node that is being started.
    AudioBufferSourceNode.prototype.start = function (...when) {
      const samples = this.buffer!.getChannelData(0)
      if (samples.some((sample) => Math.abs(sample) > 0.05)) document.title = 'A chord sounds'
      start.apply(this, when)
    }
  })
  await page.getByRole('region', { name: 'Diagrams' }).getByRole('listitem').first().tap()
  await expect.poll(() => page.title()).toBe('A chord sounds')
})
