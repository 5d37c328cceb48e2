import { useRef } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { focusStops } from '../../ui/page/focusStops.ts'
import { AddSongMenu } from './AddSongMenu.tsx'
import css from './LibraryPanel.module.css'
import { SelectionBar } from './SelectionBar.tsx'
import { SongFilterButton } from './SongFilterButton.tsx'
import { SongFilterChips } from './SongFilterChips.tsx'
import { SongListPanel } from './SongListPanel.tsx'
import { SongListToolbar } from './SongListToolbar.tsx'
import { SongSearchField } from './SongSearchField.tsx'
import { useSongList } from './useSongList.ts'

/** The songs of the library: search, filter, order, and the list itself. */
export function LibraryPanel({ onChosen }: { onChosen?: () => void }) {
  const { filteredSongs, songSelection } = useSongList()
  const found = useValue(filteredSongs)
  const selecting = useValue(songSelection) !== undefined
  const list = useRef<HTMLDivElement>(null)
  return (
    <div className={css.panel}>
      <div className={css.head}>
        <div className={css.line}>
          <SongSearchField onArrowDown={() => focusStops(list.current!)[0]?.focus()} />
          <SongFilterButton />
          <AddSongMenu onChosen={onChosen} />
        </div>
        {selecting ? <SelectionBar listed={found?.songs ?? []} /> : <SongListToolbar />}
        <SongFilterChips />
      </div>
      <div ref={list} className={css.list}>
        {found && <SongListPanel found={found} onChosen={onChosen} />}
      </div>
    </div>
  )
}
