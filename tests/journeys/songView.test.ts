/*
 * Checks the song as the browser really lays it out. appWithSong prepares a home whose preferences
 * name the last open song, so the chart is there as soon as a page opens. Some journeys measure
 * boxes on the screen, for chords above their syllables and for lines between the edges of a page.
 * The others operate the stage with keys, taps and a second window, or count what is drawn again
 * around the chart.
 */
import { readFile, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { App, type PageOptions } from '../app.ts'
import { countDrawing } from '../countDrawing.ts'
import { fillLibrary } from '../fixtures/fillLibrary.ts'

/** The app as it starts the next day: with the song that was open last. */
async function appWithSong(name: string, preferences = {}): Promise<App> {
  const app = await App.start()
  // The path is relative to the working directory, so the tests have to run from the root of the
  // project.
  const chordproText = await readFile(`tests/fixtures/songs/${name}.cho`, 'utf8')
  const [id] = fillLibrary(app.home, [{ title: name, chordproText }])
  // The given preferences are spread last and would win over last_song_id.
  await writeFile(
    join(app.home, 'support/preferences.json'),
    JSON.stringify({ last_song_id: id, ...preferences }),
  )
  return app
}

/**
 * All numbers are pixels in the window, so they hold only for the scroll position at which they
 * were taken.
 */
interface PlacedChord {
  readonly chord: string
  readonly left: number
  readonly right: number
  readonly bottom: number
  /** The first letter below it; absent for a chord without lyric. */
  readonly syllable?: { readonly left: number; readonly top: number }
}

/** Where the browser has really put the letters. */
const placedChords = (page: Page): Promise<PlacedChord[]> =>
  page.locator('article [data-segment]').evaluateAll((elements) =>
    elements.map((element) => {
      // A range measures the text itself, without the padding or the spare width of its element.
      // With a length, it ends after that many characters, which works only if the node is a text
      // node.
      const boxOf = (node: Node, length?: number) => {
        const range = document.createRange()
        range.selectNodeContents(node)
        if (length !== undefined) range.setEnd(node, length)
        return range.getBoundingClientRect()
      }
      const { left, right, bottom } = boxOf(element)
      const lyric = element.nextSibling
      // The lyric after a chord is either bare text or an element whose first child is the text.
      const text = lyric?.nodeType === Node.TEXT_NODE ? lyric : lyric?.firstChild
      // Missing text and mere spaces both count as no lyric, and the chord then gets no syllable.
      const isSung = text?.textContent?.trim()
      const letter = isSung ? boxOf(text!, 1) : undefined
      const syllable = letter && { left: letter.left, top: letter.top }
      return { chord: element.textContent ?? '', left, right, bottom, syllable }
    }),
  )

test.each<NonNullable<PageOptions['size']>>(['phone', 'desktop'])(
  'on a %s every chord stands exactly above its syllable, and none touches the next',
  async (size) => {
    const app = await appWithSong('short-words-long-chords')
    const page = await app.open({ size })
    await page.getByText('Last word').waitFor()
    const chords = await placedChords(page)
    // Keeps the loop below from passing because it found few chords or none.
    expect(chords.length).toBeGreaterThan(30)
    for (const [index, { chord, left, right, bottom, syllable }] of chords.entries()) {
      if (syllable) expect(Math.abs(syllable.left - left), chord).toBeLessThan(0.1)
      // The boxes of the two lines may overlap by a little less than 6 pixels.
      if (syllable) expect(syllable.top, chord).toBeGreaterThan(bottom - 6)
      const next = chords[index + 1]
      // Only chords on the same line are compared, which is to say their lower edges differ by
      // less than a pixel. If one ends at 100, the next must begin beyond 103. A chord that starts
      // a new line, and the last of all, have nothing to keep clear of.
      if (next && Math.abs(next.bottom - bottom) < 1) expect(next.left, chord).toBeGreaterThan(right + 3)
    }
  },
)

test('on stage a page turns between two lines, and the next one begins with the line that was cut off', async () => {
  const app = await appWithSong('harbour-lights', { theater_advance_mode: 'manualPageTurn' })
  const page = await app.open({ size: 'phone' })
  await page.getByText('Morning comes in').waitFor()
  await page.keyboard.press('Control+t')
  // Waits for the edge to be in the document, since it need not be visible to be measured.
  await page.locator('[data-page-edge=bottom]').waitFor({ state: 'attached' })

  /** Lines that show from top to bottom between the edges of the page. */
  const readableLines = () =>
    page.locator('article [data-line]').evaluateAll((lines) => {
      const edge = (name: string) =>
        document.querySelector(`[data-page-edge=${name}]`)?.getBoundingClientRect()
      // Without a marker, the edge of the window takes its place.
      const pageTop = edge('top')?.bottom ?? 0
      const pageBottom = edge('bottom')?.top ?? innerHeight
      return lines.flatMap((line, index) => {
        const { top, bottom } = line.getBoundingClientRect()
        // One pixel of tolerance absorbs rounding. An empty array disappears in flatMap, so only
        // the indices of whole lines remain.
        return top >= pageTop - 1 && bottom <= pageBottom + 1 ? index : []
      })
    })
  const first = await readableLines()
  await page.keyboard.press('PageDown')
  await expect.poll(async () => (await readableLines())[0]).toBe(first.at(-1)! + 1)
})

test('a pedal moves the song right after the tap that brought it on stage', async () => {
  const app = await appWithSong('harbour-lights')
  const page = await app.open({ size: 'phone' })
  await page.getByText('Morning comes in').waitFor()
  await page.getByRole('button', { name: 'Theater mode' }).tap()
  // Sent straight after the tap with no wait between, because a key pressed that early must not be
  // lost.
  await page.keyboard.press('PageDown')
  await expect.poll(async () => (await page.locator('article').boundingBox())!.y).toBeLessThan(-100)
})

test('a song that another window deletes leaves a way off the stage', async () => {
  const app = await appWithSong('harbour-lights')
  const phone = await app.open({ size: 'phone' })
  // The phone is already on stage when the song disappears under it.
  await phone.getByRole('button', { name: 'Theater mode' }).tap()
  const desktop = await app.open()
  await desktop.getByRole('button', { name: 'Show row actions' }).click()
  await desktop.getByRole('button', { name: 'Delete song' }).click()
  await phone.getByText('Select a song from the list').waitFor()
  await phone.getByRole('button', { name: 'Exit theater mode' }).tap()
  await phone.getByRole('button', { name: 'Show sidebar' }).waitFor()
})

test('keys and fingers change the size step by step, and turn the pages on stage', async () => {
  const app = await appWithSong('harbour-lights', { theater_advance_mode: 'manualPageTurn' })
  const page = await app.open({ size: 'tablet' })
  const button = (name: string | RegExp) => page.getByRole('button', { name })
  await page.getByText('Morning comes in').tap()
  await page.keyboard.press('Control+=')
  await button(/^Text size: 110%/).tap()
  // Each step waits for its own figure, so two quick taps cannot pass for one. The loop ends at
  // 150%.
  for (const percent of [120, 130, 140, 150]) {
    await button('+10%').tap()
    await button(new RegExp(`^Text size: ${percent}%`)).waitFor()
  }

  await button('Theater mode').tap()
  const place = page.getByText(/^\d \/ \d$/)
  // The number of pages follows from the size just set: at 150% this song fills two on a tablet.
  await expect.poll(() => place.textContent()).toBe('1 / 2')
  await button('Next page').tap()
  await expect.poll(() => place.textContent()).toBe('2 / 2')
  await page.keyboard.press('PageUp')
  await expect.poll(() => place.textContent()).toBe('1 / 2')
})

test('a song that opens or is transposed waits for nothing that stands around it', async () => {
  const app = await App.start()
  fillLibrary(app.home, [
    { title: 'Amber', chordproText: '[G]Amber [C]road' },
    { title: 'Birch', chordproText: '[D]Birch [A]tree' },
  ])
  const page = await app.open()
  await countDrawing(page)
  // Counting is set up first and the page loaded again, so that it is at work from the start of
  // the page.
  await page.reload()
  const chart = page.locator('article')
  const drawnAround = () => page.evaluate(() => [drawnWithChart.header, drawnWithChart.footer])
  await page.getByText('Amber', { exact: true }).first().click()
  await chart.getByText('road').waitFor()
  await page.getByText('Birch', { exact: true }).first().click()
  await chart.getByText('tree').waitFor()
  // Its title alone.
  expect(await drawnAround()).toEqual([1, 0])
  await page.keyboard.press('Control+ArrowUp')
  // Transposing changes the D of "Birch", so its disappearance shows that the chart has been drawn
  // again.
  await chart.getByText('D', { exact: true }).waitFor({ state: 'detached' })
  // The header's count is expected to be 0 after the 1 above, so it is not a running total over
  // both steps.
  expect(await drawnAround()).toEqual([0, 0])
})
