import type { SupabaseClient } from '@supabase/supabase-js'
import type { Account } from '../../account/core/account.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { tryParseDateTime } from '../../db/model/tryParseDateTime.ts'
import type { Log } from '../../log/core/log.ts'
import { classifyErrorKind } from '../../log/model/errorKind.ts'
import type { Clock } from '../../platform/clock.ts'
import type { Platform } from '../../platform/platform.ts'
import type { PreferencesStore } from '../../platform/preferencesStore.ts'
import { ReceiveOnlyLockedError, type SetlistRightsNeeds } from '../../setlists/core/setlistRights.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import type { AbuseReport } from '../model/abuseReport.ts'
import { type ConnectCode, tidyCode } from '../model/connectCode.ts'
import { SharingError } from '../model/sharingError.ts'
import { callFunction } from './callFunction.ts'
import { pullConnections } from './connectionRows.ts'
import { createShareReceipt, type ReceivedShare } from './receiveShare.ts'
import { createSafety } from './safety.ts'
import { type SharedThing, sendShare } from './sendShare.ts'
import { createTerms } from './terms.ts'
import { watchInbox } from './watchInbox.ts'

export interface PeopleNeeds
  extends SyncedWriteNeeds,
    SetlistRightsNeeds,
    Pick<Lifetime, 'onClose'>,
    Pick<Platform, 'files' | 'locatePackageFile' | 'system' | 'web' | 'workers'> {
  readonly account: Pick<Account, 'ensureBackendClient' | 'keyring' | 'offered'>
  readonly appVersion: string
  readonly clock: Clock
  readonly log: Pick<Log, 'logBasic' | 'logEvent'>
  readonly store: PreferencesStore
}

const codeHours = 168
/** What another try would not change. */
const reasonsNotToSend = new Set(['unauthenticated', 'sharing_suspended', 'not_found', 'too_large'])

/** All that asks the server about other people. It is loaded for who has an account. */
export function createPeopleOperations(given: PeopleNeeds, inboxChanged: () => Promise<void>) {
  const { account, db, log, receivesOnly, signedInUserId } = given
  const client = (): Promise<SupabaseClient> => account.ensureBackendClient()
  const needs = { ...given, client, keyring: () => account.keyring.peek() }
  const safety = createSafety(needs)
  const terms = createTerms(needs)
  const { receiveShare, declineShare } = createShareReceipt(needs)

  const requireUserId = (): string => {
    const userId = signedInUserId.peek()
    if (!userId) throw new SharingError('unauthenticated')
    return userId
  }

  const refreshConnections = (): Promise<void> => pullConnections(needs, requireUserId())

  const operations = {
    refreshConnections,
    refreshInbox: inboxChanged,

    createConnectCode: async (): Promise<ConnectCode> => {
      requireUserId()
      const made = await callFunction(await client(), 'direct-connect', {
        action: 'create',
        ttl_hours: codeHours,
      })
      const expiresAt = tryParseDateTime(String(made.expires_at))
      if (typeof made.code !== 'string' || expiresAt === undefined) throw new SharingError('unknown')
      return { code: made.code, expiresAt }
    },

    /** Returns the name of the other musician. Her row comes with `refreshConnections`. */
    redeemConnectCode: async (typed: string): Promise<string> => {
      requireUserId()
      const body = { action: 'redeem', code: tidyCode(typed) }
      const { user_id: userId, display_name: name } = await callFunction(
        await client(),
        'direct-connect',
        body,
      )
      if (typeof userId !== 'string') throw new SharingError('unknown')
      return typeof name === 'string' ? name : ''
    },

    /** Says whom it could not be sent to, by name if that is known; then nobody has got it. */
    sendShare: async (
      thing: SharedThing,
      recipientIds: readonly string[],
    ): Promise<{ readonly notConnected: string | null } | undefined> => {
      const ownerId = requireUserId()
      try {
        await sendShare(needs, thing, recipientIds)
        return undefined
      } catch (error) {
        if (!(error instanceof SharingError) || reasonsNotToSend.has(error.code)) throw error
        if (error.code !== 'not_connected') throw new SharingError('send_failed', error.code)
        const stranger = error.userId ?? (recipientIds.length === 1 ? recipientIds[0]! : null)
        const found = db.get<{ name: string }>(
          'SELECT name FROM artists WHERE owner_id = ? AND user_id = ?',
          ownerId,
          stranger,
        )
        // The other side has ended it, and this list does not know it yet.
        void refreshConnections().catch(() => {})
        return { notConnected: found?.name ?? null }
      }
    },

    receiveShare: async (id: string): Promise<ReceivedShare> => {
      requireUserId()
      if (receivesOnly.peek()) throw new ReceiveOnlyLockedError()
      const received = await receiveShare(id)
      await inboxChanged()
      return received
    },

    declineShare: async (id: string): Promise<void> => {
      await declineShare(id)
      await inboxChanged()
    },

    blockUser: async (userId: string, label: string): Promise<void> => {
      await safety.blockUser(requireUserId(), userId, label)
      await inboxChanged()
    },
    unblockUser: safety.unblockUser,
    disconnect: (userId: string): Promise<void> => safety.disconnect(requireUserId(), userId),
    readBlockedAccounts: () => safety.readBlockedAccounts(requireUserId()),

    fileAbuseReport: (report: AbuseReport, preview?: string): Promise<void> => {
      const email = account.offered.state.peek().user?.email
      return safety.fileAbuseReport({ id: requireUserId(), email }, report, preview)
    },

    /** Where the server cannot be asked, she is asked once more. */
    hasAcceptedTerms: async (): Promise<boolean> => {
      try {
        return await terms.hasAcceptedTerms(requireUserId())
      } catch (error) {
        log.logEvent('safety', 'terms status unknown', undefined, { kind: classifyErrorKind(error) })
        return false
      }
    },
    acceptTerms: (): Promise<void> => terms.acceptTerms(requireUserId()),
  }
  return {
    operations,
    watchInbox: (userId: string, show: Parameters<typeof watchInbox>[2]) => watchInbox(needs, userId, show),
  }
}
