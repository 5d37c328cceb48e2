import { availableParallelism } from 'node:os'
import type { Piscina } from 'piscina'
import { SlowJobError, type Workers } from '../workers.ts'
import type { JobResult } from './runJob.ts'

/** Of the threads for files from outside. One more is there for all else. */
const mostLimited = Math.max(1, Math.min(4, availableParallelism() - 1))

/**
 * Threads start when work comes and end when there is no more, after so many milliseconds. One stays: whoever types a
 * search would feel its start. After an import each holds some 40 MB.
 */
const usual = { minThreads: 1, maxThreads: mostLimited + 1, idleTimeout: 5000 }

/**
 * A thread at rest never collects what it no longer needs, and after a book that is 200 MB: only its end gives them
 * back, and the system has them some ten seconds later. Until then whoever changes an option finds the fonts open and
 * the other songs finished.
 */
const forLargeJobs: typeof usual = { minThreads: 0, maxThreads: 2, idleTimeout: 12_000 }

/** `close` refuses what still waits. */
export function createNodeWorkers(): Workers & { close(): Promise<void> } {
  const [shared, apart] = [createPool(usual), createPool(forLargeJobs)]
  const turns = createTurns(mostLimited)

  return {
    runApart: (module, input) => apart.run(module, input),
    run: (module, input, limits) => {
      if (!limits) return shared.run(module, input)
      const { longest, cancelled } = limits
      return turns.take(async () => {
        const late = AbortSignal.timeout(longest)
        try {
          return await shared.run(module, input, cancelled ? AbortSignal.any([late, cancelled]) : late)
        } catch (error) {
          throw late.aborted && !cancelled?.aborted ? new SlowJobError() : error
        }
      })
    },
    close: async () => {
      await Promise.all([shared.close(), apart.close()])
    },
  }
}

/** Opens with the first job. */
function createPool(size: typeof usual) {
  let threads: Promise<Piscina> | undefined
  let isClosed = false
  return {
    run: async (module: string, input: unknown, signal?: AbortSignal): Promise<never> => {
      if (isClosed) throw new ClosingError()
      threads ??= openThreads(size)
      const pool = await threads
      const result: JobResult = await pool.run({ module, input }, { signal }).catch((error) => {
        throw isClosed ? new ClosingError() : error
      })
      if ('error' in result) throw Object.assign(result.error, result.facts)
      return result.output as never
    },
    close: async (): Promise<void> => {
      isClosed = true
      await (await threads)?.destroy()
    },
  }
}

async function openThreads(size: typeof usual): Promise<Piscina> {
  const { Piscina } = await import('piscina')
  const pool = new Piscina({ filename: new URL('./runJob.ts', import.meta.url).href, ...size })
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
