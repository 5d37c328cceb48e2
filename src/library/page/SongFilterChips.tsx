import X from 'lucide-react/icons/x'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Chip } from '../../ui/page/Chip.tsx'
import { type SongFilter, type TagFilterMode, withoutTag } from '../model/songFilter.ts'
import css from './SongFilterChips.module.css'
import { songList } from './songList.ts'
import { clearMultiSelection } from './songSelection.ts'
import { useTagChoices } from './useTagChoices.ts'

/** Why songs are missing from the list: each reason goes with a press. */
export function SongFilterChips() {
  const t = useMessages()
  const { shelf, minimumRating, workflowStatus, tags } = useValue(songList.filter)
  const choices = useTagChoices()
  const reasons: (readonly [label: string, gone: Partial<SongFilter>, mark?: TagFilterMode])[] = []
  if (shelf === 'archive') reasons.push([t('Archived songs', 'heading'), { shelf: 'library' }])
  if (shelf === 'trash') reasons.push([t('Deleted songs'), { shelf: 'library' }])
  if (minimumRating > 0)
    reasons.push([t('At least {count} stars', { count: minimumRating }), { minimumRating: 0 }])
  if (workflowStatus > 0) reasons.push([t('Workflow status', 'general'), { workflowStatus: 0 }])
  for (const { key, label } of choices)
    if (tags[key]) reasons.push([label, { tags: withoutTag(tags, key) }, tags[key]])

  if (reasons.length === 0) return null
  return (
    <div className={css.chips}>
      {reasons.map(([label, gone, mark]) => (
        <Chip
          key={label}
          icon={X}
          selected
          mark={mark}
          onPress={() => {
            songList.changeFilter(gone)
            if (gone.shelf) clearMultiSelection()
          }}
        >
          {label}
        </Chip>
      ))}
    </div>
  )
}
