/*
 * Fills a library with two setlists, opens the app on it and measures two things in its window.
 * First it switches between the setlists and times each press until the new rows are laid out.
 * Then it drags a song through the open list five times and takes the longest script frame of each
 * drag. The medians are held against the limits, and the worst values are only told beside them.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { Page } from 'playwright-core'
import { insertSyncedRow } from '../src/db/core/syncedRows.ts'
import { setlistSongs } from '../src/db/model/tables/setlistSongs.ts'
import { setlists } from '../src/db/model/tables/setlists.ts'
import { finger } from '../tests/finger.ts'
import { fillLibrary } from '../tests/fixtures/fillLibrary.ts'
import { makeSong } from '../tests/fixtures/makeSong.ts'
import { openLibraryIn } from '../tests/fixtures/openLibraryIn.ts'
import { type Figure, frame, median } from './figure.ts'
import { openApp } from './openApp.ts'
import { scriptPerFrame } from './scriptPerFrame.ts'

/** Two setlists of 500 songs each: opened in turn, then songs are carried a long way down. */
export async function longSetlist(): Promise<Figure[]> {
  const home = mkdtempSync(join(tmpdir(), 'versaloom-bench-'))
  fillSetlists(home)

  const { window, close } = await openApp({ home, viewport: { width: 820, height: 1180 }, touch: true })
  try {
    await window.getByRole('tab', { name: 'Setlists' }).click()
    await window.getByRole('button', { name: 'First' }).click()
    // One setlist has to be on show before the measurement, which recognises new rows by their
    // difference from those already there.
    await window.getByRole('list', { name: 'Setlist entries' }).getByRole('listitem').first().waitFor()
    const opened = await measureOpening(window)
    const longest: number[] = []
    for (let turn = 0; turn < 5; turn++) {
      const frames = await scriptPerFrame(window, () => carryThrough(window))
      longest.push(frames.at(-1)!)
      // The drag has scrolled the list, so it is put back to the top; the next turn again takes
      // hold of a row near the start.
      await window.evaluate(() => document.querySelector('main [role=list]')!.parentElement!.scrollTo(0, 0))
      await window.waitForTimeout(300)
    }
    return [
      {
        name: 'from the press on a setlist of 500 songs to its rows',
        value: median(opened),
        unit: 'ms',
        comparedTo: `two frames; the slowest took ${Math.max(...opened).toFixed(0)} ms`,
        limit: 2 * frame,
      },
      {
        name: 'script in the longest frame while a song is carried through it',
        value: median(longest),
        unit: 'ms',
        comparedTo: `one frame (${frame.toFixed(1)} ms); of five drags the worst had one of ${Math.max(...longest).toFixed(1)} ms`,
        limit: frame,
      },
    ]
  } finally {
    await close()
    rmSync(home, { recursive: true, maxRetries: 3 })
  }
}

function fillSetlists(home: string): void {
  const songIds = fillLibrary(
    home,
    Array.from({ length: 1000 }, (_, number) => makeSong(number)),
  )
  const library = openLibraryIn(home)
  // First gets songs 0 to 499 and Second 500 to 999, each with positions from 0. As every song is
  // in just one setlist, its id can serve as the id of the entry too.
  for (const [half, id] of ['First', 'Second'].entries()) {
    insertSyncedRow(library, setlists, { id, title: id })
    for (const [position, songId] of songIds.slice(half * 500, half * 500 + 500).entries())
      insertSyncedRow(library, setlistSongs, { id: songId, setlistId: id, songId, position })
  }
  // The library is closed before the app opens the same folder.
  library.close()
}

/** Each time runs until the new rows are laid out. */
const measureOpening = (window: Page) =>
  window.evaluate(async () => {
    // This function runs in the page, so it can use nothing from the module around it.
    const rowOf = (title: string) =>
      [...document.querySelectorAll<HTMLElement>('nav [role=listitem] button')].find((button) =>
        button.textContent!.startsWith(title),
      )!
    const entries = () => document.querySelector('main [role=list] [role=listitem]')
    const times: number[] = []
    for (let turn = 0; turn < 20; turn++) {
      const before = entries()
      const start = performance.now()
      // First is open at the beginning, so turn 0 presses Second, and every later press also
      // changes the setlist.
      rowOf(turn % 2 ? 'First' : 'Second').click()
      // The press has taken effect when the first row is another element than before. Between the
      // looks the page gets time to work; without the pause this loop would block it for good.
      while (!entries() || entries() === before) await new Promise((resolve) => setTimeout(resolve))
      // Asking for the box makes the browser lay out the rows now, so that this work is within the
      // time.
      entries()!.getBoundingClientRect()
      times.push(performance.now() - start)
      // What is left over from one opening shall not slow down the next.
      await new Promise((resolve) => setTimeout(resolve, 200))
    }
    return times
  })

/** Rests on a row, goes to the lower edge, and lets the list scroll by for some seconds. */
async function carryThrough(window: Page): Promise<void> {
  const rows = window.getByRole('list', { name: 'Setlist entries' }).getByRole('listitem')
  const hand = await finger(window)
  const { x, y } = (await rows.nth(2).boundingBox())!
  await hand.press({ x: x + 80, y: y + 20 })
  // The finger stays where it is until the row is being dragged, and only then moves.
  await window.locator('[data-dragged]').waitFor()
  const bar = (await window.getByRole('button', { name: 'Start Setlist' }).boundingBox())!
  // 20 pixels above the button is the lower edge of the list, where it scrolls on by itself while
  // the finger rests for two seconds.
  await hand.moveTo({ x: x + 80, y: bar.y - 20 })
  await window.waitForTimeout(2000)
  // Back up and away from the edge, so that the song is let go over the middle of the list.
  await hand.moveTo({ x: x + 80, y: bar.y - 300 })
  await hand.lift()
  // Waiting for the drop to end keeps its work among the measured frames.
  await window.locator('[data-dragged]').waitFor({ state: 'detached' })
}
