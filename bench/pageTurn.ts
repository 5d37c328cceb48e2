/*
 * Opens a song of 800 lines in the app, once for each way of advancing, and counts the frames from
 * a pressed Page Down until the view has scrolled. Each mode gets a home of its own, with the
 * preferences written before the app starts. The counting happens inside the page, in
 * `framesUntilMoved`.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { fillLibrary } from '../tests/fixtures/fillLibrary.ts'
import { type Figure, median } from './figure.ts'
import { openApp } from './openApp.ts'

const turns = 15

/** A pedal turns the pages of a long song: how many frames pass until something moves. */
export async function pageTurn(): Promise<Figure[]> {
  const figures: Figure[] = []
  for (const mode of ['autoscroll', 'manualPageTurn']) {
    const home = mkdtempSync(join(tmpdir(), 'versaloom-bench-'))
    const text = '[G]Over the [C]water and [D]back again\n'.repeat(800)
    const [id] = fillLibrary(home, [{ title: 'Long', chordproText: text }])
    const preferences = { last_song_id: id, theater_advance_mode: mode }
    writeFileSync(join(home, 'support/preferences.json'), JSON.stringify(preferences))
    const { window, close } = await openApp({ home, viewport: { width: 820, height: 1180 } })
    try {
      await window.getByText('water and').first().waitFor()
      await window.keyboard.press('Control+t')
      await window.waitForTimeout(2000)
      const frames: number[] = []
      for (let turn = 0; turn < turns; turn++) {
        frames.push(await window.evaluate(framesUntilMoved))
        // A turn has to come to rest first. If the view still moved, the next count would end
        // early through the scrolling of the last one.
        await window.waitForTimeout(600)
      }
      figures.push({
        name: `from Page Down to the first moved frame in ${mode}, median of ${turns}`,
        value: median(frames),
        unit: 'frames',
        comparedTo: `the most: ${Math.max(...frames)}`,
        limit: 2,
      })
    } finally {
      await close()
      rmSync(home, { recursive: true, force: true, maxRetries: 3 })
    }
  }
  return figures
}

/**
 * Runs in the page, so it can use only its own variables and the browser's globals. A view that
 * has moved by the time the event is dispatched gives 0, and one that never moves gives 60.
 */
async function framesUntilMoved(): Promise<number> {
  const view = document.querySelector('article')!.closest('[tabindex]')!
  const before = view.scrollTop
  const press = { key: 'PageDown', code: 'PageDown', bubbles: true, cancelable: true }
  document.body.dispatchEvent(new KeyboardEvent('keydown', press))
  let frames = 0
  while (view.scrollTop === before && frames < 60) {
    // When this frame is painted, with all that others do in it.
    await new Promise((painted) => requestAnimationFrame(() => setTimeout(painted)))
    frames++
  }
  return frames
}
