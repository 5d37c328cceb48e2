/*
 * Builds a small page with Vite, fills a database with 10,000 songs and serves both to a real
 * browser through the app's own server. The page can reach what is in offered: an echo, the live
 * rows, and a rename that writes to the same table and so comes back as a changed row. The timing
 * happens inside the page, in the functions of measures; this side calls them one after another
 * and takes medians. Database, file and server have to stand before the page opens, and are closed
 * before the home is removed.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { build } from 'vite'
import { enterAddress } from '../src/app/host/access.ts'
import { joinSocket } from '../src/app/host/joinSocket.ts'
import { startServer } from '../src/app/host/server.ts'
import { openPageLink } from '../src/bridge/core/pageLink.ts'
import { createTransfers } from '../src/bridge/core/transfers.ts'
import { createDb } from '../src/db/core/db.ts'
import { openPlatform } from '../src/platform/node/platform.ts'
import { launchBrowser } from '../tests/launchBrowser.ts'
import type { Measures } from './bridgePage/main.ts'
import { type Figure, median } from './figure.ts'

/**
 * Exists only in the page: functions given to evaluate run there, and this declaration lets them
 * be type-checked here.
 */
declare const measures: Measures

interface Row {
  readonly id: string
  readonly title: string
  readonly artist: string
}

/** The road between page and core, with 10,000 songs in a real browser. */
export async function bridge(): Promise<Figure[]> {
  const home = mkdtempSync(join(tmpdir(), 'versaloom-bench-'))
  const page = join(home, 'page')
  const root = join(import.meta.dirname, 'bridgePage')
  await build({ root, configFile: false, logLevel: 'error', build: { outDir: page, emptyOutDir: true } })

  const platform = openPlatform(home)
  const connection = platform.sqlite.open(join(home, 'songs.db'))
  connection.exec(
    'PRAGMA journal_mode = WAL; CREATE TABLE songs (id TEXT PRIMARY KEY, title TEXT, artist TEXT)',
  )
  const db = createDb(connection, console.error)
  db.transaction(() => {
    for (let index = 0; index < 10_000; index++)
      db.write(
        { songs: 'any' },
        'INSERT INTO songs VALUES (?, ?, ?)',
        `song-${index}`,
        `Title ${index}`,
        `Artist ${index % 500}`,
      )
  })
  const offered = {
    echo: (value: unknown) => value,
    songs: db.liveRows<Row>({
      table: 'songs',
      select: 'SELECT id, title, artist FROM songs',
    }),
    rename: (id: string, title: string) =>
      db.write({ songs: [id] }, 'UPDATE songs SET title = ? WHERE id = ?', title, id),
  }
  const transfers = createTransfers({ ...platform, folder: platform.files.support })
  const server = await startServer({
    page,
    support: platform.files.support,
    transfers,
    onPage: (socket) =>
      joinSocket(socket, (send) =>
        openPageLink({ offered, send, toFront: () => {}, reportFailure: console.error }),
      ),
    reportFailure: console.error,
    port: 0,
    mustHavePort: false,
    earlier: undefined,
  })
  const file = join(home, 'songs.json')
  // Written before any rename, so the file holds the same rows as the first list.
  writeFileSync(file, JSON.stringify(db.all('SELECT * FROM songs ORDER BY title')))

  const browser = await launchBrowser()
  const window = await browser.newPage()
  await window.goto(enterAddress(server.run.name, server.port, server.newTicket()))
  // The page's script sets measures as its last act; an earlier call would find nothing.
  await window.waitForFunction(() => 'measures' in globalThis)
  // Waits for each run before the next, so that they do not disturb each other, and a single slow
  // run hardly moves the median.
  const repeat = async (times: number, measure: () => Promise<number>) => {
    const values: number[] = []
    for (let index = 0; index < times; index++) values.push(await measure())
    return median(values)
  }
  const address = transfers.offer({ location: file, type: 'application/json' })
  const call = await repeat(200, () => window.evaluate(() => measures.call()))
  const request = await repeat(200, () => window.evaluate(() => measures.request()))
  // A first arrival happens once per page, so it is measured alone and before the repeats.
  const firstList = await window.evaluate(() => measures.list())
  const list = await repeat(9, () => window.evaluate(() => measures.list()))
  const listAsFile = await repeat(9, () =>
    window.evaluate((address) => measures.listAsFile(address), address),
  )
  // The lists of the measurements before are let go of after a moment.
  await window.waitForTimeout(4000)
  let renamed = 0
  // The id is built first and raises renamed, the title then uses it: song-77 becomes Renamed 1,
  // song-154 becomes Renamed 2, and so on to song-1540. Each title is new, so the page cannot take
  // an older change for the awaited one.
  const rename = await repeat(20, () =>
    window.evaluate(
      ([id, title]) => measures.rename(id!, title!),
      [`song-${++renamed * 77}`, `Renamed ${renamed}`],
    ),
  )
  await browser.close()
  await server.close()
  connection.close()
  await platform.close()
  rmSync(home, { recursive: true })

  const ms = (value: number) => `${value.toFixed(2)} ms`
  // Two of the values are ratios: a call of 0.5 ms against a request of 1 ms gives 0.5 times.
  return [
    {
      name: 'a call and its answer',
      value: call / request,
      unit: 'times',
      comparedTo: `an HTTP request (${ms(call)} to ${ms(request)})`,
    },
    {
      name: 'first arrival of 10,000 rows',
      value: firstList,
      unit: 'ms',
      comparedTo: `the same rows fetched as a file (${ms(listAsFile)})`,
      limit: 66,
    },
    {
      name: 'arrival of 10,000 rows, again',
      value: list / listAsFile,
      unit: 'times',
      comparedTo: `the same rows fetched as a file (${ms(list)} to ${ms(listAsFile)})`,
    },
    {
      name: 'from a write to the changed row in the page',
      value: rename,
      unit: 'ms',
      comparedTo: `a call and its answer (${ms(call)})`,
      limit: 37,
    },
  ]
}
