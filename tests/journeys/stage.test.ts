/*
 * Plays a setlist in the app's window as a musician would on stage: by thumb, wheel and keys,
 * forwards and back. openEvening puts songs, setlist and preferences on disk, then opens the
 * window and the setlist Tonight, where each test takes over. The tests tell songs apart by their
 * titles and judge scrolling by measured positions, so the generated words and the order of the
 * titles are part of what they check.
 */
import { writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { insertSongRow } from '../../src/db/core/songRows.ts'
import { insertSyncedRow } from '../../src/db/core/syncedRows.ts'
import { setlistSongs } from '../../src/db/model/tables/setlistSongs.ts'
import { setlists } from '../../src/db/model/tables/setlists.ts'
import { App, type PageOptions } from '../app.ts'
import { pressBack } from '../browserBack.ts'
import { finger } from '../finger.ts'
import { fillLibrary } from '../fixtures/fillLibrary.ts'
import { openLibraryIn } from '../fixtures/openLibraryIn.ts'
import { pdfOfTexts } from '../fixtures/pdfOfTexts.ts'

/** In milliseconds; two taps within it are one gesture. */
const secondTapWithin = 350

/**
 * The title stands in the first sung line so that a test can wait for "Song 1 in the". The words
 * after the number keep Song 1 from matching Songs 10 to 12.
 */
const verse = (song: string, number: number) =>
  [
    `{sov: Verse ${number}}`,
    `[D]${song} in the [G]lanterns, line one`,
    '[A]Counting the boats as they [D]come and they go',
    `[G]Hold on until the [D]morning`,
    `[A]${song} is over [D]now`,
    '{eov}',
  ].join('\n')

/** A window with a setlist of songs of six verses, on the tab of setlists. */
async function openEvening(
  count: number,
  {
    preferences = {},
    song = {},
    sheetAt,
    ...options
  }: PageOptions & { preferences?: object; song?: object; sheetAt?: number },
): Promise<{ page: Page; titles: readonly string[] }> {
  const app = await App.start()
  const titles = Array.from({ length: count }, (_, index) => `Song ${index + 1}`)
  const text = (title: string) => [1, 2, 3, 4, 5, 6].map((number) => verse(title, number)).join('\n\n')
  // The fields of song are spread last, so they win over the title, text and key given here.
  const songs = titles.map((title) => ({ title, chordproText: text(title), songKey: 'D', ...song }))
  const ids = fillLibrary(app.home, songs)
  const library = openLibraryIn(app.home)
  if (sheetAt !== undefined) {
    // The setlist will point at the PDF row instead of the chord song with the same title. With
    // sheetAt 2 the third id becomes 'sheet', titled Song 3, and the chord song stays in the
    // library without a place in the setlist.
    ids[sheetAt] = 'sheet'
    const localRelativePath = 'song_attachments/sheet/original.pdf'
    const file = pdfOfTexts(['Refrain', 'Bridge', 'Coda'])
    await library.files.support.write(localRelativePath, file)
    const sheet = { mime: 'application/pdf', originalName: 'Sheet.pdf', previewKind: 'pdf', sha256: '' }
    const attachmentJson = JSON.stringify({ ...sheet, bytes: file.length, localRelativePath })
    insertSongRow(library, { id: 'sheet', title: titles[sheetAt]!, songContentKind: 'sheet', attachmentJson })
  }
  insertSyncedRow(library, setlists, { id: 'tonight', title: 'Tonight' })
  // The index is the place in the setlist, counted from 0. The song's id also serves as the id of
  // the entry, which holds as long as no song is listed twice.
  for (const [position, songId] of ids.entries())
    insertSyncedRow(library, setlistSongs, { id: songId, setlistId: 'tonight', songId, position })
  library.close()
  // Written before app.open, so that the file is already there when the window starts.
  await writeFile(join(app.home, 'support/preferences.json'), JSON.stringify(preferences))
  const page = await app.open(options)
  await page.getByRole('tab', { name: 'Setlists' }).tap()
  await page.getByRole('button', { name: /^Tonight/ }).tap()
  return { page, titles }
}

test('twelve songs on a phone with one thumb, through reloads and every Back', async () => {
  const { page, titles } = await openEvening(12, { size: 'phone', dark: true })
  const button = (name: string | RegExp) => page.getByRole('button', { name })
  const shows = (title: string) => page.getByText(`${title} in the`).first().waitFor()
  // The top edge of the song within the window, in pixels. It shrinks as the song is scrolled
  // down, and may fall below zero.
  const top = async () => (await page.locator('article').boundingBox())!.y
  const hand = await finger(page)
  // Both taps hit the same point with no pause between them, as they must fall within
  // secondTapWithin to count as one gesture.
  const tapTwice = async (x: number) => {
    for (let tap = 0; tap < 2; tap++) {
      await hand.press({ x, y: 300 })
      await hand.lift()
    }
  }

  // The tab is dropped before the first song.
  await page.reload()
  await button('Start Setlist').tap()
  await shows(titles[0]!)
  await button('Theater mode').tap()
  const start = await top()
  for (const [index, title] of titles.entries()) {
    // Song 1 is open already, so eleven double taps towards the right edge lead through to Song
    // 12.
    if (index > 0) await tapTwice(345)
    await shows(title)
    // Each song has to begin at the height of the first one, also Song 9, which follows a song
    // that was left scrolled.
    expect(await top()).toBe(start)
    // A thumb that rests on the words opens nothing.
    await page.waitForTimeout(secondTapWithin)
    await hand.press(page.getByText('Counting the boats').first())
    await hand.lift()
    // The pauses before and after this single tap keep it from pairing up with the double tap on
    // either side.
    await page.waitForTimeout(secondTapWithin)
    // A reload in the middle of the setlist has to return to the same song, not to the first.
    if (index === 4) {
      await page.reload()
      await shows(title)
    }
    // On Song 8 the reload must keep the scroll position as well. The mouse is moved over the
    // words first because a wheel event goes to whatever lies under the pointer.
    if (index === 7) {
      await page.mouse.move(150, 300)
      await page.mouse.wheel(0, 320)
      await expect.poll(top).toBe(start - 320)
      await page.reload()
      await expect.poll(top).toBe(start - 320)
    }
  }
  // Checked once for the whole walk: a dialog opened by one of the single taps and left standing
  // would be counted here.
  expect(await page.getByRole('dialog').count()).toBe(0)
  await button('12 / 12').waitFor()

  // From here on, each Back may undo one layer only. Every layer is awaited before and after, so a
  // Back that closes two at once or none makes a later step fail.
  await button(/^Text size/).tap()
  const slider = page.getByRole('slider', { name: /^Text size/ })
  await slider.waitFor()
  await pressBack(page)
  await slider.waitFor({ state: 'detached' })
  await pressBack(page)
  await button('Key/Capo').tap()
  await page.getByRole('dialog', { name: 'Key/Capo' }).waitFor()
  await pressBack(page)
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  await button('Edit ChordPro').tap()
  await page.getByRole('textbox', { name: 'Song text' }).waitFor()
  await pressBack(page)
  await page.getByRole('textbox', { name: 'Song text' }).waitFor({ state: 'detached' })
  await pressBack(page)
  await page.getByRole('list', { name: 'Song list' }).getByText('Song 12').waitFor()
  await pressBack(page)
  // The blank page is what the window held before the app. Reaching it with this one Back shows
  // that neither the reloads nor the closed panels left entries in the history.
  await expect.poll(() => page.url()).toBe('about:blank')
})

test('a service of seven songs on a tablet: each page begins with a verse, and none is cut', async () => {
  const { page, titles } = await openEvening(7, {
    size: 'tablet',
    preferences: { theater_advance_mode: 'manualPageTurn', start_setlist_enters_theater: true },
  })
  await page.getByRole('button', { name: 'Start Setlist' }).tap()
  const hand = await finger(page)
  for (const [index, title] of titles.entries()) {
    // Pressed on the last page of the song before, where the inner loop ended.
    if (index > 0) await page.keyboard.press('F8')
    await page.getByText(`${title} in the`).first().waitFor()
    const next = page.getByRole('button', { name: 'Next page' })
    await next.waitFor()
    // The button is disabled on the last page, which ends the loop. A song that fits on one page
    // skips it.
    while (await next.isEnabled()) {
      await hand.press(next)
      await hand.lift()
      // Gives the page turn time to finish, as the positions are read only once.
      await page.waitForTimeout(500)
      // Labels above the window's edge belong to earlier pages and are dropped; the smallest
      // remaining top is the first label in view. Tops of -600, 10 and 400 give 10, which passes.
      // A cut verse, with tops of -80 and 120, gives 120 and fails. With no label left, Math.min
      // returns Infinity, which fails too.
      const first = await page.locator('article h3').evaluateAll((labels) => {
        const tops = labels.map((label) => label.getBoundingClientRect().top).filter((top) => top >= 0)
        return Math.min(...tops)
      })
      expect(first).toBeLessThan(24)
    }
  }
})

// Each advance mode runs at one window size. The third of the four songs is a PDF sheet, so every
// walk crosses from chord text to a sheet and back.
test.each([
  ['autoscroll', 'phone'],
  ['autoPageTurn', 'tablet'],
  ['manualPageTurn', 'tablet'],
  ['manualHalfPageTurn', 'phone'],
] as const)(
  'in %s a pedal leads through a setlist and back, each to its end and none passed over',
  async (mode, size) => {
    const preferences = { theater_advance_mode: mode }
    const { page, titles } = await openEvening(4, { size, preferences, sheetAt: 2 })
    await page.getByRole('button', { name: 'Start Setlist' }).click()
    await page.getByText('Song 1 in the').first().waitFor()
    await page.keyboard.press('Control+t')

    const place = () =>
      page.evaluate(() => {
        const song = document.querySelector('article')
        const view = song?.closest('[tabindex]')
        // Without any content the bottom counts as Infinity, so an empty song never passes for one
        // that shows its end. The comparison below allows one pixel for rounding.
        const last = song?.lastElementChild?.getBoundingClientRect().bottom ?? Infinity
        return {
          song: song?.getAttribute('aria-label') ?? /Song \d+/.exec(song?.textContent ?? '')?.[0] ?? '',
          top: view?.scrollTop,
          showsEnd: view ? last <= view.getBoundingClientRect().bottom + 1 : false,
          showsStart: view?.scrollTop === 0,
        }
      })
    const rest = async () => {
      // Compares two looks 150 ms apart until song and scroll position agree. The loop waits at
      // least once, which gives a key press time to take effect, and it goes on while no song has
      // a name yet.
      let [before, now] = [await place(), await place()]
      do {
        before = now
        await page.waitForTimeout(150)
        now = await place()
      } while (!now.song || now.song !== before.song || now.top !== before.top)
      return now
    }
    /** Presses until nothing happens any more, and returns the songs that were seen. */
    const walk = async (key: string, end: 'showsEnd' | 'showsStart', start: 'showsEnd' | 'showsStart') => {
      const seen = [(await rest()).song]
      for (;;) {
        const before = await rest()
        await page.keyboard.press(key)
        const now = await rest()
        // A changed song is accepted only if the old one stood at its far edge and the new one
        // appears at its near edge. A mere scroll goes round again, and a press that changes
        // neither ends the walk.
        if (now.song !== before.song) {
          expect([before[end], now[start]], `${before.song} to ${now.song}`).toEqual([true, true])
          seen.push(now.song)
        } else if (now.top === before.top) return seen
      }
    }
    expect(await walk('PageDown', 'showsEnd', 'showsStart')).toEqual(titles)
    // Starts where the walk forwards stopped, at the end of Song 4. Going back, a song is left at
    // its start and the one before it must appear at its end.
    expect(await walk('PageUp', 'showsStart', 'showsEnd')).toEqual(titles.toReversed())
  },
)

test('a capo that a guitarist sets says the same to her and to the pianist, however names are read', async () => {
  const { page } = await openEvening(1, { size: 'phone' })
  const button = (name: string | RegExp) => page.getByRole('button', { name })
  await button('Start Setlist').tap()
  await button('Key/Capo').tap()
  // Each press raises the capo by one fret, and the text awaited below confirms that it reached 2.
  for (let fret = 0; fret < 2; fret++) await page.getByRole('slider', { name: 'Capo' }).press('ArrowRight')
  const panel = page.getByRole('dialog', { name: 'Key/Capo' })
  // The song is in D. With the names read as sounding chords, a capo on fret 2 needs shapes two
  // semitones lower, in C.
  await panel.getByText('Capo 2: shapes of C, sounds in D').waitFor()
  const isHeard = (key: string) =>
    expect.poll(() => panel.getByRole('definition').last().textContent()).toBe(key)
  await isHeard('D')
  // Now the written names are the shapes: D stays under the fingers and sounds two semitones
  // higher, in E.
  await panel.getByText('Capo: chord shapes match the names').tap()
  await panel.getByText('Capo 2: shapes of D, sounds in E').waitFor()
  await isHeard('E')
  await page.keyboard.press('Escape')
  await page.locator('article').getByText('Capo 2: shapes of D, sounds in E').waitFor()

  await page.locator('article [data-segment]').first().tap()
  const shapes = page.getByRole('dialog', { name: 'D', exact: true })
  await shapes.getByText(/shapes of D, sounds in E/).waitFor()
  // Awaited first because count does not wait. The name looked for below ends in 0 2 3 2, the open
  // D shape on the four highest strings.
  await shapes.locator('[aria-pressed=true]').waitFor()
  expect(await shapes.getByRole('button', { name: /^D: .*0 2 3 2/ }).count()).toBeGreaterThan(0)
})
