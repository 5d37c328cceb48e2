/*
 * Opens the dialogs for filtering by tags and assigning them, and carries out changes to tags.
 * Changes to the songs' tags run through the `change` it is given, so they count among the changes
 * that others wait for. Tagging offers an undo when several songs are concerned, while deleting a
 * tag asks beforehand.
 */
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { showConfirmDialog } from '../../ui/page/ConfirmDialog.tsx'
import type { LibrarySongList } from './createLibrarySongList.ts'

type Needs = Pick<PageNeeds, 'core' | 'messages' | 'dialogs' | 'asActions'> & {
  /** Runs a change of many songs; others wait for it. */
  readonly change: <Result>(work: () => Promise<Result>) => Promise<Result>
  /**
   * `undo` is the text that the library returned for the change, handed on as it is.
   */
  readonly offerUndo: (message: string, undo: string, takenBack?: () => void) => void
}

type Tag = { readonly id: string; readonly name: string }

/** Tags, and the songs that have them. */
export function createTagActions({ core, messages, dialogs, asActions, change, offerUndo }: Needs) {
  const { library } = core
  return asActions({
    filterByTags: async (list: Pick<LibrarySongList, 'filter' | 'changeFilter'>): Promise<void> => {
      const { FilterTagsDialog } = await import('./FilterTagsDialog.tsx')
      await dialogs.show<void>(() => <FilterTagsDialog list={list} />)
    },

    /** For one song or many. */
    assignTags: async (songIds: readonly string[]): Promise<void> => {
      const { AssignTagsDialog } = await import('./AssignTagsDialog.tsx')
      await dialogs.show<void>(() => <AssignTagsDialog songIds={songIds} />)
    },

    countTags: library.countTags,
    createTags: library.createTags,

    deleteTag: async ({ id, name }: Tag): Promise<void> => {
      const t = messages.peek()
      const isSure = await showConfirmDialog(dialogs, {
        title: t('Delete tag “{name}”', { name }),
        message: t('It goes from every song. The songs stay.'),
        confirmLabel: t('Delete', 'library'),
        destructive: true,
      })
      // No undo is offered here, which is why the question comes first.
      if (isSure) await change(() => library.deleteTag(id))
    },

    /** `takenBack` hears when the musician has changed her mind. */
    tagSongs: async (
      songIds: readonly string[],
      tags: readonly Tag[],
      isTagged: boolean,
      takenBack?: () => void,
    ): Promise<void> => {
      const t = messages.peek()
      // Unlike the other changes of many songs, this one resolves to the undo itself and not to an
      // object that holds it.
      const undo = await change(() =>
        library.tagSongs(
          songIds,
          tags.map(({ id }) => id),
          isTagged,
        ),
      )
      // Several tags share one message: "Folk" and "Slow" on 3 songs read as “Folk, Slow” added to
      // 3 songs.
      const about = { name: tags.map(({ name }) => name).join(', '), count: songIds.length }
      const message = isTagged
        ? t('“{name}” added to {count} songs', about)
        : t('“{name}” removed from {count} songs', about)
      // A single song shows its tags at once, and a press takes each back.
      if (songIds.length > 1) offerUndo(message, undo, takenBack)
    },
  })
}
