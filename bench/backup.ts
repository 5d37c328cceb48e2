/*
 * Measures one library size after another: a first core backs up a filled home, a second restores
 * the file into a new folder, and a third opens that folder to ask for the songs. measure wraps
 * these three steps and yields both the duration and the longest pause of the event loop.
 * Durations are shown beside a plain copy of the same home, pauses are held against those of an
 * idle core. Each core is closed before the next one opens.
 */
import { closeSync, copyFileSync, cpSync, fsyncSync, mkdtempSync, openSync, rmSync, statSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { monitorEventLoopDelay } from 'node:perf_hooks'
import { setTimeout } from 'node:timers/promises'
import { once } from '../src/bridge/page/once.ts'
import { noFilter } from '../src/library/model/songFilter.ts'
import { openCoreIn } from '../tests/fixtures/openCoreIn.ts'
import { fillWholeLibrary } from '../tests/fixtures/wholeLibrary.ts'
import { type Figure, timeOf } from './figure.ts'

/**
 * SONGS takes other sizes, separated by single spaces: 500 2000 gives two rounds.
 */
const sizes = (process.env.SONGS ?? '10000 50000').split(' ').map(Number)
const everything = { keepDeletedSongs: true, includeAudio: true, restorePreferences: true }

/** A library with sheets goes into a file and comes back on another device, whose window shows it at once. */
export async function backup(): Promise<Figure[]> {
  const figures: Figure[] = []
  for (const songs of sizes) figures.push(...(await measureBackup(songs)))
  return figures
}

async function measureBackup(songs: number): Promise<Figure[]> {
  const folder = mkdtempSync(join(tmpdir(), 'versaloom-bench-'))
  const home = join(folder, 'home')
  fillWholeLibrary(home, songs)
  // The same bytes, as safe on the disk.
  const copying = timeOf(() => {
    cpSync(home, join(folder, 'copy'), { recursive: true })
    // A copy may still wait in the system's cache; fsync makes the time include the database's way
    // to the disk.
    const database = openSync(join(folder, 'copy/documents/vellario.db'), 'r+')
    fsyncSync(database)
    closeSync(database)
  })

  const file = join(folder, 'library.vlbk')
  const from = openCoreIn(home)
  // A new library is put in order first.
  await setTimeout(3000 + songs / 5)
  // Whatever else the machine does keeps a core waiting, too.
  const idle = await measure(() => setTimeout(3000))
  let address = ''
  const backingUp = await measure(async () => {
    address = (await from.offered.backup.writeBackupArchive(everything))!.address
  })
  // locate belongs to the core that wrote the archive, so the file is taken out before that core
  // closes.
  copyFileSync(from.locate(address), file)
  await from.close()

  const to = openCoreIn(join(folder, 'other'))
  const body = to.send(file)
  const restoring = await measure(async () => {
    await to.offered.backup.open(body)
    await to.offered.backup.restoreBackupArchive(everything)
  })
  // The same folder is opened again below, so the second core has to reach its restart and close
  // first.
  await to.restarts
  await to.close()

  const restored = openCoreIn(join(folder, 'other'))
  const showing = await measure(() => showSongs(restored.offered))
  await restored.close()
  const megabytes = (path: string) => (statSync(path).size / 2 ** 20).toFixed(0)
  const sizes = `${megabytes(join(home, 'documents/vellario.db'))} MB of songs, ${megabytes(file)} MB as a backup`
  rmSync(folder, { recursive: true, maxRetries: 3 })

  const count = `${songs.toLocaleString('en')} songs`
  const comparedTo = `copying the same bytes (${(copying / 1000).toFixed(2)} s; ${sizes})`
  const whileIdle = `that of an idle core (${idle.pause.toFixed(0)} ms)`
  // Three times the idle pause, but at least 50 ms: an idle pause of 10 ms allows 50, one of 20 ms
  // allows 60.
  const limit = Math.max(50, 3 * idle.pause)
  return [
    { name: `backup of ${count}`, value: backingUp.seconds, unit: 's', comparedTo },
    { name: `restore of ${count}`, value: restoring.seconds, unit: 's', comparedTo },
    {
      name: 'longest pause of the core during a backup',
      value: backingUp.pause,
      unit: 'ms',
      limit,
      comparedTo: whileIdle,
    },
    {
      name: 'longest pause of the core during a restore',
      value: restoring.pause,
      unit: 'ms',
      limit,
      comparedTo: whileIdle,
    },
    {
      name: 'longest pause of the core while a window asks for all that was restored',
      value: showing.pause,
      unit: 'ms',
      limit,
      comparedTo: whileIdle,
    },
  ]
}

/** What the window asks for first. */
async function showSongs({ library, sortOrders }: ReturnType<typeof openCoreIn>['offered']): Promise<void> {
  const query = { ...noFilter, sort: sortOrders.library.sortOrder.peek() }
  // Lets the 5 ms timer of measure tick before the questions go out, so that a pause they cause
  // has a beginning to be measured from.
  await setTimeout(10)
  await Promise.all([
    once(library.songRows, (rows) => rows !== undefined),
    once(library.songList.of(query), (places) => places !== undefined),
  ])
}

async function measure(work: () => Promise<void>) {
  const delay = monitorEventLoopDelay({ resolution: 5 })
  delay.enable()
  const start = performance.now()
  await work()
  const seconds = (performance.now() - start) / 1000
  delay.disable()
  // The histogram counts in nanoseconds: a max of 12,000,000 becomes a pause of 12 ms.
  return { seconds, pause: delay.max / 1e6 }
}
