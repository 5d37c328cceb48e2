import type { Db } from '../../db/core/db.ts'
import type { SyncedTableName } from '../../db/model/allTables.ts'

const selectWaiting = (isAsked: (id: string) => string) => `
  WITH waiting AS NOT MATERIALIZED (
    SELECT record_id, operation, payload FROM sync_change_logs WHERE synced_at IS NULL AND table_name = ?1
    UNION ALL SELECT record_id, operation, payload FROM sync_dead_letter WHERE table_name = ?1
  ), wide AS (
    SELECT payload FROM waiting WHERE json_valid(payload)
      AND record_id IN (SELECT '__bulk__' UNION ALL SELECT id FROM setlists WHERE ?1 = 'setlist_songs')
  )
  SELECT record_id AS id FROM waiting
  WHERE record_id <> '__bulk__' AND operation <> 'reorder' AND ${isAsked('record_id')}
  UNION SELECT value FROM wide, json_each(wide.payload, '$.ids') WHERE ${isAsked('value')}
  UNION SELECT value FROM wide, json_each(wide.payload, '$.ordered_ids') WHERE ${isAsked('value')}`
const selectAllWaiting = selectWaiting(() => 'TRUE')
const selectWaitingAmong = selectWaiting((id) => `${id} IN (SELECT value FROM json_each(?2))`)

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
    (among
      ? db.all<{ id: string }>(selectWaitingAmong, table, JSON.stringify(among))
      : db.all<{ id: string }>(selectAllWaiting, table)
    ).map(({ id }) => id),
  )

const selectPurged = `
  SELECT record_id AS id FROM sync_change_logs
  WHERE synced_at IS NULL AND table_name = 'songs' AND operation = 'hard_delete'
  UNION SELECT record_id FROM sync_dead_letter WHERE table_name = 'songs' AND operation = 'hard_delete'`

/** Songs that were deleted for good here, and that the server still has. */
export const findPurgedSongs = (db: Db): ReadonlySet<string> =>
  new Set(db.all<{ id: string }>(selectPurged).map(({ id }) => id))
