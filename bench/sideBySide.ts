import { availableParallelism } from 'node:os'

/** Works on so many at once that the machine is left some room. */
export async function sideBySide<Item, Result>(
  items: readonly Item[],
  work: (item: Item) => Promise<Result>,
): Promise<Result[]> {
  const results: Result[] = []
  const left = items.entries()
  const workOn = async () => {
    for (const [index, item] of left) results[index] = await work(item)
  }
  const lanes = Math.max(1, Math.min(3, availableParallelism() >> 1))
  await Promise.all(Array.from({ length: lanes }, workOn))
  return results
}
