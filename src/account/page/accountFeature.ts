import CircleUserRound from 'lucide-react/icons/circle-user-round'
import { lazyScreen } from '../../shell/page/lazyScreen.tsx'
import { type PageFeature, type PageNeeds, part } from '../../shell/page/pageFeature.ts'
import type { SongDrafts } from '../../viewer/page/createSongDrafts.ts'
import type { Theater } from '../../viewer/page/createTheater.ts'
import { createAccountActions } from './createAccountActions.tsx'
import { AccountContext } from './useAccount.ts'

const AccountPage = lazyScreen(async () => (await import('./AccountPage.tsx')).AccountPage)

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
    parts: [part(AccountContext, account)],
    settingsPages: [
      { name: 'account', icon: CircleUserRound, label: (t) => t('Account'), Page: AccountPage },
    ],
  } satisfies PageFeature & Record<string, unknown>
}
