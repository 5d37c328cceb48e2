/*
 * Offers a choice of setlist within the song filters. The current choice comes from
 * `useSongFilter`, and a new one goes to `filterBySetlist`. A setlist without a title is listed as
 * a dash.
 */
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Select } from '../../ui/page/Select.tsx'
import { Tooltip } from '../../ui/page/Tooltip.tsx'
import css from './SongFilterButton.module.css'
import { useLibrarySetlists } from './useLibrarySetlists.ts'
import { useSongFilter } from './useSongFilter.ts'

/**
 * Stands for no setlist inside `Select`, where the filter itself uses `null`. It is translated
 * both ways below, so it must differ from every setlist id.
 */
const none = ''

/** Shows the songs of one setlist in its order. */
export function SetlistFilterRow() {
  const t = useMessages()
  const { setlistId } = useSongFilter()
  const { filterChoices, filterBySetlist } = useLibrarySetlists()
  const setlists = useValue(filterChoices)
  // Without setlists the whole row is left out.
  if (setlists.length === 0) return null
  return (
    <Tooltip text={t('Show only the songs of one setlist, in setlist order — and start it')}>
      <div className={css.line}>
        {t('Setlist')}
        <Select
          label={t('Setlist')}
          options={[
            { value: none, label: t('None', 'general') },
            ...setlists.map(({ id, title }) => ({ value: id, label: title || '—' })),
          ]}
          value={setlistId ?? none}
          onChange={(id) => filterBySetlist(id === none ? null : id)}
        />
      </div>
    </Tooltip>
  )
}
