/*
 * Follows one singer from an empty song to a played recording: the file is attached, slowed down
 * and given a looped region in the dialog, then played along with the text. The second half relies
 * on what was applied in the first, since the slower tempo sets the length and the loop has to be
 * stopped before the song can end.
 */
import { writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { expect, test } from 'vitest'
import { App } from '../app.ts'
import { fillLibrary } from '../fixtures/fillLibrary.ts'
import { makeBeats } from '../fixtures/makeRecording.ts'

test('a singer adds a recording, repeats a part of it slower, and the text goes with it to its end', async () => {
  const app = await App.start()
  const chordproText = Array.from({ length: 80 }, (_, line) => `[G]Line ${line} of a long song`).join('\n')
  fillLibrary(app.home, [{ title: 'Amber Road', chordproText }])
  const file = join(app.home, 'amber.wav')
  await writeFile(file, makeBeats(6))
  // It must not sound on the machine of whoever runs this.
  await app.startCore({ VERSALOOM_SOUND: 'null' })
  const page = await app.open({ size: 'tablet' })
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  await page.getByRole('list', { name: 'Song list' }).getByText('Amber Road').tap()

  await button('More actions for this song').tap()
  await page.getByRole('menuitem', { name: 'Song audio' }).tap()
  const dialog = page.getByRole('dialog', { name: 'Song audio' })
  // Waiting starts before the tap, as the event could otherwise pass unnoticed.
  const chooser = page.waitForEvent('filechooser')
  await button('Choose file…').tap()
  await (await chooser).setFiles(file)
  await dialog.getByText('120 BPM').waitFor()
  // Home takes the slider to its lowest value, here half the tempo.
  await page.getByRole('slider', { name: 'Tempo' }).press('Home')
  await dialog.getByText('60 BPM').waitFor()
  await button('Add region').tap()
  await page.getByRole('textbox', { name: 'Start', exact: true }).first().fill('3')
  await page.keyboard.press('Enter')
  await button('Loop this region').tap()
  const place = page.getByRole('slider', { name: 'Position' }).last()
  // The region starts at 3 seconds, so the loop shows 0:03 or shortly after.
  await expect.poll(() => place.getAttribute('aria-valuetext')).toMatch(/0:0[34]/)
  await button('Apply').tap()
  await dialog.waitFor({ state: 'detached' })

  const top = async () => (await page.locator('article').boundingBox())!.y
  const start = await top()
  await button('Play / Pause').tap()
  await expect.poll(top).toBeLessThan(start - 300)
  await button('Stop loop').tap()
  await button('Stop loop').waitFor({ state: 'detached' })
  // The song ends with its recording, and its text stands at its end.
  await page.getByText('Line 79').first().waitFor()
  // At 60 instead of 120 beats a minute the recording takes twice as long, which puts its end at
  // 00:12.
  await expect
    .poll(() => page.getByRole('slider', { name: 'Position' }).getAttribute('aria-valuetext'))
    .toBe('00:12')
})
