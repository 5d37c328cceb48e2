/*
 * Shows the pages of the bands area as a panel and as a centre, both steered by `pages` and
 * `bandsSubTab` from `useBandsArea`; only the panel reports a choice.
 */
import { AreaPagesCentre, AreaPagesPanel } from '../../shell/page/AreaPages.tsx'
import { useBandsArea } from './useBandsArea.ts'

export function BandsAreaPanel({ onChosen }: { onChosen: () => void }) {
  const { pages, bandsSubTab } = useBandsArea()
  return <AreaPagesPanel pages={pages} shown={bandsSubTab} onChosen={onChosen} />
}

export function BandsAreaCentre() {
  const { pages, bandsSubTab } = useBandsArea()
  return <AreaPagesCentre pages={pages} shown={bandsSubTab} />
}
