const weightOfBatch = 500
const batchesAtOnce = 4

/**
 * Sends files that weigh so much, each batch from one place to before another. It ends when it is cancelled, or when a batch
 * fails: then nothing more is sent, and those under way are not told as progress any more.
 */
export async function sendInBatches(
  weights: readonly number[],
  send: (start: number, end: number) => Promise<void>,
  onProgress: (done: number) => void,
  cancelled: AbortSignal,
): Promise<void> {
  const failing = new AbortController()
  const stopped = AbortSignal.any([cancelled, failing.signal])
  const total = weights.length
  let next = 0
  let done = 0
  const sendOn = async () => {
    while (next < total && !stopped.aborted) {
      const start = next
      let weight = 0
      while (next < total && weight < weightOfBatch) weight += weights[next++]!
      const end = next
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
