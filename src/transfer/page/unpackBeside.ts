/*
 * Gives each archive a worker of its own and turns that worker's first message or error into the
 * result.
 */
import type { Unpacked } from '../model/unpackArchive.ts'

/** Unpacks on another thread: a large archive must not stop the window. */
export async function unpackBeside(archive: Blob): Promise<Unpacked> {
  const worker = new Worker(new URL('./unpackWorker.ts', import.meta.url), { type: 'module' })
  try {
    const { promise, resolve, reject } = Promise.withResolvers<Unpacked>()
    worker.onmessage = ({ data }) => resolve(data)
    worker.onerror = ({ message }) => reject(new Error(message || 'The archive could not be unpacked'))
    const bytes = await archive.arrayBuffer()
    // Transfers the buffer instead of copying it; `bytes` is empty here afterwards.
    worker.postMessage(bytes, [bytes])
    return await promise
  } finally {
    worker.terminate()
  }
}
