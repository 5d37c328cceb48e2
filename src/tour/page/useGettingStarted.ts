/*
 * Pairs the context that createTourFeature fills with the hook for it.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { GettingStarted } from './createGettingStarted.ts'

export const [GettingStartedContext, useGettingStarted] = createPart<GettingStarted>('getting started')
