import { once } from '../../bridge/page/once.ts'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { AppWindow } from './window.ts'

/** Goes back to the area and the song of last time, and remembers them from then on. */
export async function restoreLastScreen(appWindow: AppWindow): Promise<void> {
  const { core, shell, songScreen, uiPreferences, changePreferences, onClose } = appWindow
  const { selectedSongId, selectSong } = songScreen
  await once(mirrorOf(core.preferences.uiPreferences), (preferences) => preferences !== undefined)
  const { activeMainTab, lastSongId } = uiPreferences.peek()
  shell.showTab(activeMainTab ?? 'songs')
  const opening = watchOpening()
  // A window that could not show a song must not try again at each start.
  if (lastSongId && lastSongId !== opening.brokenOff) {
    opening.note(lastSongId)
    // One that cannot be read must not keep the others away.
    const song = await once(mirrorOf(core.songs.song, lastSongId), (song) => song !== undefined).catch(
      () => null,
    )
    if (song?.deletedAt === null) selectSong(lastSongId)
  }
  // Later on, whoever chooses a song from a list goes there; one that an import or "Undo" opens stays behind it.
  if (selectedSongId.peek() && shell.activeMainTab.peek() === 'songs') shell.bringCentreToFront()
  onClose(
    selectedSongId.subscribe((id) => {
      opening.note(id ?? null)
      if ((id ?? null) !== uiPreferences.peek().lastSongId) void changePreferences({ lastSongId: id ?? null })
    }),
  )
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
