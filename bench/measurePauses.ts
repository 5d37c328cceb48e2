import { median } from './figure.ts'

/** Asks the core again and again, from outside of the window, which has work of its own. */
export async function measurePauses(address: URL, over: AbortSignal) {
  const pauses: number[] = []
  while (!over.aborted) {
    const start = performance.now()
    await (await fetch(address)).arrayBuffer()
    pauses.push(performance.now() - start)
  }
  return { longest: Math.max(...pauses), usual: median(pauses) }
}
