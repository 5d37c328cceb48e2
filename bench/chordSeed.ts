/*
 * Times how long a new library takes to get its chords and how long the event loop stands still
 * meanwhile. The module plays two parts: on the main thread it starts workers from its own file,
 * one after another, and inside a worker the last line runs one round and posts the result.
 * Medians over the rounds become the figures.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { monitorEventLoopDelay } from 'node:perf_hooks'
import { setTimeout as wait } from 'node:timers/promises'
import { isMainThread, parentPort, Worker } from 'node:worker_threads'
import { createChordSeed } from '../src/chords/core/chordSeed.ts'
import { openLibraryIn } from '../tests/fixtures/openLibraryIn.ts'
import { type Figure, median } from './figure.ts'

const rounds = 7

type Round = { readonly total: number; readonly longestBlock: number; readonly fingerings: number }

/** Each round has a thread of its own: a first start runs code that nothing has warmed up yet. */
export async function chordSeed(): Promise<Figure[]> {
  const measured: Round[] = []
  for (let round = 0; round < rounds; round++) measured.push(await measureInThread())
  const comparedTo = `the aim; ${measured[0]!.fingerings} fingerings, cold code, median of ${rounds}`
  return [
    {
      name: 'Fill the chords of a new library',
      value: median(measured.map(({ total }) => total)),
      unit: 'ms',
      comparedTo,
      limit: 300,
    },
    {
      name: 'Longest wait of a page meanwhile',
      value: median(measured.map(({ longestBlock }) => longestBlock)),
      unit: 'ms',
      comparedTo,
      limit: 50,
    },
  ]
}

function measureInThread(): Promise<Round> {
  return new Promise((resolve, reject) => {
    // An uncaught error in the worker rejects the promise and so ends the whole benchmark.
    new Worker(new URL(import.meta.url)).once('message', resolve).once('error', reject)
  })
}

async function seedNewLibrary(): Promise<Round> {
  const home = mkdtempSync(join(tmpdir(), 'chord-seed-'))
  const library = openLibraryIn(home)
  const fail = (_: string, message: string) => {
    throw new Error(message)
  }
  const log = { logEvent: fail, logBasic: () => {}, logAdvanced: () => {} }
  const delays = monitorEventLoopDelay({ resolution: 1 })
  delays.enable()
  await wait(20)
  // Forgets the delays of starting up, so that max speaks only of the filling.
  delays.reset()

  const start = performance.now()
  await createChordSeed({ ...library, log }).ensureChordSeed()
  const total = performance.now() - start

  // A block is recorded when the timer next fires, so one at the very end needs this wait to be
  // seen.
  await wait(5)
  delays.disable()
  const { fingerings } = library.db.get<{ fingerings: number }>(
    'SELECT count(*) AS fingerings FROM chord_fingerings',
  )!
  library.close()
  rmSync(home, { recursive: true })
  // The histogram counts in nanoseconds: 40,000,000 becomes 40 ms.
  return { total, longestBlock: delays.max / 1e6, fingerings }
}

if (!isMainThread) parentPort!.postMessage(await seedNewLibrary())
