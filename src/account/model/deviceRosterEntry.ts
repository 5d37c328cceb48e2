/*
 * Turns a device's row, in which everything but the id may be null, into the entry that a device
 * list works with. Gaps are filled here, so readers of an entry only have to expect null in the
 * name.
 */
import { type SyncDirection, syncDirectionOf } from './syncDirection.ts'

/** A device that syncs the account. */
export interface DeviceRosterEntry {
  readonly deviceId: string
  readonly platform: string
  readonly deviceName: string | null
  readonly appVersion: string
  /** In milliseconds since 1970. */
  readonly lastSeen: number
  readonly acknowledgedGeneration: number
  readonly syncDirection: SyncDirection
  /** The one that shows the list. */
  readonly isThis: boolean
}

export interface DeviceRow {
  readonly device_id: string
  readonly platform: string | null
  readonly device_name: string | null
  readonly app_version: string | null
  readonly last_seen_at: string | null
  readonly acknowledged_generation: number | null
  readonly sync_direction: string | null
}

/**
 * A missing or unreadable time parses to NaN and becomes 0. A generation of 2.7 becomes 2, a
 * missing one 1, and an unknown direction counts as bidirectional.
 */
export const parseSyncDeviceRecord = (row: DeviceRow, thisDeviceId: string): DeviceRosterEntry => ({
  deviceId: row.device_id,
  platform: row.platform ?? 'unknown',
  deviceName: row.device_name,
  appVersion: row.app_version ?? '',
  lastSeen: Date.parse(row.last_seen_at ?? '') || 0,
  acknowledgedGeneration: Math.trunc(row.acknowledged_generation ?? 1),
  syncDirection: syncDirectionOf(row.sync_direction) ?? 'bidirectional',
  isThis: row.device_id === thisDeviceId,
})
