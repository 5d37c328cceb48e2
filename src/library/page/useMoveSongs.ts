import { core } from '../../bridge/page/core.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { useSnackBars } from '../../ui/page/SnackBarHost.tsx'
import { selectedSongId, selectSong } from '../../viewer/page/selectedSong.ts'
import type { SongMove } from '../core/moveSongs.ts'
import { clearMultiSelection } from './songSelection.ts'

const opposite: Readonly<Record<SongMove, SongMove>> = {
  archive: 'unarchive',
  unarchive: 'archive',
  delete: 'restore',
  restore: 'delete',
}

/** Moves the ticked songs, says so, and offers to take it back. */
export function useMoveSongs(): (ids: readonly string[], to: SongMove) => Promise<void> {
  const t = useMessages()
  const { showAppSnackBar } = useSnackBars()
  return async (ids, to) => {
    const open = selectedSongId.peek()
    // Or the list would follow it to where it goes, and say so in place of the "Undo".
    if (open && ids.includes(open)) selectSong(undefined)
    await core.library.moveSongs(ids, to)
    clearMultiSelection()
    const count = ids.length
    showAppSnackBar({
      area: 'song',
      message: {
        archive: t('{count} songs archived', { count }),
        unarchive: t('{count} songs unarchived', { count }),
        delete: t('{count} songs deleted', { count }),
        restore: t('{count} songs restored', { count }),
      }[to],
      milliseconds: 10_000,
      action: { label: t('Undo'), run: () => void core.library.moveSongs(ids, opposite[to]) },
      replace: true,
    })
  }
}
