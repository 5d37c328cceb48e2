/*
 * Changes how a song looks and checks the drawn result, by measured font sizes, element counts and
 * positions instead of stored settings. On the desktop a text size and hidden chords become a
 * named layout, which goes to all twenty songs, and the pulled size has to outlast a restart. On
 * the phone the format panel is open while chord shapes appear above the lines. Both tests start
 * from the same library with the same song open.
 */
import { writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import type { Locator, Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { App } from '../app.ts'
import { fillLibrary } from '../fixtures/fillLibrary.ts'
import { makeSong } from '../fixtures/makeSong.ts'

/**
 * The last line has a chord in the middle of its words and one before “world”, so hiding chords
 * visibly changes its text.
 */
const chordproText = `{title: Harbour Lights}
{define: Em7 base-fret 1 frets 0 2 2 4 3 3}
[G]Down by the [Em7]harbour
Hello[G] [C]world`

async function openWithSongs(size: 'phone' | 'desktop'): Promise<{ app: App; page: Page }> {
  const app = await App.start()
  // Nineteen made songs and the one above give the twenty that the message about the layout
  // counts.
  const others = Array.from({ length: 19 }, (_, number) => makeSong(number))
  const [id] = fillLibrary(app.home, [{ title: 'Harbour Lights', chordproText }, ...others])
  // Names the song to open with, so it has to be written before the app opens.
  await writeFile(join(app.home, 'support/preferences.json'), JSON.stringify({ last_song_id: id }))
  const page = await app.open({ size })
  await page.locator('article').getByText('world').waitFor()
  return { app, page }
}

/**
 * The computed size comes as text such as “16px”, and parseFloat leaves 16.
 */
const textSize = (text: Locator) =>
  text.evaluate((element) => Number.parseFloat(getComputedStyle(element).fontSize))

test('a song is dressed for a singer, the look is kept, and twenty songs wear it', async () => {
  const { app, page } = await openWithSongs('desktop')
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  const line = page.locator('article [data-line]').last()
  await button('Format').click()

  // The song follows the thumb before it is let go.
  await button('Appearance').click()
  const before = await textSize(line)
  // The box is that of the slider's parent element, and the mouse takes hold in its middle.
  const thumb = (await page.getByRole('slider', { name: 'Size', exact: true }).locator('..').boundingBox())!
  await page.mouse.move(thumb.x + thumb.width / 2, thumb.y + thumb.height / 2)
  await page.mouse.down()
  await page.mouse.move(thumb.x + 60, thumb.y + thumb.height / 2, { steps: 5 })
  // The button is still down here, so the text must grow during the pull and not just after it.
  // From 16 pixels it would have to pass 20.8.
  await expect.poll(() => textSize(line)).toBeGreaterThan(before * 1.3)
  await page.mouse.up()
  const pulled = await textSize(line)

  await button('Visibility').click()
  await page.getByRole('switch', { name: 'Chords' }).click()
  // With chords shown, their names would be part of this text.
  await expect.poll(() => line.textContent()).toBe('Hello world')

  await button('Layouts').click()
  await button('Save layout').click()
  await page.getByRole('dialog').getByLabel('Name').fill('Singer')
  await button('Save').click()
  await page.getByRole('combobox', { name: 'Choose a layout' }).getByText('Singer').waitFor()

  await page.getByRole('button', { name: 'Select multiple songs' }).click()
  await button('Select all').click()
  await button('Apply layout').click()
  await page.getByRole('menuitem', { name: 'Singer' }).click()
  await page.getByText('Layout “Singer” applied to 20 songs').waitFor()
  await button('Exit multi-select').click()
  await page.getByRole('list', { name: 'Song list' }).getByRole('listitem').first().click()
  // Segments carry the chords, so none may be left in the song that is opened now.
  await expect.poll(() => page.locator('article [data-segment]').count()).toBe(0)

  // What was pulled is stored, and the app opens with it the next day.
  await page.close()
  await app.stop('SIGTERM')
  const later = await app.open()
  await later.getByRole('list', { name: 'Song list' }).getByText('Harbour Lights').click()
  const again = later.locator('article [data-line]').last()
  // The size may differ by less than 0.005 pixels from the one measured after the pull.
  await expect.poll(() => textSize(again)).toBeCloseTo(pulled)
})

test('on a phone the song stays in sight while it is dressed, and its own chord shapes are drawn', async () => {
  const { page } = await openWithSongs('phone')
  await page.getByRole('button', { name: 'More actions for this song' }).tap()
  await page.getByRole('menuitem', { name: 'Format' }).tap()
  await page.getByRole('button', { name: 'Chord diagrams' }).tap()
  await page.getByRole('combobox', { name: 'Where chord diagrams are placed on the page.' }).tap()
  await page.getByRole('option', { name: 'Above the lines' }).tap()

  // Counting from 0, this is the second segment, “harbour” with its Em7.
  const chord = page.locator('article [data-segment]').nth(1)
  // Five strings are pressed in the song's own shape of Em7; the usual ones need fewer.
  await expect.poll(() => chord.locator('svg circle[fill]:not([fill=none])').count()).toBe(5)
  const panel = (await page.getByRole('region', { name: 'Format' }).boundingBox())!
  // Smaller y is higher up, so the chord begins above the upper edge of the panel.
  expect((await chord.boundingBox())!.y).toBeLessThan(panel.y)
})
