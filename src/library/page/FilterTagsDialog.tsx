/*
 * Lets the tags of the library be cycled through as filters of the list it is given. The filter
 * lives in that list: a press writes a new `tags` value to it, and the chip's mark is drawn from
 * the value that comes back.
 */
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { cycleTagFilterState } from '../model/songFilter.ts'
import type { LibrarySongList } from './createLibrarySongList.ts'
import { TagChip } from './TagChip.tsx'
import { TagsDialog } from './TagsDialog.tsx'
import { useSongActions } from './useSongActions.ts'

/** The tags by which a list is filtered, to be added and deleted as well. */
export function FilterTagsDialog({ list }: { list: Pick<LibrarySongList, 'filter' | 'changeFilter'> }) {
  // Unlike in `AssignTagsDialog`, a tag added here is only created; neither a song nor the filter
  // takes it up.
  const t = useMessages()
  const { createTags } = useSongActions()
  const tags = useValue(useCore().library.tags) ?? []
  // A tag without an entry in `filter.tags` has no mark and so does not filter.
  const filter = useValue(list.filter)
  return (
    <TagsDialog
      title={t('Filter Tags')}
      hint={t(
        'Tap a tag to cycle through three states: green “+” keeps only songs with that tag, red “−” hides songs with that tag, and a third tap clears it. The × icon deletes the tag from every song.',
      )}
      onAdd={createTags}
    >
      {tags.map((tag) => (
        <TagChip
          key={tag.id}
          tag={tag}
          mark={filter.tags[tag.id]}
          onPress={() => list.changeFilter({ tags: cycleTagFilterState(filter.tags, tag.id) })}
          isDeletable
        />
      ))}
    </TagsDialog>
  )
}
