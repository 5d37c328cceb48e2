import type { Clock } from '../../platform/clock.ts'
import { syncedTables } from '../model/allTables.ts'
import { planUpdateCoalescing } from '../model/planUpdateCoalescing.ts'
import { readChangedFields } from '../model/readPayload.ts'
import { type SyncChangeLog, syncChangeLogs } from '../model/tables/syncChangeLogs.ts'
import { isSongTextEdit, mergeTextBases, readTextBases, writeTextBases } from '../model/textBases.ts'
import type { Db } from './db.ts'
import { hasUnfinishedWrite } from './hasUnfinishedWrite.ts'
import { purgeSyncedChangeLogs } from './outbox.ts'
import { readRows } from './readRows.ts'
import { inTurns } from './serveOthers.ts'
import { updateRow } from './writeRows.ts'

const changes = { sync_change_logs: 'any' } as const

/**
 * Merges the edits of each record that wait for the server, so that a song edited twenty times goes out once. An insert
 * stays apart from what followed it: it may be on the server already, with the answer lost.
 */
export async function tidyOutbox({ db, clock }: { db: Db; clock: Pick<Clock, 'steady' | 'after'> }) {
  purgeSyncedChangeLogs(db)
  dropOutboxOfUnsyncedTables(db)
  const repeated = db.all<{ table: string; id: string }>(
    `SELECT table_name AS "table", record_id AS id FROM sync_change_logs
     WHERE synced_at IS NULL AND changed_fields IS NOT NULL AND operation = 'update' AND record_id <> '__bulk__'
     GROUP BY table_name, record_id HAVING count(*) > 1`,
  )
  for await (const { table, id } of inTurns(clock, repeated))
    db.transaction(() => hasUnfinishedWrite(db) || mergeEdits(db, table, id))
}

function dropOutboxOfUnsyncedTables(db: Db): void {
  const names = JSON.stringify(syncedTables().map((table) => table.name))
  db.write(
    changes,
    'DELETE FROM sync_change_logs WHERE table_name NOT IN (SELECT value FROM json_each(?))',
    names,
  )
}

/** Each is sent with the values that the row has by then, so it does not matter what else happened in between. */
function mergeEdits(db: Db, table: string, id: string): void {
  const where = `WHERE synced_at IS NULL AND table_name = ? AND record_id = ? AND operation = 'update' ORDER BY id`
  const edits = readRows(db, syncChangeLogs, where, table, id).filter(
    ({ changedFields }) => readChangedFields(changedFields).length > 0,
  )
  for (const { absorbed, carrier, fields } of planUpdateCoalescing(edits))
    if (absorbed.length) merge(db, absorbed, carrier, fields)
}

function merge(
  db: Db,
  absorbed: readonly SyncChangeLog[],
  carrier: SyncChangeLog,
  fields: readonly string[],
): void {
  const all = [...absorbed, carrier]
  const texts = all.filter(isSongTextEdit)
  const attempts = Math.max(...all.map((entry) => entry.attempts))
  updateRow(db, syncChangeLogs, carrier.id, {
    attempts,
    lastError: all.find((entry) => entry.attempts === attempts)!.lastError,
    changedFields: JSON.stringify(fields),
    ...(texts.length && {
      payload: writeTextBases(
        carrier.payload,
        mergeTextBases(texts.map(({ payload }) => readTextBases(payload))),
      ),
    }),
  })
  const ids = JSON.stringify(absorbed.map((entry) => entry.id))
  db.write(changes, 'DELETE FROM sync_change_logs WHERE id IN (SELECT value FROM json_each(?))', ids)
}
