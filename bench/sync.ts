/*
 * Takes a library of 10,000 songs through a first push, a pull to a second device, a repair there
 * and a catch-up on the first device. `measure` wraps each step and yields its time, its longest
 * pause and its number of requests. Afterwards a bare Supabase client reads and inserts the same
 * rows, and `compare` divides the times of the devices by those. The steps build on each other, so
 * their order matters.
 */
import { randomUUID } from 'node:crypto'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { createClient, type SupabaseClient } from '@supabase/supabase-js'
import { prepareDatabase } from '../backend/local/preparedDatabase.ts'
import { createNodeBackend } from '../src/platform/node/backend.ts'
import type { CareOutcome, RepairQuestion } from '../src/sync/model/libraryCare.ts'
import { fillLibrary } from '../tests/fixtures/fillLibrary.ts'
import { makeSong } from '../tests/fixtures/makeSong.ts'
import { openCoreIn } from '../tests/fixtures/openCoreIn.ts'
import { countRequests } from './countRequests.ts'
import type { Figure } from './figure.ts'

const songCount = 10_000
const [email, password] = ['ann@example.org', 'correct horse battery']

/** How long a large library takes to the server and to the next device, and what a musician notices of it. */
export async function sync(): Promise<Figure[]> {
  await prepareDatabase()
  const folder = mkdtempSync(join(tmpdir(), 'versaloom-sync-'))
  // This has to be set before the backend is created from `process.env`, so that the server's data
  // lands in the temporary folder.
  process.env.VERSALOOM_SERVER_HOME = join(folder, 'server')
  const backend = createNodeBackend(process.env)
  const requests = countRequests()
  try {
    const first = join(folder, 'first')
    fillLibrary(
      first,
      Array.from({ length: songCount }, (_, number) => makeSong(number)),
    )
    const push = await startDevice(first, 'signUp')
    // The first sync has just ended and nothing has changed since, so this counts what a sync
    // costs without news.
    const idle = await measure(push.sync.syncNow)
    const pull = await startDevice(join(folder, 'second'), 'signInWithPassword')
    const question = (await pull.sync.prepareRepair()) as RepairQuestion
    const repair = await measure(() => done(pull.sync.repairLibrary(question)))
    // The first device syncs once after the repair, outside the measurement, before its catch-up
    // is timed.
    await push.sync.syncNow()
    const catchUp = await measure(() => done(push.sync.catchUp()))
    await push.close()
    await pull.close()

    const { url, publicKey, fetch } = await backend.find()
    // The client uses the `fetch` that the backend hands out and keeps no session, so nothing of
    // it outlasts the run.
    const client = createClient(url, publicKey, { global: { fetch }, auth: { persistSession: false } })
    await client.auth.signInWithPassword({ email, password })
    const read = await measure(() => readAll(client))
    // The insert needs the rows of the read and doubles the songs on the server, so it comes last.
    const copy = await measure(() => insertAll(client, read.result))
    await client.auth.signOut()

    const pauses = { unit: 'ms', comparedTo: 'one turn of the thread that serves all windows', limit: 50 }
    return [
      compare('First push of 10,000 songs', push.first.time, copy.time),
      { name: 'Longest pause meanwhile', value: push.first.longestTurn, ...pauses },
      compare('First pull of 10,000 songs', pull.first.time, read.time),
      { name: 'Longest pause meanwhile', value: pull.first.longestTurn, ...pauses },
      compare('Repair with the library of one device', repair.time, read.time),
      { name: 'Longest pause meanwhile', value: repair.longestTurn, ...pauses },
      compare('Taking the repaired library over', catchUp.time, read.time),
      { name: 'Longest pause meanwhile', value: catchUp.longestTurn, ...pauses },
      {
        name: 'A sync without news',
        value: idle.requests,
        unit: 'requests',
        comparedTo: `${push.first.requests} of the first push`,
        limit: 5,
      },
    ]
  } finally {
    // This also runs when a step fails, so that the backend, the request counter and the folder
    // don't outlive the benchmark.
    backend.close()
    requests.release()
    rmSync(folder, { recursive: true, force: true })
  }

  /** Signs in, and waits for the first sync. */
  async function startDevice(home: string, how: 'signUp' | 'signInWithPassword') {
    // The account is the same for both devices: the first signs up, the second signs in to it and
    // so pulls what the first has pushed.
    const core = openCoreIn(home)
    const { account, sync } = core.offered
    await account[how](email, password)
    const first = await measure(async () => {
      const failure = await sync.syncNow()
      // `syncNow` reports a failure as its result instead of throwing. Without this check a failed
      // sync would pass for a very fast one.
      if (failure) throw new Error(`The sync failed: ${failure}`)
    })
    return { first, sync, close: core.close }
  }

  /**
   * Other work on the machine must not count as a pause, so turns are measured by the time that the thread worked. A
   * turn that ends when the timer is due counts with those of the millisecond before.
   */
  async function measure<Result>(work: () => Promise<Result>) {
    // The request counter is shared by the whole benchmark, so the difference belongs to this work
    // only as long as measurements don't overlap.
    const [start, before] = [performance.now(), requests.count()]
    let longestTurn = 0
    let isOver = false
    let used = process.threadCpuUsage()
    const turn = () => {
      const { user, system } = process.threadCpuUsage()
      // CPU times come in microseconds. If the thread worked 30,000 µs since the last reading, the
      // turn counts as 30 ms, below the limit of 50, however long the clock on the wall ran.
      longestTurn = Math.max(longestTurn, (user + system - used.user - used.system) / 1000)
      used = { user, system }
      // The timer renews itself until the work is over. Without the flag it would run on and keep
      // the process alive.
      if (!isOver) setTimeout(turn, 1)
    }
    setTimeout(turn, 1)
    const result = await work()
    isOver = true
    return { result, longestTurn, time: performance.now() - start, requests: requests.count() - before }
  }
}

/**
 * Turns a failure in the outcome into an error, so that a repair or catch-up that failed never
 * yields a time.
 */
async function done(work: Promise<CareOutcome>): Promise<void> {
  const { failure } = await work
  if (failure) throw new Error(`It failed: ${failure}`)
}

/** Songs are closed and opened on the way, which the bare client does not do. */
const compare = (name: string, time: number, bare: number): Figure => ({
  name,
  value: time / bare,
  unit: 'times',
  comparedTo: `the same rows through the bare client (${(time / 1000).toFixed(1)} s to ${(bare / 1000).toFixed(1)} s)`,
  limit: 3,
})

async function readAll(client: SupabaseClient): Promise<readonly Record<string, unknown>[]> {
  const rows: Record<string, unknown>[] = []
  for (;;) {
    // Without a fixed order, rows could appear on two pages or on none.
    const page = client.from('songs').select('*').order('id')
    // Both ends of the range are included, so 0 to 999 are 1,000 rows. With exactly 10,000 songs,
    // ten full pages come first and an empty eleventh ends the loop.
    const { data } = await page.range(rows.length, rows.length + 999).throwOnError()
    rows.push(...data)
    if (data.length < 1000) return rows
  }
}

async function insertAll(client: SupabaseClient, rows: readonly Record<string, unknown>[]): Promise<void> {
  // Each copy gets a new id, since the originals are still in the table. The two columns about the
  // sync are left out of the insert.
  const copies = rows.map(({ sync_rev: _, field_updated_at: __, ...row }) => ({ ...row, id: randomUUID() }))
  // The batches go one after another: 10,000 rows make 100 requests.
  for (let start = 0; start < copies.length; start += 100)
    await client
      .from('songs')
      .insert(copies.slice(start, start + 100))
      .throwOnError()
}
