import { once } from '../../bridge/page/once.ts'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { AppWindow } from './window.ts'

/** Goes back to the area and the song of last time, and remembers them from then on. */
export async function restoreLastScreen(appWindow: AppWindow): Promise<void> {
  const { core, shell, songScreen, uiPreferences, preferencesArrived, changePreferences, onClose } = appWindow
  const { selectedSongId, selectSong } = songScreen
  await once(preferencesArrived, (arrived) => arrived)
  const { activeMainTab, lastSongId } = uiPreferences.peek()
  shell.showTab(activeMainTab ?? 'songs')
  if (lastSongId) {
    const song = await once(mirrorOf(core.songs.song, lastSongId), (song) => song !== undefined)
    if (song) selectSong(lastSongId)
  }
  // Later on, whoever chooses a song from a list goes there; one that an import or "Undo" opens stays behind it.
  if (selectedSongId.peek()) shell.bringCentreToFront()
  onClose(
    selectedSongId.subscribe((id) => {
      if ((id ?? null) !== uiPreferences.peek().lastSongId) void changePreferences({ lastSongId: id ?? null })
    }),
  )
}
