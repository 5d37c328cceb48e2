/*
 * Decides whether a song may go to the library, archive or trash, and which time stamp that
 * changes. `moveTo` turns a move into a `fact` and a `next` function, which bulk changes can use
 * as they are; `moveSong` applies the same pair to one row and records the change for the server
 * in the same transaction.
 */
import { updateRow } from '../../db/core/writeRows.ts'
import { recordChangeLogEntry, type SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { toServerRow } from '../../db/model/serverRow.ts'
import { songs } from '../../db/model/tables/songs.ts'
import { unixSeconds } from '../../db/model/unixSeconds.ts'
import type { SongFacts } from '../../song/core/changeManySongs.ts'

export type SongMove = 'archive' | 'unarchive' | 'delete' | 'restore'

/** Songs that are where they shall go already stay as they are. */
const mayMove: Readonly<Record<SongMove, (song: Pick<SongFacts, 'archivedAt' | 'deletedAt'>) => boolean>> = {
  archive: ({ archivedAt, deletedAt }) => deletedAt === null && archivedAt === null,
  unarchive: ({ archivedAt, deletedAt }) => deletedAt === null && archivedAt !== null,
  delete: ({ deletedAt }) => deletedAt === null,
  restore: ({ deletedAt }) => deletedAt !== null,
}

/** The change that moves songs between library, archive and trash. */
export function moveTo(move: SongMove, clock: SyncedWriteNeeds['clock']) {
  // Taken once per move, so all songs moved together get the same time. Unarchiving and restoring
  // clear the stamp with null.
  const moved = move === 'archive' || move === 'delete' ? unixSeconds(clock) : null
  return {
    fact: move === 'archive' || move === 'unarchive' ? 'archivedAt' : 'deletedAt',
    next: (song: SongFacts) => (mayMove[move](song) ? moved : undefined),
  } as const
}

/** Moves one song, which the server hears of as of every change of a single song. */
export function moveSong(needs: SyncedWriteNeeds, id: string, move: SongMove): void {
  const { db, clock } = needs
  db.transaction(() => {
    const song = db.get<SongFacts>(
      'SELECT id, archived_at AS archivedAt, deleted_at AS deletedAt FROM songs WHERE id = ?',
      id,
    )
    const { fact, next } = moveTo(move, clock)
    const moved = song && next(song)
    // Covers an unknown id as well as a song that may not move. The test must be for undefined
    // alone: null is what unarchive and restore write, and a test for any empty value would drop
    // them.
    if (moved === undefined) return
    updateRow(db, songs, id, { [fact]: moved, updatedAt: unixSeconds(clock), syncStatus: 'pending' })
    const change = toServerRow(songs, { [fact]: moved })
    // The row stays here with its `deletedAt` set, yet the server is told of a delete with the id
    // alone. Restoring goes out as an update in which `deletedAt` is null.
    if (move === 'delete')
      recordChangeLogEntry(needs, { table: 'songs', recordId: id, operation: 'delete', payload: { id } })
    else
      recordChangeLogEntry(needs, {
        table: 'songs',
        recordId: id,
        operation: 'update',
        changedFields: Object.keys(change),
        payload: { id, ...change },
      })
  })
}
