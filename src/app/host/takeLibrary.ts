import { DatabaseSync } from 'node:sqlite'
import type { AppFolder } from '../../platform/files.ts'

/**
 * Makes this process the only core of the library, until it ends, however it ends. Answers `undefined` when another
 * one is. SQLite takes the lock because Node.js itself offers none that a killed process gives back.
 */
export function takeLibrary(support: AppFolder): DatabaseSync | undefined {
  const lock = new DatabaseSync(support.locate('running.lock'))
  try {
    lock.exec('BEGIN EXCLUSIVE')
    return lock
  } catch {
    lock.close()
    return undefined
  }
}
