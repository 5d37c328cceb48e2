import type { Account } from '../../account/core/account.ts'
import type { Db } from '../../db/core/db.ts'
import { callFunction } from '../../people/core/callFunction.ts'
import type { Fields } from '../../people/model/fields.ts'
import { SharingError } from '../../people/model/sharingError.ts'
import type { Clock } from '../../platform/clock.ts'
import type { SyncFailure } from '../../sync/model/syncStatus.ts'
import { type BandRole, isManager } from '../model/bandRole.ts'
import { tidyInviteCode } from '../model/inviteCode.ts'
import { BandPermissionDeniedError, type BandRights } from './bandRights.ts'
import type { createRetirement } from './retireBand.ts'

export interface MembershipNeeds {
  readonly db: Db
  readonly clock: Pick<Clock, 'now'>
  readonly account: Pick<Account, 'ensureBackendClient' | 'signedInUserId'>
  readonly syncNow: () => Promise<SyncFailure | null>
  readonly retirement: ReturnType<typeof createRetirement>
}

export interface Invite {
  readonly code: string
  /** In milliseconds since 1970. */
  readonly expiresAt: number
}

/** Whom the server must hear of before: it decides who belongs to a band. */
export interface AccountToAdd {
  readonly userId: string
  readonly name: string
  readonly plays: string
  readonly artistId: string | null
}

/** Told apart by its code: `log/model/userFacingErrorText.ts` has the words. */
class InviteError extends Error {
  override readonly name = 'InviteError'
  readonly code: string

  constructor(code: string) {
    super(code)
    this.code = code
  }
}

const inviteCodes = new Set([
  'invite_invalid',
  'invite_expired',
  'self_invite',
  'not_connected',
  'function_not_deployed',
])

/** Who belongs to a band, and in which role. The server decides that, and the sync brings it to everybody. */
export function createMembership(needs: MembershipNeeds, rights: BandRights) {
  const { db, clock, account, syncNow, retirement } = needs

  const requireUserId = (): string => {
    const userId = account.signedInUserId.peek()
    if (!userId) throw new SharingError('unauthenticated')
    return userId
  }

  const call = async (action: string, body: Fields, operation: string): Promise<Fields> => {
    try {
      return await callFunction(await account.ensureBackendClient(), 'band-invites', { action, ...body })
    } catch (error) {
      const code = error instanceof SharingError ? error.code : ''
      if (code === 'forbidden') throw new BandPermissionDeniedError(operation)
      throw inviteCodes.has(code) ? new InviteError(code) : error
    }
  }

  /** The server may not have heard yet of the band, nor of what was changed in it here. */
  const tellServer = async (): Promise<void> => {
    if ((await syncNow()) === 'offline') throw new SharingError('unreached')
  }

  return {
    /** One musician can join with it. */
    createInvite: async (bandId: string, role: BandRole, hours: number): Promise<Invite> => {
      requireUserId()
      rights.requireRole(bandId, 'createInvite', isManager)
      await tellServer()
      const made = await call('create', { band_id: bandId, role, ttl_hours: hours }, 'createInvite')
      const expiresAt = Date.parse(String(made.expires_at))
      if (typeof made.code !== 'string' || Number.isNaN(expiresAt)) throw new SharingError('unknown')
      return { code: made.code, expiresAt }
    },

    /** Returns the id of the band, which is here once the sync could bring it. */
    redeemInvite: async (typed: string): Promise<string> => {
      requireUserId()
      rights.requireWriting()
      const { band_id: bandId } = await call('redeem', { code: tidyInviteCode(typed) }, 'redeemInvite')
      if (typeof bandId !== 'string') throw new SharingError('unknown')
      // She has joined, whatever becomes of this.
      await syncNow()
      return bandId
    },

    addAccount: async (bandId: string, { userId, name, plays, artistId }: AccountToAdd): Promise<void> => {
      requireUserId()
      rights.requireRole(bandId, 'addMember', isManager)
      await tellServer()
      const member = {
        band_id: bandId,
        target_user_id: userId,
        role: 'member',
        ...(name.trim() && { member_name: name.trim() }),
        ...(plays.trim() && { member_role: plays.trim() }),
        ...(artistId && { artist_id: artistId }),
      }
      await call('add_member', member, 'addMember')
      await syncNow()
    },

    changeRole: async (bandId: string, membershipId: string, role: BandRole): Promise<void> => {
      rights.requireRole(bandId, 'changeMembershipRole', (own) => own === 'owner')
      await call('change_role', { membership_id: membershipId, role }, 'changeMembershipRole')
      await syncNow()
    },

    removeAccount: async (bandId: string, membershipId: string): Promise<void> => {
      rights.requireRole(bandId, 'removeMembership', isManager)
      await call('remove_member', { membership_id: membershipId }, 'removeMembership')
      await syncNow()
    },

    /** With `keepsSongs` whatever she can read becomes her own. Fails, and she stays, while that cannot be read. */
    leaveBand: async (bandId: string, keepsSongs: boolean): Promise<void> => {
      const userId = requireUserId()
      rights.requireRole(bandId, 'leaveBand', (role) => role !== 'owner')
      if (keepsSongs) await retirement.requireReadableSongs(bandId, userId)
      retirement.noteWish(bandId, keepsSongs)
      try {
        const now = new Date(clock.now()).toISOString()
        const server = await account.ensureBackendClient()
        await server
          .from('band_account_memberships')
          .update({ status: 'removed', deleted_at: now, updated_at: now })
          .eq('band_id', bandId)
          .eq('user_id', userId)
          .throwOnError()
      } catch (error) {
        retirement.forgetWish(bandId)
        throw error
      }
      await retirement.retireBand(bandId, userId)
    },

    /** Ends those here that she has left on another device, or was removed from. Belongs after a sync. */
    endLeftBands: async (): Promise<void> => {
      const userId = account.signedInUserId.peek()
      if (!userId) return
      const left = db.all<{ bandId: string }>(
        `SELECT DISTINCT band_id AS bandId FROM band_account_memberships AS membership
         WHERE user_id = ?1 AND (status <> 'active' OR deleted_at IS NOT NULL)
           AND EXISTS (SELECT 1 FROM bands WHERE id = band_id AND owner_id IS NOT ?1)
           AND NOT EXISTS (SELECT 1 FROM band_account_memberships AS other WHERE other.band_id = membership.band_id
             AND other.user_id = ?1 AND other.status = 'active' AND other.deleted_at IS NULL)`,
        userId,
      )
      for (const { bandId } of left) await retirement.retireBand(bandId, userId)
    },
  }
}
