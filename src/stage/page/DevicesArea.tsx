/*
 * Shows the device pages in a panel and in the centre; both get the same `devicePages` and
 * `devicesSubTab`, so they agree on the page that is shown.
 */
import { useValue } from '../../bridge/page/useValue.ts'
import { AreaPagesCentre, AreaPagesPanel } from '../../shell/page/AreaPages.tsx'
import { useStage } from './useStage.ts'

export function DevicesAreaPanel({ onChosen }: { onChosen: () => void }) {
  const { devicePages, devicesSubTab } = useStage()
  return <AreaPagesPanel pages={useValue(devicePages)} shown={devicesSubTab} onChosen={onChosen} />
}

export function DevicesAreaCentre() {
  const { devicePages, devicesSubTab } = useStage()
  return <AreaPagesCentre pages={useValue(devicePages)} shown={devicesSubTab} />
}
