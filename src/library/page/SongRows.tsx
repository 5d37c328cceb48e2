/*
 * Shows the found songs as a virtual list and turns clicks and keys into opening or ticking. A
 * press opens a song while `songTicks` is undefined and changes the ticks otherwise. Handlers in
 * the capture phase note in two refs how the press or the focus came about, and the handlers that
 * run after them read those notes. Leaving the archive shelf also opens the song that was kept for
 * that moment.
 */
import { type KeyboardEvent, useCallback, useEffect, useRef } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { VirtualList, type VirtualListHandle } from '../../ui/page/VirtualList.tsx'
import { selectSong } from '../../viewer/page/selectedSong.ts'
import type { SongListRow as Row } from '../model/songListRow.ts'
import { emptySelection, extendSelection, toggleAll, toggleSong } from '../model/songSelection.ts'
import { leaveArchive } from './afterArchive.ts'
import type { ShownSongs } from './createSongList.ts'
import { NoSongs } from './NoSongs.tsx'
import { SongListRow } from './SongListRow.tsx'
import css from './SongRows.module.css'
import { songList } from './songList.ts'
import { songTicks, toggleMultiSelect } from './songTicks.ts'
import { useListPlace } from './useListPlace.ts'

type Props = { found: ShownSongs; onChosen: (() => void) | undefined }

export function SongRows({ found, onChosen }: Props) {
  const t = useMessages()
  const area = useRef<HTMLDivElement>(null)
  const list = useRef<VirtualListHandle>(null)
  const withShift = useRef(false)
  // Set by a navigation key and used up by the next focus, so that focus from a pointer or from
  // Tab opens nothing.
  const byKey = useRef(false)
  useListPlace(found, list)
  const { shelf } = found.query
  // Runs on the first render as well, so a list that starts on another shelf also settles a song
  // that still waits.
  useEffect(() => {
    if (shelf !== 'archive') leaveArchive()
  }, [shelf])

  // The button that began it is gone, and Control+A must find the songs, not the words of the page.
  const selecting = useValue(songTicks) !== undefined
  useEffect(() => {
    if (selecting) area.current?.focus({ preventScroll: true })
  }, [selecting])

  const press = useCallback(
    (id: string) => {
      // Peeking reads the ticks of the moment without subscribing, so `press` and `draw` stay the
      // same functions until `onChosen` changes.
      const ticks = songTicks.peek()
      if (ticks) {
        const listed = songList.found.peek()?.songs ?? []
        songTicks.value = withShift.current ? extendSelection(ticks, id, listed) : toggleSong(ticks, id)
      } else {
        selectSong(id)
        onChosen?.()
      }
    },
    [onChosen],
  )
  const draw = useCallback((song: Row) => <SongListRow song={song} onPress={press} />, [press])

  const onKeyDown = (event: KeyboardEvent) => {
    const ticks = songTicks.peek()
    const withControl = event.ctrlKey || event.metaKey
    if (ticks && withControl && event.key === 'a') songTicks.value = toggleAll(ticks, found.songs)
    else if (ticks && event.key === 'Escape') {
      // Escape works in two steps: with three songs ticked, the first press clears them and the
      // second ends the ticking.
      if (ticks.ids.size > 0) songTicks.value = emptySelection
      else toggleMultiSelect()
    } else {
      // Each song that is passed would open: a key that is held moves on once.
      if (event.repeat && event.key !== 'Tab') event.preventDefault()
      byKey.current = navigationKeys.has(event.key) && !withControl
      return
    }
    // Reached only when Control+A or Escape was handled here; other keys have returned above and
    // go on to the list.
    event.preventDefault()
  }

  if (found.songs.length === 0) return <NoSongs found={found} onChosen={onChosen} />
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it listens for its rows
    <div
      ref={area}
      tabIndex={-1}
      className={css.rows}
      onClickCapture={(event) => {
        // Capture comes before the row's own click handler, so `press` sees the Shift key of this
        // very click.
        withShift.current = event.shiftKey
      }}
      onPointerDownCapture={() => {
        // An arrow key that moved no focus leaves the note set; without this, the next click would
        // pass for the keyboard.
        byKey.current = false
      }}
      onKeyDownCapture={onKeyDown}
      onFocus={({ target }) => {
        // The list moves the focus from row to row; the song that is open goes with it.
        const id = target.closest<HTMLElement>('[data-song]')?.dataset.song
        if (byKey.current && id) selectSong(id)
        // One key opens at most one song, so the note is cleared even if no row got the focus.
        byKey.current = false
      }}
    >
      <VirtualList ref={list} label={t('Song list')} items={found.songs} remember="songs">
        {draw}
      </VirtualList>
    </div>
  )
}

const navigationKeys = new Set(['ArrowUp', 'ArrowDown', 'PageUp', 'PageDown', 'Home', 'End'])
