/*
 * Starts the local backend in three new folders, twice in each, and reports the median time of the
 * first and of the later starts. The server's log names its process, which is then used to read
 * its memory and to wait for its end. The bare start of Node.js is timed too, as a measure of the
 * machine.
 */
import { spawnSync } from 'node:child_process'
import { mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { setTimeout } from 'node:timers/promises'
import { prepareDatabase } from '../backend/local/preparedDatabase.ts'
import { createNodeBackend } from '../src/platform/node/backend.ts'
import { type Figure, median, timeOf } from './figure.ts'

/** How long somebody waits who presses "Sign in", where no other server is set. */
export async function localServer(): Promise<Figure[]> {
  // As the set-up of the app does it.
  await prepareDatabase()
  const nodeStart = median(
    Array.from({ length: 5 }, () => timeOf(() => spawnSync(process.execPath, ['-e', '']))),
  )
  const comparedTo = `${nodeStart.toFixed(0)} ms for Node.js alone`
  const firstStarts: number[] = []
  const laterStarts: number[] = []
  let memory = 0
  for (let run = 0; run < 3; run++) {
    const folder = mkdtempSync(join(tmpdir(), 'versaloom-bench-'))
    const environment = { ...process.env, VERSALOOM_SERVER_HOME: folder }
    // The order matters: the first turn meets an empty folder, the second what the first has left
    // there.
    for (const starts of [firstStarts, laterStarts]) {
      const backend = createNodeBackend(environment)
      const begun = performance.now()
      await backend.find()
      starts.push(performance.now() - begun)
      // The pattern is tied to the end of the log, so it takes the process named last.
      const server = /process (\d+)\)\s*$/.exec(readFileSync(join(folder, 'server.log'), 'utf8'))![1]!
      memory = Math.max(memory, memoryOf(server))
      backend.close()
      // The next start and the removal of the folder have to wait until the server is gone.
      while (isRunning(server)) await setTimeout(100)
    }
    rmSync(folder, { recursive: true })
  }
  return [
    { name: 'first start', value: median(firstStarts), unit: 'ms', comparedTo, limit: 3000 },
    { name: 'later starts', value: median(laterStarts), unit: 'ms', comparedTo, limit: 2000 },
    {
      name: 'memory after the start',
      value: memory,
      unit: 'MB',
      comparedTo: 'what the app says of it',
      limit: 400,
    },
  ]
}

/**
 * Linux gives the size in kB, so 250,000 becomes 250 MB.
 */
const memoryOf = (process_: string) =>
  Number(/VmRSS:\s+(\d+)/.exec(readFileSync(`/proc/${process_}/status`, 'utf8'))![1]) / 1000

function isRunning(server: string): boolean {
  try {
    // Signal 0 sends nothing; it throws if there is no such process.
    return process.kill(Number(server), 0)
  } catch {
    return false
  }
}
