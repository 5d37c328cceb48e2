/*
 * Turns the deletion of an account into calls of server procedures, sent through one helper that
 * limits their time and rejects on an error answer. Reading the bands joins three answers in
 * memory: the bands that need a new owner, their other active members, and what is known of those
 * members. A request for deletion takes the chosen transfers along and gives back the moment at
 * which it takes effect. That moment can be read again later. Nothing is kept between calls.
 */
import type { SupabaseClient } from '@supabase/supabase-js'
import type { Log } from '../../log/core/log.ts'
import type { Clock } from '../../platform/clock.ts'
import { type BandNeedingTransfer, type BandTransfers, transferCandidate } from '../model/accountDeletion.ts'

interface Needs {
  readonly clock: Pick<Clock, 'after'>
  readonly log: Pick<Log, 'logBasic'>
  readonly client: () => Promise<SupabaseClient>
}

interface BandRow {
  readonly band_id: string
  readonly band_name: string | null
  readonly default_new_owner: string
}

interface Membership {
  readonly band_id: string
  readonly user_id: string
}

interface Member {
  readonly id: string
  readonly display_name: string | null
  readonly email: string | null
}

const patience = 15_000

/** An account is deleted 30 days after it was asked for, and can be taken back until then. */
export function createAccountDeletion({ clock, log, client }: Needs) {
  const call = async (procedure: string, input?: object) => {
    const late = new AbortController()
    // The wait begins before the client is there, so a slow client uses up some of it. A signal
    // that is already aborted makes the request fail as soon as it is sent.
    const release = clock.after(patience, () => late.abort())
    try {
      // supabase-js hands errors back in its result unless told to throw. Without `throwOnError` a
      // refusal would look like an answer without data.
      const { data } = await (await client()).rpc(procedure, input).abortSignal(late.signal).throwOnError()
      return data
    } finally {
      release()
    }
  }

  return {
    /** Rejects when a part of it could not be read: a band that is left out would go with the account. */
    readBandsNeedingTransfer: async (userId: string): Promise<readonly BandNeedingTransfer[]> => {
      const bands: readonly BandRow[] = await call('bands_needing_transfer')
      if (bands.length === 0) return []
      const server = await client()
      // The caller is left out, since she can't hand a band to herself. The order by `created_at`
      // survives the filter further down, so each band lists its candidates in that order.
      const { data: memberships } = await server
        .from('band_account_memberships')
        .select('band_id, user_id')
        .in(
          'band_id',
          bands.map((band) => band.band_id),
        )
        .eq('status', 'active')
        .is('deleted_at', null)
        .neq('user_id', userId)
        .order('created_at')
        .overrideTypes<Membership[], { merge: false }>()
        .throwOnError()
      const { data: members } = await server
        .from('fellow_members')
        .select('id, display_name, email')
        .overrideTypes<Member[], { merge: false }>()
        .throwOnError()
      // Someone with a membership but no row here stays a candidate: `transferCandidate` then gets
      // `undefined` for her.
      const memberById = new Map(members.map((member) => [member.id, member]))
      // Memberships A/u1, B/u1, A/u2 give band A the candidates u1 and u2, and band B only u1. A
      // band without other active members stays in the list with no candidates.
      return bands.map((band) => ({
        bandId: band.band_id,
        bandName: band.band_name ?? '',
        defaultNewOwner: band.default_new_owner,
        candidates: memberships
          .filter((membership) => membership.band_id === band.band_id)
          .map((membership) => transferCandidate(membership.user_id, memberById.get(membership.user_id))),
      }))
    },

    /** Returns when the account will be deleted. */
    scheduleAccountDeletion: async (transfers: BandTransfers): Promise<number> => {
      // `String` turns a missing answer into "null", which parses to NaN and so is thrown below
      // instead of passing for a time.
      const time = Date.parse(String(await call('request_account_deletion', { transfers })))
      if (Number.isNaN(time)) throw new Error('request_account_deletion returned no timestamp')
      log.logBasic('account_deletion', 'requested', { transfers: Object.keys(transfers).length })
      return time
    },

    readDeletionTime: async (): Promise<number | null> => {
      // An empty list leaves `status` undefined, which is told as `null`: no deletion is
      // scheduled.
      const [status]: readonly { readonly scheduled_for: string }[] = await call('account_deletion_status')
      return status ? Date.parse(status.scheduled_for) : null
    },

    restoreAccount: async (): Promise<void> => {
      await call('restore_account')
      log.logBasic('account_deletion', 'restored')
    },
  }
}
