/*
 * Plays a computed tone into the browser's fake microphone and checks on the page what the tuner
 * makes of it. openTuner fills a home with one ukulele song, names that song as the last one,
 * starts the core and leaves the tuner open. The browser switches it is given decide whether the
 * microphone delivers the recording or is denied.
 */
import { writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import type { Page } from 'playwright-core'
import { onTestFinished, test } from 'vitest'
import { App } from '../app.ts'
import { fillLibrary } from '../fixtures/fillLibrary.ts'
import { makeRecording } from '../fixtures/makeRecording.ts'
import { launchBrowser } from '../launchBrowser.ts'

/** The tuner of a song for ukulele, in a browser whose microphone hears what these switches say. */
async function openTuner(app: App, switches: string[]): Promise<Page> {
  const [id] = fillLibrary(app.home, [
    {
      title: 'Amber',
      chordproText: '[C]Amber road',
      displaySettings: JSON.stringify({ instrument: 'ukulele', tuningId: 'ukulele_low_g' }),
    },
  ])
  // The preferences refer to the id that fillLibrary has just returned, so the library has to be
  // filled first.
  await writeFile(join(app.home, 'support/preferences.json'), JSON.stringify({ last_song_id: id }))
  const browser = await launchBrowser(['--use-fake-device-for-media-stream', ...switches])
  onTestFinished(() => browser.close())
  const page = await browser.newPage()
  await page.goto(await app.startCore())
  await page.getByRole('button', { name: 'Tuner', exact: true }).click()
  return page
}

test("a song's tuner knows its tuning, and hears when a string is in tune", async () => {
  const app = await App.start()
  const heard = join(app.home, 'string.wav')
  // 196 Hz is G3, the note of a low G string. The tone fades like a plucked one, from 0.3 at the
  // start to 0.3 / e, about 0.11, after 20 seconds.
  const string = (time: number) => 0.3 * Math.sin(2 * Math.PI * 196 * time) * Math.exp(-time / 20)
  await writeFile(heard, makeRecording(20, string))
  const page = await openTuner(app, [
    '--use-fake-ui-for-media-stream',
    `--use-file-for-fake-audio-capture=${heard}`,
  ])
  const tuner = page.getByRole('dialog', { name: 'Tuner' })
  await tuner.getByRole('heading', { name: 'Ukulele · Low G' }).waitFor()
  await tuner.getByRole('status').filter({ hasText: 'In tune' }).waitFor()
  await tuner.locator('strong', { hasText: 'G3' }).waitFor()
  await page.keyboard.press('Escape')
  await tuner.waitFor({ state: 'hidden' })
})

test('a tuner that may not listen says so', async () => {
  const page = await openTuner(await App.start(), ['--deny-permission-prompts'])
  await page.getByRole('alert').filter({ hasText: 'The microphone is blocked.' }).waitFor()
  await page.getByRole('button', { name: 'Retry' }).waitFor()
})
