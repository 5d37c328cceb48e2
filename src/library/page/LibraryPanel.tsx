/*
 * Puts together the library's side: the search, filters and toolbar in a head, and the list of
 * songs under it. The head is handed to the list panel once there is a result and stands alone
 * before that, so searching and filtering are there from the start.
 */
import { useEffect, useRef } from 'react'
import { useReading, useValue } from '../../bridge/page/useValue.ts'
import { afterPaint } from '../../ui/page/afterPaint.ts'
import type { VirtualListHandle } from '../../ui/page/VirtualList.tsx'
import { AddSongMenu } from './AddSongMenu.tsx'
import { BandFilterRow } from './BandFilterRow.tsx'
import css from './LibraryPanel.module.css'
import { SelectionBar } from './SelectionBar.tsx'
import { SetlistFilterRow } from './SetlistFilterRow.tsx'
import { SongFilterButton } from './SongFilterButton.tsx'
import { SongFilterChips } from './SongFilterChips.tsx'
import { SongListPanel } from './SongListPanel.tsx'
import { SongListToolbar } from './SongListToolbar.tsx'
import { SongSearchField } from './SongSearchField.tsx'
import { useSongList } from './useSongList.ts'

/** The songs of the library: search, filter, order, and the list itself. */
export function LibraryPanel({ onChosen }: { onChosen?: () => void }) {
  const { filteredSongs, readAllSongs, songSelection } = useSongList()
  // Whether songs are being ticked at all: a selection without songs still counts and keeps the
  // selection bar.
  const selecting = useValue(songSelection) !== undefined
  // Empty until the list is drawn, so an arrow key pressed in the search field before then does
  // nothing.
  const list = useRef<VirtualListHandle>(null)
  // The list draws itself when it has found others: what stands above it stays as it is.
  const isListed = useReading(filteredSongs, (found) => found !== undefined)
  // Reading all songs waits until the first result has been painted. What `afterPaint` returns is
  // the effect's cleanup.
  useEffect(() => (isListed ? afterPaint(readAllSongs) : undefined), [isListed, readAllSongs])
  const head = (
    <div className={css.head}>
      <div className={css.line}>
        <SongSearchField onArrowDown={() => list.current?.focus()} />
        <SongFilterButton>
          <SetlistFilterRow />
          <BandFilterRow />
        </SongFilterButton>
        <AddSongMenu onChosen={onChosen} />
      </div>
      {selecting ? <SelectionBar /> : <SongListToolbar />}
      <SongFilterChips />
    </div>
  )
  return (
    <div className={css.panel}>
      {isListed ? <SongListPanel ref={list} head={head} onChosen={onChosen} /> : head}
    </div>
  )
}
