/*
 * Ties the `Tuner` type to a context and its hook.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { Tuner } from './createTuner.tsx'

export const [TunerContext, useTuner] = createPart<Tuner>('tuner')
