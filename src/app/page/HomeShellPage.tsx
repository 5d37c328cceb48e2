import { computed } from '@preact/signals-core'
import PanelLeftClose from 'lucide-react/icons/panel-left-close'
import PanelLeftOpen from 'lucide-react/icons/panel-left-open'
import { Activity, type CSSProperties, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { useNewSongFromTemplate } from '../../library/page/useNewSongFromTemplate.ts'
import { activeMainTab } from '../../state/page/activeMainTab.ts'
import { changePreferences, usePreference } from '../../state/page/preferences.ts'
import { ImportOverlay } from '../../transfer/page/ImportOverlay.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { ResizeHandle } from '../../ui/page/ResizeHandle.tsx'
import { useMediaQuery } from '../../ui/page/useMediaQuery.ts'
import { selectedSongId } from '../../viewer/page/selectedSong.ts'
import { theaterMode } from '../../viewer/page/theaterMode.ts'
import { homeAreas } from './areas.tsx'
import { homeCommands } from './commands.ts'
import css from './HomeShellPage.module.css'
import { HomeSidebar } from './HomeSidebar.tsx'
import { keepSongInFront, oneAtATime, roomForSong, sidebarVisible, toggleSidebar } from './place.ts'
import { ScreenFallback } from './ScreenFallback.tsx'
import { ShellStatus } from './ShellStatus.tsx'
import { startAppShellKeyRouter } from './startAppShellKeyRouter.ts'

const narrowest = 130
const widest = 390

const songIsSelected = computed(() => selectedSongId.value !== undefined)

/** A sidebar with the lists, and beside it what was chosen there. On a phone each of them has the window to itself. */
export function HomeShellPage() {
  const t = useMessages()
  const areas = useValue(homeAreas)
  const tab = useValue(activeMainTab)
  const shownArea = areas.find((area) => area.tab === tab) ?? areas[0]!
  const onStage = useValue(theaterMode)
  const sidebarShown = useValue(sidebarVisible) && !onStage
  const hasSong = useValue(songIsSelected)
  const storedWidth = usePreference('sidebarWidth')
  const alone = useMediaQuery(oneAtATime(storedWidth))
  const [pulledWidth, setPulledWidth] = useState<number>()
  const width = pulledWidth ?? storedWidth
  const newSongFromTemplate = useEffectEvent(useNewSongFromTemplate())

  useLayoutEffect(() => (alone ? keepSongInFront() : undefined), [alone])
  useEffect(
    () => startAppShellKeyRouter(homeCommands({ newSongFromTemplate: () => void newSongFromTemplate() })),
    [],
  )

  return (
    <div
      className={css.shell}
      data-one-at-a-time={alone || undefined}
      data-sidebar={sidebarShown ? 'shown' : 'hidden'}
      style={{ '--sidebar-width': `${width}px` } as CSSProperties}
    >
      <div className={css.sidebar} inert={!sidebarShown}>
        <HomeSidebar areas={areas} shown={shownArea} onLeave={alone && hasSong ? toggleSidebar : undefined} />
      </div>
      {sidebarShown && !alone && (
        <div className={css.edge}>
          <ResizeHandle
            label={t('Drag to resize the sidebar')}
            size={width}
            smallest={narrowest}
            largest={Math.min(widest, innerWidth - roomForSong)}
            onResize={setPulledWidth}
            onResizeEnd={(width) => {
              setPulledWidth(undefined)
              void changePreferences({ sidebarWidth: width })
            }}
          />
        </div>
      )}
      <main className={css.centre} data-stage={onStage || undefined} inert={alone && sidebarShown}>
        {!onStage && (
          <div className={css.toggle}>
            <IconButton
              icon={sidebarShown ? PanelLeftClose : PanelLeftOpen}
              label={sidebarShown ? t('Hide sidebar') : t('Show sidebar')}
              shortcut={{ key: 'l', control: true }}
              onClick={toggleSidebar}
            />
          </div>
        )}
        {areas.map(({ tab, Centre }) => (
          <Activity key={tab} mode={tab === shownArea.tab ? 'visible' : 'hidden'}>
            <ScreenFallback>{Centre && <Centre />}</ScreenFallback>
          </Activity>
        ))}
      </main>
      <ShellStatus />
      <ImportOverlay />
    </div>
  )
}
