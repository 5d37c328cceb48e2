/*
 * Brings a plain chord sheet into an empty library by drop or by paste and uses it under hard
 * conditions: a large interface on a tiny screen, the keyboard alone, and an undo. The same sheet
 * runs through all the tests, so the headings and chords they expect come from the text below.
 */
import { mkdir, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { App } from '../app.ts'

/**
 * The very long word cannot be broken at a space, which puts the width of the chart to the test.
 * The last chorus has no lines of its own and must still get its heading.
 */
const sheet = `[Verse 1]
D              G
Somebody left a kitchen light on
[Chorus]
A              D
Leave it on for me

[Verse 2]
G              D
Donaudampfschifffahrtsgesellschaftskapitänsmützenständer
[Chorus]
`

/** What a browser tells of files where it gives no handles to them. */
async function dropPlainFile(page: Page, name: string, text: string): Promise<void> {
  const dataTransfer = await page.evaluateHandle(
    ([name, text]) => {
      // The object has to be made inside the page, since a file cannot be handed over from the
      // test. Only a handle to it comes back.
      const transfer = new DataTransfer()
      transfer.items.add(new File([text!], name!))
      return transfer
    },
    [name, text],
  )
  // As in a real drag, dragover comes before drop.
  for (const type of ['dragover', 'drop']) await page.dispatchEvent('body', type, { dataTransfer })
  await page.getByRole('dialog').getByRole('button', { name: 'Import' }).click()
}

test('a sheet from the web, with a large interface on a small phone, is sung in another key', async () => {
  const app = await App.start()
  await mkdir(join(app.home, 'support'))
  // Written before the app is opened, so that the first window already has the large interface.
  await writeFile(join(app.home, 'support/preferences.json'), JSON.stringify({ ui_scale: 1.5 }))

  const page = await app.open({ size: 'phone' })
  await page.setViewportSize({ width: 320, height: 568 })
  await page.getByText('Your library is empty').waitFor()
  await dropPlainFile(page, 'Kitchen light.txt', sheet)

  await page.getByRole('button', { name: 'Key/Capo' }).tap()
  const up = page.getByRole('button', { name: 'Transpose up one semitone' })
  await up.tap()
  await up.tap()
  // Two taps raise the written D by two semitones, which gives E.
  await expect.poll(() => page.locator('dl').innerText()).toMatch(/Written in\s+D\s+\+2 →\s+Heard in\s+E/)
  await page.keyboard.press('Escape')

  expect(await page.getByRole('heading', { level: 3 }).allInnerTexts()).toEqual([
    'VERSE 1',
    'CHORUS',
    'VERSE 2',
    'CHORUS',
  ])
  // The difference is zero only if nothing of the title sticks out at the side. The chart is
  // measured the same way below.
  expect(
    await page.getByRole('heading', { level: 1 }).evaluate((title) => title.scrollWidth - title.clientWidth),
  ).toBe(0)
  const track = page.getByLabel('Position').locator('xpath=ancestor::*[contains(@class, "track")]')
  expect((await track.boundingBox())!.width).toBeGreaterThan(60)
  const view = page.locator('article')
  expect(await view.evaluate((chart) => chart.scrollWidth - chart.clientWidth)).toBe(0)

  await app.stop('SIGTERM')
  await page.getByText('Versaloom was closed').waitFor()
})

test('without a mouse, a song is found, and a chord shows its shapes', async () => {
  const app = await App.start()
  const page = await app.open()
  await page.getByText('Your library is empty').waitFor()
  await dropPlainFile(page, 'Kitchen light.txt', sheet)
  await page.getByRole('searchbox').fill('kitchen')
  // Pressed while the search field has the focus: the shortcut must work there too and must not
  // disturb the choice by arrow and Enter that follows.
  await page.keyboard.press('Control+=')
  await page.getByRole('button', { name: /^Text size: 100%/ }).waitFor()
  await page.keyboard.press('ArrowDown')
  await page.keyboard.press('Enter')

  // The chart scrolls in an element that can take the focus, two levels above the article.
  await page.locator('[tabindex="0"]:has(> * > article)').focus()
  // Tab reaches the first chord of the sheet, D, and the arrow moves on to the second, G, whose
  // shapes Enter opens.
  for (const key of ['Tab', 'ArrowRight', 'Enter']) await page.keyboard.press(key)
  await page.getByRole('dialog', { name: 'G', exact: true }).waitFor()
  await page.keyboard.press('Escape')
  await page.getByRole('button', { name: 'G', exact: true }).waitFor()
})

test('a sheet that is pasted over a new song becomes the song, and "Undo" takes it back', async () => {
  const app = await App.start()
  const page = await app.open()
  await page.getByRole('button', { name: 'New Song' }).click()
  const text = page.locator('.cm-content')
  await text.click()
  await page.keyboard.press('Control+a')
  // The event is made by hand, so the clipboard of the machine is not touched. The line ends are
  // those of Windows, which the import has to cope with.
  await text.evaluate((element, sheet) => {
    const clipboardData = new DataTransfer()
    clipboardData.setData('text/plain', sheet.replaceAll('\n', '\r\n'))
    element.dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }))
  }, sheet)
  const labels = page.locator('article').getByRole('heading', { level: 3 })
  await expect.poll(() => labels.allInnerTexts()).toEqual(['VERSE 1', 'CHORUS', 'VERSE 2', 'CHORUS'])
  // One undo must take back the whole paste, so the text of the new song is there again.
  await page.keyboard.press('Control+z')
  await page.getByText('This is a simple song').first().waitFor()
})
