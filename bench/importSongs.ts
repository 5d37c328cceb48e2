import type { ChildProcess } from 'node:child_process'
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { CDPSession } from 'playwright-core'
import { build } from 'vite'
import { insertSongRow } from '../src/db/core/songRows.ts'
import { songDraftFromChordPro } from '../src/song/model/songDraftFromChordPro.ts'
import { makeSong } from '../tests/fixtures/makeSong.ts'
import { openLibraryIn } from '../tests/fixtures/openLibraryIn.ts'
import type { Figure } from './figure.ts'
import { openApp } from './openApp.ts'

const songCount = 10_000

/** A folder of 10,000 songs dropped on the window of a new user, in a real browser with a real core. */
export async function importSongs(): Promise<Figure[]> {
  const home = mkdtempSync(join(tmpdir(), 'versaloom-bench-'))
  const page = join(home, 'page')
  await build({ logLevel: 'error', build: { outDir: page, emptyOutDir: true } })
  const texts = Array.from({ length: songCount }, (_, number) => {
    const { title, artist, chordproText } = makeSong(number)
    return `{title: ${title} ${number}}\n{artist: ${artist}}\n${chordproText}`
  })
  const folder = join(home, 'songs')
  mkdirSync(folder)
  for (const [number, text] of texts.entries()) writeFileSync(join(folder, `${number}.cho`), text)

  const { core, window, close } = await openApp({ home, page, viewport: { width: 1200, height: 800 } })
  await window.getByText('Your library is empty').waitFor()
  const devTools = await window.context().newCDPSession(window)
  const before = { core: coreMegabytes(core), page: await pageMegabytes(devTools) }

  const data = { items: [], files: [folder], dragOperationsMask: 1 }
  for (const type of ['dragEnter', 'dragOver', 'drop'] as const)
    await devTools.send('Input.dispatchDragEvent', { type, x: 300, y: 300, data })
  const start = window.getByRole('dialog').getByRole('button', { name: 'Import' })
  await start.waitFor()
  const longestPause = window.evaluate(measureLongestPause)
  const importing = await secondsOf(async () => {
    await start.click()
    await window.locator(`[aria-setsize="${songCount}"]`).first().waitFor({ timeout: 120_000 })
  })
  await window.evaluate(() => dispatchEvent(new Event('imported')))
  const pause = await longestPause
  const after = { core: coreMegabytes(core), page: await pageMegabytes(devTools) }

  await close()
  const writing = await secondsOf(async () => writeRowsAlone(join(home, 'alone'), texts))
  rmSync(home, { recursive: true, maxRetries: 3 })

  return [
    {
      name: `import ${songCount} files, until the list shows them`,
      value: importing,
      unit: 's',
      comparedTo: `writing the same rows alone (${writing.toFixed(1)} s)`,
      limit: songCount / 1000,
    },
    {
      name: 'longest pause of the core meanwhile',
      value: pause,
      unit: 'ms',
      comparedTo: 'one transaction that writes all songs or none',
    },
    {
      name: 'memory of the core after it',
      value: after.core,
      unit: 'MB',
      comparedTo: `${before.core} MB before`,
    },
    {
      name: 'memory of the page after it',
      value: after.page,
      unit: 'MB',
      comparedTo: `${before.page} MB before`,
    },
  ]
}

/** Asks the core again and again until the import has ended. */
async function measureLongestPause(): Promise<number> {
  let isOver = false
  addEventListener('imported', () => {
    isOver = true
  })
  let longest = 0
  while (!isOver) {
    const start = performance.now()
    await fetch('/files/none')
    longest = Math.max(longest, performance.now() - start)
  }
  return longest
}

function writeRowsAlone(home: string, texts: readonly string[]): void {
  const library = openLibraryIn(home)
  library.db.transaction(() => {
    for (const text of texts)
      insertSongRow(library, { id: library.random.uuid(), ...songDraftFromChordPro(text, '') })
  })
  library.close()
}

async function secondsOf(work: () => Promise<void>): Promise<number> {
  const start = performance.now()
  await work()
  return (performance.now() - start) / 1000
}

const coreMegabytes = ({ pid }: ChildProcess): number =>
  Math.round(Number(/VmRSS:\s+(\d+)/.exec(readFileSync(`/proc/${pid}/status`, 'utf8'))![1]) / 1024)

async function pageMegabytes(devTools: CDPSession): Promise<number> {
  await devTools.send('HeapProfiler.collectGarbage')
  const { usedSize } = await devTools.send('Runtime.getHeapUsage')
  return Math.round(usedSize / 2 ** 20)
}
