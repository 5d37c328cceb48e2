import type { Db } from './db.ts'

/**
 * Whether a long write lies in the library only in part, and may be taken back. Nothing of it must reach others, and
 * nobody else may change its rows. The answer holds only inside the transaction that asks.
 */
export const hasUnfinishedWrite = (db: Db): boolean =>
  db.get("SELECT 1 FROM sqlite_schema WHERE name = 'unfinished_write'") !== undefined
