const filesOfBatch = 500
const batchesAtOnce = 4

/**
 * Sends so many files, each batch from one place to before another. It ends when it is cancelled, or when a batch
 * fails: then nothing more is sent, and those under way are not told as progress any more.
 */
export async function sendInBatches(
  total: number,
  send: (start: number, end: number) => Promise<void>,
  onProgress: (done: number) => void,
  cancelled: AbortSignal,
): Promise<void> {
  const failing = new AbortController()
  const stopped = AbortSignal.any([cancelled, failing.signal])
  let next = 0
  let done = 0
  const sendOn = async () => {
    while (next < total && !stopped.aborted) {
      const start = next
      const end = Math.min(start + filesOfBatch, total)
      next = end
      await send(start, end)
      done += end - start
      if (!stopped.aborted) onProgress(done)
    }
  }
  try {
    await Promise.all(Array.from({ length: batchesAtOnce }, sendOn))
  } catch (error) {
    failing.abort()
    throw error
  }
}
