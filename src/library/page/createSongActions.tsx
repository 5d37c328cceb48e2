/*
 * Carries out what is done with single songs of the list, and adds the actions for ticked songs.
 * Whatever takes a song away goes through one shared step that saves its draft, closes it if it is
 * open, does the work, and opens it again on failure. Deleting first settles the song's bands,
 * then moves the song and offers an undo that reverses both. Archiving remembers which song to
 * open when the list comes back from the archive, so those two actions share a variable.
 */
import type { SongEditor } from '../../editor/page/createSongEditor.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { simpleSong } from '../../song/model/simpleSong.ts'
import { showConfirmDialog } from '../../ui/page/ConfirmDialog.tsx'
import type { SongDrafts } from '../../viewer/page/createSongDrafts.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import { noFilter } from '../model/songFilter.ts'
import type { SongListRow } from '../model/songListRow.ts'
import { songsOf } from './createFilteredSongs.ts'
import { createLeavingBands } from './createLeavingBands.tsx'
import type { LibrarySongList } from './createLibrarySongList.ts'
import { createSelectionActions } from './createSelectionActions.tsx'
import type { SongNames } from './SongNamesDialog.tsx'

type Needs = Pick<
  PageNeeds,
  'core' | 'messages' | 'shell' | 'maySend' | 'dialogs' | 'snackBars' | 'asActions' | 'offerUndo'
> & {
  /**
   * Selecting `undefined` leaves no song open; `leaveSongs` relies on this when it is given no
   * next song.
   */
  readonly songScreen: Pick<SongScreen, 'selectedSongId' | 'selectSong'>
  readonly drafts: Pick<SongDrafts, 'songEditDrafts' | 'flushSongDraft'>
  readonly editor: Pick<SongEditor, 'openEditor'>
  readonly songList: Pick<LibrarySongList, 'filteredSongs' | 'changeFilter' | 'clearMultiSelection'>
}

/** What leaves the list must not stay open; if it cannot leave, it opens again. */
export type LeaveSongs = <Result>(
  ids: readonly string[],
  next: string | undefined,
  work: () => Promise<Result>,
) => Promise<Result>

type SongName = Pick<SongListRow, 'id' | 'title'>

export type SongActions = ReturnType<typeof createSongActions>

/** What a musician does with the songs of the list. */
export function createSongActions(needs: Needs) {
  const { core, messages, shell, dialogs, snackBars, songList, songScreen, drafts } = needs
  const { moveSong, purgeSong, duplicateToLibrary } = core.library
  const { selectedSongId, selectSong } = songScreen
  const offerUndo = (message: string, undo: () => unknown) => needs.offerUndo({ area: 'song', message, undo })

  /** The song after this one in the list, or the one before the last. */
  const neighbourSongId = (id: string): string | undefined => {
    const songs = songsOf(songList.filteredSongs.peek())
    const index = songs.findIndex((song) => song.id === id)
    // In a list a, b, c, leaving b gives c and leaving c gives b. The only song of a list has no
    // neighbour, and a song that the list does not show gives `undefined` as well.
    return index < 0 ? undefined : (songs[index + 1] ?? songs[index - 1])?.id
  }

  // The order counts: drafts are written first, while the songs are still in their place, then the
  // open song is left, and only then does the work begin.
  const leaveSongs: LeaveSongs = async (ids, next, work) => {
    // What was written in them goes along: nobody is asked about a song that she has put away.
    for (const id of drafts.songEditDrafts.peek().keys())
      if (ids.includes(id)) await drafts.flushSongDraft(id)
    // Read after the drafts are written, because the musician may have opened another song during
    // that wait.
    const open = selectedSongId.peek()
    const wasOpen = open !== undefined && ids.includes(open)
    if (wasOpen) selectSong(next)
    try {
      return await work()
    } catch (error) {
      // The song opens again, but the error goes on to the caller, so that steps such as offering
      // an undo do not run for work that failed.
      if (wasOpen) selectSong(open)
      throw error
    }
  }

  const leaveBands = createLeavingBands(needs)
  // Used for deleting from the list and also as the undo of a restore. It stops before any change
  // to the song when `leaveBands` gives nothing back.
  const deleteSong = async ({ id, title }: SongName): Promise<void> => {
    const returnToBands = await leaveBands([id], title)
    if (!returnToBands) return
    // The neighbour is looked up before the move starts, while the song still has a place in the
    // list.
    await leaveSongs([id], neighbourSongId(id), () => moveSong(id, 'delete'))
    offerUndo(messages.peek()('{title} deleted', { title }), async () => {
      // The song leaves the trash first, then returns to its bands, and opens last, when it is
      // complete again.
      await moveSong(id, 'restore')
      await returnToBands()
      selectSong(id)
    })
  }

  // Set when an open song is archived, and used up by `leaveArchive`. It lives only as long as
  // these actions do.
  let openAfterArchive: string | undefined

  return {
    ...needs.asActions(
      {
        /** Writes a song to start from, opens it to be changed, and returns its id. */
        newSongFromTemplate: async (): Promise<string | undefined> => {
          if (!needs.maySend('createSong')) return undefined
          const title = messages.peek()('New Song')
          const id = await core.library.createSongFromText({ title, text: simpleSong })
          // Counting is not waited for and its failure is ignored, so it can neither delay nor
          // prevent the opening of the new song.
          core.usage.countSongsImported(1).catch(() => {})
          // The song is selected before the editor opens, because `openEditor` is not told which
          // song is meant.
          selectSong(id)
          shell.showTab('songs')
          needs.editor.openEditor()
          return id
        },
      },
      (t) => t('Could not create the song.'),
    ),

    /** The list is back from the archive: the song opens that stood beside the archived one. */
    leaveArchive: (): void => {
      // The id serves once: it is cleared afterwards, so a later return does not pull the musician
      // away from the song she has open.
      if (openAfterArchive) selectSong(openAfterArchive)
      openAfterArchive = undefined
    },

    ...needs.asActions({
      /** Another press on the same star takes the rating back. */
      rateSong: ({ id, rating }: SongListRow, star: number) =>
        core.songs.setSongRating(id, star === rating ? 0 : star),

      writeSongWorkflowStatus: core.library.writeSongWorkflowStatus,

      deleteSongFromList: deleteSong,

      restoreDeletedSong: async (song: SongName): Promise<void> => {
        await moveSong(song.id, 'restore')
        selectSong(song.id)
        // Taking the restore back is a full deletion: it deals with the bands again and offers an
        // undo of its own.
        offerUndo(messages.peek()('“{title}” restored', { title: song.title }), () => deleteSong(song))
      },

      purgeDeletedSong: async ({ id, title }: SongName): Promise<void> => {
        // Checked before the question, so that nobody confirms something that cannot be sent.
        if (!needs.maySend('permanentDelete')) return
        const t = messages.peek()
        const isSure = await showConfirmDialog(dialogs, {
          title: t('Delete permanently?'),
          message: t('“{title}” will be permanently removed from all your devices. This can’t be undone.', {
            title,
          }),
          confirmLabel: t('Delete permanently'),
          destructive: true,
        })
        if (!isSure) return
        // No undo follows, only a short message, since the confirmation has said that this is
        // final.
        await leaveSongs([id], neighbourSongId(id), () => purgeSong(id))
        snackBars.showAppSnackBar({
          area: 'song',
          milliseconds: 3000,
          replace: true,
          message: t('“{title}” permanently deleted', { title }),
        })
      },

      renameSong: async (song: SongListRow): Promise<void> => {
        if (!needs.maySend('editSong')) return
        const { SongNamesDialog } = await import('./SongNamesDialog.tsx')
        const names = await dialogs.show<SongNames>((answer) => (
          <SongNamesDialog song={song} onAnswer={answer} />
        ))
        if (!names) return
        // Or her own new title would seem to come from somebody else.
        await drafts.flushSongDraft(song.id)
        await core.library.renameSong(song.id, names)
      },

      /** The archive shows, so that nobody wonders where the song went. */
      archiveSong: async ({ id }: SongListRow): Promise<void> => {
        // This and `wasOpen` must be read before the move: afterwards the song is no longer
        // selected, and the list changes to the archive.
        const next = neighbourSongId(id)
        const wasOpen = selectedSongId.peek() === id
        await leaveSongs([id], undefined, () => moveSong(id, 'archive'))
        // Remembered only once the move has succeeded. Archiving a song that was not open leaves
        // an earlier remembered one as it is.
        if (wasOpen) openAfterArchive = next
        // Spreading `noFilter` drops the filter that was set, which might otherwise hide the
        // archived song.
        songList.changeFilter({ ...noFilter, shelf: 'archive' })
      },

      unarchiveSong: ({ id }: SongListRow) => moveSong(id, 'unarchive'),

      /** It opens, and is hers alone from then on. */
      addBandSongToLibrary: async ({ id }: Pick<SongName, 'id'>): Promise<void> => {
        const copy = await duplicateToLibrary(id)
        if (!copy) return
        selectSong(copy)
        snackBars.showAppSnackBar({
          area: 'song',
          replace: true,
          message: messages.peek()('Copied to your library'),
        })
      },

      /** The copy opens. */
      duplicateSong: async ({ id, title }: SongName): Promise<void> => {
        const copy = await duplicateToLibrary(id)
        if (!copy) return
        selectSong(copy)
        offerUndo(messages.peek()('{name} duplicated', { name: title }), async () => {
          // The original opens again only if the copy is still open; a musician who has moved on
          // to another song stays there. This comes before the move, so the copy is not open when
          // it goes to the trash.
          if (selectedSongId.peek() === copy) selectSong(id)
          await moveSong(copy, 'delete')
        })
      },
    }),

    ...createSelectionActions({ ...needs, leaveSongs, leaveBands }),
  }
}
