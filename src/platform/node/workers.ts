import { availableParallelism } from 'node:os'
import type { Piscina } from 'piscina'
import { SlowJobError, type Workers } from '../workers.ts'
import type { JobResult } from './runJob.ts'

/** Of the threads for files from outside. One more is there for all else. */
const mostLimited = Math.max(1, Math.min(4, availableParallelism() - 1))

// Milliseconds. After an import each thread holds some 40 MB.
const longestRest = 5000

/**
 * Threads start when work comes and end when there is no more. One stays: whoever types a search would feel its start.
 * `close` refuses what still waits.
 */
export function createNodeWorkers(): Workers & { close(): Promise<void> } {
  let threads: Promise<Piscina> | undefined
  let isClosed = false
  const turns = createTurns(mostLimited)

  const run = async (module: string, input: unknown, signal?: AbortSignal): Promise<never> => {
    if (isClosed) throw new ClosingError()
    threads ??= openThreads()
    const pool = await threads
    const result: JobResult = await pool.run({ module, input }, { signal }).catch((error) => {
      throw isClosed ? new ClosingError() : error
    })
    if ('error' in result) throw Object.assign(result.error, result.facts)
    return result.output as never
  }

  return {
    run: (module, input, limits) => {
      if (!limits) return run(module, input)
      const { longest, cancelled } = limits
      return turns.take(async () => {
        const late = AbortSignal.timeout(longest)
        try {
          return await run(module, input, cancelled ? AbortSignal.any([late, cancelled]) : late)
        } catch (error) {
          throw late.aborted && !cancelled?.aborted ? new SlowJobError() : error
        }
      })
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
    maxThreads: mostLimited + 1,
    idleTimeout: longestRest,
  })
  // A thread can end while it waits, through something that a job left behind. The next job gets a new one.
  pool.on('error', () => {})
  return pool
}

/** So many run at once, the others in their order. The time of a job begins with its turn. */
function createTurns(most: number) {
  const waiting: (() => void)[] = []
  let running = 0
  return {
    take: async <Result>(work: () => Promise<Result>): Promise<Result> => {
      if (running === most) await new Promise<void>((resolve) => waiting.push(resolve))
      else running++
      try {
        return await work()
      } finally {
        const next = waiting.shift()
        if (next) next()
        else running--
      }
    },
  }
}

class ClosingError extends Error {
  override name = 'ClosingError'
  override message = 'The app is closing'
}
