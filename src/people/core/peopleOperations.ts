/*
 * Joins the parts for codes, shares, safety and terms into the operations that pages call. What
 * needs an account asks for the user id at the call, so a change of account takes effect without
 * loading anew. After a share was taken or declined, or its sender blocked, the open inbox is told
 * to settle it, and the share is gone without another question to the server. Errors mostly go on
 * to the caller; `sendShare` and `hasAcceptedTerms` turn some into results.
 */
import type { SupabaseClient } from '@supabase/supabase-js'
import type { Account } from '../../account/core/account.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { tryParseDateTime } from '../../db/model/tryParseDateTime.ts'
import type { Log } from '../../log/core/log.ts'
import { classifyErrorKind } from '../../log/model/errorKind.ts'
import type { CheckServiceGate } from '../../news/model/serviceGate.ts'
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
import { createSafety, type SafetyNeeds } from './safety.ts'
import { type SharedThing, type SheetFetcher, sendShare } from './sendShare.ts'
import { createTerms } from './terms.ts'
import { type InboxWatch, watchInbox } from './watchInbox.ts'

export interface PeopleNeeds
  extends SyncedWriteNeeds,
    SetlistRightsNeeds,
    SheetFetcher,
    Pick<Lifetime, 'onClose'>,
    Pick<SafetyNeeds, 'build' | 'submitSupportReport'>,
    Pick<Platform, 'files' | 'locatePackageFile' | 'web' | 'workers'> {
  readonly account: Pick<Account, 'ensureBackendClient' | 'keyring' | 'offered'>
  readonly checkServiceGate: CheckServiceGate
  readonly clock: Clock
  readonly log: Pick<Log, 'logBasic' | 'logEvent'>
  readonly store: PreferencesStore
}

/** When somebody is not connected any more, nobody has got it; `null` for one whose name is not known. */
export type SendOutcome = { readonly missingSheets: number } | { readonly notConnected: string | null }

/**
 * Seven days of 24 hours.
 */
const codeHours = 168
/** What another try would not change. */
const reasonsNotToSend = new Set([
  'unauthenticated',
  'sharing_suspended',
  'not_found',
  'too_large',
  'sheet_missing',
])

/** All that asks the server about other people. It is loaded for who has an account. */
export function createPeopleOperations(given: PeopleNeeds, openInbox: () => InboxWatch | undefined) {
  const { account, db, log, receivesOnly, signedInUserId } = given
  const client = (): Promise<SupabaseClient> => account.ensureBackendClient()
  // Both are functions, so each use gets the client and the keyring of that moment and not those
  // from the time of loading.
  const needs = { ...given, client, keyring: () => account.keyring.peek() }
  const safety = createSafety(needs)
  const terms = createTerms(needs)
  const { receiveShare, declineShare } = createShareReceipt(needs)

  const requireUserId = (): string => {
    const userId = signedInUserId.peek()
    if (!userId) throw new SharingError('unauthenticated')
    return userId
  }

  const refreshConnections = async (): Promise<void> => {
    // While the gate is closed this resolves without having asked anybody, and the list stays as
    // it is.
    if (given.checkServiceGate('sync').isAllowed) await pullConnections(needs, requireUserId())
  }

  const operations = {
    refreshConnections,
    // Without an open watch there is no inbox to renew, and the call resolves at once.
    refreshInbox: async (): Promise<void> => openInbox()?.refresh(),

    createConnectCode: async (): Promise<ConnectCode> => {
      requireUserId()
      const made = await callFunction(await client(), 'direct-connect', {
        action: 'create',
        ttl_hours: codeHours,
      })
      const expiresAt = tryParseDateTime(String(made.expires_at))
      // Without a code in text form and a readable date there is nothing to show, so the answer
      // counts as a failure.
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
      // The connection exists by now, so a missing name must not look like a failure.
      return typeof name === 'string' ? name : ''
    },

    sendShare: async (thing: SharedThing, recipientIds: readonly string[]): Promise<SendOutcome> => {
      const ownerId = requireUserId()
      try {
        return { missingSheets: await sendShare(needs, thing, recipientIds) }
      } catch (error) {
        // The order matters. Errors of other kinds and reasons that will not change go on as they
        // are; `not_connected` becomes a result; whatever remains may be tried again and is thrown
        // as `send_failed`, with the first code as its message. A `timeout`, for example, arrives
        // as `send_failed` with the message `timeout`.
        if (!(error instanceof SharingError) || reasonsNotToSend.has(error.code)) throw error
        if (error.code !== 'not_connected') throw new SharingError('send_failed', error.code)
        // The server may say whom it meant. If it does not, a single recipient must be the one;
        // among several it stays open, and `null` equals no `user_id` in SQL, so no name is found.
        const stranger = error.userId ?? (recipientIds.length === 1 ? recipientIds[0]! : null)
        // Read before the refresh below, which may remove this very row and the name with it.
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
      // Checked before anything is fetched, so the share stays in the inbox for later.
      if (receivesOnly.peek()) throw new ReceiveOnlyLockedError()
      const received = await receiveShare(id)
      // Reached only on success: after an error the share stays in the list and can be taken
      // again.
      openInbox()?.settle((share) => share.id === id)
      return received
    },

    declineShare: async (id: string): Promise<void> => {
      await declineShare(id)
      openInbox()?.settle((share) => share.id === id)
    },

    blockUser: async (userId: string, label: string): Promise<void> => {
      await safety.blockUser(requireUserId(), userId, label)
      // Goes by the sender and not by one share, so everything waiting from the blocked person
      // disappears together.
      openInbox()?.settle((share) => share.senderId === userId)
    },
    unblockUser: safety.unblockUser,
    disconnect: (userId: string): Promise<void> => safety.disconnect(requireUserId(), userId),
    readBlockedAccounts: () => safety.readBlockedAccounts(requireUserId()),

    fileAbuseReport: (report: AbuseReport, preview?: string): Promise<void> => {
      // Read at the time of the report; an account without an address leaves it `undefined`.
      const email = account.offered.state.peek().user?.email
      return safety.fileAbuseReport({ id: requireUserId(), email }, report, preview)
    },

    /** Where the server cannot be asked, she is asked once more. */
    hasAcceptedTerms: async (): Promise<boolean> => {
      try {
        // `requireUserId` is inside the `try` too, so without an account the answer is `false` and
        // not an error. The `await` is needed for the `catch` to see a failed request.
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
    // Kept apart from the operations, since it is started and stopped by whoever follows the
    // account and not called by pages.
    watchInbox: (userId: string, show: Parameters<typeof watchInbox>[2]) => watchInbox(needs, userId, show),
  }
}
