/*
 * Makes the context and the hook through which components reach the help actions.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { Help } from './createHelp.tsx'

export const [HelpContext, useHelp] = createPart<Help>('help')
