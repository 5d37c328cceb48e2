import { type BandKeysNeeds, createBandKeys } from './bandKeys.ts'
import type { BandRights } from './bandRights.ts'
import { createMembership, type MembershipNeeds } from './membership.ts'
import { createRetirement } from './retireBand.ts'
import { createRosterNews } from './rosterNews.ts'

export type BandServerNeeds = BandKeysNeeds & Omit<MembershipNeeds, 'retirement'>

/** All that asks the server about bands. It is loaded for who has an account. */
export function createBandServer(needs: BandServerNeeds, rights: BandRights) {
  const keys = createBandKeys(needs)
  const retirement = createRetirement({ ...needs, keys })
  const { endLeftBands, ...membership } = createMembership({ ...needs, retirement }, rights)
  const news = createRosterNews({ db: needs.db, client: needs.account.ensureBackendClient })
  return { ...keys, membership, endLeftBands, news }
}
