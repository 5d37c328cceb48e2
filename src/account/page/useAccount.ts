/*
 * Gives components the actions that createAccountFeature provides under AccountContext.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { AccountActions } from './createAccountActions.tsx'

export const [AccountContext, useAccount] = createPart<AccountActions>('account')
