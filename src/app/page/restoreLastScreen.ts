import { once } from '../../bridge/page/once.ts'
import { mirrorOf } from '../../bridge/page/remote.ts'
import { readScreenOfTab, rememberScreenOfTab, type TabScreen } from './screenOfTab.ts'
import type { AppWindow } from './window.ts'

/**
 * Goes back to the area and the song of last time, and remembers them from then on. A page that is loaded again comes
 * back as it was.
 */
export async function restoreLastScreen(appWindow: AppWindow): Promise<void> {
  const { core, shell, songScreen, uiPreferences, changePreferences, onClose } = appWindow
  const { selectedSongId, selectSong } = songScreen
  await once(mirrorOf(core.preferences.uiPreferences), (preferences) => preferences !== undefined)
  const screen = readScreenOfTab()
  const { activeMainTab } = uiPreferences.peek()
  const lastSongId = screen ? screen.songId : uiPreferences.peek().lastSongId
  shell.showTab(screen?.tab ?? activeMainTab ?? 'songs')
  const opening = watchOpening()
  // A window that could not show a song must not try again at each start.
  if (lastSongId && (screen?.isShown || lastSongId !== opening.brokenOff)) {
    opening.note(lastSongId)
    // One that cannot be read must not keep the others away.
    const song = await once(mirrorOf(core.songs.song, lastSongId), (song) => song !== undefined).catch(
      () => null,
    )
    if (song?.deletedAt === null) selectSong(lastSongId)
  }
  if (screen) await restoreScreen(appWindow, screen)
  // Later on, whoever chooses a song from a list goes there; one that "Undo" opens stays behind it.
  else if (selectedSongId.peek() && shell.activeMainTab.peek() === 'songs') shell.bringCentreToFront()
  rememberScreenOfTab(appWindow)
  onClose(
    selectedSongId.subscribe((id) => {
      opening.note(id ?? null)
      if ((id ?? null) !== uiPreferences.peek().lastSongId) void changePreferences({ lastSongId: id ?? null })
    }),
  )
}

async function restoreScreen(appWindow: AppWindow, screen: TabScreen): Promise<void> {
  const { core, shell, songScreen, theater, setlists, songList } = appWindow
  const songId = songScreen.selectedSongId.peek()
  if (songId && screen.mark) songScreen.readingMark.keep({ songId, mark: screen.mark })
  if (!screen.sidebarVisible) shell.toggleSidebar()
  if (songId && screen.isTheater) theater.setTheaterMode(true)
  if (!screen.setlistId) return
  setlists.selectSetlist(screen.setlistId)
  setlists.setlistPlace.value = screen.setlistPlace
  if (screen.isListFiltered) songList.changeFilter({ setlistId: screen.setlistId })
  await once(setlists.setlists, (all) => all !== undefined)
  // Another device may have deleted it meanwhile.
  if (setlists.currentSetlist.peek())
    await once(mirrorOf(core.setlists.entries, screen.setlistId), (entries) => entries !== undefined)
}

const openingKey = 'openingSong'

/** Remembers which song is being opened, for a window that ends before it is there. */
function watchOpening() {
  const brokenOff = localStorage.getItem(openingKey)
  const forget = () => localStorage.removeItem(openingKey)
  forget()
  addEventListener('pagehide', forget)
  let timeout: ReturnType<typeof setTimeout> | undefined
  return {
    brokenOff,
    note: (id: string | null): void => {
      clearTimeout(timeout)
      localStorage.setItem(openingKey, id ?? '')
      // It comes late when the window is busy, and never when it has come down.
      timeout = setTimeout(forget, 1000)
    },
  }
}
