import { hasUnfinishedWrite } from '../../db/core/hasUnfinishedWrite.ts'
import type { SyncCycle, SyncNeeds } from './syncCycle.ts'

const pause = 50

/**
 * Runs a transaction as soon as no long write is under way: a change of many songs lies in the songs before its entry
 * lies in the outbox, and may still be taken back.
 */
export async function whenWhole<Result>(
  { db, clock }: Pick<SyncNeeds, 'db' | 'clock'>,
  { signal }: Pick<SyncCycle, 'signal'>,
  work: () => Result,
): Promise<Result> {
  for (;;) {
    signal.throwIfAborted()
    if (!hasUnfinishedWrite(db)) return db.transaction(work)
    await new Promise<void>((resolve) => void clock.after(pause, resolve))
  }
}
