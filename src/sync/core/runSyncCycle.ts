import { readAppMeta, writeAppMeta } from '../../db/core/appMeta.ts'
import type { Db } from '../../db/core/db.ts'
import { encryptedTables } from '../../db/model/encryptedColumns.ts'
import { pullChanges } from './pullChanges.ts'
import { pushChanges } from './pushChanges.ts'
import type { SyncCycle, SyncNeeds } from './syncCycle.ts'

/** What a cycle begins with. The rest it asks the server. */
export type CycleStart = Pick<SyncCycle, 'userId' | 'server' | 'signal' | 'keyring' | 'report'>

export interface CycleResult {
  readonly sent: number
  readonly changed: number
  /** What kept it from success, other than the way to the server. */
  readonly failure: 'refused' | 'repaired' | null
  /** In words for the log. */
  readonly problems: readonly string[]
}

/** Sends what waits, then fetches what is new. Rejects when it was cut short; the next cycle goes on from there. */
export async function runSyncCycle(needs: SyncNeeds, start: CycleStart): Promise<CycleResult> {
  const { clock, db } = needs
  const { server, userId, keyring } = start
  const asked = clock.now()
  const { now, generation } = await server.readNews({})
  const cycle: SyncCycle = {
    ...start,
    generation,
    inserted: new Map(),
    known: new Map(),
    clockOffset: offsetBetween(now - clock.now(), now - asked),
    skippedTables: keyring ? new Set() : encryptedTables(),
  }
  // Another device has made its library that of the account: nothing of this one may mix with it.
  if (!followsGeneration(db, userId, generation))
    return { sent: 0, changed: 0, failure: 'repaired', problems: [`library generation ${generation}`] }

  const pushed = await pushChanges(needs, cycle)
  const pulled = await pullChanges(needs, cycle)
  const problems = [...pushed.problems, ...pulled.problems]
  return { sent: pushed.sent, changed: pulled.changed, failure: problems.length ? 'refused' : null, problems }
}

/** A library that has never met the account, and has nothing of its own, takes what is there. */
function followsGeneration(db: Db, userId: string, generation: number): boolean {
  const known = readAppMeta(db, `library_generation:${userId}`)
  const hasOwn = () =>
    db.get(
      'SELECT 1 FROM songs WHERE deleted_at IS NULL UNION ALL SELECT 1 FROM sync_change_logs LIMIT 1',
    ) !== undefined
  if (generation > Number(known ?? 1) && (known !== undefined || hasOwn())) return false
  if (Number(known) !== generation) writeAppMeta(db, `library_generation:${userId}`, String(generation))
  return true
}

/** In milliseconds. Clocks that differ by less count as equal. */
const smallestOffset = 2000

/** The answer may have been on its way for long, so it says only between which values the offset lies. */
const offsetBetween = (lowest: number, highest: number): number =>
  lowest <= smallestOffset && highest >= -smallestOffset ? 0 : lowest
