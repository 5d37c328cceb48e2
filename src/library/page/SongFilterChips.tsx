/*
 * Shows the active filters as chips that can be pressed away. `SongFilterChips` turns the current
 * filter into a list of reasons, each with the change that undoes it, and a press passes that
 * change to `changeFilter`. The setlist has a chip of its own, because it is cleared through
 * `filterBySetlist` instead.
 */
import X from 'lucide-react/icons/x'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Chip } from '../../ui/page/Chip.tsx'
import { type SongFilter, type TagFilterState, withoutTag } from '../model/songFilter.ts'
import css from './SongFilterChips.module.css'
import { useLibrarySetlists } from './useLibrarySetlists.ts'
import { useSongFilter } from './useSongFilter.ts'
import { useSongList } from './useSongList.ts'
import { useTagChoices } from './useTagChoices.ts'

/** The key is not the label, because a tag may be called like another filter. */
type Reason = readonly [key: string, label: string, gone: Partial<SongFilter>, mark?: TagFilterState]

/** Why songs are missing from the list: each reason goes with a press. */
export function SongFilterChips() {
  const t = useMessages()
  const { changeFilter, clearMultiSelection } = useSongList()
  const { shelf, minimumRating, workflowStatus, tags, setlistId, bandId } = useSongFilter()
  const choices = useTagChoices()
  // Built anew on each render; the order of the pushes below is the order of the chips.
  const reasons: Reason[] = []
  // Both shelf reasons can share one key, since the filter holds a single shelf. Undoing either
  // leads back to the library.
  if (shelf === 'archive') reasons.push(['shelf', t('Archived songs', 'heading'), { shelf: 'library' }])
  if (shelf === 'trash') reasons.push(['shelf', t('Deleted songs'), { shelf: 'library' }])
  if (minimumRating > 0)
    reasons.push(['rating', t('At least {count} stars', { count: minimumRating }), { minimumRating: 0 }])
  if (workflowStatus > 0) reasons.push(['status', t('Workflow status', 'general'), { workflowStatus: 0 }])
  // A choice without an entry in `tags` is skipped. For the others the entry doubles as the mark
  // on the chip, and the undo is a set of tags without this one, so the remaining tag filters
  // stay.
  for (const { key, label } of choices)
    if (tags[key]) reasons.push([key, label, { tags: withoutTag(tags, key) }, tags[key]])

  // Read outside the condition below because `useValue` is a hook and has to run on each render. A
  // band whose name is not known still gets its chip, with a dash.
  const bandName = useValue(useCore().library.filterChoices)?.bands.find(({ id }) => id === bandId)?.name
  if (bandId !== null)
    reasons.push(['band', t('Band filter: {name}', { name: bandName || '—' }), { bandId: null }])

  // The setlist is checked separately, as it is not among the reasons; with a setlist alone the
  // row must still appear.
  if (reasons.length === 0 && setlistId === null) return null
  return (
    <div className={css.chips}>
      {setlistId !== null && <SetlistChip setlistId={setlistId} />}
      {reasons.map(([key, label, gone, mark]) => (
        <Chip
          key={key}
          icon={X}
          selected
          mark={mark}
          onPress={() => {
            changeFilter(gone)
            // Only the two shelf reasons carry `shelf`, so taking away a rating or a tag keeps the
            // ticks, while a change of shelf drops them.
            if (gone.shelf) clearMultiSelection()
          }}
        >
          {label}
        </Chip>
      ))}
    </div>
  )
}

function SetlistChip({ setlistId }: { setlistId: string }) {
  const t = useMessages()
  const { filterChoices, filterBySetlist } = useLibrarySetlists()
  // The setlist may be missing from the choices or have no title. The chip then says "Current
  // setlist", so the filter can still be removed.
  const setlist = useValue(filterChoices).find(({ id }) => id === setlistId)
  return (
    <Chip icon={X} selected onPress={() => filterBySetlist(null)}>
      {setlist?.title || t('Current setlist')}
    </Chip>
  )
}
