import { readAppMeta, writeAppMeta } from '../../db/core/appMeta.ts'
import { writeGeneration } from './libraryGeneration.ts'
import type { SyncCycle, SyncNeeds } from './syncCycle.ts'

/** A repair of this device that has sent all its rows, and waits for the generation above the one in which it began. */
export interface OwnRepair {
  readonly id: string
  readonly from: number
  readonly safetyCopy: string
}

/**
 * Ends the repair of this device, also when the answer got lost: no device follows itself. Returns the repair when the
 * library of the account is this one now.
 */
export async function finishRaise(
  { db, log }: Pick<SyncNeeds, 'db' | 'log'>,
  { userId, server }: Pick<SyncCycle, 'userId' | 'server'>,
): Promise<OwnRepair | undefined> {
  const key = `library_repair:${userId}` as const
  const waiting = readAppMeta(db, key)
  if (!waiting) return undefined
  const repair = JSON.parse(waiting) as OwnRepair
  const generation = await server.raiseGeneration(repair.from, repair.id)
  db.transaction(() => {
    if (generation !== undefined) writeGeneration(db, userId, generation)
    writeAppMeta(db, key, undefined)
  })
  log.logEvent('library_repair', 'library_generation_bumped', undefined, {
    generation: generation ?? 'overtaken',
  })
  return generation === undefined ? undefined : repair
}
