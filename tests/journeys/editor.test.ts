/*
 * Writes, corrects and rescues songs as a musician would, by keyboard, by touch and after a crash.
 * appWithSong() puts a song and the note that it was open last into the app's home, so that it is
 * on screen right after the start; the other tests begin without songs. The editor and the chart
 * are two views of one song, and a change made in one is often proven in the other. The chart
 * follows with a delay, so it is polled or waited for.
 */
import { mkdir, readdir, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { App, type PageOptions } from '../app.ts'
import { finger } from '../finger.ts'
import { fillLibrary } from '../fixtures/fillLibrary.ts'

/** The app as it starts the next day: with the song that was open last. */
async function appWithSong(chordproText: string): Promise<App> {
  const app = await App.start()
  const [id] = fillLibrary(app.home, [{ title: 'Amber Road', chordproText }])
  await writeFile(join(app.home, 'support/preferences.json'), JSON.stringify({ last_song_id: id }))
  return app
}

const songText = (page: Page) => page.getByRole('textbox', { name: 'Song text' })
const chart = (page: Page) => page.locator('main article')
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

test('a song is written by keyboard alone', async () => {
  const app = await App.start()
  const page = await app.open()
  // Waits for the app to be there; a shortcut pressed earlier would be lost.
  await button(page, 'New Song').waitFor()
  await page.keyboard.press('Control+n')
  // Keys go to whatever has the focus, so the editor has to have it before anything is typed.
  await songText(page).and(page.locator(':focus')).waitFor()
  // What is typed next replaces the text that a new song may begin with.
  await page.keyboard.press('Control+a')
  await page.keyboard.type('{t: Amber Road}\n[Am]Over the ')
  // The shortcut opens the bracket, and the test types the rest. Control+1 below puts in [Am], the
  // chord used first, so the line ends as "[Am]Over the [F]hill[Am]".
  await page.keyboard.press('Control+0')
  await page.keyboard.type('F]hill')
  await page.keyboard.press('Control+1')
  await expect.poll(() => chart(page).textContent()).toContain('Over the Fhill')

  // Undo and redo cancel each other out; the last line of the test expects the final [Am] still in
  // place.
  await page.keyboard.press('Control+z')
  await page.keyboard.press('Control+y')
  await page.keyboard.press('Control+e')
  await songText(page).waitFor({ state: 'detached' })
  // The focus has to move to an element around the chart and not get lost with the editor.
  await page.locator(':focus').locator('article').waitFor()
  await page.getByRole('heading', { name: 'Amber Road' }).first().waitFor()
  await page.keyboard.press('Control+e')
  await songText(page).getByText('[Am]Over the [F]hill[Am]').waitFor()
})

test('on a phone a song is written with the insert menu', async () => {
  const app = await App.start()
  const page = await app.open({ size: 'phone' })
  await button(page, 'New Song').tap()
  await songText(page).tap()
  await page.keyboard.press('Control+a')
  await page.keyboard.press('Delete')
  // The menu takes the focus. Each insert waits until the text has it back, or the words typed
  // next would go astray.
  const insert = async (name: string) => {
    await button(page, 'Insert ChordPro').tap()
    await page.getByRole('menuitem', { name, exact: true }).tap()
    await songText(page).and(page.locator(':focus')).waitFor()
  }
  await insert('song title')
  // The cursor is left inside the new directive, where the title belongs. End then moves past the
  // closing brace before the next insert; the chord below is filled in the same way.
  await page.keyboard.type(' Harbour')
  await page.keyboard.press('End')
  await insert('new chorus')
  await insert('Chord')
  await page.keyboard.type('G')
  await page.keyboard.press('End')
  await page.keyboard.type('Hold the light')

  await button(page, 'Show song preview').tap()
  await chart(page).getByText('Chorus').waitFor()
  await chart(page).getByText('Hold the light').waitFor()
  expect(await songText(page).isVisible()).toBe(false)
})

test.each<NonNullable<PageOptions['size']>>(['phone', 'tablet', 'desktop'])(
  'on a %s a chord is corrected by touching it in the chart',
  async (size) => {
    const app = await appWithSong('{key: C}\n[C]Over the [F]hill')
    const page = await app.open({ size })
    await chart(page).getByText('Over the').waitFor()
    // Shown two semitones higher, the written F appears as G. The text keeps its own key: Dm typed
    // there appears as Em in the chart.
    await page.keyboard.press('Control+ArrowUp')
    await page.keyboard.press('Control+ArrowUp')
    await button(page, 'Edit ChordPro').click()
    // Where there is no room for both, the chart is one touch away.
    const toChart = button(page, 'Show song preview')
    await songText(page).waitFor()
    // isVisible() answers at once, so the editor has to be there before the question is asked.
    if (await toChart.isVisible()) await toChart.click()
    // Touching the G selects the F behind it in the text, so that typing replaces it.
    await chart(page).getByText('G', { exact: true }).click()
    await songText(page).and(page.locator(':focus')).waitFor()
    await page.keyboard.type('Dm')
    await songText(page).getByText('[C]Over the [Dm]hill').waitFor()
    await button(page, 'Close').click()
    await chart(page).getByText('Em', { exact: true }).waitFor()
  },
)

test('on a phone a chord is carried to another syllable, and out of the song', async () => {
  const app = await appWithSong('[C]Over the [F]hill')
  const page = await app.open({ size: 'phone' })
  await button(page, 'Edit ChordPro').tap()
  await button(page, 'Show song preview').tap()
  const { press, moveTo, lift } = await finger(page)
  // Waits until the chord is really picked up; moving earlier might not count as carrying it.
  const pickUp = async (chord: string) => {
    await press(chart(page).getByText(chord, { exact: true }))
    await page.locator('[data-dragged]').waitFor()
  }
  await pickUp('F')
  await moveTo(chart(page).getByText('Over the'))
  await lift()
  // The text of the chart has the chords within the words. F now follows some letters of "Over",
  // as in "COvFer the hill", and no longer stands before "hill".
  await expect.poll(() => chart(page).textContent()).toMatch(/^CO\w+F/)

  await pickUp('C')
  // A place near the upper edge, away from the lines. The hint has to appear before the finger
  // lets go.
  await moveTo({ x: 180, y: 10 })
  await page.getByText('Remove from line').waitFor()
  await lift()
  // The text now starts with the word itself, so C is gone while F has stayed.
  await expect.poll(() => chart(page).textContent()).toMatch(/^Ov\w*F/)
  await button(page, 'Edit ChordPro').tap()
  await button(page, 'Undo').tap()
  await songText(page).getByText('[C]O').waitFor()
})

test('who types a capo is told where the line went, and writes on', async () => {
  const app = await appWithSong('[C]Over the hill')
  const page = await app.open()
  await button(page, 'Edit ChordPro').click()
  await songText(page).click()
  await page.keyboard.press('Control+Home')
  await page.keyboard.type('{capo: 4}\n')
  const notice = page.getByRole('dialog', { name: 'Moved into its field' })
  await notice.getByText('Capo slider in the Format sidebar').waitFor()
  await notice.getByRole('button', { name: 'OK' }).click()
  await page.getByText('Capo 4', { exact: true }).waitFor()
  // After the dialog the cursor is where the moved line was, so the next words land before the
  // first chord.
  await songText(page).and(page.locator(':focus')).waitFor()
  await page.keyboard.type('Far ')
  await songText(page).getByText('Far [C]Over the hill').waitFor()
  expect(await page.getByText('Something went wrong').count()).toBe(0)
})

test('words are found and replaced throughout 400 lines', async () => {
  const app = await appWithSong(Array.from({ length: 400 }, (_, line) => `[C]Old ${line} road`).join('\n'))
  const page = await app.open()
  await page.getByText('Old 0 road').waitFor()
  await page.keyboard.press('Control+h')
  // The shortcut opens the editor too, with the focus in the search field.
  await page.getByRole('textbox', { name: 'Find' }).and(page.locator(':focus')).waitFor()
  // It is corrected from its first line on more often than from its last.
  await songText(page).getByText('Old 0 road').waitFor()
  await page.keyboard.type('OLD 399')
  await page.keyboard.press('Enter')
  await songText(page).getByText('Old 399 road').waitFor()
  // Selects the old search words, so that typing replaces them.
  await page.keyboard.press('Control+a')
  await page.keyboard.type('old')
  await page.getByRole('textbox', { name: 'Replace' }).fill('New')
  await button(page, 'Replace all').click()
  await expect.poll(() => chart(page).textContent()).not.toContain('Old')
  // Counted in the chart, because the editor doesn't have all 400 lines in the page at once.
  expect((await chart(page).textContent())!.match(/New \d+ road/g)).toHaveLength(400)
  // Closes the search first, so that the undo applies to the song and not to a search field.
  await page.keyboard.press('Escape')
  await page.keyboard.press('Control+z')
  await chart(page).getByText('Old 0 road').waitFor()
})

test('a crash of core and browser in the middle of a word takes no more than half a second along', async () => {
  const app = await appWithSong('Over the hill')
  const page = await app.open()
  await button(page, 'Edit ChordPro').click()
  await songText(page).waitFor()
  await page.keyboard.press('Control+End')
  // Not awaited, as the crash has to come in the middle of it: 180 letters at 20 ms take at least
  // 3.6 seconds, and the end comes after about two. The last keys then meet a closed page, and
  // that error is swallowed.
  const typing = page.keyboard
    .type(' and far away and over the sea and home again'.repeat(4), { delay: 20 })
    .catch(() => {})
  await page.waitForTimeout(1500)
  // What is written by now has half a second to be saved and has to survive.
  const written = (await songText(page).textContent())!
  await page.waitForTimeout(500)
  // Both end together, and SIGKILL gives the core no chance to finish anything.
  await Promise.all([page.context().close(), app.stop('SIGKILL')])
  await typing

  const next = await app.open()
  await chart(next).waitFor()
  // Letters typed after the reading may have been saved too, so the chart may hold more than this.
  await expect.poll(() => chart(next).textContent()).toContain(written.slice('Over '.length))
  await button(next, 'Edit ChordPro').click()
  await songText(next).waitFor()
  await next.keyboard.press('Control+End')
  await next.keyboard.type(' and on')
  // The words have to come at the very end, so writing goes on behind what was rescued.
  await chart(next)
    .getByText(/and on$/)
    .waitFor()
})

test('words whose song is gone become a new one', async () => {
  const app = await App.start()
  // A draft whose song id isn't in the library, which is empty here.
  const draft = { songId: 'gone', songTitle: 'Amber Road', pendingChordPro: '[G]Over the hill' }
  // The folder may not exist in a fresh home; with recursive it is no error if it does.
  await mkdir(join(app.home, 'support/drafts'), { recursive: true })
  await writeFile(join(app.home, 'support/drafts/gone.json'), JSON.stringify(draft))
  const page = await app.open()
  await button(page, 'Keep as a new song').click()
  await page.getByRole('heading', { name: 'Amber Road' }).first().waitFor()
  await chart(page).getByText('Over the hill').waitFor()
  // Once the words are a song, their draft has to go, or it would be offered again at the next
  // start.
  await expect.poll(() => readdir(join(app.home, 'support/drafts'))).toEqual([])
})
