import { readAppMeta, writeAppMeta } from '../../db/core/appMeta.ts'
import type { Db } from '../../db/core/db.ts'

// An account's library has a generation, which a repair raises. A device whose library is of an earlier one does not sync
// until it has taken the repaired library over.

/** Nothing when this library has never met the account, or only in an early version. */
export function readGeneration(db: Db, userId: string): number | undefined {
  const stored = Number(readAppMeta(db, `library_generation:${userId}`))
  return Number.isInteger(stored) && stored > 0 ? stored : undefined
}

export const writeGeneration = (db: Db, userId: string, generation: number): void =>
  writeAppMeta(db, `library_generation:${userId}`, String(generation))
