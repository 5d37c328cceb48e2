import { truncateSync } from 'node:fs'
import { DatabaseSync } from 'node:sqlite'
import { sqliteCodeOf } from '../sqlite.ts'

const busy = 5
const damaged = [11, 26]

/**
 * Returns nothing while another process has the lock. SQLite takes it because Node.js itself offers none that a killed
 * process gives back. Hold on to it until the end: a connection that nobody holds is collected, and its lock with it.
 */
export function tryLock(path: string): { close(): void } | undefined {
  const lock = new DatabaseSync(path)
  try {
    // A journal in memory, because a full disk must not keep anything from opening.
    lock.exec('PRAGMA journal_mode = MEMORY; BEGIN EXCLUSIVE')
    return lock
  } catch (error) {
    lock.close()
    const code = sqliteCodeOf(error) ?? 0
    if (code === busy) return undefined
    if (!damaged.includes(code)) throw error
    // It holds nothing. Emptied and not replaced, it stays the one that another process may have locked by now.
    truncateSync(path)
    return tryLock(path)
  }
}
