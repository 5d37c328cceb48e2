/*
 * Creates the context and the hook through which components reach the support actions.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { SupportActions } from './createSupportActions.tsx'

export const [SupportContext, useSupport] = createPart<SupportActions>('support')
