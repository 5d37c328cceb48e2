import { syncedTables } from '../model/allTables.ts'
import { carryTextBase, planUpdateCoalescing } from '../model/planUpdateCoalescing.ts'
import { type SyncChangeLog, syncChangeLogs } from '../model/tables/syncChangeLogs.ts'
import { readTextBaseMarker, setTextBaseMarker } from '../model/textBaseMarker.ts'
import type { Db } from './db.ts'
import { unsyncedChangeLogs } from './outbox.ts'
import { readRows } from './readRows.ts'
import { updateRow } from './writeRows.ts'

const changes = { sync_change_logs: 'any' } as const

/** Takes out of the outbox what need not be sent, so that a song edited twenty times goes out once. */
export function tidyOutbox(db: Db): void {
  db.transaction(() => {
    dropOutboxOfUnsyncedTables(db)
    dropInsertedThenDeletedEntries(db)
    coalesceOutbox(db)
  })
}

export function dropOutboxOfUnsyncedTables(db: Db): void {
  const names = JSON.stringify(syncedTables().map((table) => table.name))
  db.write(
    changes,
    'DELETE FROM sync_change_logs WHERE table_name NOT IN (SELECT value FROM json_each(?))',
    names,
  )
}

/** A record that came and went before the server heard of it was never there. */
function dropInsertedThenDeletedEntries(db: Db): void {
  for (const entries of recordsOf(unsyncedChangeLogs(db))) {
    const { targetTable, recordId } = entries[0]!
    if (!entries.some((entry) => entry.operation === 'insert') || !isDeleted(entries)) continue
    // The order and the print layout of a setlist are recorded under the setlist's id.
    const tables =
      targetTable === 'setlists' ? ['setlists', 'setlist_songs', 'setlist_print_layouts'] : [targetTable]
    db.write(
      changes,
      `DELETE FROM sync_change_logs WHERE synced_at IS NULL AND record_id = ?
       AND table_name IN (SELECT value FROM json_each(?))`,
      recordId,
      JSON.stringify(tables),
    )
  }
}

/** What the entries of one record, oldest first, leave of it: a restored record is there again. */
const isDeleted = (entries: readonly SyncChangeLog[]): boolean =>
  entries.reduce((deleted, { operation, payload }) => {
    const deletedAt = operation === 'delete' ? true : parse(payload).deleted_at
    return deletedAt === undefined ? deleted : deletedAt !== null
  }, false)

function coalesceOutbox(db: Db): void {
  for (const entries of recordsOf(unsyncedChangeLogs(db))) {
    if (entries.length === 1 || !entries.every(canMerge)) continue
    const isWholeRow = entries.some((entry) => entry.operation === 'insert' || entry.changedFields === null)
    if (isWholeRow) keepNewest(db, entries)
    else
      for (const { absorbed, carrier, fields } of planUpdateCoalescing(entries))
        if (absorbed.length)
          merge(db, absorbed, carrier, {
            changedFields: JSON.stringify(fields),
            payload: carryTextBase({ absorbed, carrier }) ?? undefined,
          })
  }
}

const canMerge = (entry: SyncChangeLog): boolean =>
  !isOrderBarrierOperation(entry) &&
  (entry.changedFields === null || Array.isArray(parse(entry.changedFields)))

/** What came before a removal or a new order must arrive before it. */
const isOrderBarrierOperation = ({ operation }: SyncChangeLog): boolean =>
  operation === 'delete' || operation === 'hard_delete' || operation === 'reorder'

/** The whole row is sent as it is then, so one entry says it all. */
function keepNewest(db: Db, entries: readonly SyncChangeLog[]): void {
  const fields = entries.map(({ changedFields }) => changedFields)
  merge(db, entries.slice(0, -1), entries.at(-1)!, {
    operation: entries.some(({ operation }) => operation === 'insert') ? 'insert' : 'update',
    changedFields: fields.includes(null)
      ? null
      : JSON.stringify([...new Set(fields.flatMap((list) => JSON.parse(list!)))].sort()),
  })
}

function merge(
  db: Db,
  absorbed: readonly SyncChangeLog[],
  survivor: SyncChangeLog,
  values: Partial<SyncChangeLog>,
): void {
  const all = [...absorbed, survivor]
  const attempts = Math.max(...all.map((entry) => entry.attempts))
  const { lastError } = all.find((entry) => entry.attempts === attempts)!
  updateRow(db, syncChangeLogs, survivor.id, { ...values, attempts, lastError })
  const ids = JSON.stringify(absorbed.map((entry) => entry.id))
  db.write(changes, 'DELETE FROM sync_change_logs WHERE id IN (SELECT value FROM json_each(?))', ids)
}

/** After the server's newer text was taken over, the other edits that wait count as made on that text. */
export function rebaseTextBaseMarkers(
  db: Db,
  songId: string,
  newBase: string | null,
  pushedEntry: number,
): void {
  db.transaction(() => {
    const where = "WHERE synced_at IS NULL AND table_name = 'songs' AND record_id = ? AND id <> ?"
    for (const { id, payload } of readRows(db, syncChangeLogs, where, songId, pushedEntry)) {
      const base = readTextBaseMarker(payload)
      if (base !== undefined && base !== newBase)
        updateRow(db, syncChangeLogs, id, { payload: setTextBaseMarker(payload, newBase) })
    }
  })
}

/** The entries of each record, oldest first. An entry about many songs stands for itself. */
const recordsOf = (entries: readonly SyncChangeLog[]): SyncChangeLog[][] => [
  ...Map.groupBy(
    entries.filter((entry) => entry.recordId !== '__bulk__'),
    (entry) => `${entry.targetTable}\0${entry.recordId}`,
  ).values(),
]

function parse(payload: string): Readonly<Record<string, unknown>> {
  try {
    return Object(JSON.parse(payload))
  } catch {
    return {}
  }
}
