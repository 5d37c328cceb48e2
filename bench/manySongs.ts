/*
 * Changes all songs of a large library at once, four times in different ways, and measures how
 * long each change takes and how long the core keeps others waiting meanwhile. The library is
 * filled before the app starts. For each change the core is first polled at rest, then again while
 * the button is pressed and until the app's message appears. Each change thus gives two figures,
 * its duration and the longest pause.
 */
import { rmSync } from 'node:fs'
import { mkdtemp } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { Page } from 'playwright-core'
import { insertSongRow } from '../src/db/core/songRows.ts'
import { insertSyncedRow } from '../src/db/core/syncedRows.ts'
import { displayLayouts } from '../src/db/model/tables/displayLayouts.ts'
import { makeSong } from '../tests/fixtures/makeSong.ts'
import { openLibraryIn } from '../tests/fixtures/openLibraryIn.ts'
import type { Figure } from './figure.ts'
import { measurePauses } from './measurePauses.ts'
import { openApp } from './openApp.ts'

/**
 * SONGS sets another size, for example to try a smaller library; the wait after the start grows
 * with it, 5 s for 10,000 songs.
 */
const songCount = Number(process.env.SONGS ?? 10_000)

/** All songs of a large library are ticked and tidied, while the core is asked for something else. */
export async function manySongs(): Promise<Figure[]> {
  const home = await mkdtemp(join(tmpdir(), 'versaloom-bench-'))
  fill(home)

  const { window, close } = await openApp({ home, viewport: { width: 820, height: 1180 } })
  const press = (name: string) => window.getByRole('button', { name, exact: true }).first().click()
  await window.getByRole('listitem').first().waitFor()
  // Until then the start puts things in order.
  await window.waitForTimeout(songCount / 2)
  const tick = async () => {
    await press('Select multiple songs')
    await press('Select all')
  }
  const undo = () => press('Undo')

  const figures: Figure[] = []
  const measure = async (name: string, work: () => Promise<unknown>, done: RegExp) =>
    figures.push(...(await measureChange(window, name, work, done)))

  // The songs are ticked once, and the tag, the rating, the layout and the archiving all use this
  // selection.
  await tick()
  await press('Tags')
  const field = window.getByPlaceholder('Add tag…')
  await field.fill('Live')
  // The name is typed before the clock starts, so only the Enter is timed. Each change waits for a
  // wording of its own, so a message left from the one before cannot end it early.
  await measure('tag', () => field.press('Enter'), /“Live” added to/)
  await window.keyboard.press('Escape')
  await press('Set rating')
  await measure('rate', () => window.getByRole('menuitem').nth(1).click(), /songs rated/)
  await press('Apply layout')
  await measure('dress', () => window.getByRole('menuitem', { name: 'Stage' }).click(), /applied to/)
  await measure('archive', () => press('Archive'), /songs archived/)
  await undo()

  await close()
  rmSync(home, { recursive: true, maxRetries: 3 })
  return figures
}

/** What the machine itself adds to every pause, when others use it too. */
async function measureRest(window: Page): Promise<number> {
  const over = new AbortController()
  const pauses = measurePauses(new URL('/files/none', window.url()), over.signal)
  await window.waitForTimeout(2000)
  // The polling looks at the signal only between two requests, so the last one is still finished
  // and counted.
  over.abort()
  return (await pauses).longest
}

async function measureChange(window: Page, name: string, work: () => Promise<unknown>, done: RegExp) {
  // Measured anew before each change, because the load of the machine may vary. A rest of 12 ms
  // allows a pause of 62 ms.
  const rest = await measureRest(window)
  const over = new AbortController()
  // Not awaited here: the polling has to run alongside the change, and its result is fetched after
  // the signal has ended it.
  const pauses = measurePauses(new URL('/files/none', window.url()), over.signal)
  const start = performance.now()
  await work()
  // The clock stops when the message can be seen, so the time includes the work of the window as
  // well as that of the core.
  await window.getByText(done).first().waitFor({ timeout: 120_000 })
  const seconds = (performance.now() - start) / 1000
  over.abort()
  const { longest } = await pauses
  const songs = `${songCount.toLocaleString('en')} songs`
  return [
    { name: `${name} ${songs}`, value: seconds, unit: 's', comparedTo: 'the press of the button', limit: 5 },
    {
      name: `longest pause of the core meanwhile`,
      value: longest,
      unit: 'ms',
      comparedTo: `the longest while it rests (${rest.toFixed(1)} ms)`,
      limit: 50 + rest,
    },
  ]
}

function fill(home: string): void {
  const library = openLibraryIn(home)
  // All rows go in within one transaction, which spares a commit for each of the songs.
  library.db.transaction(() => {
    for (let number = 0; number < songCount; number++)
      insertSongRow(library, { id: library.random.uuid(), ...makeSong(number) })
    // The benchmark later picks this layout from the menu by its name, so the two have to match.
    insertSyncedRow(library, displayLayouts, { id: 'stage', name: 'Stage', settingsJson: '{"scale":1.5}' })
  })
  // Closed here, as the app opens the same library next.
  library.close()
}
