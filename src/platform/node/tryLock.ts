import { DatabaseSync } from 'node:sqlite'
import { sqliteCodeOf } from '../sqlite.ts'

const busy = 5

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
    if (sqliteCodeOf(error) === busy) return undefined
    throw error
  }
}
