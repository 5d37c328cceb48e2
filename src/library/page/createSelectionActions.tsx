/*
 * Applies one change to all ticked songs: moving, rating, setting a status, applying a layout or
 * tagging. Each change runs through a shared wrapper that counts what is under way, and the undo
 * it returns is offered with a message. Taking back goes through the same wrapper, so it counts as
 * a change too. The tag actions are given the wrapper and the undo helper, and so follow the same
 * path.
 */
import { signal } from '@preact/signals-core'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { Done } from '../core/manySongs.ts'
import type { SongMove } from '../core/moveSongs.ts'
import type { createLeavingBands } from './createLeavingBands.tsx'
import type { LibrarySongList } from './createLibrarySongList.ts'
import type { LeaveSongs } from './createSongActions.tsx'
import { createTagActions } from './createTagActions.tsx'

type Needs = Pick<PageNeeds, 'core' | 'messages' | 'dialogs' | 'asActions' | 'offerUndo'> & {
  readonly songList: Pick<LibrarySongList, 'clearMultiSelection'>
  readonly leaveSongs: LeaveSongs
  readonly leaveBands: ReturnType<typeof createLeavingBands>
}

/** What a musician does with all ticked songs at once. Each says what it did, and can be taken back as a whole. */
export function createSelectionActions(needs: Needs) {
  const { core, messages, songList, leaveSongs, leaveBands } = needs
  const { library } = core
  // A counter and not a flag, because changes can overlap: with two running it goes 1, 2, 1, 0,
  // and does not read as idle when only the first has ended.
  const runningChanges = signal(0)

  /** Others wait until it is done: pressed twice, it would be done twice. */
  const change = async <Result,>(work: () => Promise<Result>): Promise<Result> => {
    runningChanges.value++
    try {
      // The `await` matters: without it `finally` would run as soon as the work had started, and
      // the count would drop too early.
      return await work()
    } finally {
      runningChanges.value--
    }
  }
  const offerUndo = (message: string, undo: string, takenBack: () => unknown = () => {}) =>
    needs.offerUndo({
      area: 'song',
      message,
      // `takenBack` waits until the songs are back, since it may build on them, as the return to
      // the bands does after a deletion.
      undo: async () => {
        await change(() => library.takeBack(undo))
        await takenBack()
      },
    })

  return {
    /** How many are under way. */
    runningChanges,

    ...needs.asActions({
      moveTickedSongs: async (ids: readonly string[], to: SongMove): Promise<void> => {
        const t = messages.peek()
        // Only a deletion involves the bands. No function in return means that the deletion is not
        // to go ahead, and nothing has been changed by then.
        const returnToBands = to === 'delete' ? await leaveBands(ids) : undefined
        if (to === 'delete' && !returnToBands) return
        // Or the list would follow the open song to where it goes, and say so in place of the "Undo".
        const { undo } = await leaveSongs<Done>(ids, undefined, () =>
          change(() => library.moveSongs(ids, to)),
        )
        // Reached only when the move succeeded; after a failure the ticks stay, so the same songs
        // can be tried again.
        songList.clearMultiSelection()
        const count = ids.length
        // All four texts are built and `to` picks one: three ids with "archive" give the text for
        // 3 songs archived.
        const message = {
          archive: t('{count} songs archived', { count }),
          unarchive: t('{count} songs unarchived', { count }),
          delete: t('{count} songs deleted', { count }),
          restore: t('{count} songs restored', { count }),
        }[to]
        offerUndo(message, undo, returnToBands)
      },

      /** 0 takes the ratings away. */
      rateTickedSongs: async (ids: readonly string[], rating: number): Promise<void> => {
        const { undo } = await change(() => library.setRatingBulk(ids, rating))
        offerUndo(messages.peek()('{count} songs rated', { count: ids.length }), undo)
      },

      setStatusOfTickedSongs: async (ids: readonly string[], status: number): Promise<void> => {
        const { undo } = await change(() => library.setWorkflowStatusOfSongs(ids, status))
        offerUndo(messages.peek()('Status of {count} songs changed', { count: ids.length }), undo)
      },

      applyLayoutToTickedSongs: async (
        ids: readonly string[],
        { id, name }: { readonly id: string; readonly name: string },
      ): Promise<void> => {
        const { undo } = await change(() => library.applyLayoutBulk(ids, id))
        offerUndo(
          messages.peek()('Layout “{name}” applied to {count} songs', { name, count: ids.length }),
          undo,
        )
      },
    }),

    ...createTagActions({ ...needs, change, offerUndo }),
  }
}
