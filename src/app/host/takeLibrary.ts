import { DatabaseSync } from 'node:sqlite'
import type { AppFolder } from '../../platform/files.ts'
import { sqliteCodeOf } from '../../platform/sqlite.ts'

const busy = 5

/**
 * Makes this process the only core of the library, until it ends, however it ends. Answers `undefined` when another
 * one is. SQLite takes the lock because Node.js itself offers none that a killed process gives back. Hold on to the
 * answer until the end: a connection that nobody holds is collected, and its lock with it.
 */
export function takeLibrary(support: AppFolder): DatabaseSync | undefined {
  const lock = new DatabaseSync(support.locate('running.lock'))
  try {
    // A journal in memory, because a full disk must not keep the songs from opening.
    lock.exec('PRAGMA journal_mode = MEMORY; BEGIN EXCLUSIVE')
    return lock
  } catch (error) {
    lock.close()
    if (sqliteCodeOf(error) === busy) return undefined
    throw error
  }
}
