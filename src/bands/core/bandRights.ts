import type { Db } from '../../db/core/db.ts'
import { rolesInBands } from '../../db/core/rolesInBands.ts'
import { ReceiveOnlyLockedError, type SetlistRightsNeeds } from '../../setlists/core/setlistRights.ts'
import { type BandRole, bandRoleOf } from '../model/bandRole.ts'

/** Told apart by its code: `log/model/userFacingErrorText.ts` has the words. */
export class BandPermissionDeniedError extends Error {
  override readonly name = 'BandPermissionDeniedError'
  readonly code: string

  constructor(code: string) {
    super(code)
    this.code = code
  }
}

/** The song can't take the place of another one. Told apart by its name, as above. */
export class RelinkError extends Error {
  override readonly name = 'RelinkError'
}

/** Every operation that changes a band asks here first; a button that is missing on a screen is no lock. */
export function createBandRights({ db, signedInUserId, receivesOnly }: SetlistRightsNeeds) {
  const requireWriting = (): void => {
    if (receivesOnly.peek()) throw new ReceiveOnlyLockedError()
  }
  return {
    requireWriting,

    requireRole: (bandId: string, operation: string, mayDo: (role: BandRole) => boolean): BandRole => {
      requireWriting()
      const role = ownRole(db, signedInUserId.peek(), bandId)
      if (!role || !mayDo(role)) throw new BandPermissionDeniedError(operation)
      return role
    },
  }
}

export type BandRights = ReturnType<typeof createBandRights>

const ownRole = (db: Db, userId: string | undefined, bandId: string): BandRole | undefined => {
  const role = rolesInBands(db, userId).get(bandId)
  return role === undefined ? undefined : bandRoleOf(role)
}
