import { recordChangeLogEntry, type SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { toServerRow } from '../../db/model/serverRow.ts'
import { songs } from '../../db/model/tables/songs.ts'
import { unixSeconds } from '../../db/model/unixSeconds.ts'
import type { Log } from '../../log/core/log.ts'

export type SongMove = 'archive' | 'unarchive' | 'delete' | 'restore'

interface Move {
  readonly field: 'archivedAt' | 'deletedAt'
  readonly isLeaving: boolean
  /** Songs that are where they shall go already stay as they are. */
  readonly movable: string
  readonly bulkOperation: `bulk_${string}`
}

const moves: Readonly<Record<SongMove, Move>> = {
  archive: {
    field: 'archivedAt',
    isLeaving: true,
    movable: 'deleted_at IS NULL AND archived_at IS NULL',
    bulkOperation: 'bulk_archive_by_ids',
  },
  unarchive: {
    field: 'archivedAt',
    isLeaving: false,
    movable: 'deleted_at IS NULL AND archived_at IS NOT NULL',
    bulkOperation: 'bulk_unarchive_by_ids',
  },
  delete: {
    field: 'deletedAt',
    isLeaving: true,
    movable: 'deleted_at IS NULL',
    bulkOperation: 'bulk_soft_delete_by_ids',
  },
  restore: {
    field: 'deletedAt',
    isLeaving: false,
    movable: 'deleted_at IS NOT NULL',
    bulkOperation: 'bulk_restore_by_ids',
  },
}

/** Moves songs between library, archive and trash: all of them in one transaction, with one entry for the server. */
export function moveSongs(
  needs: SyncedWriteNeeds & { readonly log: Pick<Log, 'logBasic'> },
  wanted: readonly string[],
  to: SongMove,
): void {
  const { db } = needs
  const { field, isLeaving, movable, bulkOperation } = moves[to]
  const now = unixSeconds(needs.clock)
  const column = field === 'archivedAt' ? 'archived_at' : 'deleted_at'

  db.transaction(() => {
    const ids = db
      .all<{ id: string }>(
        `SELECT id FROM songs WHERE id IN (SELECT value FROM json_each(?)) AND ${movable}`,
        JSON.stringify(wanted),
      )
      .map(({ id }) => id)
    if (!ids.length) return
    db.write(
      { songs: ids },
      `UPDATE songs SET ${column} = ?, updated_at = ?, sync_status = 'pending'
       WHERE id IN (SELECT value FROM json_each(?))`,
      isLeaving ? now : null,
      now,
      JSON.stringify(ids),
    )
    const moved = toServerRow(songs, { [field]: isLeaving ? now : null })
    const [id] = ids
    if (wanted.length > 1)
      recordChangeLogEntry(needs, {
        ...{ table: 'songs', recordId: '__bulk__', operation: bulkOperation, changedFields: [column] },
        payload: { ids, count: ids.length, ...(isLeaving && moved) },
      })
    else if (to === 'delete')
      recordChangeLogEntry(needs, { table: 'songs', recordId: id!, operation: 'delete', payload: { id } })
    else
      recordChangeLogEntry(needs, {
        ...{ table: 'songs', recordId: id!, operation: 'update', changedFields: [column] },
        payload: { id, ...moved },
      })
  })
  needs.log.logBasic('song', to, { n: wanted.length })
}
