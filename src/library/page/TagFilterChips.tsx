import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Chip } from '../../ui/page/Chip.tsx'
import { cycleTagFilterState } from '../model/songFilter.ts'
import css from './TagFilterChips.module.css'
import { useSongList } from './useSongList.ts'
import { useTagChoices } from './useTagChoices.ts'

export function TagFilterChips() {
  const t = useMessages()
  const { filter, changeFilter } = useSongList()
  const { tags } = useValue(filter)
  const choices = useTagChoices()
  if (choices.length === 0) return null
  return (
    <fieldset className={css.chips} aria-label={t('Filter Tags')}>
      {choices.map(({ key, label, icon }) => (
        <Chip
          key={key}
          icon={icon}
          selected={tags[key] !== undefined}
          mark={tags[key]}
          onPress={() => changeFilter({ tags: cycleTagFilterState(tags, key) })}
        >
          {label}
        </Chip>
      ))}
    </fieldset>
  )
}
