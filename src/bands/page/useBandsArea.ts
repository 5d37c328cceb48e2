/*
 * Shares both pages of the area and the choice between them, apart from the actions in `useBands`.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { AreaPage } from '../../shell/page/pageFeature.ts'
import type { createBandsSubTab } from '../../state/page/createBandsSubTab.ts'

export const [BandsAreaContext, useBandsArea] = createPart<{
  readonly pages: { readonly bands: AreaPage; readonly people: AreaPage }
  readonly bandsSubTab: ReturnType<typeof createBandsSubTab>
}>('bands area')
