/*
 * Makes the context and the hook that share one Transposition.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { Transposition } from './createTransposition.tsx'

export const [TranspositionContext, useTransposition] = createPart<Transposition>('transposition')
