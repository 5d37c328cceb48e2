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
  for (const [position, songId] of songIds.entries())
    insertSyncedRow(library, setlistSongs, { id: songId, setlistId: 'book', songId, position })
  library.close()
  writeFileSync(join(home, 'support/preferences.json'), JSON.stringify({ last_song_id: songIds[0] }))

  const { window, close } = await openApp({ home, viewport: { width: 1400, height: 900 } })
  try {
    const changes = await measureChanges(window)
    const books = []
    for (let turn = 0; turn < 5; turn++) books.push(await measureBook(window))
    return [
      {
        name: 'from a changed option to the changed preview of a song',
        value: median(changes),
        unit: 'ms',
        comparedTo: `the slowest of ${changes.length} (${Math.max(...changes).toFixed(0)} ms)`,
        limit: 50,
      },
      {
        name: 'a book of 200 songs, until it can be printed',
        value: median(books.map(({ seconds }) => seconds)),
        unit: 's',
        comparedTo: `the first, which opens the fonts (${books[0]!.seconds.toFixed(1)} s)`,
        limit: 3,
      },
      {
        name: 'its size',
        value: books[0]!.megabytes,
        unit: 'MB',
        comparedTo: '1 MB, which any mail takes',
        limit: 1,
      },
      {
        name: 'the longest that anybody waited for the core meanwhile',
        value: median(books.map(({ longestWait }) => longestWait)),
        unit: 'ms',
        comparedTo: '50 ms, which nobody notices',
        limit: 50,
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
  const times = await dialog
    .getByRole('switch')
    .first()
    .evaluate(async (title) => {
      const first = () => document.querySelector('[role=document] svg text')?.textContent
      const times: number[] = []
      for (let turn = 0; turn < 30; turn++) {
        const before = first()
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

const measureBook = (window: Page) =>
  window.evaluate(async () => {
    const start = performance.now()
    let isMade = false
    const making = callCore('print.printBook', 'book', '{}').then((answer) => {
      isMade = true
      return { answer: JSON.parse(String(answer)), seconds: (performance.now() - start) / 1000 }
    })
    let longestWait = 0
    while (!isMade) {
      const asked = performance.now()
      await callCore('app.about')
      longestWait = Math.max(longestWait, performance.now() - asked)
      await new Promise((resolve) => setTimeout(resolve, 5))
    }
    const { answer, seconds } = await making
    const file = await (await fetch(answer.result)).blob()
    return { seconds, longestWait, megabytes: file.size / 1e6 }
  })
