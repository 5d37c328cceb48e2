import { type PageFeature, type PageNeeds, part } from '../../shell/page/pageFeature.ts'
import type { SongDrafts } from '../../viewer/page/createSongDrafts.ts'
import type { Theater } from '../../viewer/page/createTheater.ts'
import { createAccountActions } from './createAccountActions.tsx'
import { AccountContext } from './useAccount.ts'

type Needs = PageNeeds & {
  readonly drafts: SongDrafts
  readonly theater: Pick<Theater, 'theaterMode'>
}

/** The account: ways in and out, and what belongs to it. */
export function createAccountFeature(needs: Needs) {
  const account = createAccountActions(needs)
  return {
    /** Every way out of an account begins with it. */
    settleUnsavedEdits: account.settleUnsavedEdits,
    /** Asks for the password, where the key of the account is locked. */
    unlockAccount: account.unlock,
    parts: [part(AccountContext, account)],
  } satisfies PageFeature & Record<string, unknown>
}
