/*
 * Offers the bands as a filter of the song list, read from the library's filter choices and
 * written back through `changeFilter`.
 */
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Select } from '../../ui/page/Select.tsx'
import css from './SongFilterButton.module.css'
import { useSongFilter } from './useSongFilter.ts'
import { useSongList } from './useSongList.ts'

/**
 * Stands for "no band" in the select; the filter itself has null for that, so it is translated
 * both ways.
 */
const all = ''

/** Shows the songs of one band. Whoever plays in none does not see it. */
export function BandFilterRow() {
  const t = useMessages()
  const { bandId } = useSongFilter()
  const { changeFilter } = useSongList()
  const bands = useValue(useCore().library.filterChoices)?.bands ?? []
  // With a band still set in the filter the row stays, even without bands to choose from, so that
  // the filter can be cleared.
  if (bands.length === 0 && bandId === null) return null
  return (
    <div className={css.line}>
      {t('Band')}
      <Select
        label={t('Band')}
        options={[
          { value: all, label: t('All bands') },
          ...bands.map(({ id, name }) => ({ value: id, label: name || '—' })),
        ]}
        value={bandId ?? all}
        onChange={(id) => changeFilter({ bandId: id === all ? null : id })}
      />
    </div>
  )
}
