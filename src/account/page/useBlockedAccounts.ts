import { createPart } from '../../bridge/page/createPart.ts'

/** The panel of the account leads to them. */
export const [BlockedAccountsContext, useBlockedAccounts] = createPart<{
  showBlockedAccounts(): void
}>('blocked accounts')
