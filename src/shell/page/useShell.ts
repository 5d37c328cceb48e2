/*
 * Hands the window's `Shell` to screens through a context and its hook.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { Shell } from './createShell.ts'

export const [ShellContext, useShell] = createPart<Shell>('shell')
