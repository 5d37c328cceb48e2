import { availableParallelism } from 'node:os'
import type { Piscina } from 'piscina'
import type { Workers } from '../workers.ts'
import type { JobResult } from './runJob.ts'

const mostThreads = Math.max(1, Math.min(4, availableParallelism() - 1))

// Milliseconds. After an import each thread holds some 40 MB.
const longestRest = 5000

/**
 * Threads start when work comes and end when there is no more. One stays: whoever types a search would feel its start.
 * `close` refuses what still waits.
 */
export function createNodeWorkers(): Workers & { close(): Promise<void> } {
  let threads: Promise<Piscina> | undefined
  let isClosed = false

  return {
    run: async (module, input) => {
      if (isClosed) throw new ClosingError()
      threads ??= openThreads()
      const pool = await threads
      const result: JobResult = await pool.run({ module, input }).catch((error) => {
        throw isClosed ? new ClosingError() : error
      })
      if ('error' in result) throw Object.assign(result.error, result.facts)
      return result.output as never
    },
    close: async () => {
      isClosed = true
      await (await threads)?.destroy()
    },
  }
}

async function openThreads(): Promise<Piscina> {
  const { Piscina } = await import('piscina')
  const pool = new Piscina({
    filename: new URL('./runJob.ts', import.meta.url).href,
    minThreads: 1,
    maxThreads: mostThreads,
    idleTimeout: longestRest,
  })
  // A thread can end while it waits, through something that a job left behind. The next job gets a new one.
  pool.on('error', () => {})
  return pool
}

class ClosingError extends Error {
  override name = 'ClosingError'
  override message = 'The app is closing'
}
