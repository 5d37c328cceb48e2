import { signal } from '@preact/signals-core'
import type { SongListRow } from '../../library/model/songListRow.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { SetlistDetails } from '../model/changedDetails.ts'
import type { SetlistEntry } from '../model/setlistEntry.ts'
import type { SetlistRow } from '../model/setlistRow.ts'
import type { ChosenSetlist } from './ChooseSetlistDialog.tsx'
import type { SetlistList } from './createSetlistList.ts'
import type { SetlistPlayer } from './createSetlistPlayer.ts'

type Needs = Pick<
  PageNeeds,
  'core' | 'messages' | 'shell' | 'asActions' | 'offerUndo' | 'snackBars' | 'dialogs'
> & {
  readonly player: SetlistPlayer
  readonly list: SetlistList
}

/** What a musician does with setlists and with what stands in them. */
export function createSetlistActions(needs: Needs) {
  const { core, messages, shell, player, list, snackBars } = needs
  const { selectSetlist, selectedSetlistId } = player
  const offerUndo = (message: string, undo: () => unknown) =>
    needs.offerUndo({ area: 'setlist', message, undo })

  /** The setlist whose title waits for another one. */
  const renamedSetlistId = signal<string | undefined>(undefined)
  const renameSetlist = (id: string): void => {
    selectSetlist(id)
    renamedSetlistId.value = id
    shell.bringCentreToFront()
  }

  const createSetlist = async (): Promise<string> => {
    const id = await core.setlists.createSetlist(messages.peek()('New set'))
    shell.showTab('setlists')
    list.showAllSetlists()
    return id
  }

  const deleteSetlist = async ({ id, title }: SetlistRow): Promise<void> => {
    const wasSelected = selectedSetlistId.peek() === id
    await core.setlists.deleteSetlist(id)
    if (wasSelected) player.stopSetlist()
    offerUndo(messages.peek()('{name} deleted', { name: title }), async () => {
      await core.setlists.restoreSetlistFromTrash(id)
      selectSetlist(id)
    })
  }

  return {
    renamedSetlistId,
    renameSetlist,

    ...needs.asActions({
      createSetlist: async (): Promise<void> => renameSetlist(await createSetlist()),

      deleteSetlist,

      restoreSetlist: async (setlist: SetlistRow): Promise<void> => {
        await core.setlists.restoreSetlistFromTrash(setlist.id)
        offerUndo(messages.peek()('{name} restored', { name: setlist.title }), () =>
          core.setlists.deleteSetlist(setlist.id),
        )
      },

      archiveSetlist: async ({ id, title }: SetlistRow): Promise<void> => {
        await core.setlists.archiveSetlist(id)
        if (selectedSetlistId.peek() === id) player.stopSetlist()
        offerUndo(messages.peek()('{name} archived', { name: title }), () =>
          core.setlists.unarchiveSetlist(id),
        )
      },

      unarchiveSetlist: ({ id }: SetlistRow) => core.setlists.unarchiveSetlist(id),

      duplicateSetlist: async ({ id, title }: SetlistRow): Promise<void> => {
        const copy = await core.setlists.duplicateSetlist(id)
        if (!copy) return
        selectSetlist(copy)
        snackBars.showAppSnackBar({
          area: 'setlist',
          message: messages.peek()('{name} duplicated', { name: title }),
          milliseconds: 2000,
          replace: true,
        })
      },

      editSetlistDetails: (id: string, details: Partial<SetlistDetails>) =>
        core.setlists.editSetlistDetails(id, details),

      /** At the end unless there is an index. */
      addSongs: async (setlistId: string, songIds: readonly string[], index?: number): Promise<void> => {
        await core.setlists.addSongsToSetlist(setlistId, songIds, index)
        selectSetlist(setlistId)
      },

      /** Asks for the setlist. Returns whether the songs are in one. */
      addToSomeSetlist: async (songIds: readonly string[]): Promise<boolean> => {
        const t = messages.peek()
        const { ChooseSetlistDialog } = await import('./ChooseSetlistDialog.tsx')
        const current = player.selectedSetlist.peek()
        const others = player.filterChoices
          .peek()
          .filter(({ id, shelf, mayEdit }) => id !== current?.id && shelf === 'current' && mayEdit)
        const chosen = await needs.dialogs.show<ChosenSetlist>((answer) => (
          <ChooseSetlistDialog
            setlists={current?.mayEdit ? [current, ...others] : others}
            onAnswer={answer}
          />
        ))
        if (!chosen) return false
        const id = chosen.setlist?.id ?? (await createSetlist())
        const added = await core.setlists.addSongsToSetlist(id, songIds)
        if (!chosen.setlist) renameSetlist(id)
        const title = chosen.setlist?.title ?? t('New set')
        snackBars.showAppSnackBar({
          area: 'setlist',
          message: t('Added {count} songs to {title}', { count: added.length, title }),
          milliseconds: 3000,
          replace: true,
        })
        return true
      },

      /** At the end. A second time is seldom meant, so it can be taken back. */
      addSong: async (setlistId: string, { id, title }: SongListRow, isAgain: boolean): Promise<void> => {
        const added = await core.setlists.addSongsToSetlist(setlistId, [id])
        if (isAgain)
          offerUndo(messages.peek()('Added “{title}” once more', { title }), () =>
            core.setlists.removeSetlistSongs(setlistId, added),
          )
      },

      moveEntry: player.moveEntry,

      removeEntries: async (setlistId: string, ids: readonly string[]): Promise<void> => {
        const removed = await core.setlists.removeSetlistSongs(setlistId, ids)
        if (removed.length > 0)
          offerUndo(messages.peek()('Removed from setlist'), () =>
            core.setlists.undoRemoveSetlistSongs(setlistId, removed),
          )
      },

      transposeEntry: core.setlists.setSetlistEntryTranspose,
      setEntryNotes: core.setlists.setSetlistEntryNotes,

      restoreSongOfEntry: ({ songId }: SetlistEntry) => core.library.moveSongs([songId], 'restore'),
    }),
  }
}
