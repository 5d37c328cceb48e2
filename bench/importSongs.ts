/*
 * Drops folders of generated ChordPro files on the app and measures the import: its duration, the
 * pauses of the core meanwhile, and the memory of core and page. Each size gets its own home,
 * which is removed before the next size begins. After the import the app is started a second time
 * on the same home, so that the memory it keeps can be set beside that of a fresh start. Last, the
 * same songs are written straight to a library, as the measure for the duration.
 */
import type { ChildProcess } from 'node:child_process'
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { CDPSession } from 'playwright-core'
import { insertSongRow } from '../src/db/core/songRows.ts'
import { songDraftFromChordPro } from '../src/song/model/songDraftFromChordPro.ts'
import { makeSong } from '../tests/fixtures/makeSong.ts'
import { openLibraryIn } from '../tests/fixtures/openLibraryIn.ts'
import type { Figure } from './figure.ts'
import { measurePauses } from './measurePauses.ts'
import { openApp } from './openApp.ts'

/**
 * The SONGS variable replaces the sizes, as numbers with one space between them: '1000 5000' gives
 * two runs.
 */
const sizes = (process.env.SONGS ?? '1000 10000 50000').split(' ').map(Number)

// Milliseconds.
const untilSettled = 10_000

/** Folders of songs dropped on the window of a new user, in a real browser with a real core. */
export async function importSongs(): Promise<Figure[]> {
  const folder = mkdtempSync(join(tmpdir(), 'versaloom-bench-'))
  const figures: Figure[] = []
  for (const songs of sizes) figures.push(...(await importFolder(join(folder, String(songs)), songs)))
  rmSync(folder, { recursive: true, maxRetries: 3 })
  return figures
}

async function importFolder(home: string, songs: number): Promise<Figure[]> {
  const texts = Array.from({ length: songs }, (_, number) => {
    const { title, artist, chordproText } = makeSong(number)
    return `{title: ${title} ${number}}\n{artist: ${artist}}\n${chordproText}`
  })
  const folder = join(home, 'songs')
  mkdirSync(folder, { recursive: true })
  for (const [number, text] of texts.entries()) writeFileSync(join(folder, `${number}.cho`), text)

  const viewport = { width: 1200, height: 800 }
  const { core, window, close } = await openApp({ home, viewport })
  await window.getByText('Your library is empty').waitFor()
  const devTools = await window.context().newCDPSession(window)
  const before = { core: coreMegabytes(core), page: await pageMegabytes(devTools) }

  const data = { items: [], files: [folder], dragOperationsMask: 1 }
  for (const type of ['dragEnter', 'dragOver', 'drop'] as const)
    await devTools.send('Input.dispatchDragEvent', { type, x: 300, y: 300, data })
  const start = window.getByRole('dialog').getByRole('button', { name: 'Import' })
  await start.waitFor()
  const over = new AbortController()
  // Is not awaited here: it has to run beside the import, until over.abort() ends it.
  const pauses = measurePauses(new URL('/files/none', window.url()), over.signal)
  const importing = await secondsOf(async () => {
    await start.click()
    await window.getByText('Imported ').waitFor({ timeout: 300_000 })
  })
  over.abort()
  const { longest, usual } = await pauses
  const after = { core: coreMegabytes(core), page: await pageMegabytes(devTools) }

  await window.waitForTimeout(untilSettled)
  const settled = coreMegabytes(core)
  await close()

  // The memory of this second start is read after the same wait as above, so that the limit of 50
  // MB more compares like with like.
  const again = await openApp({ home, viewport })
  await again.window.getByRole('listitem').first().waitFor()
  await again.window.waitForTimeout(untilSettled)
  const restarted = coreMegabytes(again.core)
  await again.close()

  // Runs with both apps closed, so that nothing of them competes with the bare writing.
  const writing = await secondsOf(async () => writeRowsAlone(join(home, 'alone'), texts))
  rmSync(home, { recursive: true, maxRetries: 3 })

  // The import may take a second for each thousand songs, but at least two are allowed: 1000 songs
  // have 2 s, 50000 have 50 s.
  const files = `${songs.toLocaleString('en')} files`
  return [
    {
      name: `import ${files}`,
      value: importing,
      unit: 's',
      comparedTo: `writing the same rows alone (${writing.toFixed(1)} s)`,
      limit: Math.max(2, songs / 1000),
    },
    {
      name: `longest pause of the core while it imports ${files}`,
      value: longest,
      unit: 'ms',
      comparedTo: `its usual answer meanwhile (${usual.toFixed(1)} ms)`,
      limit: 50,
    },
    {
      name: `memory of the core after ${files}`,
      value: after.core,
      unit: 'MB',
      comparedTo: `${before.core} MB before`,
    },
    {
      name: `the same ${untilSettled / 1000} seconds later`,
      value: settled,
      unit: 'MB',
      comparedTo: `${restarted} MB as long after a restart`,
      limit: restarted + 50,
    },
    {
      name: `memory of the page after ${files}`,
      value: after.page,
      unit: 'MB',
      comparedTo: `${before.page} MB before`,
    },
  ]
}

function writeRowsAlone(home: string, texts: readonly string[]): void {
  const library = openLibraryIn(home)
  // One transaction for all rows: with a commit for each, the comparison would mostly tell of the
  // commits.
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

/**
 * VmRSS is the resident memory in kB, so 204800 gives 200. It comes from /proc, which ties this to
 * Linux, and the process has to be still alive.
 */
const coreMegabytes = ({ pid }: ChildProcess): number =>
  Math.round(Number(/VmRSS:\s+(\d+)/.exec(readFileSync(`/proc/${pid}/status`, 'utf8'))![1]) / 1024)

async function pageMegabytes(devTools: CDPSession): Promise<number> {
  // Without a collection first, objects that nothing refers to any more would count too.
  await devTools.send('HeapProfiler.collectGarbage')
  const { usedSize } = await devTools.send('Runtime.getHeapUsage')
  return Math.round(usedSize / 2 ** 20)
}
