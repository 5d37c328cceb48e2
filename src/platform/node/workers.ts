import { availableParallelism } from 'node:os'
import { Worker } from 'node:worker_threads'
import type { Workers } from '../workers.ts'

interface Job {
  readonly module: string
  readonly input: unknown
  readonly resolve: (output: never) => void
  readonly reject: (error: unknown) => void
}

/** What a thread answers. Of an error only its class would be copied: its name and code travel beside it. */
export type JobAnswer = { readonly output: unknown } | { readonly error: Error; readonly facts: object }

const mostThreads = Math.max(1, Math.min(4, availableParallelism() - 1))

/** Threads start when work comes and stay for the next job; `close` ends them and refuses what still waits. */
export function createNodeWorkers(): Workers & { close(): Promise<void> } {
  const idle: Worker[] = []
  const busy = new Map<Worker, Job>()
  const waiting: Job[] = []
  let isClosed = false

  const startThread = (): Worker => {
    const worker = new Worker(new URL('./workerThread.ts', import.meta.url))
    worker.unref()
    worker.on('message', (answer: JobAnswer) => {
      const job = busy.get(worker)
      busy.delete(worker)
      idle.push(worker)
      if ('output' in answer) job?.resolve(answer.output as never)
      else job?.reject(Object.assign(answer.error, answer.facts))
      next()
    })
    // A thread can end while it works and, through something that a job left behind, while it waits.
    const retire = (reason: unknown) => {
      const job = busy.get(worker)
      busy.delete(worker)
      if (idle.includes(worker)) idle.splice(idle.indexOf(worker), 1)
      worker.removeAllListeners('message')
      job?.reject(reason)
      next()
    }
    worker.on('error', retire)
    worker.on('exit', () => retire(new Error('The thread ended before its job')))
    return worker
  }

  const next = () => {
    while (waiting.length && (idle.length || busy.size < mostThreads)) {
      const job = waiting.shift()!
      const worker = idle.pop() ?? startThread()
      try {
        worker.postMessage({ module: job.module, input: job.input })
        busy.set(worker, job)
      } catch (error) {
        idle.push(worker)
        job.reject(error)
      }
    }
  }

  return {
    run: (module, input) =>
      new Promise((resolve, reject) => {
        if (isClosed) throw new ClosingError()
        waiting.push({ module, input, resolve, reject })
        next()
      }),
    close: async () => {
      isClosed = true
      for (const job of [...waiting.splice(0), ...busy.values()]) job.reject(new ClosingError())
      await Promise.all([...idle, ...busy.keys()].map((worker) => worker.terminate()))
    },
  }
}

class ClosingError extends Error {
  override name = 'ClosingError'
  override message = 'The app is closing'
}
