/**
 * For a file that is written whole with each change: one write runs at a time, and the next takes along all that changed
 * meanwhile. Each call resolves when what it saw is on the disk.
 */
export function saveInTurn(save: () => Promise<void>): () => Promise<void> {
  let running: Promise<void> = Promise.resolve()
  let next: Promise<void> | undefined
  return () => {
    next ??= running
      .catch(() => {})
      .then(() => {
        next = undefined
        running = save()
        return running
      })
    return next
  }
}
