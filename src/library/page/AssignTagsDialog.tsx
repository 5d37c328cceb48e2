/*
 * Shows each tag with a mark for how many of the given songs have it, and gives or takes the tag
 * on a press. The marks rest on counts that are fetched when the dialog opens and again after each
 * change, so they follow what was stored and not what was pressed.
 */
import { useCallback, useEffect, useState } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { TagChip } from './TagChip.tsx'
import { TagsDialog } from './TagsDialog.tsx'
import { useSongActions } from './useSongActions.ts'

type Tag = { readonly id: string; readonly name: string }

/** Gives one song its tags, or many songs at once. */
export function AssignTagsDialog({ songIds }: { songIds: readonly string[] }) {
  const t = useMessages()
  const { countTags, tagSongs, createTags, runningChanges } = useSongActions()
  const tags = useValue(useCore().library.tags) ?? []
  const isBusy = useValue(runningChanges) > 0
  // Undefined until the first count arrives; the chips wait for it, since each would otherwise
  // look unassigned.
  const [counts, setCounts] = useState<Readonly<Record<string, number>>>()
  // Another `songIds` array makes another `refresh`, and so the effect below counts again.
  const refresh = useCallback(async () => setCounts(await countTags(songIds)), [countTags, songIds])
  useEffect(() => void refresh(), [refresh])

  const isSingle = songIds.length === 1
  const stateOf = ({ id }: Tag) => {
    // Of 3 songs, a count of 2 gives 'some' and a press tags the third as well; a count of 3 gives
    // 'all' and a press takes the tag from all of them.
    const count = counts?.[id] ?? 0
    if (count === 0) return undefined
    return count < songIds.length ? 'some' : 'all'
  }
  const toggle = async (tag: Tag) => {
    await tagSongs(songIds, [tag], stateOf(tag) !== 'all', refresh)
    await refresh()
  }
  const add = async (text: string) => {
    // May come back with nothing, and then no song is tagged; the counts are read again all the
    // same.
    const tags = await createTags(text)
    if (tags?.length) await tagSongs(songIds, tags, true, refresh)
    await refresh()
  }

  return (
    <TagsDialog
      title={isSingle ? t('Assign Tags') : t('Tag {count} songs', { count: songIds.length })}
      hint={
        isSingle
          ? t('Tap a tag to assign it to this song. The × icon deletes the tag from every song.')
          : t('Tap a tag to add it to all selected songs; tap again to remove it from all.')
      }
      isBusy={isBusy}
      onAdd={add}
    >
      {counts &&
        tags.map((tag) => (
          <TagChip
            key={tag.id}
            tag={tag}
            mark={stateOf(tag)}
            disabled={isBusy}
            onPress={() => toggle(tag)}
            isDeletable={isSingle}
          />
        ))}
    </TagsDialog>
  )
}
