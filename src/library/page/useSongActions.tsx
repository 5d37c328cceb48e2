/*
 * Gives the rows of the list their actions, which change a song through the core and in some cases
 * report it in a snack bar with "Undo". When the open song is about to be deleted or purged, its
 * neighbour in `songList` is selected first. Archiving closes the song and leaves the neighbour
 * with `openAfterArchive`, to be opened on the way back from the archive.
 */
import { core } from '../../bridge/page/core.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { showConfirmDialog } from '../../ui/page/ConfirmDialog.tsx'
import { useDialogs } from '../../ui/page/DialogHost.tsx'
import { useSnackBars } from '../../ui/page/SnackBarHost.tsx'
import { selectedSongId, selectSong } from '../../viewer/page/selectedSong.ts'
import { noFilter } from '../model/songFilter.ts'
import type { SongListRow } from '../model/songListRow.ts'
import { openAfterArchive } from './pendingReselectSongId.ts'
import { type SongNames, SongNamesDialog } from './SongNamesDialog.tsx'
import { songList } from './songList.ts'

const { moveSongs, purgeSong } = core.library

/** What the buttons of a row do with its song. */
export function useSongActions() {
  const t = useMessages()
  const dialogs = useDialogs()
  const { showAppSnackBar } = useSnackBars()

  const tell = (message: string, undo: () => void) =>
    showAppSnackBar({
      ...{ area: 'song', message, milliseconds: 10_000, replace: true },
      action: { label: t('Undo'), run: undo },
    })

  const deleteSongFromList = async ({ id, title }: SongListRow) => {
    // The neighbour is looked up before the move: once the song has left the list it has no index
    // there, and so no neighbour.
    if (selectedSongId.peek() === id) selectSong(neighbourSongId(id))
    await moveSongs([id], 'delete')
    tell(t('{title} deleted', { title }), async () => {
      await moveSongs([id], 'restore')
      selectSong(id)
    })
  }

  const restoreDeletedSong = async (song: SongListRow) => {
    await moveSongs([song.id], 'restore')
    selectSong(song.id)
    // Undo is a full delete with a message of its own, so delete and restore can be taken back in
    // turn.
    tell(t('“{title}” restored', { title: song.title }), () => void deleteSongFromList(song))
  }

  const purgeDeletedSong = async ({ id, title }: SongListRow) => {
    const isSure = await showConfirmDialog(dialogs, {
      title: t('Delete permanently?'),
      message: t('“{title}” will be permanently removed from all your devices. This can’t be undone.', {
        title,
      }),
      confirmLabel: t('Delete permanently'),
      destructive: true,
    })
    if (!isSure) return
    // Checked after the answer, so it goes by the song that is open by then.
    if (selectedSongId.peek() === id) selectSong(neighbourSongId(id))
    await purgeSong(id)
    showAppSnackBar({
      ...{ area: 'song', milliseconds: 3000, replace: true },
      message: t('“{title}” permanently deleted', { title }),
    })
  }

  const renameSong = async (song: SongListRow) => {
    const names = await dialogs.show<SongNames>((answer) => <SongNamesDialog song={song} onAnswer={answer} />)
    // Without names from the dialog nothing is written.
    if (names) await core.library.renameSong(song.id, names)
  }

  /** The archive shows, so that nobody wonders where the song went. */
  const archiveSong = async ({ id }: SongListRow) => {
    if (selectedSongId.peek() === id) {
      // The filter is about to switch to the archive, so the neighbour has to come from the list
      // as it is now.
      openAfterArchive(neighbourSongId(id))
      selectSong(undefined)
    }
    await moveSongs([id], 'archive')
    songList.changeFilter({ ...noFilter, shelf: 'archive' })
  }

  return {
    deleteSongFromList,
    restoreDeletedSong,
    purgeDeletedSong,
    renameSong,
    archiveSong,
    unarchiveSong: ({ id }: SongListRow) => moveSongs([id], 'unarchive'),
  }
}

/** The song after this one in the list, or the one before the last. */
function neighbourSongId(id: string): string | undefined {
  // In a list of a, b and c, b gives c and c gives b. A lone song, or one that the list does not
  // show, gives `undefined`, and then no song stays open.
  const songs = songList.filteredSongs.peek()?.songs ?? []
  const index = songs.findIndex((song) => song.id === id)
  return index < 0 ? undefined : (songs[index + 1] ?? songs[index - 1])?.id
}
