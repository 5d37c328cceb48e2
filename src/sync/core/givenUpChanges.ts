import type { ReadonlySignal } from '@preact/signals-core'
import type { Db } from '../../db/core/db.ts'
import { readRow } from '../../db/core/readRows.ts'
import { syncedTable } from '../../db/model/allTables.ts'
import { syncDeadLetter } from '../../db/model/tables/syncDeadLetter.ts'
import type { GivenUpChange } from '../model/givenUpChange.ts'
import { openPassedRows } from './readRevisions.ts'
import { findWaitingRows } from './waitingRows.ts'

interface Needs {
  readonly db: Db
  readonly signedInUserId: ReadonlySignal<string | undefined>
}

const tables = ['sync_dead_letter', 'songs', 'setlists'] as const

const selectAll = `
  SELECT id, table_name AS "table", moved_at * 1000 AS movedAt, CASE table_name
    WHEN 'songs' THEN (SELECT title FROM songs WHERE id = record_id)
    WHEN 'setlists' THEN (SELECT title FROM setlists WHERE id = record_id)
  END AS title, CASE
    WHEN reason GLOB 'record belongs to another account*' OR reason GLOB 'taken*' THEN 'otherAccount'
    WHEN reason GLOB '*unreadable' THEN 'unreadable' ELSE 'refused'
  END AS cause
  FROM sync_dead_letter ORDER BY moved_at DESC, id DESC`

/** The changes on which the push gave up, and another chance for them. */
export function createGivenUpChanges({ db, signedInUserId }: Needs) {
  const forget = (id?: number): number =>
    db.write(
      { sync_dead_letter: 'any' },
      'DELETE FROM sync_dead_letter WHERE ?1 IS NULL OR id = ?1',
      id ?? null,
    )
  return {
    givenUpChanges: db.live(tables, () => db.all<GivenUpChange>(selectAll)),

    /** Puts one or all of them back into the outbox, the oldest first. Returns how many. */
    requeueGivenUp: (id?: number): number =>
      db.transaction(() => {
        // They are as old as they were: what others have written since must not lose against them.
        db.write(
          { sync_change_logs: 'any' },
          `INSERT INTO sync_change_logs
             (table_name, record_id, operation, payload, changed_fields, mutation_id, changed_at)
           SELECT table_name, record_id, operation, payload, changed_fields, mutation_id, moved_at
           FROM sync_dead_letter WHERE ?1 IS NULL OR id = ?1 ORDER BY moved_at, id`,
          id ?? null,
        )
        return forget(id)
      }),

    /** The server never hears of the change. What it has of the record takes its place here with the next sync. */
    discardGivenUp: (id: number): void =>
      db.transaction(() => {
        const entry = readRow(db, syncDeadLetter, 'WHERE id = ?', id)
        forget(id)
        const table = entry && syncedTable(entry.targetTable)
        const userId = signedInUserId.peek()
        if (!table || !userId || findWaitingRows(db, table.name, [entry.recordId]).size) return
        db.write({}, `UPDATE "${table.name}" SET sync_status = 'local' WHERE id = ?`, entry.recordId)
        const passed = openPassedRows(db, userId, table.name)
        passed.set(entry.recordId, 0)
        passed.store()
      }),
  }
}
