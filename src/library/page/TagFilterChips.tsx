/*
 * Offers the tags as chips that filter the songs, with a button for editing the tags. The filter
 * comes from `useSongFilter` and goes back through `changeFilter`, which gets only the tags. The
 * chips stand in a component of their own that knows just a filter and a callback, so they can
 * serve another filter as well.
 */
import Tags from 'lucide-react/icons/tags'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Chip } from '../../ui/page/Chip.tsx'
import { ClosesPopover } from '../../ui/page/Popover.tsx'
import { cycleTagFilterState, type TagFilter } from '../model/songFilter.ts'
import css from './TagFilterChips.module.css'
import { useSongActions } from './useSongActions.ts'
import { useSongFilter } from './useSongFilter.ts'
import { useSongList } from './useSongList.ts'
import { useTagChoices } from './useTagChoices.ts'

export function TagFilterChips() {
  const t = useMessages()
  const list = useSongList()
  const { changeFilter } = list
  const { filterByTags } = useSongActions()
  const { tags } = useSongFilter()
  return (
    <fieldset className={css.chips} aria-label={t('Filter Tags')}>
      <TagChoiceChips tags={tags} onChange={(tags) => changeFilter({ tags })} />
      <ClosesPopover>
        <Button look="quiet" icon={Tags} onClick={() => filterByTags(list)}>
          {t('Edit tags')}
        </Button>
      </ClosesPopover>
    </fieldset>
  )
}

type ChipsProps = { readonly tags: TagFilter; onChange(tags: TagFilter): void }

/** Each press asks for the songs of a tag, then hides them, then lets go of it. */
export function TagChoiceChips({ tags, onChange }: ChipsProps) {
  // The chips keep no state: `onChange` gets the whole next filter, and a chip changes only once
  // that comes back as `tags`. A key missing from `tags` means that its chip is not selected.
  return useTagChoices().map(({ key, label, icon }) => (
    <Chip
      key={key}
      icon={icon}
      selected={tags[key] !== undefined}
      mark={tags[key]}
      onPress={() => onChange(cycleTagFilterState(tags, key))}
    >
      {label}
    </Chip>
  ))
}
