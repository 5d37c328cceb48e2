import { transposeChordName } from '../../chords/model/transposeChord.ts'
import { readRow, readRows } from '../../db/core/readRows.ts'
import { deleteSyncedRow, insertSyncedRow, updateSyncedRow } from '../../db/core/syncedRows.ts'
import { recordChangeLogEntry } from '../../db/core/writeRowWithChangeLog.ts'
import { type SetlistSong, setlistSongs } from '../../db/model/tables/setlistSongs.ts'
import type { Song } from '../../db/model/tables/songs.ts'
import { unixSeconds } from '../../db/model/unixSeconds.ts'
import { oweSongs } from '../../song/core/owedBandSongs.ts'
import { findShownSong } from '../../song/core/shownSongs.ts'
import { placeAt } from '../model/entryOrder.ts'
import type { SetlistRights } from './setlistRights.ts'
import type { SetlistNeeds } from './setlists.ts'

/** An entry that was taken out, and where it stood. */
export interface RemovedEntry {
  readonly id: string
  readonly index: number
}

/** What a musician changes in the order of an evening. Positions may have gaps and repeats: only their order counts. */
export function createSetlistEntries(needs: SetlistNeeds, { ensureCanEditBandSetlist }: SetlistRights) {
  const { db, log, random } = needs

  const orderOf = (setlistId: string): readonly string[] =>
    selectSetlistSongsOrdered(needs, setlistId).map(({ id }) => id)

  /** The change belongs to the shared setlist, so its right is asked. An entry that is gone for good is left alone. */
  const changeEntry = (id: string, change: (entry: SetlistSong) => void): void =>
    db.transaction(() => {
      const entry = selectSetlistSongById(needs, id)
      if (!entry) return
      ensureCanEditBandSetlist(entry.setlistId)
      change(entry)
    })

  return {
    /** Puts songs at an index, else at the end. Those in the trash stay out. Returns the ids of the new entries. */
    addSongsToSetlist: (setlistId: string, songIds: readonly string[], index?: number): readonly string[] =>
      db.transaction(() => {
        ensureCanEditBandSetlist(setlistId)
        const order = orderOf(setlistId)
        const position = nextEntryPosition(needs, setlistId)
        const bandId = bandOf(needs, setlistId)
        const songs = songIds.map((id) => findShownSong(needs, id)).filter((song) => song !== undefined)
        const added = songs.map((song, place) => {
          const id = random.uuid()
          insertSyncedRow(needs, setlistSongs, {
            id,
            setlistId,
            songId: song.id,
            position: position + place,
            // Of a band's song, her own transposition is no matter of the others.
            keyOverride: bandId && song.bandId ? song.songKey : displayedSongKey(song),
          })
          return id
        })
        if (index !== undefined && added.length > 0)
          reorderSetlistSongs(needs, setlistId, placeAt(order, added, index))
        if (bandId)
          oweSongs(
            needs,
            bandId,
            songs.map((song) => song.id),
          )
        log.logAdvanced('setlist', 'add_songs', { count: added.length })
        return added
      }),

    /** An index beyond the end is the end. */
    moveSetlistSong: (id: string, to: number): void =>
      changeEntry(id, ({ setlistId }) => {
        const order = orderOf(setlistId)
        const next = placeAt(order, [id], to)
        const from = order.indexOf(id)
        if (from < 0 || next[from] === id) return
        reorderSetlistSongs(needs, setlistId, next)
        log.logAdvanced('setlist', 'move_song', { from, to: next.indexOf(id), count: order.length })
      }),

    /** Returns what `undoRemoveSetlistSongs` needs to put them back. */
    removeSetlistSongs: (setlistId: string, ids: readonly string[]): readonly RemovedEntry[] =>
      db.transaction(() => {
        ensureCanEditBandSetlist(setlistId)
        const removed = orderOf(setlistId)
          .map((id, index) => ({ id, index }))
          .filter(({ id }) => ids.includes(id))
        const changedFields = bandOf(needs, setlistId) ? (['deleted_at'] as const) : undefined
        for (const { id } of removed) deleteSyncedRow(needs, setlistSongs, id, changedFields)
        log.logAdvanced('setlist', 'remove_song', { count: removed.length })
        return removed
      }),

    undoRemoveSetlistSongs: (setlistId: string, removed: readonly RemovedEntry[]): void =>
      db.transaction(() => {
        ensureCanEditBandSetlist(setlistId)
        let order = orderOf(setlistId)
        for (const { id, index } of removed)
          if (updateSyncedRow(needs, setlistSongs, id, { deletedAt: null }))
            order = placeAt(order, [id], index)
        reorderSetlistSongs(needs, setlistId, order)
      }),

    /** Null for none. */
    setSetlistEntryCue: (id: string, dmxCueRef: string | null): void =>
      changeEntry(id, () => void updateSyncedRow(needs, setlistSongs, id, { dmxCueRef })),

    /** No text clears them. */
    setSetlistEntryNotes: (id: string, text: string): void => {
      const notes = text.trim() || null
      changeEntry(id, (entry) => {
        if (notes !== entry.notes) updateSyncedRow(needs, setlistSongs, id, { notes })
      })
    },
  }
}

/** Two entries may share a position; then every device must still agree on their order. */
export const selectSetlistSongsOrdered = (
  { db }: Pick<SetlistNeeds, 'db'>,
  setlistId: string,
): SetlistSong[] =>
  readRows(db, setlistSongs, 'WHERE setlist_id = ? AND deleted_at IS NULL ORDER BY position, id', setlistId)

/** Finds removed entries too. */
const selectSetlistSongById = ({ db }: Pick<SetlistNeeds, 'db'>, id: string): SetlistSong | undefined =>
  readRow(db, setlistSongs, 'WHERE id = ?', id)

const nextEntryPosition = ({ db }: SetlistNeeds, setlistId: string): number =>
  db.get<{ next: number }>(
    'SELECT COALESCE(max(position) + 1, 0) AS next FROM setlist_songs WHERE setlist_id = ? AND deleted_at IS NULL',
    setlistId,
  )!.next

const bandOf = ({ db }: SetlistNeeds, setlistId: string): string | null | undefined =>
  db.get<{ bandId: string | null }>('SELECT band_id AS bandId FROM setlists WHERE id = ?', setlistId)?.bandId

/** The key in which the library shows the song: an entry keeps it, whatever becomes of the song. */
const displayedSongKey = ({ songKey, transposeSteps }: Song): string | undefined =>
  songKey?.trim() ? transposeChordName(songKey, transposeSteps, songKey) : undefined

/** Writes the positions 0 to n - 1. The server hears of the order as a whole, not of every row. */
function reorderSetlistSongs(needs: SetlistNeeds, setlistId: string, ids: readonly string[]): void {
  if (ids.length === 0) return
  const { db, clock } = needs
  db.transaction(() => {
    db.write(
      { setlist_songs: ids },
      `UPDATE setlist_songs SET position = wanted.key, updated_at = ?, sync_status = 'pending'
       FROM json_each(?) AS wanted WHERE setlist_songs.id = wanted.value`,
      unixSeconds(clock),
      JSON.stringify(ids),
    )
    recordChangeLogEntry(needs, {
      table: 'setlist_songs',
      recordId: setlistId,
      operation: 'reorder',
      payload: { setlist_id: setlistId, ordered_ids: ids },
    })
  })
}
