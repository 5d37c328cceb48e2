/*
 * Lays out the main window: the sidebar, the handle that resizes it, and the areas that have been
 * opened, of which one is visible. Most state lives in the shell, the theater and the song screen,
 * and is read here as values; only a width that is being dragged is local. A media query decides
 * whether sidebar and centre stand side by side or take turns, and the hidden or covered one is
 * made inert.
 */
import PanelLeftClose from 'lucide-react/icons/panel-left-close'
import PanelLeftOpen from 'lucide-react/icons/panel-left-open'
import { Activity, type CSSProperties, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { AddedParts } from '../../shell/page/AddedParts.tsx'
import { oneAtATime, roomForSong } from '../../shell/page/createShell.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { ResizeHandle } from '../../ui/page/ResizeHandle.tsx'
import { useLayer } from '../../ui/page/useLayer.ts'
import { useMediaQuery } from '../../ui/page/useMediaQuery.ts'
import { followBackButton } from './followBackButton.ts'
import css from './HomeShellPage.module.css'
import { HomeSidebar } from './HomeSidebar.tsx'
import { ScreenFallback } from './ScreenFallback.tsx'
import { ShellStatus } from './ShellStatus.tsx'
import { startAppShellKeyRouter } from './startAppShellKeyRouter.ts'
import { useOpenedAreas } from './useOpenedAreas.ts'
import type { AppWindow } from './window.ts'

/**
 * Limits in pixels for dragging. The upper one shrinks further in a narrow window, so that the
 * song keeps its room.
 */
const narrowest = 130
const widest = 390

/** A sidebar with the lists, and beside it what was chosen there. On a phone each of them has the window to itself. */
export function HomeShellPage({ appWindow }: { appWindow: AppWindow }) {
  const t = useMessages()
  const {
    core,
    shell,
    layers,
    songScreen,
    theater,
    commands,
    keyTakers,
    overlays,
    topBanners,
    connectionState,
    changePreferences,
  } = appWindow
  const { toggleSidebar } = shell
  const areas = useValue(appWindow.homeAreas)
  const tab = useValue(shell.activeMainTab)
  // Falls back to the first area when none has the active tab, so the list must not be empty.
  const shownArea = areas.find((area) => area.tab === tab) ?? areas[0]!
  const openedAreas = useOpenedAreas(areas, shownArea)
  const isTheater = useValue(theater.theaterMode)
  const sidebarVisible = useValue(shell.sidebarVisible)
  // Theater mode hides the sidebar without touching the stored choice, which counts again
  // afterwards.
  const sidebarShown = sidebarVisible && !isTheater
  const hasSong = useValue(songScreen.hasSelectedSong)
  const storedWidth = usePreference('sidebarWidth')
  // Uses the stored width and not the dragged one, so the layout cannot switch in the middle of a
  // drag.
  const alone = useMediaQuery(oneAtATime(storedWidth))
  const [pulledWidth, setPulledWidth] = useState<number>()
  const width = pulledWidth ?? storedWidth

  // A tablet that is turned goes on showing its song, and its list is back when both have room again.
  const wasAlone = useRef(alone)
  // Acts only when `alone` has changed since the last run, so not on the first one. `peek` reads
  // without subscribing: choosing a song later does not run it again. As a layout effect it comes
  // before the browser paints.
  useLayoutEffect(() => {
    const isTurned = alone !== wasAlone.current
    wasAlone.current = alone
    if (!alone || !isTurned || !songScreen.selectedSongId.peek() || !shell.sidebarVisible.peek()) return
    toggleSidebar()
    // The cleanup brings the sidebar back when `alone` changes again. It is returned only if this
    // effect had hidden the sidebar, so one that the user closed stays closed.
    return shell.showSidebar
  }, [alone, songScreen, shell, toggleSidebar])
  useEffect(() => startAppShellKeyRouter(commands, keyTakers, core.app), [commands, keyTakers, core])
  // On a phone the song, or a setlist, lies over the list that it was chosen from.
  useLayer(alone && !sidebarVisible, shell.showSidebar, 'screen')
  useEffect(() => followBackButton(layers, window), [layers])

  return (
    <div className={css.window}>
      <div className={css.banners} hidden={isTheater}>
        <AddedParts parts={topBanners} />
      </div>
      <div
        className={css.shell}
        data-one-at-a-time={alone || undefined}
        data-sidebar={sidebarShown ? 'shown' : 'hidden'}
        style={{ '--sidebar-width': `${width}px` } as CSSProperties}
      >
        <div className={css.sidebar} inert={!sidebarShown}>
          <HomeSidebar
            areas={areas}
            opened={openedAreas}
            shown={shownArea}
            notices={appWindow.sidebarNotices}
            entries={appWindow.sidebarEntries}
            onLeave={alone && hasSong ? toggleSidebar : undefined}
          />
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
                // Ends the local override, so the width comes from the preference again, which the
                // next line sets.
                setPulledWidth(undefined)
                void changePreferences({ sidebarWidth: width })
              }}
            />
          </div>
        )}
        <main className={css.centre} data-theater={isTheater || undefined} inert={alone && sidebarShown}>
          {!isTheater && (
            <div className={css.toggle}>
              <IconButton
                icon={sidebarShown ? PanelLeftClose : PanelLeftOpen}
                label={sidebarShown ? t('Hide sidebar') : t('Show sidebar')}
                shortcut={{ key: 'l', control: true }}
                onClick={toggleSidebar}
              />
            </div>
          )}
          {openedAreas.map(({ tab, Centre }) => (
            <Activity key={tab} mode={tab === shownArea.tab ? 'visible' : 'hidden'}>
              <ScreenFallback>{Centre && <Centre />}</ScreenFallback>
            </Activity>
          ))}
        </main>
        <ShellStatus connectionState={connectionState} isTheater={isTheater} />
        <AddedParts parts={overlays} />
      </div>
    </div>
  )
}
