/*
 * Walks a newcomer on a phone from the welcome to a song of her own, once through the import of
 * text and once by pasting into the editor. Both tests use the same copied text, and each starts
 * an app of its own, so neither depends on what the other stored. Steps wait for something visible
 * before they go on.
 */
import { expect, test } from 'vitest'
import { App } from '../app.ts'
import { obstacles } from '../obstacles.ts'

/**
 * The chords are tied to the words by their column, so the spaces in these lines are part of the
 * data.
 */
const copiedFromTheWeb = `Amber Road
Mira Vale
Key: Am

[Verse 1]
      Am   C        D           F
There is a light in the northern bay
     Am       C      E
They call the harbour home
`

test('on her first evening a musician has her own song on stage, with a handful of taps', async () => {
  const app = await App.start({ isNewcomer: true })
  const page = await app.open({ size: 'phone' })
  const tap = (name: string) => page.getByRole('button', { name, exact: true }).tap()
  await page.getByText('Welcome to Versaloom').waitFor()
  expect(await obstacles(page)).toEqual([])
  await tap('Maybe later')
  await page.getByText('Getting started').waitFor()
  expect(await obstacles(page)).toEqual([])
  await tap('Import songs')
  await page.getByRole('menuitem', { name: 'From text' }).tap()
  await page.getByRole('textbox', { name: 'Song text' }).fill(copiedFromTheWeb)
  await page.getByRole('checkbox').tap()
  await tap('Add to library')

  const chart = page.locator('article')
  await chart.getByText('harbour').waitFor()
  // The list may leave a moment after the chart appears, so this asks again until it is gone.
  await expect.poll(() => page.getByRole('list', { name: 'Song list' }).isVisible()).toBe(false)
  await tap('Theater mode')
  await page.getByRole('button', { name: 'Exit theater mode' }).waitFor()
  // The exact match wants an element whose whole text is C, so a word that merely contains the
  // letter does not pass for the chord.
  expect(await chart.getByText('C', { exact: true }).first().isVisible()).toBe(true)
})

test('a song that she has copied takes the place of the example that a new one begins with', async () => {
  const app = await App.start({ isNewcomer: true })
  const page = await app.open({ size: 'phone' })
  await page.getByRole('button', { name: 'Maybe later' }).tap()
  await page.getByRole('button', { name: 'New Song' }).tap()
  const text = page.locator('.cm-content')
  await text.getByText('simple song template').waitFor()
  // The function runs inside the page and cannot see the constants of this file, which is why the
  // text is handed over as an argument. An event made by a script inserts nothing by itself, so
  // the text arrives only if the editor handles the paste.
  await text.evaluate((element, copied) => {
    const clipboardData = new DataTransfer()
    clipboardData.setData('text/plain', copied)
    element.dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }))
  }, copiedFromTheWeb)
  await text.getByText('northern').waitFor()
  expect(await text.getByText('simple song template').count()).toBe(0)
  await page.getByRole('button', { name: 'Close' }).tap()
  await page.getByRole('heading', { name: 'Amber Road' }).first().waitFor()
})
