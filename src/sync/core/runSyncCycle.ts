import { encryptedTables } from '../../db/model/encryptedColumns.ts'
import { pullChanges } from './pullChanges.ts'
import { pushChanges } from './pushChanges.ts'
import type { SyncCycle, SyncNeeds } from './syncCycle.ts'

/** What a cycle begins with. The rest it asks the server. */
export type CycleStart = Pick<SyncCycle, 'userId' | 'server' | 'signal' | 'keyring' | 'report'>

/** In milliseconds. What is less comes from the way to the server, and differs each time. */
const smallestOffset = 2000

export interface CycleResult {
  readonly sent: number
  readonly changed: number
  /** None after a success. */
  readonly problems: readonly string[]
}

/** Sends what waits, then fetches what is new. Rejects when it was cut short; the next cycle goes on from there. */
export async function runSyncCycle(needs: SyncNeeds, start: CycleStart): Promise<CycleResult> {
  const asked = needs.clock.now()
  const { now, generation } = await start.server.readNews({})
  const offset = now - Math.round((asked + needs.clock.now()) / 2)
  const cycle: SyncCycle = {
    ...start,
    generation,
    inserted: new Map(),
    clockOffset: Math.abs(offset) < smallestOffset ? 0 : offset,
    skippedTables: start.keyring ? new Set() : encryptedTables(),
  }
  const { sent, problems } = await pushChanges(needs, cycle)
  const pulled = await pullChanges(needs, cycle)
  return { sent, changed: pulled.changed, problems: [...problems, ...pulled.problems] }
}
