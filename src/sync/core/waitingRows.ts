import type { Db } from '../../db/core/db.ts'
import type { SyncedTableName } from '../../db/model/allTables.ts'

const selectWaiting = `
  WITH waiting AS (
    SELECT record_id, operation, CASE WHEN json_valid(payload) THEN payload ELSE '{}' END AS payload
    FROM sync_change_logs WHERE synced_at IS NULL AND table_name = ?1
    UNION ALL
    SELECT record_id, operation, CASE WHEN json_valid(payload) THEN payload ELSE '{}' END
    FROM sync_dead_letter WHERE table_name = ?1
  )
  SELECT record_id AS id FROM waiting WHERE record_id <> '__bulk__' AND operation <> 'reorder'
  UNION SELECT value FROM waiting, json_each(payload, '$.ids') WHERE record_id = '__bulk__'
  UNION SELECT value FROM waiting, json_each(payload, '$.ordered_ids') WHERE operation = 'reorder'`

/**
 * The rows of a table that hold something which the server has not taken, also as one of many songs, in a new order or
 * among the changes that were given up. What comes from the server must not overwrite them. Musicians write at any
 * moment, so the answer holds only inside the transaction that asks.
 */
export const findWaitingRows = (db: Db, table: SyncedTableName): ReadonlySet<string> =>
  new Set(db.all<{ id: string }>(selectWaiting, table).map(({ id }) => id))

const selectPurged = `
  SELECT record_id AS id FROM sync_change_logs
  WHERE synced_at IS NULL AND table_name = 'songs' AND operation = 'hard_delete'
  UNION SELECT record_id FROM sync_dead_letter WHERE table_name = 'songs' AND operation = 'hard_delete'`

/** Songs that were deleted for good here, and that the server still has. */
export const findPurgedSongs = (db: Db): ReadonlySet<string> =>
  new Set(db.all<{ id: string }>(selectPurged).map(({ id }) => id))
