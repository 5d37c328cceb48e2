import { effect, type ReadonlySignal, signal } from '@preact/signals-core'
import { core, mirrorOf } from '../../bridge/page/core.ts'
import type { TabType } from '../../state/model/tabType.ts'
import { activeMainTab } from '../../state/page/activeMainTab.ts'
import { changePreferences, preferencesArrived, uiPreferences } from '../../state/page/preferences.ts'
import { selectedSongId, selectSong } from '../../viewer/page/selectedSong.ts'

/** Where sidebar and centre don't both fit: each has the window to itself. */
export const oneAtATime = '(width < 500px)'

/** The musician wants to see the sidebar. On stage it is away all the same. */
export const sidebarVisible = signal(true)

export function toggleSidebar(): void {
  sidebarVisible.value = !sidebarVisible.peek()
}

export function showArea(tab: TabType): void {
  activeMainTab.value = tab
  void changePreferences({ activeMainTab: tab })
}

export function focusSongSearch(): void {
  showArea('songs')
  sidebarVisible.value = true
  // A sidebar that was away takes the focus only when it is back.
  requestAnimationFrame(() => document.querySelector<HTMLInputElement>('search input')?.focus())
}

/** Something was chosen in the sidebar: on a phone it makes room. */
export function bringCentreToFront(): void {
  if (matchMedia(oneAtATime).matches) sidebarVisible.value = false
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
  selectedSongId.subscribe((id) => {
    if (id) bringCentreToFront()
    if ((id ?? null) !== uiPreferences.peek().lastSongId) void changePreferences({ lastSongId: id ?? null })
  })
}

const once = <Value>(source: ReadonlySignal<Value>, holds: (value: Value) => boolean) =>
  new Promise<Value>((resolve) => {
    effect(function () {
      if (!holds(source.value)) return
      resolve(source.value)
      queueMicrotask(() => this.dispose())
    })
  })
