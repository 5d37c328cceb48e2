import type { Db } from '../../db/core/db.ts'
import type { Clock, Release } from '../../platform/clock.ts'
import { newestEntry } from './serverTimes.ts'

const pause = 2000

/**
 * Calls back once nothing new has been written for two seconds: edits reach the other devices soon, but not with a sync
 * for each keystroke. What is sent meanwhile changes nothing, unless nothing is left.
 */
export function watchLocalWrites(
  { db, clock }: { readonly db: Db; readonly clock: Pick<Clock, 'after'> },
  onPause: () => void,
): Release {
  let newest = 0
  let stopWaiting: Release = () => {}
  const look = () => {
    const before = newest
    newest = newestEntry(db)
    const isWaiting = db.get('SELECT 1 FROM sync_change_logs WHERE synced_at IS NULL LIMIT 1') !== undefined
    if (isWaiting && newest === before) return
    stopWaiting()
    if (isWaiting) stopWaiting = clock.after(pause, onPause)
  }
  const stopLooking = db.onChange('sync_change_logs', look)
  // The last run may have left something.
  look()
  return () => {
    stopLooking()
    stopWaiting()
  }
}
