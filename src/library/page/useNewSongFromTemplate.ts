/*
 * Creates a song from the template text in the core, then opens it and brings the songs tab to the
 * front. A failure ends in a snack bar instead.
 */
import { core } from '../../bridge/page/core.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { activeMainTab } from '../../state/page/activeMainTab.ts'
import { useSnackBars } from '../../ui/page/SnackBarHost.tsx'
import { selectSong } from '../../viewer/page/selectedSong.ts'
import { simpleSong } from '../model/simpleSong.ts'

/** Writes a song to start from, and opens it. */
export function useNewSongFromTemplate(onChosen?: () => void): () => Promise<void> {
  const t = useMessages()
  const { showAppSnackBar } = useSnackBars()
  return async () => {
    try {
      // Selecting waits for the new id, so a failed creation leaves the open song and the tab as
      // they were.
      selectSong(await core.library.createSongFromText({ title: t('New Song'), text: simpleSong }))
      activeMainTab.value = 'songs'
      onChosen?.()
    } catch {
      // The core has logged why.
      showAppSnackBar({ area: 'song', message: t('Could not create the song.'), tone: 'danger' })
    }
  }
}
