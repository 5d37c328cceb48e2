import { availableParallelism } from 'node:os'
import { Worker } from 'node:worker_threads'
import type { Workers } from '../workers.ts'

interface Job {
  readonly module: string
  readonly input: unknown
  readonly resolve: (output: never) => void
  readonly reject: (error: unknown) => void
}

const mostThreads = Math.max(1, Math.min(4, availableParallelism() - 1))

/** Threads start when work comes and stay for the next job; `close` ends them and refuses what still waits. */
export function createNodeWorkers(): Workers & { close(): Promise<void> } {
  const idle: Worker[] = []
  const busy = new Map<Worker, Job>()
  const waiting: Job[] = []

  const startThread = (): Worker => {
    const worker = new Worker(new URL('./workerThread.ts', import.meta.url))
    worker.unref()
    worker.on('message', ({ output, error }: { output?: unknown; error?: unknown }) => {
      const job = busy.get(worker)
      busy.delete(worker)
      idle.push(worker)
      if (error === undefined) job?.resolve(output as never)
      else job?.reject(error)
      next()
    })
    worker.on('error', (error) => {
      const job = busy.get(worker)
      busy.delete(worker)
      job?.reject(error)
      next()
    })
    return worker
  }

  const next = () => {
    while (waiting.length && (idle.length || busy.size < mostThreads)) {
      const job = waiting.shift()!
      const worker = idle.pop() ?? startThread()
      busy.set(worker, job)
      worker.postMessage({ module: job.module, input: job.input })
    }
  }

  return {
    run: (module, input) =>
      new Promise((resolve, reject) => {
        waiting.push({ module, input, resolve, reject })
        next()
      }),
    close: async () => {
      for (const job of [...waiting.splice(0), ...busy.values()]) job.reject(new Error('The app is closing'))
      await Promise.all([...idle, ...busy.keys()].map((worker) => worker.terminate()))
    },
  }
}
