/*
 * Pairs the context that provides the look panel with its hook.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { LookPanelState } from './createLookPanel.tsx'

export const [LookPanelContext, useLookPanel] = createPart<LookPanelState>('look panel')
