/*
 * Keeps the sync interval and the time of the last success as signals, filled once from the stored
 * metadata; each change is stored first and then shown in the signal, so whoever reacts to it
 * finds the stored value in place.
 */
import { signal } from '@preact/signals-core'
import { readAppMeta, writeAppMeta } from '../../db/core/appMeta.ts'
import type { Db } from '../../db/core/db.ts'
import { minutesOfSyncInterval, type SyncInterval, syncIntervalFromMinutes } from '../model/syncInterval.ts'

/** How this library is synced, and when it was last. */
export function createSyncSettings({ db }: { readonly db: Db }) {
  const interval = signal(syncIntervalFromMinutes(Number(readAppMeta(db, 'sync_interval') ?? 0)))
  // A missing or unreadable time parses to NaN, which becomes null here.
  const lastSuccessAt = signal(Date.parse(readAppMeta(db, 'sync_last_success_at') ?? '') || null)
  return {
    interval,
    lastSuccessAt,

    changeInterval: (next: SyncInterval): void => {
      writeAppMeta(db, 'sync_interval', String(minutesOfSyncInterval(next)))
      interval.value = next
    },
    noteSuccess: (time: number): void => {
      writeAppMeta(db, 'sync_last_success_at', new Date(time).toISOString())
      lastSuccessAt.value = time
    },
  }
}

export type SyncSettings = ReturnType<typeof createSyncSettings>
