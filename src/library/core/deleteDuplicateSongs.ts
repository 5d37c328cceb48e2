import { readRows } from '../../db/core/readRows.ts'
import { updateSyncedRow } from '../../db/core/syncedRows.ts'
import { writeInSlices } from '../../db/core/writeInSlices.ts'
import { setlistSongs } from '../../db/model/tables/setlistSongs.ts'
import { songStickyNotes } from '../../db/model/tables/songStickyNotes.ts'
import { songTags } from '../../db/model/tables/songTags.ts'
import {
  changeManySongs,
  type ManySongsChanged,
  type ManySongsNeeds,
} from '../../song/core/changeManySongs.ts'
import type { Duplicate } from '../model/duplicateSongs.ts'
import { moveTo } from './moveSongs.ts'

/** What belongs to a song and must not go to the trash with its copy. A tag may be there twice. */
const belongings = [setlistSongs, songTags, songStickyNotes] as const

/** Moves songs to the trash that another song stands for. That one has their tags and notes, and setlists play it. */
export async function deleteDuplicateSongs(
  needs: ManySongsNeeds,
  duplicates: readonly Duplicate[],
): Promise<ManySongsChanged> {
  const keptIds = new Map(duplicates.map(({ id, keptId }) => [id, keptId]))
  const ids = JSON.stringify([...keptIds.keys()])
  const rows = belongings.flatMap((table) =>
    readRows(
      needs.db,
      table,
      'WHERE deleted_at IS NULL AND song_id IN (SELECT value FROM json_each(?))',
      ids,
    ).map(({ id, songId }) => ({ table, id, songId })),
  )
  await writeInSlices(needs, rows, ({ table, id, songId }) =>
    updateSyncedRow(needs, table, id, { songId: keptIds.get(songId)! }),
  )
  const removed = await changeManySongs(needs, [...keptIds.keys()], moveTo('delete', needs.clock))
  return {
    ids: removed.ids,
    undo: async () => {
      await removed.undo()
      await writeInSlices(needs, rows, ({ table, id, songId }) =>
        updateSyncedRow(needs, table, id, { songId }),
      )
    },
  }
}
