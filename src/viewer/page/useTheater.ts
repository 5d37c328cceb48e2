/*
 * Makes the context and the hook that share one Theater.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { Theater } from './createTheater.ts'

export const [TheaterContext, useTheater] = createPart<Theater>('theater')
