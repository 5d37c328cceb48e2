/*
 * Removes a trashed song with its dependent rows, records a hard delete for the other devices, and
 * then removes its attachment folder. The database part is one transaction; the folder follows
 * only when a song was really purged.
 */
import type { Db } from '../../db/core/db.ts'
import { forgetChangesOf } from '../../db/core/outbox.ts'
import { recordChangeLogEntry, type SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import type { Log } from '../../log/core/log.ts'
import { errorLogFields } from '../../log/model/errorKind.ts'
import type { Files } from '../../platform/files.ts'
import { songAttachmentFolder } from '../../song/model/attachmentPath.ts'
import { isPlayedByBand } from '../model/isPlayedByBand.ts'

interface Needs extends SyncedWriteNeeds {
  readonly files: Pick<Files, 'support'>
  readonly log: Pick<Log, 'logBasic'>
}

interface Purged {
  readonly owner: string | null
  /** Where the cloud keeps the song's sheet: whoever hears of the purge removes it there. */
  readonly bucket: unknown
  readonly object: unknown
}

/**
 * Finds nothing unless the song is in the trash. The `CASE` keeps broken attachment JSON from
 * failing the query: the bucket and object are then null.
 */
const selectTrashed = `
  SELECT owner_id AS owner, remote ->> 'bucket' AS bucket, remote ->> 'object' AS object
  FROM (SELECT *, CASE WHEN json_valid(attachment_json) THEN attachment_json -> 'remote' END AS remote FROM songs)
  WHERE id = ? AND deleted_at IS NOT NULL`

/** Deletes a song for good, here and on the other devices. Only what lies in the trash can go. */
export async function purgeSong(needs: Needs, id: string): Promise<void> {
  const { db, files, log } = needs
  const isPurged = db.transaction(() => {
    const song = db.get<Purged>(selectTrashed, id)
    if (!song) return false
    // Runs after the select, since the owner and the remote place are read from the row, and
    // before the `hard_delete` entry, since it forgets the recorded changes of this very song.
    purgeSongRowsWithChildren(db, id)
    const { owner, bucket, object } = song
    // Both values come out of JSON and may be of any type, so the payload names them only when
    // both are non-empty strings.
    const hasRemote =
      typeof bucket === 'string' && typeof object === 'string' && bucket !== '' && object !== ''
    recordChangeLogEntry(needs, {
      table: 'songs',
      recordId: id,
      operation: 'hard_delete',
      payload: {
        id,
        ...(owner !== null && { owner_id: owner }),
        ...(hasRemote && { attachment_bucket: bucket, attachment_object: object }),
      },
    })
    return true
  })
  log.logBasic('song', 'purge_deleted', { ok: true })

  const folder = songAttachmentFolder(id)
  if (!isPurged || folder === null) return
  // Files can't be rolled back, so they go after the transaction. A failure is logged and the
  // purge still counts as done.
  await files.support
    .remove(folder)
    .catch((error) => log.logBasic('song', 'purge: attachment folder not removed', errorLogFields(error)))
}

/**
 * Each condition takes the song's id as its one parameter. Setlist entries that a band plays are
 * kept.
 */
const childrenOfSongs = {
  song_tags: 'song_id = ?',
  setlist_songs: `song_id = ? AND NOT (${isPlayedByBand})`,
  song_sticky_notes: 'song_id = ?',
} as const

/**
 * Opens no transaction and doesn't check for the trash; `purgeSong` does both around it.
 */
export function purgeSongRowsWithChildren(db: Db, id: string): void {
  for (const [table, condition] of Object.entries(childrenOfSongs) as [
    keyof typeof childrenOfSongs,
    string,
  ][]) {
    const ids = db.all<{ id: string }>(`SELECT id FROM ${table} WHERE ${condition}`, id).map((row) => row.id)
    forgetChangesOf(db, table, ids)
    // The ids travel as one JSON parameter, so their number doesn't matter, and an empty list
    // deletes nothing.
    db.write(
      { [table]: ids },
      `DELETE FROM ${table} WHERE id IN (SELECT value FROM json_each(?))`,
      JSON.stringify(ids),
    )
  }
  forgetChangesOf(db, 'songs', [id])
  db.write({ songs: [id] }, 'DELETE FROM songs WHERE id = ?', id)
}
