/*
 * Lets components reach the one tour that createTourFeature has made.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { Tour } from './createTour.ts'

export const [TourContext, useTour] = createPart<Tour>('tour')
