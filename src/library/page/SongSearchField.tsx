import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { tourAnchor } from '../../shell/model/tourAnchor.ts'
import { SearchField } from '../../ui/page/SearchField.tsx'
import css from './SongSearchField.module.css'
import { useSongList } from './useSongList.ts'

type Props = {
  /** The arrow key goes on from the field to what it found. */
  onArrowDown(): void
}

/** Stands for itself, so that a letter draws the field at once and the list only when its songs are found. */
export function SongSearchField({ onArrowDown }: Props) {
  const t = useMessages()
  const { filter, changeFilter } = useSongList()
  const { search } = useValue(filter)
  return (
    <search
      className={css.search}
      {...tourAnchor('songSearchField')}
      onKeyDown={(event) => {
        if (event.key !== 'ArrowDown' || !(event.target instanceof HTMLInputElement)) return
        event.preventDefault()
        onArrowDown()
      }}
    >
      <SearchField
        label={t('Search songs …')}
        value={search}
        onChange={(search) => changeFilter({ search })}
      />
    </search>
  )
}
