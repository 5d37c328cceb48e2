/*
 * Puts together what asks the server about bands: keys, memberships, news of the roster and the
 * exchange of songs. The parts are built in order, as retirement needs the keys and membership
 * needs retirement, so they all work on one set of band keys.
 */
import { createE2eeKeyring } from '../../account/core/e2eeKeyring.ts'
import { createSupabaseSyncServer } from '../../sync/core/supabaseSyncServer.ts'
import { BandKeysLockedError, type BandKeysNeeds, createBandKeys } from './bandKeys.ts'
import type { BandRights } from './bandRights.ts'
import type { MeetingNeeds } from './meetSong.ts'
import { createMembership, type MembershipNeeds } from './membership.ts'
import { createRetirement } from './retireBand.ts'
import { createRosterNews } from './rosterNews.ts'
import { shareSongs } from './shareSongs.ts'

export type BandServerNeeds = BandKeysNeeds &
  Omit<MembershipNeeds, 'retirement'> &
  Omit<MeetingNeeds, 'keyringOf'>

/** All that asks the server about bands. It is loaded for who has an account. */
export function createBandServer(needs: BandServerNeeds, rights: BandRights) {
  const keys = createBandKeys(needs)
  const retirement = createRetirement({ ...needs, keys })
  // `endLeftBands` stays out of `membership`, since bands.ts lists and logs each operation in
  // there as one that pages can ask for.
  const { endLeftBands, ...membership } = createMembership({ ...needs, retirement }, rights)
  const news = createRosterNews({ db: needs.db, client: needs.account.ensureBackendClient })
  /** Until she has opened her own key, she sees what was opened before. */
  const keyringOf = async (bandId: string) => {
    try {
      const key = await keys.getBandKey(bandId)
      return key && createE2eeKeyring(key, needs)
    } catch (error) {
      // Only a locked key counts as no key; any other error goes on to the caller.
      if (error instanceof BandKeysLockedError) return undefined
      throw error
    }
  }
  return {
    ...keys,
    membership,
    endLeftBands,
    news,
    shareSongs: async (userId: string, signal: AbortSignal): Promise<void> => {
      // One signal goes both to the sync server and to the sharing, so one abort reaches both.
      const server = createSupabaseSyncServer(await needs.account.ensureBackendClient(), signal)
      await shareSongs({ ...needs, ...keys, keyringOf }, { server, userId, signal })
    },
  }
}
