/*
 * Starts worker threads and carries messages to and from them. Each one is kept in a map with the
 * function that ends it, so that closing the app can end them together.
 */
import { once } from 'node:events'
import { setTimeout } from 'node:timers/promises'
import { Worker } from 'node:worker_threads'
import type { Threads } from '../threads.ts'

/** In milliseconds. Whoever closes the app must not wait for work that hangs. */
const longestEnd = 1000

export function createNodeThreads(): Threads & { close(): Promise<void> } {
  const ending = new Map<Worker, () => Promise<void>>()
  return {
    open: (module, hear, broke) => {
      let isEnding = false
      const worker = new Worker(new URL('./runThread.ts', import.meta.url), { workerData: module })
      worker.on('message', hear)
      // `once` rejects if the worker emits an error first; caught, that counts as an end too.
      const exit = once(worker, 'exit').catch(() => {})
      const end = async (): Promise<void> => {
        isEnding = true
        worker.postMessage({ type: 'close' })
        await Promise.race([exit, setTimeout(longestEnd, undefined, { ref: false })])
        await worker.terminate()
      }
      ending.set(worker, end)
      // Only an end that nobody asked for is reported through `broke`.
      void exit.then(() => {
        ending.delete(worker)
        if (!isEnding) broke()
      })
      return {
        send: (message) => worker.postMessage({ type: 'message', message }),
        close: () => void end(),
      }
    },
    close: async () => {
      await Promise.all(ending.values().map((end) => end()))
    },
  }
}
