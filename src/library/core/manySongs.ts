/*
 * Offers the bulk changes of songs, each of which ends in a `Done` with a count and the name of
 * its undo step. Most build a `fact` and a `next` function and let `changeManySongs` apply them;
 * looks go through `dress`, and the workflow status is written in slices with an undo of its own.
 * Whatever the way, the changed ids and the undo pass through `finish`, which logs the event and
 * hands the undo to `keepUndo`. In a `next` function null is a value to store, while undefined
 * leaves the song as it is.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import { updateSongRow } from '../../db/core/songRows.ts'
import { writeInSlices } from '../../db/core/writeInSlices.ts'
import type { Log } from '../../log/core/log.ts'
import type { DisplayLayouts } from '../../look/core/displayLayouts.ts'
import { type DressOptions, dressSongs } from '../../look/core/dressSongs.ts'
import {
  changeManySongs,
  type ManySongsChanged,
  type ManySongsNeeds,
} from '../../song/core/changeManySongs.ts'
import { applyInstrument } from '../../song/model/applyInstrument.ts'
import { parseSongDisplayStyle } from '../../song/model/parseSongDisplayStyle.ts'
import { copySongDisplayStyle, encodeSongStyleJson } from '../../song/model/songDisplayStyle.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import { ownSongStyle } from '../../viewer/model/shownSongStyle.ts'
import type { Duplicate } from '../model/duplicateSongs.ts'
import { deleteDuplicateSongs } from './deleteDuplicateSongs.ts'
import { moveTo, type SongMove } from './moveSongs.ts'
import { scanDuplicateSongs } from './scanDuplicateSongs.ts'
import type { UndoSteps } from './undoSteps.ts'

interface Needs extends ManySongsNeeds, Pick<UndoSteps, 'keepUndo'> {
  readonly log: Pick<Log, 'logBasic'>
  readonly uiPreferences: ReadonlySignal<UiPreferences>
  readonly displayLayouts: Pick<
    DisplayLayouts,
    'displayLayouts' | 'defaultDisplayStyle' | 'saveDefaultLayout' | 'resetDefaultLayout'
  >
}

/** What was done to many songs. */
export interface Done {
  readonly count: number
  /** The name of the step that takes it back. */
  readonly undo: string
}

/** What a musician does with many songs at once: with all of them or, when it fails, with none. */
export function createManySongs(needs: Needs) {
  const { db, log, keepUndo, displayLayouts } = needs

  // The undo is kept only here, after the change has been awaited, so a change that throws leaves
  // neither a log entry nor an undo step.
  const finish = (event: string, { ids, undo }: ManySongsChanged): Done => {
    log.logBasic('song', event, { n: ids.length })
    return { count: ids.length, undo: keepUndo(undo) }
  }
  // The condition becomes part of the SQL text, so it has to be a fixed string of this file and
  // never a value from outside. Songs in the trash are left out whatever the condition says.
  const idsWhere = (condition: string) =>
    db
      .all<{ id: string }>(`SELECT id FROM songs WHERE deleted_at IS NULL AND ${condition}`)
      .map(({ id }) => id)

  /** Also those that only bands have: how they look is the musician's own matter. */
  const idsToDress = (condition: string) => [
    ...new Set([
      ...idsWhere(condition),
      ...db.all<{ id: string }>('SELECT id FROM shared_songs').map(({ id }) => id),
    ]),
  ]

  // Throws when no layout has this id. Its callers work out the argument before `dress` starts, so
  // no song has been written by then, and the error comes from the call itself and not as a
  // rejected promise.
  const savedLayout = (id: string): string => {
    const layout = displayLayouts.displayLayouts.peek().find((layout) => layout.id === id)
    if (!layout) throw new Error('This layout is gone')
    return layout.settingsJson
  }
  const dress = async (
    event: string,
    ids: readonly string[],
    style: string | null,
    options: Omit<DressOptions, 'defaultDisplayStyle'> = {},
  ): Promise<Done> => {
    // Read anew at each call, so a default that was saved since the library was built counts.
    const defaultDisplayStyle = displayLayouts.defaultDisplayStyle.peek()
    return finish(event, await dressSongs(needs, ids, style, { ...options, defaultDisplayStyle }))
  }

  return {
    moveSongs: async (ids: readonly string[], to: SongMove): Promise<Done> =>
      finish(`${to}_bulk`, await changeManySongs(needs, ids, moveTo(to, needs.clock))),

    /** 1 to 5 stars; 0 for none. */
    setRatingBulk: async (ids: readonly string[], rating: number): Promise<Done> => {
      // A rating of 4 gives 4, and 0 gives null, which clears the stars. Songs in the trash give
      // undefined and keep the rating they have.
      const next = ({ deletedAt }: { deletedAt: number | null }) =>
        deletedAt === null ? rating || null : undefined
      return finish('set_rating_bulk', await changeManySongs(needs, ids, { fact: 'rating', next }))
    },

    /** 1 to 3; 0 for none. Unlike the others it leaves the songs' time of change alone. */
    setWorkflowStatusOfSongs: async (ids: readonly string[], status: number): Promise<Done> => {
      // Holds the former status of just those songs that get a new one. It serves twice: its keys
      // are the ids that are counted, its entries are what the undo writes back.
      const before = new Map<string, number | null>()
      await writeInSlices(needs, ids, (id) => {
        const song = db.get<{ status: number | null }>(
          'SELECT workflow_status AS status FROM songs WHERE id = ? AND deleted_at IS NULL',
          id,
        )
        // Compares with what would be stored, so 0 counts as null. For status 2 and songs with 2,
        // null and 3, the first is skipped, the other two are written, and the count is 2.
        if (!song || song.status === (status || null)) return
        before.set(id, song.status)
        updateSongRow(needs, id, { workflowStatus: status || null }, { touch: false })
      })
      // Uses `touch: false` as the change did, so taking it back leaves the time of change alone
      // too. A former null is written as null.
      const undo = () =>
        writeInSlices(needs, [...before], ([id, workflowStatus]) =>
          updateSongRow(needs, id, { workflowStatus }, { touch: false }),
        )
      return finish('set_workflow_status_bulk', { ids: [...before.keys()], undo })
    },

    applyLayoutBulk: (ids: readonly string[], layoutId: string): Promise<Done> =>
      dress('apply_layout_bulk', ids, savedLayout(layoutId)),

    applyLayoutToAllSongs: (layoutId: string): Promise<Done> =>
      dress('apply_layout_all', idsToDress('TRUE'), savedLayout(layoutId), {
        operation: 'bulk_apply_layout',
      }),

    /** Songs look as the default says again; capo, instrument and chosen shapes stay. */
    resetDisplaySettingsBulk: (): Promise<Done> =>
      dress(
        'reset_display',
        idsToDress(`display_settings <> ''`),
        displayLayouts.defaultDisplayStyle.peek(),
        {
          onlyDressed: true,
          operation: 'bulk_reset_display_settings',
        },
      ),

    /** New songs have this size, and so have all that had the usual one until now. Those with a size of their own keep it. */
    setUsualTextSize: async (scale: number): Promise<Done> => {
      const { defaultDisplayStyle, saveDefaultLayout, resetDefaultLayout } = displayLayouts
      // Has to be read before the new default is saved: it tells which songs had the usual size,
      // and it is what the undo brings back.
      const former = defaultDisplayStyle.peek()
      const usual = parseSongDisplayStyle(former)
      const { ids, undo } = await changeManySongs(needs, idsToDress(`display_settings <> ''`), {
        fact: 'displaySettings',
        next: ({ displaySettings }) => {
          // `idsToDress` adds the songs of bands without applying the condition to them, so songs
          // with no settings do arrive here. They have no size of their own to replace.
          if (!displaySettings) return undefined
          const own = parseSongDisplayStyle(displaySettings)
          // With a usual size of 1 and a new one of 1.2, a song at 1 goes to 1.2, while one at 1.5
          // gives undefined and keeps its size. Only the scale is replaced; the rest of the song's
          // style is copied.
          return own.scale === usual.scale
            ? encodeSongStyleJson(copySongDisplayStyle(own, { scale }))
            : undefined
        },
      })
      // Saved after the songs have been changed, so if that fails the default is still the former
      // one.
      saveDefaultLayout(encodeSongStyleJson(copySongDisplayStyle(usual, { scale })))
      const takeBack = () => {
        // Null means that there was no saved default, so there is nothing to save again and the
        // default is reset instead.
        if (former === null) resetDefaultLayout()
        else saveDefaultLayout(former)
        return undo()
      }
      return finish('set_text_size_all', { ids, undo: takeBack })
    },

    /** What the chords of songs are shown for. The shapes that were chosen come back with the old instrument. */
    applyInstrumentBulk: async (
      ids: readonly string[],
      played: { readonly instrument: string; readonly tuningId: string },
    ): Promise<Done> => {
      // The default and the preferences are read once, before the first song, so all songs of one
      // call are worked out from the same values.
      const defaultDisplayStyle = displayLayouts.defaultDisplayStyle.peek()
      const preferences = needs.uiPreferences.peek()
      return finish(
        'assign_instrument_bulk',
        await changeManySongs(needs, ids, {
          fact: 'displaySettings',
          next: (song) => {
            if (song.deletedAt !== null) return undefined
            const own = ownSongStyle({ song, defaultDisplayStyle, preferences })
            // Takes the song's transposition into account. Where it gives no changed style,
            // nothing is encoded.
            const changed = applyInstrument(own, played, song.transposeSteps)
            return changed && encodeSongStyleJson(changed)
          },
        }),
      )
    },

    deleteArchivedSongsBulk: async (): Promise<Done> => {
      // Only `deletedAt` is set, so a song keeps its `archivedAt` in the trash and is back in the
      // archive once it is restored.
      const change = { ...moveTo('delete', needs.clock), operation: 'bulk_delete_archived' } as const
      return finish(
        'delete_archived',
        await changeManySongs(needs, idsWhere('archived_at IS NOT NULL'), change),
      )
    },

    scanDuplicateSongs: () => scanDuplicateSongs(needs),

    deleteDuplicateSongs: async (duplicates: readonly Duplicate[]): Promise<Done> =>
      finish('delete_duplicates', await deleteDuplicateSongs(needs, duplicates)),
  }
}
