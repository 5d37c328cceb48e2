/*
 * Keeps a setting under an id that follows from user and key alone. A write derives the id, builds
 * the row and its log entry from it, and lets `writeRowWithChangeLog` store both in one
 * transaction. Reads look for key and owner and pass over deleted rows.
 */
import { sha1 } from '@noble/hashes/legacy.js'
import { bytesToHex, concatBytes, hexToBytes } from '@noble/hashes/utils.js'
import { toServerRow } from '../model/serverRow.ts'
import { userSettings } from '../model/tables/userSettings.ts'
import { unixSeconds } from '../model/unixSeconds.ts'
import type { Db } from './db.ts'
import { readRow } from './readRows.ts'
import { upsertRow } from './writeRows.ts'
import { type SyncedWriteNeeds, writeRowWithChangeLog } from './writeRowWithChangeLog.ts'

/** With another one, each device would make rows of its own for what is one setting. */
const namespace = hexToBytes('c8ec382e876242fa972271a1a17b23b7')

/** The same on every device of the user: a name-based UUID (version 5). */
export function userSettingRowId(userId: string, key: string): string {
  const name = new TextEncoder().encode(`${userId}:${key}`)
  const bytes = sha1(concatBytes(namespace, name)).slice(0, 16)
  // The upper four bits carry the version: 0xab becomes 0x0b, then 0x5b.
  bytes[6] = (bytes[6]! & 0x0f) | 0x50
  // The upper two bits carry the variant: 0xff becomes 0x3f, then 0xbf.
  bytes[8] = (bytes[8]! & 0x3f) | 0x80
  return bytesToHex(bytes).replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-')
}

export function readUserSetting(db: Db, userId: string, key: string): string | undefined {
  const row = readRow(db, userSettings, 'WHERE key = ? AND owner_id = ? AND deleted_at IS NULL', key, userId)
  return row?.value ?? undefined
}

export function upsertUserSettingRow(
  needs: SyncedWriteNeeds,
  userId: string,
  key: string,
  value: string,
): void {
  const id = userSettingRowId(userId, key)
  const now = unixSeconds(needs.clock)
  // The explicit `null` is written by the upsert too, and so revives a setting that was deleted.
  const row = { id, key, value, ownerId: userId, deletedAt: null }
  const entry = {
    table: 'user_settings',
    recordId: id,
    operation: 'upsert',
    payload: toServerRow(userSettings, row),
  } as const
  // The first `createdAt` is looked up before the upsert, which would otherwise replace it with
  // `now`.
  writeRowWithChangeLog(needs, entry, () => {
    const createdAt = readRow(needs.db, userSettings, 'WHERE id = ?', id)?.createdAt ?? now
    upsertRow(needs.db, userSettings, { ...row, createdAt, updatedAt: now, syncStatus: 'pending' })
  })
}
