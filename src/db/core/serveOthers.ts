import type { Clock } from '../../platform/clock.ts'

/** In milliseconds: nobody notices a pause that is shorter than a frame. */
const longestTurn = 10

/** Lets everything that waits for this thread have its turn. */
export const serveOthers = (clock: Pick<Clock, 'after'>): Promise<void> =>
  new Promise((resolve) => void clock.after(0, resolve))

/** Goes through items that take their time, and serves others in between. */
export async function* inTurns<Item>(
  clock: Pick<Clock, 'steady' | 'after'>,
  items: Iterable<Item>,
): AsyncGenerator<Item, void> {
  let start = clock.steady()
  for (const item of items) {
    yield item
    if (clock.steady() - start < longestTurn) continue
    await serveOthers(clock)
    start = clock.steady()
  }
}
