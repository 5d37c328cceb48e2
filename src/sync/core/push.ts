import type { Db } from '../../db/core/db.ts'
import { countUnsyncedInRanges, moveToDeadLetter } from '../../db/core/outbox.ts'
import { readRows } from '../../db/core/readRows.ts'
import type { AnySyncedTable, SyncedTableName } from '../../db/model/allTables.ts'
import { type SyncChangeLog, syncChangeLogs } from '../../db/model/tables/syncChangeLogs.ts'
import { createEntryTimes, newestEntry, noteServerTime } from './serverTimes.ts'
import type { SyncCycle, SyncNeeds } from './syncCycle.ts'
import type { WriteOutcome } from './syncServer.ts'
import { findWaitingRows } from './waitingRows.ts'

const mostAttempts = 8

/** Closing once more what could not be opened would close it for good. */
export const unreadable = { outcome: 'refused', code: 'unreadable' } as const

/** What the steps of one push share. */
export type Push = ReturnType<typeof createPush>

export function createPush(needs: SyncNeeds, cycle: SyncCycle) {
  const { db, log } = needs
  const problems: string[] = []
  const total = countUnsyncedInRanges(db)
  let sent = 0

  return {
    needs,
    cycle,
    problems,
    sent: () => sent,
    timeOf: createEntryTimes(needs, cycle),

    /**
     * The server has taken the entries. Their rows count as synced unless something else of them waits. What is written
     * from `newest` on counts as later than what was sent.
     */
    settle: (
      table: SyncedTableName,
      entries: readonly Pick<SyncChangeLog, 'id'>[],
      rows: readonly string[],
      { time = 0, newest = newestEntry(db) } = {},
    ): void => {
      if (!entries.length) return
      const ids = JSON.stringify(entries.map(({ id }) => id))
      db.write(
        { sync_change_logs: 'any' },
        'DELETE FROM sync_change_logs WHERE id IN (SELECT value FROM json_each(?))',
        ids,
      )
      const waiting = findWaitingRows(db, table, rows)
      // No list shows this column: they need not follow.
      db.write(
        {},
        `UPDATE "${table}" SET sync_status = 'synced'
         WHERE sync_status = 'pending' AND id IN (SELECT value FROM json_each(?))`,
        JSON.stringify(rows.filter((id) => !waiting.has(id))),
      )
      if (time) noteServerTime(db, cycle.userId, time, newest)
      sent += entries.length
      // Musicians write on while it goes out.
      cycle.report('sending', sent, Math.max(sent, total))
    },

    /** The server says no. After some attempts the entry goes where the musician can see it. */
    refuse: (entry: SyncChangeLog, { outcome, code, constraint }: Omit<WriteOutcome, 'id'>): void => {
      const { id, targetTable, recordId } = entry
      // Never the server's own words: they can quote a song.
      const reason = [outcome, code, constraint].filter(Boolean).join(' ')
      const attempts = outcome === 'taken' ? mostAttempts : entry.attempts + 1
      db.write(
        { sync_change_logs: 'any' },
        'UPDATE sync_change_logs SET attempts = ?, last_error = ? WHERE id = ?',
        attempts,
        reason,
        id,
      )
      problems.push(`${targetTable}: ${reason}`)
      if (attempts < mostAttempts) return
      moveToDeadLetter(db, id, reason)
      log.logEvent('sync', 'outbox row moved to dead-letter', undefined, {
        table: targetTable,
        row_id: recordId,
        attempts,
        reason,
      })
    },

    /** It was written while another account was signed in, and waits until that one can take it. */
    park: (entry: SyncChangeLog): void => {
      moveToDeadLetter(
        db,
        entry.id,
        'record belongs to another account on this device — leftover from an account switch',
      )
      log.logEventUngated('sync', 'push: local row belongs to another account', undefined, {
        table: entry.targetTable,
        row_id: entry.recordId,
        server_contact: false,
      })
    },
  }
}

/** The next entries of a table that wait, oldest first. */
export const readEntries = (
  db: Db,
  { name }: AnySyncedTable,
  condition: string,
  after: number,
  limit: number,
): SyncChangeLog[] =>
  readRows(
    db,
    syncChangeLogs,
    `WHERE synced_at IS NULL AND table_name = ? AND id > ? AND ${condition} ORDER BY id LIMIT ?`,
    name,
    after,
    limit,
  )
