/*
 * Plays songs in a running app through a browser page, and checks that the reader's place survives
 * whatever happens on stage. Most tests start from one song of 120 numbered lines opened by the
 * first helper, so that a place can be named by a line number and its distance in pixels from the
 * top of the view. The helpers measure in the page itself, and a reading counts only once the song
 * has come to rest. The last test instead fills a library with a set of five songs and steers by
 * taps.
 */
import { writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { insertSyncedRow } from '../../src/db/core/syncedRows.ts'
import { setlistSongs } from '../../src/db/model/tables/setlistSongs.ts'
import { setlists } from '../../src/db/model/tables/setlists.ts'
import { App } from '../app.ts'
import { finger } from '../finger.ts'
import { fillLibrary } from '../fixtures/fillLibrary.ts'
import { makeSong } from '../fixtures/makeSong.ts'
import { openLibraryIn } from '../fixtures/openLibraryIn.ts'

async function openOnStage(preferences = {}, playbackDuration = 3600): Promise<Page> {
  const app = await App.start()
  const lines = Array.from({ length: 120 }, (_, line) => `[G]Line ${line} of a [C]song that goes on and on`)
  // So slow that a busy machine cannot tell its way from a fault.
  const playbackSettings = JSON.stringify({ playbackDuration })
  const [id] = fillLibrary(app.home, [{ ...makeSong(1), chordproText: lines.join('\n'), playbackSettings }])
  await writeFile(
    join(app.home, 'support/preferences.json'),
    JSON.stringify({ last_song_id: id, ...preferences }),
  )
  const page = await app.open({ size: 'tablet' })
  await page.getByText('Line 119').waitFor()
  await page.keyboard.press('Control+t')
  return page
}

/** Where lines begin below the edge of the song, as far as they show whole, or lack no more than so many pixels. */
const shownLines = (page: Page, lacking = 1): Promise<Record<string, number>> =>
  page.evaluate((lacking) => {
    const song = document.querySelector('article')!
    const { top, bottom } = song.closest('[tabindex]')!.getBoundingClientRect()
    const lines = [...song.querySelectorAll('[data-line]')].map((line) => {
      const box = line.getBoundingClientRect()
      return { name: /Line \d+/.exec(line.textContent!)?.[0] ?? '', top: box.top - top, bottom: box.bottom }
    })
    // With the default of 1, a line that starts 0.7 pixels above the edge still counts and one
    // that starts 1.2 above it does not.
    const shown = lines.filter((line) => line.top > -lacking && line.bottom < bottom + 1)
    return Object.fromEntries(shown.map(({ name, top }) => [name, top]))
  }, lacking)

/** Turns pages until the song is far from its start, and returns the first line with its place. */
async function readOn(page: Page): Promise<readonly [line: string, top: number]> {
  // A line without a number goes by an empty name, which is skipped here.
  const first = async () => Object.entries(await shownLines(page)).find(([line]) => line)!
  let [before, now] = [await first(), await first()]
  // Ends when the first line is number 30 or later and two readings in a row agree on both line
  // and place. A second call on a song that is already far enough turns no page and only waits for
  // rest.
  while (Number(now[0].slice(5)) < 30 || String(now) !== String(before)) {
    if (Number(now[0].slice(5)) < 30) await page.keyboard.press('PageDown')
    await page.waitForTimeout(300)
    before = now
    now = await first()
  }
  return now
}

/** Moves the song so that its first line lacks most of a pixel, which nobody sees. */
const cutByAHair = (page: Page): Promise<void> =>
  page.evaluate(() => {
    const song = document.querySelector('article')!
    const view = song.closest('[tabindex]')!
    // Where the song would begin if it were not scrolled, so that the tops below are in the same
    // measure as scrollTop. With the view at 100 and scrolled by 500 this is -400, and a line seen
    // at 120 has the top 520.
    const start = view.getBoundingClientRect().top - view.scrollTop
    const tops = [...song.querySelectorAll('[data-line]')].map(
      (line) => line.getBoundingClientRect().top - start,
    )
    // A line at 520.3 is chosen, since rounding up to 521 cuts off 0.7 pixels. That is more than
    // half a pixel, yet less than the one pixel that shownLines forgives, so the line still counts
    // as the first.
    view.scrollTop = Math.ceil(tops.find((top) => top > view.scrollTop && Math.ceil(top) - top > 0.6)!)
  })

test.each(['autoscroll', 'autoPageTurn', 'manualPageTurn', 'manualHalfPageTurn'])(
  'in %s the line that is being read stays through other sizes, a turned device and the way off the stage',
  async (mode) => {
    const page = await openOnStage({ theater_advance_mode: mode })
    await page.waitForFunction(() => !document.querySelector('header h1'))
    await readOn(page)
    if (mode === 'autoscroll') await cutByAHair(page)
    // Read again after the cut, since this line and place are what every later change is measured
    // against. Small shifts therefore cannot add up unseen.
    const [line, top] = await readOn(page)
    // Where pages turn, the line may stand anywhere as long as it shows. A line that is gone gives
    // NaN, which is not below Infinity either, so the check still fails.
    const farthest = mode === 'autoscroll' ? 2 : Infinity

    const changes = [
      ...Array.from({ length: 5 }, () => () => page.keyboard.press('Control+=')),
      () => page.setViewportSize({ width: 1180, height: 820 }),
      () => page.setViewportSize({ width: 390, height: 844 }),
      () => page.keyboard.press('Escape'),
    ]
    for (const change of changes) {
      await change()
      // Without the pause the poll could pass on the layout from before the change.
      await page.waitForTimeout(200)
      // Three pixels may be lacking here: a line cut by 0.7 that drifts by almost 2 more starts
      // near -2.7 and must still be found.
      const distance = async () => Math.abs((await shownLines(page, 3))[line]! - top)
      await expect.poll(distance).toBeLessThan(farthest)
    }
  },
)

test('a song that scrolls by itself goes on from the line that is being read, whatever its size', async () => {
  const page = await openOnStage()
  const [line] = await readOn(page)
  await page.keyboard.press('Space')
  await page.locator('button .lucide-pause').waitFor()
  for (let step = 0; step < 5; step++) {
    await page.keyboard.press('Control+=')
    await page.waitForTimeout(100)
  }
  await page.setViewportSize({ width: 1180, height: 820 })
  await page.waitForTimeout(100)
  // Meanwhile the song has moved on, and that line may have left.
  const [next] = Object.keys(await shownLines(page))
  expect(Number(next!.slice(5)) - Number(line.slice(5))).toBeOneOf([0, 1])
})

test('a song that ended on stage is at its end off it too', async () => {
  const page = await openOnStage({ theater_advance_mode: 'autoPageTurn' }, 1)
  const position = page.getByRole('slider', { name: 'Position' })
  await page.getByRole('button', { name: 'Play / Pause' }).click()
  await expect.poll(() => position.inputValue()).toBe('1')
  await page.keyboard.press('Escape')
  // Leaves time for a late jump to show, since the check below looks only once.
  await page.waitForTimeout(500)
  expect(await position.inputValue()).toBe('1')
})

test('a pedal turns the page, and not the slider that a finger has just left', async () => {
  const page = await openOnStage({ theater_advance_mode: 'manualPageTurn' })
  const hand = await finger(page)
  const { x, y, width } = (await page.getByRole('slider', { name: 'Position' }).boundingBox())!
  await hand.press({ x: x + width / 2, y: y + 5 })
  await hand.moveTo({ x: x + 200, y: y + 5 })
  await hand.lift()
  // Reads 3 from "3 / 9".
  const shownPage = async () => Number.parseInt((await page.getByText(/^\d \/ \d$/).textContent())!, 10)
  await expect.poll(shownPage).toBeGreaterThan(1)
  const before = await shownPage()
  await page.keyboard.press('ArrowRight')
  // Exactly one page further: had the slider kept the keys, the arrow would have moved it instead.
  await expect.poll(shownPage).toBe(before + 1)
})

test('a set is played by taps alone, and no chord covers the words of a song that runs', async () => {
  const app = await App.start()
  const titles = ['First', 'Second', 'Third', 'Fourth', 'Fifth']
  const text = (title: string) => `{title: ${title} song}\n${'[G]Over the [C]water and back\n'.repeat(80)}`
  const songIds = fillLibrary(
    app.home,
    titles.map((title) => ({ title, chordproText: text(title) })),
  )
  const library = openLibraryIn(app.home)
  insertSyncedRow(library, setlists, { id: 'tonight', title: 'Tonight' })
  for (const [position, songId] of songIds.entries())
    insertSyncedRow(library, setlistSongs, { id: songId, setlistId: 'tonight', songId, position })
  library.close()
  // With chords unlocked a tap can open one, so that a missing dialog further down means
  // something.
  await writeFile(join(app.home, 'support/preferences.json'), JSON.stringify({ theater_lock_chords: false }))

  const page = await app.open({ size: 'phone', dark: true })
  const button = (name: string | RegExp) => page.getByRole('button', { name })
  await page.getByRole('tab', { name: 'Setlists' }).tap()
  await button(/^Tonight/).tap()
  await button('Start Setlist').tap()
  await page.getByText('First song').waitFor()
  await button('Theater mode').tap()

  const hand = await finger(page)
  const tap = async (x: number, y = 300) => {
    await hand.press({ x, y })
    await hand.lift()
  }
  const tapTwice = async (x: number) => {
    await tap(x)
    await tap(x)
  }
  // The top edge of the song in the window, which gets smaller as the song scrolls on.
  const top = async () => (await page.locator('article').boundingBox())!.y
  const start = await top()
  await tapTwice(180)
  await expect.poll(top).toBeLessThan(start - 5)
  const tapChord = async () => {
    await hand.press(page.locator('article [data-segment]').nth(20))
    await hand.lift()
    // A dialog that should not come needs time in which it could have come.
    await page.waitForTimeout(500)
  }
  await tapChord()
  expect(await page.getByRole('dialog').count()).toBe(0)

  // The same double tap that set the song going now halts it.
  await tapTwice(180)
  // The words that are sung on a chord are no part of it.
  const words = (await page.getByText('water and back').nth(10).boundingBox())!
  await tap(words.x + words.width - 5, words.y + words.height - 3)
  await page.waitForTimeout(500)
  expect(await page.getByRole('dialog').count()).toBe(0)
  // The same chord that stayed silent while the song ran does open now.
  await tapChord()
  await page.getByRole('dialog', { name: /^[GC]$/ }).waitFor()
  await page.keyboard.press('Escape')
  await button('Stop & scroll back').tap()
  await expect.poll(top).toBe(start)

  for (const title of titles.slice(1)) {
    // Scrolled away from its start first, so that an equal top afterwards shows that the next song
    // begins at its own start.
    await page.mouse.wheel(0, 300)
    await expect.poll(top).toBeLessThan(start)
    await tapTwice(340)
    await page.getByText(`${title} song`).waitFor()
    expect(await top()).toBe(start)
  }
  // Near the left edge the double tap goes back, from Fifth to Fourth.
  await tapTwice(20)
  await page.getByText('Fourth song').waitFor()
  await button('Exit theater mode').tap()
  await button('Show sidebar').waitFor()
})
