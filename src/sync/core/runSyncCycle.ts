import { encryptedTables } from '../../db/model/encryptedColumns.ts'
import { pullChanges } from './pullChanges.ts'
import { pushChanges } from './pushChanges.ts'
import type { SyncCycle, SyncNeeds } from './syncCycle.ts'

/** What a cycle begins with. The rest it asks the server. */
export type CycleStart = Pick<SyncCycle, 'userId' | 'server' | 'signal' | 'keyring' | 'report'>

export interface CycleResult {
  readonly sent: number
  readonly changed: number
  /** None after a success. */
  readonly problems: readonly string[]
}

/** Sends what waits, then fetches what is new. Rejects when it was cut short; the next cycle goes on from there. */
export async function runSyncCycle(needs: SyncNeeds, start: CycleStart): Promise<CycleResult> {
  const { clock } = needs
  const asked = clock.now()
  const { now, generation } = await start.server.readNews({})
  const cycle: SyncCycle = {
    ...start,
    generation,
    inserted: new Map(),
    known: new Map(),
    clockOffset: offsetBetween(now - clock.now(), now - asked),
    skippedTables: start.keyring ? new Set() : encryptedTables(),
  }
  const { sent, problems } = await pushChanges(needs, cycle)
  const pulled = await pullChanges(needs, cycle)
  return { sent, changed: pulled.changed, problems: [...problems, ...pulled.problems] }
}

/** In milliseconds. Clocks that differ by less count as equal. */
const smallestOffset = 2000

/** The answer may have been on its way for long, so it says only between which values the offset lies. */
const offsetBetween = (lowest: number, highest: number): number =>
  lowest <= smallestOffset && highest >= -smallestOffset ? 0 : lowest
