/*
 * Pairs the context that carries the printing with its hook.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { Printing } from './createPrinting.tsx'

export const [PrintingContext, usePrinting] = createPart<Printing>('printing')
