import { type RefObject, useLayoutEffect, useRef } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { useShell } from '../../shell/page/useShell.ts'
import { useSnackBars } from '../../ui/page/SnackBarHost.tsx'
import type { VirtualListHandle } from '../../ui/page/VirtualList.tsx'
import { useSongScreen } from '../../viewer/page/useSongScreen.ts'
import { useTheater } from '../../viewer/page/useTheater.ts'
import { nextListMove, type ShownList } from '../model/nextListMove.ts'
import { hidesSongs, noFilter } from '../model/songFilter.ts'
import type { FilteredSongs } from './createFilteredSongs.ts'
import { useSongList } from './useSongList.ts'

/** Keeps the open song in view when it changes or the list does, and leaves the list alone otherwise. */
export function useListPlace(found: FilteredSongs, list: RefObject<VirtualListHandle | null>): void {
  const t = useMessages()
  const { showAppSnackBar } = useSnackBars()
  const songList = useSongList()
  const { selectedSongId } = useSongScreen()
  const { theaterMode } = useTheater()
  const { sidebarVisible } = useShell()
  const openId = useValue(selectedSongId)
  const before = useRef<ShownList>(undefined)
  // Songs keep their places among all.
  const openPlace = useRef(-1)

  useLayoutEffect(() => {
    const { query, places, all } = found
    // A song that this list has not heard of yet is not hidden by its filter.
    if (all[openPlace.current]?.id !== openId) openPlace.current = all.findIndex(({ id }) => id === openId)
    const open = all[openPlace.current]
    const index = open ? places.indexOf(openPlace.current) : -1
    const now: ShownList = { query, open, isListed: index >= 0 }
    const move = nextListMove(before.current, now)
    before.current = now
    if (move === 'top') list.current?.reveal(0)
    else if (move === 'open song') list.current?.reveal(index)
    else if (move === 'clear filter') {
      const { shelf } = open!
      // The list may still be on its way to where the song shows.
      const filter = songList.filter.peek()
      if (filter.shelf === shelf && !hidesSongs(filter)) return
      songList.changeFilter({ ...noFilter, shelf })
      // On stage and on a phone the song covers the list: what changes there needs no word, and would cover the song.
      if (sidebarVisible.peek() && !theaterMode.peek())
        showAppSnackBar({
          area: 'song',
          milliseconds: 2000,
          replace: true,
          message: t('Filters cleared to keep the edited song visible'),
        })
    }
  }, [found, openId, list, songList, sidebarVisible, theaterMode, showAppSnackBar, t])
}
