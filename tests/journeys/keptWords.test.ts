/*
 * Types into three kinds of fields and reloads the page while the cursor is still in them, so that
 * saving cannot rely on a field being left. One helper types, waits and reloads, and it writes to
 * whatever has the focus, so every use is preceded by a step that puts the focus in place. After a
 * reload the test finds its way back to the same spot and reads the words again.
 */
import { writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { App } from '../app.ts'
import { fillLibrary } from '../fixtures/fillLibrary.ts'

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

test('words in a note, about a setlist and in a songbook outlive a reload, though no field was left', async () => {
  const app = await App.start()
  const [id] = fillLibrary(
    app.home,
    ['Amber', 'Blue'].map((title) => ({ title, chordproText: 'La' })),
  )
  // With this the first song, Amber, is open from the start, and its notes can be reached without
  // choosing it.
  await writeFile(join(app.home, 'support/preferences.json'), JSON.stringify({ last_song_id: id }))
  const page = await app.open()
  const writeAndReload = async (words: string) => {
    await page.keyboard.type(words)
    // The pause gives the app time to save by itself, as nothing else here prompts it to.
    await page.waitForTimeout(1000)
    await page.reload()
  }
  const openSetlist = async () => {
    await page.getByRole('tab', { name: 'Setlists' }).click()
    await page.getByRole('button', { name: 'Gig' }).click()
  }

  await button(page, 'Sticky notes').click()
  await button(page, 'Add sticky note').click()
  // Typing before the new note has the focus would send the words elsewhere.
  await page.getByPlaceholder('Note…').and(page.locator(':focus')).waitFor()
  await writeAndReload('Slower ')
  await button(page, 'Sticky notes').click()
  await page.getByRole('group', { name: 'Slower' }).waitFor()

  await page.getByRole('tab', { name: 'Setlists' }).click()
  await button(page, 'New Setlist').first().click()
  await page.locator('header input:focus').waitFor()
  await page.keyboard.type('Gig')
  await page.keyboard.press('Enter')
  // Keeps to the main area, as a song list of the same name may stand in the sidebar.
  const picker = page.getByRole('main').getByRole('list', { name: 'Song list' })
  await picker.getByRole('button', { name: 'Amber' }).click()
  await picker.getByRole('button', { name: 'Blue' }).click()
  await button(page, 'Details').click()
  await page.getByRole('textbox', { name: 'Description' }).focus()
  await writeAndReload('Two sets')
  await openSetlist()
  await button(page, 'Details').click()
  expect(await page.getByRole('textbox', { name: 'Description' }).inputValue()).toBe('Two sets')

  const openText = async (song: string) => {
    await page.getByRole('dialog').getByRole('button', { name: song }).first().click()
    await page.getByRole('dialog').getByRole('button', { name: 'Song text' }).click()
    await page.getByRole('textbox', { name: 'Song text' }).focus()
    // The cursor goes to the end so that what is typed is added: "La" and " la" make "La la".
    await page.keyboard.press('Control+End')
  }
  await button(page, 'Export as songbook').click()
  await openText('Blue')
  await page.keyboard.type(' la')
  // Blue is left for Amber at once, without the pause, while Amber is still being edited at the
  // reload. The loop below reads both, so it covers a text that was left as well as one that was
  // not.
  await openText('Amber')
  await writeAndReload(' li')
  await openSetlist()
  await button(page, 'Export as songbook').click()
  for (const [song, text] of [
    ['Blue', 'La la'],
    ['Amber', 'La li'],
  ] as const) {
    await openText(song)
    expect(await page.getByRole('textbox', { name: 'Song text' }).inputValue()).toBe(text)
  }
})
