/*
 * Makes the context that createLanFeature fills with the LanActions, and its hook.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { LanActions } from './createLanActions.tsx'

export const [LanContext, useLan] = createPart<LanActions>('Wi-Fi sync')
