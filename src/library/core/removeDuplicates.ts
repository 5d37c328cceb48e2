/*
 * Points the live setlist entries of every duplicate at the song that is kept, then moves the
 * duplicates to the trash, and hands back an undo that takes both steps in reverse. The entries
 * read at the start serve both ways, as they still carry the old song ids.
 */
import { readRows } from '../../db/core/readRows.ts'
import { updateSyncedRow } from '../../db/core/syncedRows.ts'
import { writeInSlices } from '../../db/core/writeInSlices.ts'
import { setlistSongs } from '../../db/model/tables/setlistSongs.ts'
import {
  changeManySongs,
  type ManySongsChanged,
  type ManySongsNeeds,
} from '../../song/core/changeManySongs.ts'
import type { Duplicate } from '../model/duplicateSongs.ts'
import { moveTo } from './moveSongs.ts'

/** Moves songs to the trash that another song stands for. Setlists play that one from then on. */
export async function removeDuplicates(
  needs: ManySongsNeeds,
  duplicates: readonly Duplicate[],
): Promise<ManySongsChanged> {
  const keptIds = new Map(duplicates.map(({ id, keptId }) => [id, keptId]))
  const entries = readRows(
    needs.db,
    setlistSongs,
    'WHERE deleted_at IS NULL AND song_id IN (SELECT value FROM json_each(?))',
    JSON.stringify([...keptIds.keys()]),
  )
  // The query asked only for keys of the map, so there is a kept id for each entry.
  await writeInSlices(needs, entries, ({ id, songId }) =>
    updateSyncedRow(needs, setlistSongs, id, { songId: keptIds.get(songId)! }),
  )
  const removed = await changeManySongs(needs, [...keptIds.keys()], moveTo('delete', needs.clock))
  return {
    ids: removed.ids,
    undo: async () => {
      await removed.undo()
      await writeInSlices(needs, entries, ({ id, songId }) =>
        updateSyncedRow(needs, setlistSongs, id, { songId }),
      )
    },
  }
}
