/*
 * Shares the actions for bands and for their songs as one merged part.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { BandActions } from './createBandActions.tsx'
import type { BandSongActions } from './createBandSongActions.tsx'

export const [BandsContext, useBands] = createPart<BandActions & BandSongActions>('bands')
