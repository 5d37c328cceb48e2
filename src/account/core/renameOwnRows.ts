/*
 * Finds the undeleted artist and band member rows of a user that carry another name, and updates
 * each through `updateSyncedRow`.
 */
import { updateSyncedRow } from '../../db/core/syncedRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { artists } from '../../db/model/tables/artists.ts'
import { bandMembers } from '../../db/model/tables/bandMembers.ts'

/** Carries a new display name into the rows by which bands know its account. */
export function renameOwnRows(needs: SyncedWriteNeeds, userId: string, name: string): void {
  const { db } = needs
  // Rows that already have the name are skipped, so a repeated call writes nothing.
  const idsIn = (table: 'artists' | 'band_members') =>
    db
      .all<{ id: string }>(
        `SELECT id FROM ${table} WHERE user_id = ? AND name <> ? AND deleted_at IS NULL ORDER BY id`,
        userId,
        name,
      )
      .map(({ id }) => id)
  // One transaction spans both tables, so they change together.
  db.transaction(() => {
    for (const id of idsIn('artists')) updateSyncedRow(needs, artists, id, { name })
    for (const id of idsIn('band_members')) updateSyncedRow(needs, bandMembers, id, { name })
  })
}
