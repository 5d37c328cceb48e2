import { createPart } from '../../bridge/page/createPart.ts'
import type { BandActions } from './createBandActions.tsx'

export const [BandsContext, useBands] = createPart<BandActions>('bands')
