import type { Db } from '../../db/core/db.ts'
import type { SyncedTableName } from '../../db/model/allTables.ts'

const selectWaiting = `
  WITH waiting AS (
    SELECT record_id, operation, payload FROM sync_change_logs WHERE synced_at IS NULL AND table_name = ?1
    UNION ALL SELECT record_id, operation, payload FROM sync_dead_letter WHERE table_name = ?1
  ), wide AS (
    SELECT json(payload) AS payload FROM waiting
    WHERE (record_id = '__bulk__' OR operation = 'reorder') AND json_valid(payload)
  ), asked AS (SELECT value FROM json_each(?2))
  SELECT record_id AS id FROM waiting
  WHERE record_id <> '__bulk__' AND operation <> 'reorder' AND (?2 IS NULL OR record_id IN asked)
  UNION SELECT value FROM wide, json_each(wide.payload, '$.ids') WHERE ?2 IS NULL OR value IN asked
  UNION SELECT value FROM wide, json_each(wide.payload, '$.ordered_ids') WHERE ?2 IS NULL OR value IN asked`

/**
 * The rows of a table that hold something which the server has not taken, also as one of many songs, in a new order or
 * among the changes that were given up. What comes from the server must not overwrite them. Musicians write at any
 * moment, so the answer holds only inside the transaction that asks. To ask about a few is quicker.
 */
export const findWaitingRows = (
  db: Db,
  table: SyncedTableName,
  among?: readonly string[],
): ReadonlySet<string> =>
  new Set(
    db.all<{ id: string }>(selectWaiting, table, among ? JSON.stringify(among) : null).map(({ id }) => id),
  )

const selectPurged = `
  SELECT record_id AS id FROM sync_change_logs
  WHERE synced_at IS NULL AND table_name = 'songs' AND operation = 'hard_delete'
  UNION SELECT record_id FROM sync_dead_letter WHERE table_name = 'songs' AND operation = 'hard_delete'`

/** Songs that were deleted for good here, and that the server still has. */
export const findPurgedSongs = (db: Db): ReadonlySet<string> =>
  new Set(db.all<{ id: string }>(selectPurged).map(({ id }) => id))
