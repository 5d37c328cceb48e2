import { serveOthers } from '../../db/core/serveOthers.ts'
import type { SyncCycle, SyncNeeds } from './syncCycle.ts'
import { whenWhole } from './whenWhole.ts'

// Milliseconds. With its commit and the lists that follow, a turn stays far below what anybody notices.
const longestTurn = 5

/**
 * Writes what came from the server, in transactions so short that musicians don't notice. `begin` runs first in each of
 * them: what it finds out holds until the commit. What is written before an abort stays.
 */
export async function writeInTurns<Item, Facts>(
  needs: Pick<SyncNeeds, 'db' | 'clock'>,
  cycle: Pick<SyncCycle, 'signal'>,
  items: readonly Item[],
  {
    begin,
    write,
    end,
  }: {
    readonly begin: () => Facts
    readonly write: (item: Item, facts: Facts) => void
    /** Belongs to the same transaction, with the last item that it wrote. */
    readonly end: (last: Item, facts: Facts) => void
  },
): Promise<void> {
  const { clock } = needs
  for (let next = 0; next < items.length; ) {
    next = await whenWhole(needs, cycle, () => {
      const facts = begin()
      const until = clock.steady() + longestTurn
      let last = next
      do write(items[last++]!, facts)
      while (last < items.length && clock.steady() < until)
      end(items[last - 1]!, facts)
      return last
    })
    await serveOthers(clock)
  }
}
