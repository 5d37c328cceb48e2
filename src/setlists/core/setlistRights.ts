import type { ReadonlySignal } from '@preact/signals-core'
import type { Db } from '../../db/core/db.ts'

export interface SetlistRightsNeeds {
  readonly db: Db
  readonly signedInUserId: ReadonlySignal<string | undefined>
  /** This device only mirrors the server. */
  readonly receivesOnly: ReadonlySignal<boolean>
}

/**
 * Who may change a setlist: one's own everybody, a band's only its owner and its admins. Every operation that changes
 * what others share asks here first; a button that is missing on a screen is no lock.
 */
export function createSetlistRights({ db, signedInUserId, receivesOnly }: SetlistRightsNeeds) {
  const obstacle = (setlistId: string): (new () => Error) | undefined => {
    const bandId = db.get<{ bandId: string | null }>(
      'SELECT band_id AS bandId FROM setlists WHERE id = ?',
      setlistId,
    )?.bandId
    if (!bandId) return undefined
    if (receivesOnly.value) return ReceiveOnlyLockedError
    const userId = signedInUserId.value
    const role = userId && bandRoleOf(db, bandId, userId)
    return role === 'owner' || role === 'admin' ? undefined : SetlistNotEditableByMeError
  }

  return {
    isSetlistEditable: (setlistId: string): boolean => !obstacle(setlistId),

    ensureCanEditBandSetlist: (setlistId: string): void => {
      const Obstacle = obstacle(setlistId)
      if (Obstacle) throw new Obstacle()
    },
  }
}

export type SetlistRights = ReturnType<typeof createSetlistRights>

/** What the musician is in the band; whoever made it needs no membership. */
const bandRoleOf = (db: Db, bandId: string, userId: string): string | undefined =>
  db.get<{ role: string }>(
    `SELECT role FROM band_account_memberships
     WHERE band_id = ?1 AND user_id = ?2 AND status = 'active' AND deleted_at IS NULL
     UNION ALL SELECT 'owner' FROM bands WHERE id = ?1 AND owner_id = ?2
     LIMIT 1`,
    bandId,
    userId,
  )?.role

class SetlistNotEditableByMeError extends Error {
  override name = 'SetlistNotEditableByMeError'
}

class ReceiveOnlyLockedError extends Error {
  override name = 'ReceiveOnlyLockedError'
}
