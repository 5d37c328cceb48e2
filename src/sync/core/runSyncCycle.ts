import { readAppMeta } from '../../db/core/appMeta.ts'
import type { Db } from '../../db/core/db.ts'
import { beginCycle, type CycleStart } from './beginCycle.ts'
import { closeAnew } from './closeAnew.ts'
import { readGeneration, writeGeneration } from './libraryGeneration.ts'
import { fetchNewBands } from './pullBand.ts'
import { pullChanges } from './pullChanges.ts'
import { pushChanges } from './pushChanges.ts'
import { resetLocalChanges } from './resetLocalChanges.ts'
import type { SyncNeeds } from './syncCycle.ts'

export interface CycleResult {
  readonly sent: number
  readonly changed: number
  /** Changes of a device that only receives, which are as on the server again. */
  readonly reset: number
  /** What kept it from success, other than the way to the server. */
  readonly failure: 'refused' | 'repaired' | null
  /** In words for the log. */
  readonly problems: readonly string[]
}

/** Which ways are open. "resets" is for a device that only receives: the server's state takes the place of its changes. */
export interface CycleWays {
  readonly sends: boolean
  readonly receives: boolean
  readonly resets: boolean
}

const bothWays: CycleWays = { sends: true, receives: true, resets: false }

/** Sends what waits, then fetches what is new. Rejects when it was cut short; the next cycle goes on from there. */
export async function runSyncCycle(
  needs: SyncNeeds,
  start: CycleStart,
  { sends, receives, resets }: CycleWays = bothWays,
): Promise<CycleResult> {
  const cycle = await beginCycle(needs, start)
  // Another device has made its library that of the account: nothing of this one may mix with it.
  if (!followsGeneration(needs.db, cycle.userId, cycle.generation)) {
    const problems = [`library generation ${cycle.generation}`]
    return { sent: 0, changed: 0, reset: 0, failure: 'repaired', problems }
  }

  const problems: string[] = []
  let [sent, changed] = [0, 0]
  const reset = resets ? await resetLocalChanges(needs, cycle) : 0
  if (sends) {
    const pushed = await pushChanges(needs, cycle)
    const closed = await closeAnew(needs, cycle)
    problems.push(...pushed.problems, ...closed)
    sent = pushed.sent
  }
  if (receives) {
    const pulled = await pullChanges(needs, cycle)
    problems.push(...pulled.problems)
    changed = pulled.changed + (await fetchNewBands(needs, cycle))
  }
  return { sent, changed, reset, failure: problems.length ? 'refused' : null, problems }
}

/**
 * A library that has never met the account holds nothing from before a repair, and one that was restored holds it on
 * purpose: both take the generation over.
 */
function followsGeneration(db: Db, userId: string, generation: number): boolean {
  const known = readGeneration(db, userId)
  const isRestored = readAppMeta(db, 'post_restore_purge_skip') !== undefined
  const hasMet = known !== undefined || hasCursor(db, userId)
  if (generation > (known ?? 1) && hasMet && !isRestored) return false
  if (known !== generation) writeGeneration(db, userId, generation)
  return true
}

const hasCursor = (db: Db, userId: string): boolean =>
  db.get("SELECT 1 FROM app_meta WHERE key GLOB 'cursor*:user:' || ? || ':*' AND value <> ''", userId) !==
  undefined
