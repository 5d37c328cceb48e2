/*
 * Keeps this device's row in the server's `user_devices` table, and reads, removes and watches the
 * rows of an account. A mark in the local database, a pair of device id and user id, remembers for
 * which account the device was registered last. The heartbeat relies on it: with the mark, a row
 * that is gone means removal, and without it the row is simply written. Watching reads the whole
 * list again at each signal of `followTables` instead of applying single changes.
 */
import { signal } from '@preact/signals-core'
import type { SupabaseClient } from '@supabase/supabase-js'
import { readAppMeta, writeAppMeta } from '../../db/core/appMeta.ts'
import type { Db } from '../../db/core/db.ts'
import type { Log } from '../../log/core/log.ts'
import { classifyErrorKind } from '../../log/model/errorKind.ts'
import type { Clock } from '../../platform/clock.ts'
import type { Random } from '../../platform/random.ts'
import type { System } from '../../platform/system.ts'
import { type DeviceRosterEntry, type DeviceRow, parseSyncDeviceRecord } from '../model/deviceRosterEntry.ts'
import { resolveDeviceName } from '../model/resolveDeviceName.ts'
import { followTables } from './followTables.ts'

interface Needs {
  readonly appVersion: string
  readonly db: Db
  readonly clock: Pick<Clock, 'after' | 'now'>
  readonly random: Pick<Random, 'uuid'>
  readonly system: Pick<System, 'platform' | 'deviceName'>
  readonly log: Pick<Log, 'logBasic'>
  readonly client: () => Promise<SupabaseClient>
}

type DeviceRegistrationOutcome = 'ok' | 'deregistered'

/** Belongs to the library: two on one machine are two devices. */
export function getOrCreateDeviceId({ db, random }: Pick<Needs, 'db' | 'random'>): string {
  const stored = readAppMeta(db, 'device_id')
  if (stored) return stored
  const created = random.uuid()
  // Stored before it is returned, so that each later call finds the same id.
  writeAppMeta(db, 'device_id', created)
  return created
}

/** The devices of an account, as the server lists them. */
export function createDevices(needs: Needs) {
  const { appVersion, db, clock, system, log, client } = needs
  const isDeviceRemoved = signal(false)
  // The client is asked for at each request and not kept, so a replaced one is not used any
  // longer.
  const devicesTable = async () => (await client()).from('user_devices')

  const markRegistered = (userId: string | undefined) => {
    // Without a user both values are written as `undefined`, and no device id is made just for
    // that.
    writeAppMeta(db, 'device_roster_registered_id', userId && getOrCreateDeviceId(needs))
    writeAppMeta(db, 'device_roster_registered_user', userId)
  }
  // Where nothing is stored the first comparison may hold, as absent equals absent; the second
  // then fails, because `userId` is a string.
  const isMarkedRegistered = (userId: string) =>
    readAppMeta(db, 'device_roster_registered_id') === readAppMeta(db, 'device_id') &&
    readAppMeta(db, 'device_roster_registered_user') === userId

  const readRoster = async (userId: string): Promise<readonly DeviceRosterEntry[]> => {
    const { data } = await (await devicesTable())
      .select()
      .eq('user_id', userId)
      .order('last_seen_at', { ascending: false })
      .overrideTypes<DeviceRow[], { merge: false }>()
      .throwOnError()
    const thisId = getOrCreateDeviceId(needs)
    return data.map((row) => parseSyncDeviceRecord(row, thisId))
  }

  const register = async (userId: string): Promise<void> => {
    const now = new Date(clock.now()).toISOString()
    // Account and device together are the conflict key, so a repeated call updates the row instead
    // of adding another. A generation that was never stored goes out as 1.
    await (await devicesTable())
      .upsert(
        {
          user_id: userId,
          device_id: getOrCreateDeviceId(needs),
          platform: system.platform,
          device_name: resolveDeviceName(system),
          app_version: appVersion,
          last_seen_at: now,
          updated_at: now,
          acknowledged_generation: Number(readAppMeta(db, `library_generation:${userId}`) ?? 1),
          sync_direction: readAppMeta(db, 'sync_direction') ?? 'bidirectional',
          e2ee_wrap_support: 1,
        },
        { onConflict: 'user_id,device_id' },
      )
      .throwOnError()
    // Only after the server has taken the row. A mark set earlier would outlive a failed request,
    // and the next heartbeat would take the missing row for a removal.
    markRegistered(userId)
    isDeviceRemoved.value = false
  }

  return {
    /** Whether another device has removed this one: then this run syncs no more until it is registered again. */
    isDeviceRemoved,

    /** Says that this device is still in use, unless it was removed. Rejects without an answer of the server. */
    registerDeviceHeartbeat: async (userId: string): Promise<DeviceRegistrationOutcome> => {
      if (isMarkedRegistered(userId)) {
        const { data } = await (await devicesTable())
          .select('device_id')
          .eq('user_id', userId)
          .eq('device_id', getOrCreateDeviceId(needs))
          .throwOnError()
        // Failed requests have been thrown by now, so an empty list is an answer: the row is gone.
        if (data.length === 0) {
          log.logBasic('device_registry', 'deregistered_remotely')
          // The next run registers it again: who still uses it has not left.
          markRegistered(undefined)
          // Set after the mark is cleared, so whoever reacts to the signal finds the device
          // unmarked.
          isDeviceRemoved.value = true
          return 'deregistered'
        }
      }
      await register(userId)
      return 'ok'
    },

    registerThisDevice: register,
    readRoster,

    removeDevice: async (userId: string, deviceId: string): Promise<void> => {
      // The local mark stays, even if the id is this device's own: a marked device learns of its
      // removal at its next heartbeat.
      await (await devicesTable()).delete().eq('user_id', userId).eq('device_id', deviceId).throwOnError()
      log.logBasic('device_registry', 'roster_remove_ok')
    },

    /** She signs out: the device is none of the account's any more. */
    leaveRoster: async (userId: string): Promise<void> => {
      isDeviceRemoved.value = false
      // Cleared before the request: if that fails, a later heartbeat registers anew instead of
      // reporting a removal.
      markRegistered(undefined)
      await (await devicesTable())
        .delete()
        .eq('user_id', userId)
        .eq('device_id', getOrCreateDeviceId(needs))
        .throwOnError()
    },

    /** Calls `show` with the list, and again after each change. Returns how to end that. */
    watchRoster: (userId: string, show: (roster: readonly DeviceRosterEntry[]) => void): (() => void) => {
      let isWatched = true
      let asked = 0
      let shown = 0
      const refresh = async () => {
        const turn = ++asked
        try {
          const roster = await readRoster(userId)
          // Answers may overtake each other.
          if (!isWatched || turn < shown) return
          // If reads 1 and 2 are under way and 2 answers first, `shown` becomes 2 and the late
          // answer 1 is dropped. If 2 fails, 1 is still shown.
          shown = turn
          show(roster)
        } catch (error) {
          log.logBasic('device_registry', 'realtime_refresh_err', { kind: classifyErrorKind(error) })
        }
      }
      // The first list does not wait for the channel. `followTables` calls `refresh` again once
      // that is open, which catches changes made in between.
      void refresh()
      const stop = followTables(
        needs,
        {
          channel: `user_devices_roster_${userId}`,
          tables: ['user_devices'],
          filter: `user_id=eq.${userId}`,
        },
        refresh,
      )
      return () => {
        // Ending the channel does not stop a read that is under way; this flag keeps its answer
        // from `show`.
        isWatched = false
        stop()
      }
    },
  }
}
