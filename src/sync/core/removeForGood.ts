/*
 * Deletes a row here that the server no longer has, together with the rows that depend on it and
 * the waiting changes about them. Songs, setlists and bands each have their own way, and other
 * tables lose just the one row. Setlists and bands are taken apart table by table through
 * removeRows, with the row itself last. Nothing here opens a transaction.
 */
import type { Db } from '../../db/core/db.ts'
import { forgetChangesOf } from '../../db/core/outbox.ts'
import type { SyncedTableName } from '../../db/model/allTables.ts'
import { purgeSongRowsWithChildren } from '../../library/core/purgeSong.ts'

/** Takes a row out of the library that is gone from the server, with all that means nothing without it. */
export function removeForGood(db: Db, userId: string, table: SyncedTableName, id: string): void {
  if (table === 'songs') purgeSongRowsWithChildren(db, id)
  else if (table === 'setlists') removeSetlist(db, id)
  else if (table === 'bands') removeBand(db, userId, id)
  else removeRows(db, table, 'id', id)
}

/**
 * Table and column become part of the SQL text, so they must be fixed names from the code. Only
 * the value is bound.
 */
function removeRows(db: Db, table: SyncedTableName, column: string, value: string): void {
  // The ids are read before the delete, because afterwards neither the outbox nor db.write could
  // be told which rows went.
  const ids = db.all<{ id: string }>(`SELECT id FROM ${table} WHERE ${column} = ?`, value).map(({ id }) => id)
  // What waits may be about a row that never came.
  forgetChangesOf(db, table, column === 'id' ? [value] : ids)
  // If no row matched, nothing is written and no change is reported.
  if (ids.length) db.write({ [table]: ids }, `DELETE FROM ${table} WHERE ${column} = ?`, value)
}

function removeSetlist(db: Db, id: string): void {
  for (const table of ['setlist_songs', 'setlist_sticky_notes'] as const)
    removeRows(db, table, 'setlist_id', id)
  // Its order waits under its own id.
  forgetChangesOf(db, 'setlist_songs', [id])
  // A print layout has the id of its setlist as its own.
  removeRows(db, 'setlist_print_layouts', 'id', id)
  removeRows(db, 'setlists', 'id', id)
}

const tablesOfBands = [
  'band_songs',
  'band_song_prefs',
  'band_members',
  'band_account_memberships',
  'band_keys',
] as const

/** Who made a setlist keeps it. */
function removeBand(db: Db, userId: string, id: string): void {
  // Gives 1 for a setlist that is not deleted and has this user or nobody as owner. One of another
  // owner gives 0, and so does an own one that is already deleted, so both are removed.
  const setlists = db.all<{ id: string; isOwn: number }>(
    `SELECT id, deleted_at IS NULL AND (owner_id IS NULL OR owner_id = ?) AS isOwn FROM setlists WHERE band_id = ?`,
    userId,
    id,
  )
  for (const setlist of setlists)
    if (setlist.isOwn)
      db.write({ setlists: [setlist.id] }, 'UPDATE setlists SET band_id = NULL WHERE id = ?', setlist.id)
    else removeSetlist(db, setlist.id)
  // Must come before shared_songs is cleaned up, which looks at the band_songs that are left.
  for (const table of tablesOfBands) removeRows(db, table, 'band_id', id)
  db.write({ owed_band_songs: 'any' }, 'DELETE FROM owed_band_songs WHERE band_id = ?', id)
  // A shared song stays as long as another band still has it in a row that is not deleted.
  db.write(
    { shared_songs: 'any' },
    'DELETE FROM shared_songs WHERE id NOT IN (SELECT song_id FROM band_songs WHERE deleted_at IS NULL)',
  )
  removeRows(db, 'bands', 'id', id)
}
