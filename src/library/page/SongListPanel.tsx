import { useValue } from '../../bridge/page/useValue.ts'
import { AddSongMenu } from './AddSongMenu.tsx'
import { SelectionBar } from './SelectionBar.tsx'
import { SongFilterButton } from './SongFilterButton.tsx'
import { SongFilterChips } from './SongFilterChips.tsx'
import css from './SongListPanel.module.css'
import { SongListToolbar } from './SongListToolbar.tsx'
import { SongRows } from './SongRows.tsx'
import { SongSearchField } from './SongSearchField.tsx'
import { songList } from './songList.ts'
import { songTicks } from './songTicks.ts'

/** The songs of the library: search, filter, order, and the list itself. */
export function SongListPanel({ onChosen }: { onChosen?: () => void }) {
  const found = useValue(songList.found)
  const selecting = useValue(songTicks) !== undefined
  return (
    <div className={css.panel}>
      <div className={css.head}>
        <div className={css.line}>
          <SongSearchField />
          <SongFilterButton />
          <AddSongMenu onChosen={onChosen} />
        </div>
        {selecting ? <SelectionBar listed={found?.songs ?? []} /> : <SongListToolbar />}
        <SongFilterChips />
      </div>
      <div className={css.list}>{found && <SongRows found={found} onChosen={onChosen} />}</div>
    </div>
  )
}
