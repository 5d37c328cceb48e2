import { core } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { SearchField } from '../../ui/page/SearchField.tsx'
import css from './SongSearchField.module.css'
import { songList } from './songList.ts'

// The texts are read while the keyboard slides in. If that fails, the first search reads them.
const prepareSearch = () => void core.library.prepareSearch().catch(() => {})

type Props = {
  /** The arrow key goes on from the field to what it found. */
  onArrowDown(): void
}

/** Stands for itself, so that a letter draws the field at once and the list only when its songs are found. */
export function SongSearchField({ onArrowDown }: Props) {
  const t = useMessages()
  const { search } = useValue(songList.filter)
  return (
    <search
      className={css.search}
      onFocus={prepareSearch}
      onKeyDown={(event) => {
        if (event.key !== 'ArrowDown' || !(event.target instanceof HTMLInputElement)) return
        event.preventDefault()
        onArrowDown()
      }}
    >
      <SearchField
        label={t('Search songs …')}
        value={search}
        onChange={(search) => songList.changeFilter({ search })}
      />
    </search>
  )
}
