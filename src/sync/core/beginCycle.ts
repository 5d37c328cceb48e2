import { encryptedTables } from '../../db/model/encryptedColumns.ts'
import { finishRaise } from './finishRaise.ts'
import type { SyncCycle, SyncNeeds } from './syncCycle.ts'

/** What a cycle begins with. The rest it asks the server. */
export type CycleStart = Pick<SyncCycle, 'userId' | 'server' | 'signal' | 'keyring' | 'report'>

export async function beginCycle(needs: SyncNeeds, start: CycleStart): Promise<SyncCycle> {
  const { clock } = needs
  const { server, keyring } = start
  const ownRepair = await finishRaise(needs, start)
  const asked = clock.now()
  const { now, generation } = await server.readNews({})
  return {
    ...start,
    generation,
    ...(ownRepair && { ownRepair }),
    inserted: new Map(),
    known: new Map(),
    clockOffset: offsetBetween(now - clock.now(), now - asked),
    skippedTables: keyring ? new Set() : encryptedTables(),
  }
}

/** In milliseconds. Clocks that differ by less count as equal. */
const smallestOffset = 2000

/** The answer may have been on its way for long, so it says only between which values the offset lies. */
const offsetBetween = (lowest: number, highest: number): number =>
  lowest <= smallestOffset && highest >= -smallestOffset ? 0 : lowest
