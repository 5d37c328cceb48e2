import { signal } from '@preact/signals-core'
import { core, mirrorOf } from '../../bridge/page/core.ts'
import type { TabType } from '../../state/model/tabType.ts'
import { activeMainTab } from '../../state/page/activeMainTab.ts'
import { changePreferences, preferencesArrived, uiPreferences } from '../../state/page/preferences.ts'
import { selectedSongId, selectSong } from '../../viewer/page/selectedSong.ts'
import { once } from './once.ts'

/** About the width of a phone. Where a song has less beside the sidebar, each has the window to itself. */
export const roomForSong = 340

export const oneAtATime = (sidebarWidth: number) => `(width < ${sidebarWidth + roomForSong}px)`

/** The musician wants to see the sidebar. On stage it is away all the same. */
export const sidebarVisible = signal(true)

export function toggleSidebar(): void {
  sidebarVisible.value = !sidebarVisible.peek()
}

export function selectHomeTab(tab: TabType): void {
  activeMainTab.value = tab
  void changePreferences({ activeMainTab: tab })
  core.app.logAdvanced('ui', 'tab', { tab }).catch(() => {})
}

export function focusLibrarySearch(): void {
  selectHomeTab('songs')
  sidebarVisible.value = true
  // A sidebar that was away takes the focus only when it is back.
  requestAnimationFrame(() => {
    const field = document.querySelector<HTMLInputElement>('search input')
    field?.focus()
    field?.select()
  })
}

/** A browser scrolls what has the focus. */
export function focusSong(): void {
  const view = document.querySelector('main article')?.closest<HTMLElement>('[tabindex]')
  view?.focus({ preventScroll: true })
}

/** Something was chosen in the sidebar: on a phone it makes room. */
export function bringCentreToFront(): void {
  if (matchMedia(oneAtATime(uiPreferences.peek().sidebarWidth)).matches) sidebarVisible.value = false
}

/** A tablet that is turned goes on showing its song. The answer is for when both have room again. */
export function keepSongInFront(): (() => void) | undefined {
  if (!selectedSongId.peek() || !sidebarVisible.peek()) return undefined
  sidebarVisible.value = false
  return () => {
    sidebarVisible.value = true
  }
}

/** Goes back to the area and the song of last time, and remembers them from then on. */
export async function restorePlace(): Promise<void> {
  await once(preferencesArrived, (arrived) => arrived)
  const { activeMainTab: tab, lastSongId } = uiPreferences.peek()
  activeMainTab.value = tab ?? 'songs'
  if (lastSongId) {
    const song = await once(mirrorOf(core.songs.song, lastSongId), (song) => song !== undefined)
    if (song) selectSong(lastSongId)
  }
  // Later on, whoever chooses a song from a list goes there; one that an import or "Undo" opens stays behind it.
  if (selectedSongId.peek()) bringCentreToFront()
  selectedSongId.subscribe((id) => {
    if ((id ?? null) !== uiPreferences.peek().lastSongId) void changePreferences({ lastSongId: id ?? null })
  })
}
