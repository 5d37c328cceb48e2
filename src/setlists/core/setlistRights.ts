import type { ReadonlySignal } from '@preact/signals-core'
import type { Db } from '../../db/core/db.ts'
import { rolesInBands } from '../../db/core/rolesInBands.ts'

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
  const rolesNow = () => rolesInBands(db, signedInUserId.value)
  const obstacle = (
    bandId: string | null | undefined,
    roles?: ReadonlyMap<string, string>,
  ): (new () => Error) | undefined => {
    if (!bandId) return undefined
    if (receivesOnly.value) return ReceiveOnlyLockedError
    const role = (roles ?? rolesNow()).get(bandId)
    return role === 'owner' || role === 'admin' ? undefined : SetlistNotEditableByMeError
  }

  const ensureCanEditSetlistsOf = (bandId: string | null | undefined): void => {
    const Obstacle = obstacle(bandId)
    if (Obstacle) throw new Obstacle()
  }

  return {
    ensureCanEditSetlistsOf,

    /** Reads the rights once, and says for any number of setlists whether those of their band allow a change. */
    readSetlistRights: (): ((setlist: { readonly bandId: string | null }) => boolean) => {
      const roles = rolesNow()
      return ({ bandId }) => !obstacle(bandId, roles)
    },

    ensureCanEditBandSetlist: (setlistId: string): void => {
      const setlist = db.get<{ bandId: string | null }>(
        'SELECT band_id AS bandId FROM setlists WHERE id = ?',
        setlistId,
      )
      ensureCanEditSetlistsOf(setlist?.bandId)
    },
  }
}

export type SetlistRights = ReturnType<typeof createSetlistRights>

class SetlistNotEditableByMeError extends Error {
  override name = 'SetlistNotEditableByMeError'
}

export class ReceiveOnlyLockedError extends Error {
  override name = 'ReceiveOnlyLockedError'
}
