import { core } from '../../bridge/page/core.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { useSnackBars } from '../../ui/page/SnackBarHost.tsx'
import { selectedSongId, selectSong } from '../../viewer/page/selectedSong.ts'
import { noFilter } from '../model/songFilter.ts'
import type { SongListRow } from '../model/songListRow.ts'
import { openAfterArchive } from './afterArchive.ts'
import { songList } from './songList.ts'

const { moveSongs } = core.library

/** What the buttons of a row do with its song. */
export function useSongActions() {
  const t = useMessages()
  const { showAppSnackBar } = useSnackBars()

  const tell = (message: string, undo: () => void) =>
    showAppSnackBar({
      ...{ area: 'song', message, milliseconds: 10_000, replace: true },
      action: { label: t('Undo'), run: undo },
    })

  const remove = async ({ id, title }: SongListRow) => {
    if (selectedSongId.peek() === id) selectSong(neighbourOf(id))
    await moveSongs([id], 'delete')
    tell(t('{title} deleted', { title }), async () => {
      await moveSongs([id], 'restore')
      selectSong(id)
    })
  }

  const restore = async (song: SongListRow) => {
    await moveSongs([song.id], 'restore')
    tell(t('“{title}” restored', { title: song.title }), () => void remove(song))
  }

  /** The archive shows, so that nobody wonders where the song went. */
  const archive = async ({ id }: SongListRow) => {
    if (selectedSongId.peek() === id) {
      openAfterArchive(neighbourOf(id))
      selectSong(undefined)
    }
    await moveSongs([id], 'archive')
    songList.changeFilter({ ...noFilter, shelf: 'archive' })
  }

  return { remove, restore, archive, unarchive: ({ id }: SongListRow) => moveSongs([id], 'unarchive') }
}

/** The song after this one in the list, or the one before the last. */
function neighbourOf(id: string): string | undefined {
  const songs = songList.found.peek()?.songs ?? []
  const index = songs.findIndex((song) => song.id === id)
  return index < 0 ? undefined : (songs[index + 1] ?? songs[index - 1])?.id
}
