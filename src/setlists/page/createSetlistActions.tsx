/*
 * Carries out what is done to setlists through `core.setlists`, then brings the window in line and
 * tells what happened. A message of success or an offer to undo comes after the awaited core call,
 * so a call that rejects leaves neither behind. Which setlist is selected is shared through
 * `chosen`; leaving it goes through `player`, because the filter of the song list has to go with
 * it. `asActions` wraps everything handed out except the signal for renaming and the method that
 * sets it.
 */
import { signal } from '@preact/signals-core'
import { once } from '../../bridge/page/once.ts'
import type { SongListRow } from '../../library/model/songListRow.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { showConfirmDialog } from '../../ui/page/ConfirmDialog.tsx'
import type { SetlistDetails } from '../model/changedDetails.ts'
import type { SetlistEntry } from '../model/setlistEntry.ts'
import type { SetlistRow } from '../model/setlistRow.ts'
import type { ChosenPlace } from './ChooseSetlistDialog.tsx'
import type { ChosenSetlist } from './createChosenSetlist.ts'
import type { SetlistList } from './createSetlistList.ts'
import type { SetlistPlayer } from './createSetlistPlayer.ts'

type Needs = Pick<
  PageNeeds,
  'core' | 'messages' | 'shell' | 'asActions' | 'offerUndo' | 'snackBars' | 'dialogs'
> & {
  readonly chosen: ChosenSetlist
  readonly player: SetlistPlayer
  readonly list: SetlistList
}

/** What a musician does with setlists and with what stands in them. */
export function createSetlistActions(needs: Needs) {
  const { core, messages, shell, chosen, player, list, snackBars, dialogs } = needs
  const { setlists, selectSetlist, selectedSetlistId } = chosen
  const offerUndo = (message: string, undo: () => unknown) =>
    needs.offerUndo({ area: 'setlist', message, undo })

  /** The setlist whose title waits for another one. */
  const pendingSetlistRenameId = signal<string | undefined>(undefined)
  // Selecting comes first, so that the setlist being renamed is also the one the window has chosen
  // when its id reaches the signal.
  const startSetlistRename = (id: string): void => {
    selectSetlist(id)
    pendingSetlistRenameId.value = id
    shell.bringCentreToFront()
  }

  // Gives back the id without selecting the setlist, since the two callers go on differently: one
  // starts the renaming at once, the other puts songs in first. The title is stored in the
  // language of the moment.
  const createSetlist = async (): Promise<string> => {
    const id = await core.setlists.createSetlist(messages.peek()('New set'))
    shell.showTab('setlists')
    // Changing the tab clears the search alone. A shelf or a band still chosen could keep the new
    // setlist out of the list.
    list.showAllSetlists()
    return id
  }

  const deleteSetlist = async ({ id, title }: SetlistRow): Promise<void> => {
    // Read before the deletion, because the selection may be another one by the time the core has
    // answered.
    const wasSelected = selectedSetlistId.peek() === id
    await core.setlists.deleteSetlist(id)
    if (wasSelected) player.stopSetlist()
    // Undoing selects the setlist too, even if it was not the selected one before.
    offerUndo(messages.peek()('{name} deleted', { name: title }), async () => {
      await core.setlists.restoreSetlistFromTrash(id)
      selectSetlist(id)
    })
  }

  /** In a setlist of a band, a song may stand that its other members cannot read. */
  const tellLeftBehind = async (setlistId: string, songIds: readonly string[]): Promise<void> => {
    // Without a band nobody else reads along. The same quiet end comes while the setlists have not
    // arrived, or when the id is not among them.
    const bandId = setlists.peek()?.find(({ id }) => id === setlistId)?.bandId
    if (!bandId) return
    const left = await core.setlists.findLeftBehind(setlistId, bandId)
    // Only songs from `songIds` are named. If s1 and s2 are both left behind and just s2 was
    // added, the message has the title of s2 alone.
    const titles = left.flatMap(({ songId, title }) => (songIds.includes(songId) ? `“${title}”` : []))
    if (titles.length === 0) return
    const message = messages.peek()('The other members cannot read {titles}.', { titles: titles.join(', ') })
    snackBars.showAppSnackBar({ area: 'setlist', message, replace: true })
  }

  return {
    pendingSetlistRenameId,
    startSetlistRename,

    ...needs.asActions({
      // The name here still means the function above, not this property, so it does not call
      // itself.
      createSetlist: async (): Promise<void> => startSetlistRename(await createSetlist()),

      deleteSetlist,

      restoreSetlistWithUndo: async (setlist: SetlistRow): Promise<void> => {
        await core.setlists.restoreSetlistFromTrash(setlist.id)
        // The way back is to delete it again, the mirror image of `deleteSetlist`.
        offerUndo(messages.peek()('{name} restored', { name: setlist.title }), () =>
          core.setlists.deleteSetlist(setlist.id),
        )
      },

      archiveSetlist: async ({ id, title }: SetlistRow): Promise<void> => {
        await core.setlists.archiveSetlist(id)
        // Here the selection is read after the core call: the setlist is left if it is the
        // selected one at that moment. Undoing does not select it again.
        if (selectedSetlistId.peek() === id) player.stopSetlist()
        offerUndo(messages.peek()('{name} archived', { name: title }), () =>
          core.setlists.unarchiveSetlist(id),
        )
      },

      unarchiveSetlist: ({ id }: SetlistRow) => core.setlists.unarchiveSetlist(id),

      duplicateSetlist: async ({ id, title }: SetlistRow): Promise<void> => {
        const copy = await core.setlists.duplicateSetlist(id)
        // Without an id there is no copy, so the selection stays and nothing is announced.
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

      /** `null` takes it out of its band. */
      assignSetlistToBand: async (setlist: SetlistRow, bandId: string | null): Promise<void> => {
        // Taken once, so that the questions and the closing message share one language, even if it
        // changes while a dialog is open.
        const t = messages.peek()
        const { id, title, bandName: formerName } = setlist
        // Asked whenever the setlist stands in a band now, so a move from one band straight to
        // another asks as well.
        if (setlist.bandId !== null) {
          const isSure = await showConfirmDialog(dialogs, {
            title: t('Take “{title}” out of {bandName}?', { title, bandName: formerName }),
            message: t(
              'It goes back to who made it, and the other members lose it. Its songs stay with the band.',
            ),
            confirmLabel: t('Take out', 'setlist'),
          })
          if (!isSure) return
        }
        // Out of a band there are no new readers, so neither a band name nor the check for
        // unreadable songs is needed.
        if (bandId === null) return core.setlists.assignSetlistToBand(id, null)
        const bandName = list.setlistBands.peek().find((band) => band.id === bandId)?.name ?? ''
        // Looked up before anything is stored, so that a "no" in the dialog leaves the setlist as
        // it was. With nothing left behind there is no question.
        const leftBehind = await core.setlists.findLeftBehind(id, bandId)
        if (leftBehind.length > 0) {
          const { LeftBehindDialog } = await import('./LeftBehindDialog.tsx')
          const isSure = await dialogs.show<true>((answer) => (
            <LeftBehindDialog title={title} bandName={bandName} leftBehind={leftBehind} onAnswer={answer} />
          ))
          if (!isSure) return
        }
        await core.setlists.assignSetlistToBand(id, bandId)
        snackBars.showAppSnackBar({
          area: 'setlist',
          message: t('“{title}” is now a setlist of {bandName}.', { bandName, title }),
          replace: true,
        })
      },

      /** At the end unless there is an index. Returns whether it went well. */
      addSongsToSetlist: async (
        setlistId: string,
        songIds: readonly string[],
        index?: number,
      ): Promise<boolean> => {
        // `true` is reached only if all three steps went through; a rejected call skips it. The
        // setlist is selected after the songs are in.
        await core.setlists.addSongsToSetlist(setlistId, songIds, index)
        selectSetlist(setlistId)
        await tellLeftBehind(setlistId, songIds)
        return true
      },

      /** Asks for the setlist. Returns whether the songs are in one. */
      addToSomeSetlist: async (songIds: readonly string[]): Promise<boolean> => {
        const t = messages.peek()
        const { ChooseSetlistDialog } = await import('./ChooseSetlistDialog.tsx')
        // `filterChoices` is empty until the setlists arrive, so without waiting the dialog could
        // offer none at all.
        await once(setlists, (setlists) => setlists !== undefined)
        const isSelected = ({ id }: SetlistRow) => id === selectedSetlistId.peek()
        // `filterChoices` leaves out the trash alone. Archived setlists and those that may not be
        // edited are dropped here.
        const choices = player.filterChoices
          .peek()
          .filter(({ shelf, mayEdit }) => shelf === 'current' && mayEdit)
        // The selected setlist comes first. The sort is stable, so the others keep their order by
        // title: of A, B and C with C selected, the dialog gets C, A, B.
        const answer = await dialogs.show<ChosenPlace>((answer) => (
          <ChooseSetlistDialog
            setlists={choices.toSorted((a, b) => Number(isSelected(b)) - Number(isSelected(a)))}
            onAnswer={answer}
          />
        ))
        if (!answer) return false
        const { setlist } = answer
        // An answer without a setlist asks for a new one. It is created only now, so closing the
        // dialog leaves no empty setlist behind.
        const id = setlist?.id ?? (await createSetlist())
        const added = await core.setlists.addSongsToSetlist(id, songIds)
        // Only a new setlist is selected and brought to the front. Adding to one that exists
        // leaves the musician where she is.
        if (!setlist) startSetlistRename(id)
        const title = setlist?.title ?? t('New set')
        snackBars.showAppSnackBar({
          area: 'setlist',
          message: t('Added {count} songs to {title}', { count: added.length, title }),
          milliseconds: 3000,
          replace: true,
        })
        await tellLeftBehind(id, songIds)
        return true
      },

      /** At the end. A second time is seldom meant, so it can be taken back. */
      addSongToSetlist: async (
        setlistId: string,
        { id, title }: SongListRow,
        isAgain: boolean,
      ): Promise<void> => {
        // `added` holds the ids of the new entries, not of the song. Undoing with them spares the
        // entry that the song had before.
        const added = await core.setlists.addSongsToSetlist(setlistId, [id])
        if (isAgain)
          offerUndo(messages.peek()('Added “{title}” once more', { title }), () =>
            core.setlists.removeSetlistSongs(setlistId, added),
          )
        else await tellLeftBehind(setlistId, [id])
      },

      moveSetlistSong: chosen.moveSetlistSong,

      /** Returns whether it went well. */
      removeSetlistEntriesWithUndo: async (setlistId: string, ids: readonly string[]): Promise<boolean> => {
        const removed = await core.setlists.removeSetlistSongs(setlistId, ids)
        // If nothing was removed there is nothing to offer, yet the answer is still `true`.
        // Undoing uses what the core gave back, not the `ids` asked for.
        if (removed.length > 0)
          offerUndo(messages.peek()('Removed from setlist'), () =>
            core.setlists.undoRemoveSetlistSongs(setlistId, removed),
          )
        return true
      },

      setSetlistEntryTranspose: core.setlists.setSetlistEntryTranspose,
      setSetlistEntryNotes: core.setlists.setSetlistEntryNotes,

      // Brings the song back in the library. The entry needs no change, for a song in the trash
      // keeps its place in the setlist and is merely passed over in playing.
      restoreSongOfEntry: ({ songId }: SetlistEntry) => core.library.moveSong(songId, 'restore'),
    }),
  }
}
