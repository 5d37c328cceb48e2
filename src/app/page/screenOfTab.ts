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
}

// Another window opens with a storage of its own.
const key = 'screenOfTab'

/** Undefined in a window that is new. */
export function readScreenOfTab(): TabScreen | undefined {
  const stored = sessionStorage.getItem(key)
  return stored ? (JSON.parse(stored) as TabScreen) : undefined
}

/** From now on a page that is loaded again finds what shows. */
export function rememberScreenOfTab({
  shell,
  songScreen,
  theater,
  setlists,
  songList,
  onClose,
}: AppWindow): void {
  const store = (mark?: PlaceMark) => {
    const screen: TabScreen = {
      tab: shell.activeMainTab.value,
      sidebarVisible: shell.sidebarVisible.value,
      songId: songScreen.selectedSongId.value,
      isTheater: theater.theaterMode.value,
      setlistId: setlists.selectedSetlistId.value,
      setlistPlace: setlists.setlistPlace.value,
      isListFiltered: songList.filter.value.setlistId !== null,
      mark,
    }
    sessionStorage.setItem(key, JSON.stringify(screen))
  }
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
