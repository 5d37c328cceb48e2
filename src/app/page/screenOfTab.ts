import { effect } from '@preact/signals-core'
import type { PlaceMark } from '../../chart/page/readingLine.ts'
import type { SetlistPlace } from '../../setlists/model/setlistWalk.ts'
import type { TabType } from '../../state/model/tabType.ts'
import type { AppWindow } from './window.ts'

/** What a musician sees and would miss when the browser loads the page again, as phones do between two songs. */
export interface TabScreen {
  readonly tab: TabType
  readonly sidebarVisible: boolean
  readonly songId: string | undefined
  readonly isTheater: boolean
  readonly setlistId: string | undefined
  readonly setlistPlace: SetlistPlace
  readonly isListFiltered: boolean
  readonly mark?: PlaceMark | undefined
  /** The song was on the screen a moment ago, so it brings no window down. */
  readonly isShown?: boolean
}

// Another window opens with a storage of its own.
const key = 'screenOfTab'

/** Undefined in a window that is new. */
export function readScreenOfTab(): TabScreen | undefined {
  const stored = sessionStorage.getItem(key)
  return stored ? (JSON.parse(stored) as TabScreen) : undefined
}

function describeScreen(appWindow: AppWindow, more: Pick<TabScreen, 'mark' | 'isShown'>): string {
  const { shell, songScreen, theater, setlists, songList } = appWindow
  const screen: TabScreen = {
    tab: shell.activeMainTab.value,
    sidebarVisible: shell.sidebarVisible.value,
    songId: songScreen.selectedSongId.value,
    isTheater: theater.theaterMode.value,
    setlistId: setlists.selectedSetlistId.value,
    setlistPlace: setlists.setlistPlace.value,
    isListFiltered: songList.filter.value.setlistId !== null,
    ...more,
  }
  return JSON.stringify(screen)
}

/** What a browser stores stays at its address. So the page takes its screen along when it goes on at another one. */
export function withScreenOfTab(address: string, appWindow: AppWindow): string {
  const mark = appWindow.songScreen.readingMark.tell()
  return `${address}&screen=${encodeURIComponent(describeScreen(appWindow, { mark, isShown: true }))}`
}

/** Belongs before the address is tidied up. */
export function takeScreenFromAddress(): void {
  const carried = new URLSearchParams(location.hash.slice(1)).get('screen')
  if (carried) sessionStorage.setItem(key, carried)
}

/** From now on a page that is loaded again finds what shows. */
export function rememberScreenOfTab(appWindow: AppWindow): void {
  const { songScreen, onClose } = appWindow
  const store = (mark?: PlaceMark) => sessionStorage.setItem(key, describeScreen(appWindow, { mark }))
  onClose(effect(() => store()))
  const listening = new AbortController()
  onClose(() => listening.abort())
  // A page that is put away may never hear that it ends.
  for (const event of ['visibilitychange', 'pagehide'])
    addEventListener(event, () => store(songScreen.readingMark.tell()), {
      signal: listening.signal,
      capture: true,
    })
}
