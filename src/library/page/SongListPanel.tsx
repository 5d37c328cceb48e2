import { core } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { SearchField } from '../../ui/page/SearchField.tsx'
import { AddSongMenu } from './AddSongMenu.tsx'
import { SelectionBar } from './SelectionBar.tsx'
import { SongFilterButton } from './SongFilterButton.tsx'
import { SongFilterChips } from './SongFilterChips.tsx'
import css from './SongListPanel.module.css'
import { SongListToolbar } from './SongListToolbar.tsx'
import { SongRows } from './SongRows.tsx'
import { songList } from './songList.ts'
import { songTicks } from './songTicks.ts'

// The texts are read while the keyboard slides in. If that fails, the first search reads them.
const prepareSearch = () => void core.library.prepareSearch().catch(() => {})

/** The songs of the library: search, filter, order, and the list itself. */
export function SongListPanel({ onChosen }: { onChosen?: () => void }) {
  const t = useMessages()
  const { search } = useValue(songList.filter)
  const found = useValue(songList.found)
  const selecting = useValue(songTicks) !== undefined
  return (
    <div className={css.panel}>
      <div className={css.head}>
        <search className={css.search} onFocus={prepareSearch}>
          <SearchField
            label={t('Search songs …')}
            value={search}
            onChange={(search) => songList.changeFilter({ search })}
          />
          <SongFilterButton />
          <AddSongMenu />
        </search>
        {selecting ? <SelectionBar listed={found?.songs ?? []} /> : <SongListToolbar />}
        <SongFilterChips />
      </div>
      <div className={css.list}>{found && <SongRows found={found} onChosen={onChosen} />}</div>
    </div>
  )
}
