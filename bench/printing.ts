/*
 * Fills a library with 200 songs and one setlist that holds them all, then measures printing in
 * the running app. `measureChanges` flips an option of one song's preview. `measureBook` makes,
 * shows and saves the setlist as a book, while it keeps asking the core for something small to see
 * how long others would wait. It runs once for the first time and three times for the medians. The
 * memory of the core is read before, right after and half a minute later.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { Page } from 'playwright-core'
import { insertSyncedRow } from '../src/db/core/syncedRows.ts'
import { setlistSongs } from '../src/db/model/tables/setlistSongs.ts'
import { setlists } from '../src/db/model/tables/setlists.ts'
import { fillLibrary } from '../tests/fixtures/fillLibrary.ts'
import { makeSong } from '../tests/fixtures/makeSong.ts'
import { openLibraryIn } from '../tests/fixtures/openLibraryIn.ts'
import { type Figure, median } from './figure.ts'
import { megabytesOf } from './megabytesOf.ts'
import { openApp } from './openApp.ts'

/** The preview of one song follows its options, and a book of 200 songs is made while somebody else asks for things. */
export async function printing(): Promise<Figure[]> {
  const home = mkdtempSync(join(tmpdir(), 'versaloom-bench-'))
  const songIds = fillLibrary(
    home,
    Array.from({ length: 200 }, (_, number) => makeSong(number)),
  )
  const library = openLibraryIn(home)
  insertSyncedRow(library, setlists, { id: 'book', title: 'Book' })
  // The row takes the id of its song, which stays unique only because each song is in the setlist
  // once.
  for (const [position, songId] of songIds.entries())
    insertSyncedRow(library, setlistSongs, { id: songId, setlistId: 'book', songId, position })
  library.close()
  writeFileSync(join(home, 'support/preferences.json'), JSON.stringify({ last_song_id: songIds[0] }))

  const { core, window, close } = await openApp({ home, viewport: { width: 1400, height: 900 } })
  try {
    const changes = await measureChanges(window)
    // Read after the preview has been used but before any book, so the growth up to the end is
    // that of the books. The limit for the last figure is built on it.
    const before = megabytesOf(core.pid!)
    const book = await measureBook(window)
    const again = []
    for (let turn = 0; turn < 3; turn++) again.push(await measureBook(window))
    const after = megabytesOf(core.pid!)
    // The last figure reads the memory again while the list below is built, so this wait has to
    // come before it.
    await window.waitForTimeout(30_000)
    return [
      {
        name: 'from a changed option to the changed preview of a song',
        value: median(changes),
        unit: 'ms',
        comparedTo: `the slowest of ${changes.length} (${Math.max(...changes).toFixed(0)} ms)`,
        limit: 50,
      },
      {
        name: 'a book of 200 songs: its first page, the first time',
        value: book.firstPage,
        unit: 'ms',
        comparedTo: `all its pages (${book.allPages.toFixed(0)} ms)`,
        limit: 300,
      },
      {
        name: 'its first page, again',
        value: median(again.map(({ firstPage }) => firstPage)),
        unit: 'ms',
        comparedTo: `all its pages (${median(again.map(({ allPages }) => allPages)).toFixed(0)} ms)`,
        limit: 100,
      },
      {
        name: 'saving it as it is shown',
        value: median(again.map(({ saved }) => saved)),
        unit: 'ms',
        comparedTo: `the first time (${book.saved.toFixed(0)} ms)`,
        limit: 1000,
      },
      {
        name: 'the longest that anybody waited for the core meanwhile',
        value: median(again.map(({ longestWait }) => longestWait)),
        unit: 'ms',
        comparedTo: `the first time (${book.longestWait.toFixed(0)} ms)`,
        limit: 50,
      },
      {
        name: 'memory of the core half a minute after the last of four books',
        value: megabytesOf(core.pid!),
        unit: 'MB',
        comparedTo: `that before the first (${before.toFixed(0)} MB); right after the last it was ${after.toFixed(0)} MB`,
        limit: before + 60,
      },
    ]
  } finally {
    await close()
    rmSync(home, { recursive: true, maxRetries: 3 })
  }
}

async function measureChanges(window: Page): Promise<number[]> {
  await window.getByRole('main').getByRole('heading', { level: 1 }).waitFor()
  await window.keyboard.press('Control+p')
  const dialog = window.getByRole('dialog')
  await dialog.locator('[role=document] svg text').first().waitFor()
  // The switch is clicked 30 times, so it goes on and off in turn. It has to alter the first text
  // of the preview, since that is the only change that is watched.
  const times = await dialog
    .getByRole('switch')
    .first()
    .evaluate(async (title) => {
      const first = () => document.querySelector('[role=document] svg text')?.textContent
      const times: number[] = []
      for (let turn = 0; turn < 30; turn++) {
        const before = first()
        // A turn without a measured time becomes `NaN`. It stays in the list, and `Math.max` then
        // shows it in the figure.
        times.push(
          (await untilPainted(
            () => (title as HTMLElement).click(),
            () => first() !== before,
          )) ?? Number.NaN,
        )
        await new Promise((resolve) => setTimeout(resolve, 100))
      }
      return times
    })
  await dialog.getByRole('button', { name: 'Close' }).click()
  return times
}

/** Opens the setlist as a book, looks at it and saves it. */
async function measureBook(window: Page) {
  await window.getByRole('tab', { name: 'Setlists' }).click()
  await window.getByRole('button', { name: 'Book' }).first().click()
  // The button has to be there before the timing starts, as the script in the page clicks it
  // without waiting.
  await window.getByRole('button', { name: 'Export as songbook' }).waitFor()
  const times = await window.evaluate(async () => {
    const button = (name: string) =>
      [...document.querySelectorAll<HTMLElement>('button')].find(
        ({ ariaLabel, textContent }) => ariaLabel === name || textContent === name,
      )!
    const pages = () => document.querySelectorAll('[role=document] > div').length
    // It asks where, and nobody is here to answer.
    Object.assign(globalThis, { showSaveFilePicker: undefined })
    // Ends the loop below, which asks one question at a time and pauses 5 ms after each answer.
    // The flag has to be set before `asking` is awaited, or the page would wait forever. A wait
    // also includes the time in which the page itself is too busy to take up the answer.
    let isOver = false
    const asking = (async () => {
      let longest = 0
      while (!isOver) {
        const asked = performance.now()
        await callCore('app.about')
        longest = Math.max(longest, performance.now() - asked)
        await new Promise((resolve) => setTimeout(resolve, 5))
      }
      return longest
    })()

    const firstPage = await untilPainted(
      () => button('Export as songbook').click(),
      () => document.querySelector('[role=document] svg text') !== null,
      30_000,
    )
    // Nothing is clicked here: the clock starts when the first page is painted and runs until
    // there are more pages than the 200 songs. The time for all pages is therefore a sum, so 120
    // ms and another 900 ms make 1020 ms.
    const others = await untilPainted(
      () => {},
      () => pages() > 200,
      30_000,
    )
    // Whoever saves has looked at it.
    await new Promise((resolve) => setTimeout(resolve, 2000))
    const saved = await untilPainted(
      () => button('Save PDF').click(),
      () => document.body.textContent.includes('Saved to Book.pdf'),
      30_000,
    )
    isOver = true
    return { firstPage, others, saved, longestWait: await asking }
  })
  await window.getByRole('dialog').getByRole('button', { name: 'Close' }).click()
  // The message has to be gone before the next book. Its text is what ends the timing of a save,
  // and an old one would end it at once.
  await window.getByText('Saved to Book.pdf').waitFor({ state: 'detached' })
  // A step that gave no time arrives as undefined and becomes `NaN`, so the sum for all pages is
  // `NaN` too instead of looking fast.
  const { firstPage = Number.NaN, others = Number.NaN, saved = Number.NaN, longestWait } = times
  return { firstPage, allPages: firstPage + others, saved, longestWait }
}
