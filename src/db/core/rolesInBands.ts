import type { Db } from './db.ts'

/**
 * What the musician is in each of her bands. Whoever made one needs no membership; one that was made without an account
 * belongs to who uses this device.
 */
export function rolesInBands(db: Db, userId: string | undefined): ReadonlyMap<string, string> {
  const rows = db.all<{ bandId: string; role: string }>(
    `SELECT id AS bandId, 'owner' AS role FROM bands WHERE owner_id = ?1 OR owner_id IS NULL
     UNION ALL SELECT band_id, role FROM band_account_memberships
     WHERE user_id = ?1 AND status = 'active' AND deleted_at IS NULL`,
    userId ?? null,
  )
  return new Map(rows.map(({ bandId, role }) => [bandId, role]))
}

/** Those whose songs and setlists she may change. */
export const managedBands = (db: Db, userId: string | undefined): ReadonlySet<string> =>
  new Set(
    [...rolesInBands(db, userId)].flatMap(([id, role]) => (['owner', 'admin'].includes(role) ? id : [])),
  )
