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

async function openOnStage(preferences = {}): Promise<Page> {
  const app = await App.start()
  const lines = Array.from({ length: 120 }, (_, line) => `[G]Line ${line} of a [C]song that goes on and on`)
  const [id] = fillLibrary(app.home, [{ ...makeSong(1), chordproText: lines.join('\n') }])
  await writeFile(
    join(app.home, 'support/preferences.json'),
    JSON.stringify({ last_song_id: id, ...preferences }),
  )
  const page = await app.open({ size: 'tablet' })
  await page.getByText('Line 119').waitFor()
  await page.keyboard.press('Control+t')
  return page
}

/** Where lines begin below the edge of the song, as far as they show whole. */
const shownLines = (page: Page): Promise<Record<string, number>> =>
  page.evaluate(() => {
    const song = document.querySelector('article')!
    const { top, bottom } = song.closest('[tabindex]')!.getBoundingClientRect()
    const lines = [...song.querySelectorAll('[data-line]')].map((line) => {
      const box = line.getBoundingClientRect()
      return { name: /Line \d+/.exec(line.textContent!)?.[0] ?? '', top: box.top - top, bottom: box.bottom }
    })
    const shown = lines.filter((line) => line.top > -1 && line.bottom < bottom + 1)
    return Object.fromEntries(shown.map(({ name, top }) => [name, top]))
  })

test.each(['autoscroll', 'autoPageTurn', 'manualPageTurn', 'manualHalfPageTurn'])(
  'in %s the line that is being read stays through other sizes, a turned device and the way off the stage',
  async (mode) => {
    const page = await openOnStage({ theater_advance_mode: mode })
    await page.waitForFunction(() => !document.querySelector('header'))
    for (const _ of [1, 2, 3]) {
      await page.keyboard.press('PageDown')
      await page.waitForTimeout(200)
    }
    const [[line, top] = ['', 0]] = Object.entries(await shownLines(page))
    expect(Number(line.slice(5))).toBeGreaterThan(30)

    const changes = [
      ...Array.from({ length: 5 }, () => () => page.keyboard.press('Control+=')),
      () => page.setViewportSize({ width: 1180, height: 820 }),
      () => page.setViewportSize({ width: 390, height: 844 }),
      () => page.keyboard.press('Escape'),
    ]
    for (const change of changes) {
      await change()
      await page.waitForTimeout(200)
      const place = (await shownLines(page))[line]
      expect(place).toBeDefined()
      if (mode === 'autoscroll') expect(Math.abs(place! - top)).toBeLessThan(1)
    }
  },
)

test('a song that scrolls by itself goes on from the line that is being read, whatever its size', async () => {
  const page = await openOnStage()
  await page.keyboard.press('PageDown')
  await page.keyboard.press('PageDown')
  await page.keyboard.press('Space')
  await page.waitForTimeout(1000)
  const [, [line, top] = ['', 0]] = Object.entries(await shownLines(page))
  expect(Number(line.slice(5))).toBeGreaterThan(20)
  for (let step = 0; step < 5; step++) {
    await page.keyboard.press('Control+=')
    await page.waitForTimeout(100)
  }
  await page.setViewportSize({ width: 1180, height: 820 })
  await page.waitForTimeout(100)
  // Meanwhile the song has moved on by a line or two.
  expect(Math.abs((await shownLines(page))[line]! - top)).toBeLessThan(100)
})

test('a pedal turns the page, and not the slider that a finger has just left', async () => {
  const page = await openOnStage({ theater_advance_mode: 'manualPageTurn' })
  const hand = await finger(page)
  const { x, y, width } = (await page.getByRole('slider', { name: 'Position' }).boundingBox())!
  await hand.press({ x: x + width / 2, y: y + 5 })
  await hand.moveTo({ x: x + 200, y: y + 5 })
  await hand.lift()
  const shownPage = async () => Number.parseInt((await page.getByText(/^\d \/ \d$/).textContent())!, 10)
  await expect.poll(shownPage).toBeGreaterThan(1)
  const before = await shownPage()
  await page.keyboard.press('ArrowRight')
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
  const top = async () => (await page.locator('article').boundingBox())!.y
  const start = await top()
  await tapTwice(180)
  await expect.poll(top).toBeLessThan(start - 5)
  const tapChord = async () => {
    await hand.press(page.locator('article [data-segment]').nth(20))
    await hand.lift()
    await page.waitForTimeout(500)
  }
  await tapChord()
  expect(await page.getByRole('dialog').count()).toBe(0)

  await tapTwice(180)
  await tapChord()
  await page.getByRole('dialog', { name: /^[GC]$/ }).waitFor()
  await page.keyboard.press('Escape')
  await button('Stop & scroll back').tap()
  await expect.poll(top).toBe(start)

  for (const title of titles.slice(1)) {
    await tapTwice(340)
    await page.getByText(`${title} song`).waitFor()
  }
  await tapTwice(20)
  await page.getByText('Fourth song').waitFor()
  await button('Exit theater mode').tap()
  await button('Show sidebar').waitFor()
})
