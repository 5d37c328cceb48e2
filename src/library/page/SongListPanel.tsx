import { type KeyboardEvent, type ReactNode, type RefObject, useCallback, useEffect, useRef } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { useLayer } from '../../ui/page/useLayer.ts'
import { rowAround } from '../../ui/page/useRowKeys.tsx'
import { VirtualList, type VirtualListHandle } from '../../ui/page/VirtualList.tsx'
import { useSongScreen } from '../../viewer/page/useSongScreen.ts'
import { isCopyOfBand, type SongListRow as Row } from '../model/songListRow.ts'
import { emptySelection, extendSelection, toggleAll, toggleSongSelection } from '../model/songSelection.ts'
import { type FilteredSongs, songsOf } from './createFilteredSongs.ts'
import { NoSongs } from './NoSongs.tsx'
import css from './SongListPanel.module.css'
import { SongListRow } from './SongListRow.tsx'
import { useListPlace } from './useListPlace.ts'
import { useSongActions } from './useSongActions.ts'
import { useSongList } from './useSongList.ts'

type Props = {
  ref: RefObject<VirtualListHandle | null>
  /** What stands above the songs and makes room for them as one scrolls. */
  head: ReactNode
  onChosen: (() => void) | undefined
}

/** Shown as soon as there is something to list. */
export function SongListPanel({ ref, head, onChosen }: Props) {
  const t = useMessages()
  const { filteredSongs, songSelection, toggleSongSelectionMode } = useSongList()
  const found = useValue(filteredSongs)!
  const { leaveArchive } = useSongActions()
  const { selectSong } = useSongScreen()
  const area = useRef<HTMLDivElement>(null)
  const withShift = useRef(false)
  const byKey = useRef(false)
  useListPlace(found, ref)
  const { shelf } = found.query
  useEffect(() => {
    if (shelf !== 'archive') leaveArchive()
  }, [shelf, leaveArchive])

  // The button that began it is gone, and Control+A must find the songs, not the words of the page.
  const selecting = useValue(songSelection) !== undefined
  useLayer(selecting, toggleSongSelectionMode, 'panel')
  useEffect(() => {
    if (selecting) area.current?.focus({ preventScroll: true })
  }, [selecting])

  const press = useCallback(
    (id: string) => {
      const selection = songSelection.peek()
      if (selection) {
        const listed = selectableOf(filteredSongs.peek())
        // What is done with many songs, a band has to decide for its own.
        if (!listed.some((song) => song.id === id)) return
        songSelection.value = withShift.current
          ? extendSelection(selection, id, listed)
          : toggleSongSelection(selection, id)
      } else {
        selectSong(id)
        onChosen?.()
      }
    },
    [onChosen, filteredSongs, songSelection, selectSong],
  )
  const draw = useCallback((song: Row) => <SongListRow song={song} onPress={press} />, [press])

  const handleSongListKey = (event: KeyboardEvent) => {
    if (event.target !== area.current && !rowAround(event.target)) return
    const selection = songSelection.peek()
    const withControl = event.ctrlKey || event.metaKey
    if (selection && withControl && event.key === 'a')
      songSelection.value = toggleAll(selection, selectableOf(found))
    else if (selection && event.key === 'Escape') {
      if (selection.ids.size > 0) songSelection.value = emptySelection
      else toggleSongSelectionMode()
    } else {
      // Each song that is passed would open: a key that is held moves on once.
      if (event.repeat && event.key !== 'Tab') event.preventDefault()
      byKey.current = navigationKeys.has(event.key) && !withControl
      return
    }
    event.preventDefault()
  }

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it listens for its rows
    <div
      ref={area}
      tabIndex={-1}
      className={css.rows}
      onClickCapture={(event) => {
        withShift.current = event.shiftKey
      }}
      onPointerDownCapture={() => {
        byKey.current = false
      }}
      onKeyDownCapture={handleSongListKey}
      onFocus={({ target }) => {
        // The list moves the focus from row to row; the song that is open goes with it, unless some are being ticked.
        const id = target.closest<HTMLElement>('[data-song]')?.dataset.song
        if (byKey.current && id && !selecting) selectSong(id)
        byKey.current = false
      }}
    >
      <VirtualList
        ref={ref}
        label={t('Song list')}
        items={found.items}
        remember="songs"
        header={head}
        empty={<NoSongs found={found} onChosen={onChosen} />}
      >
        {draw}
      </VirtualList>
    </div>
  )
}

const selectableOf = (found: FilteredSongs | undefined) =>
  songsOf(found).filter((song) => !isCopyOfBand(song))

const navigationKeys = new Set(['ArrowUp', 'ArrowDown', 'PageUp', 'PageDown', 'Home', 'End'])
