/*
 * Sends whole rows from the outbox to the server in batches and books the answers. Reading a batch
 * sorts out what cannot be sent and joins the entries of one row, and the answers then decide for
 * all entries of that row together. An inserted row is aligned with what was sent and settled, one
 * that the server already has turns into an edit or is settled, and others wait or are refused.
 * The batch carries the state from before the request to the step after it.
 */
import type { Db } from '../../db/core/db.ts'
import { serveOthers } from '../../db/core/serveOthers.ts'
import { updateRow } from '../../db/core/writeRows.ts'
import type { AnySyncedTable } from '../../db/model/allTables.ts'
import { changedFieldsOfPayload } from '../../db/model/changedFieldsOfPayload.ts'
import { rowCarriesCiphertext } from '../../db/model/encryptedColumns.ts'
import { readPayload } from '../../db/model/readPayload.ts'
import { stampRowOwnerId } from '../../db/model/rowOwner.ts'
import { type SyncChangeLog, syncChangeLogs } from '../../db/model/tables/syncChangeLogs.ts'
import { unixSeconds } from '../../db/model/unixSeconds.ts'
import { readOutboundRows } from './outboundRows.ts'
import { type Push, readEntries, unreadable } from './push.ts'
import { noteOwnRevision, openPassedRows, passInserted } from './readRevisions.ts'
import { isOfOtherAccount } from './rowOwners.ts'
import { dropOrphan, sendRows, waitsForParent } from './sendRows.ts'
import { newestEntry } from './serverTimes.ts'
import type { ServerRow, WriteOutcome } from './syncServer.ts'
import { noteSentTexts } from './textEdits.ts'
import { whenWhole } from './whenWhole.ts'

const rowsAtOnce = 100

/** Of all entries that wait, those that stand for a whole row. */
const bringsRow = `record_id <> '__bulk__' AND (operation IN ('insert', 'upsert')
  OR (operation = 'update' AND changed_fields IS NULL))`

/** Inserts the rows that the server lacks. Those that it has stay there as they are. */
export async function pushRows(push: Push, table: AnySyncedTable): Promise<void> {
  const { needs, cycle } = push
  for (let after = 0; ; ) {
    const batch = await whenWhole(needs, cycle, () => readBatch(push, table, after))
    // Only an empty page ends the loop. A batch whose entries were all settled, parked or refused
    // still has its last id, and the next page starts behind it.
    if (!batch) return
    after = batch.last
    await serveOthers(needs.clock)
    const outcomes = await sendRows(push, table, [...batch.rows.values()])
    await whenWhole(needs, cycle, () => takeAnswers(push, table, batch, outcomes))
    await serveOthers(needs.clock)
  }
}

/**
 * Lives from the reading to the answers. Both maps have the row's id as key and hold the same ids.
 */
interface Batch {
  readonly entries: ReadonlyMap<string, readonly SyncChangeLog[]>
  readonly rows: ReadonlyMap<string, ServerRow>
  /**
   * The id of the last entry read, whether or not it was sent.
   */
  readonly last: number
  /**
   * The newest entry of the outbox when the rows were read, so that later ones can be told apart.
   */
  readonly newest: number
}

function readBatch(
  { needs, cycle, timeOf, settle, park, refuse }: Push,
  table: AnySyncedTable,
  after: number,
) {
  const { db } = needs
  const entries = readEntries(db, table, bringsRow, after, rowsAtOnce)
  if (!entries.length) return undefined

  const rows = new Map<string, ServerRow>()
  const sent = new Map<string, SyncChangeLog[]>()
  const stored = readOutboundRows(
    db,
    table,
    entries.map(({ recordId }) => recordId),
  )
  for (const entry of entries) {
    // One row may be met several times here, once for each of its entries.
    const row = stored.get(entry.recordId)
    // Deleted for good since, or one that each device has of its own.
    if (!row) settle(table.name, [entry], [])
    else if (isOfOtherAccount(db, table.name, row, cycle.userId)) park(entry)
    else if (rowCarriesCiphertext(table.name, row)) refuse(entry, unreadable)
    else {
      // The server takes it as the time of all columns.
      const updated_at = new Date(timeOf(entry)).toISOString()
      // A later entry of the same row replaces the earlier one, so its time counts. An insert at
      // 1000 and an upsert at 2000 give one row stamped 2000, with both entries listed under it.
      rows.set(entry.recordId, { ...stampRowOwnerId(table.name, row, cycle.userId), updated_at })
      sent.set(entry.recordId, [...(sent.get(entry.recordId) ?? []), entry])
    }
  }
  // Has to happen before the request, with exactly the rows that go out.
  if (table.name === 'songs') noteSentTexts(db, rows)
  return { entries: sent, rows, last: entries.at(-1)!.id, newest: newestEntry(db) }
}

/**
 * Each answer must carry the id of a row in the batch, as both maps are read without a check.
 * Entries that are passed over with continue stay in the outbox as they are.
 */
function takeAnswers(
  push: Push,
  table: AnySyncedTable,
  { entries, rows, newest }: Batch,
  answers: readonly WriteOutcome[],
): void {
  const { needs, cycle, settle, refuse } = push
  const { db } = needs
  const inserted: ServerRow[] = []
  const done: SyncChangeLog[] = []
  for (const answer of answers) {
    const { id, outcome, revision } = answer
    const row = rows.get(id)!
    const ofRow = entries.get(id)!
    if (outcome === 'inserted') {
      if (revision) cycle.inserted.set(id, revision)
      noteOwnRevision(db, cycle, table.name, answer)
      inserted.push(row)
      done.push(...ofRow)
    } else if (outcome === 'present') for (const entry of ofRow) becomeEdit(push, table, entry)
    // The pull reads the marker, and decides what becomes of the row.
    else if (outcome === 'purged' || waitsForParent(db, table, row, answer)) continue
    else if (dropOrphan(db, table, id)) done.push(...ofRow)
    else for (const entry of ofRow) refuse(entry, answer)
  }
  // Gets only the inserted rows: for one that was already present, the server's owner and time may
  // differ from what was sent.
  keepAsSent(db, table, inserted)
  // If the cursor is at 40, no inserted row reports a previous revision above 40 and the new ones
  // are 41 to 43, the cursor moves to 43. A single row with a higher or no previous revision
  // leaves it at 40.
  passInserted(
    db,
    cycle.userId,
    table.name,
    answers.filter(({ outcome }) => outcome === 'inserted'),
  )
  // Entries of dropped orphans are settled too, but only inserted rows give ids and a time.
  // Without any the time is 0.
  const time = Math.max(...inserted.map(timeOfRow), 0)
  settle(
    table.name,
    done,
    inserted.map(({ id }) => String(id)),
    { time, newest },
  )
}

/**
 * Reads back the ISO time that readBatch has put into the row, in milliseconds.
 */
const timeOfRow = ({ updated_at }: ServerRow) => Date.parse(String(updated_at))

/** The rows need not be fetched when they are here as they are there: with their owner, and the server's time. */
function keepAsSent(db: Db, { name }: AnySyncedTable, rows: readonly ServerRow[]): void {
  // The table keeps seconds while the row sent has an ISO text. unixSeconds expects a clock, so it
  // gets one that stands at the row's time.
  const sent = rows.map((row) => [row.id, row.owner_id, unixSeconds({ now: () => timeOfRow(row) })])
  // All rows go in as one JSON parameter, of which ->> 0, 1 and 2 are id, owner and time. Rows
  // that already agree are not written. The owner is compared with IS NOT because <> yields NULL
  // for a row without an owner, which would then not count as different.
  db.write(
    { [name]: rows.map(({ id }) => String(id)) },
    `UPDATE "${name}" AS row SET owner_id = sent.value ->> 1, updated_at = sent.value ->> 2
     FROM json_each(?) AS sent WHERE row.id = sent.value ->> 0
       AND (row.owner_id IS NOT sent.value ->> 1 OR row.updated_at <> sent.value ->> 2)`,
    JSON.stringify(sent),
  )
}

/** The server has the row: only what the entry says of its columns is news. */
function becomeEdit({ needs, cycle, settle }: Push, table: AnySyncedTable, entry: SyncChangeLog): void {
  const { db } = needs
  const columns = new Set(table.columns.map(({ name }) => name))
  const fields =
    entry.operation === 'insert'
      ? []
      : changedFieldsOfPayload(readPayload(entry.payload)).filter((field) => columns.has(field))
  // As an update with changed_fields the entry no longer matches bringsRow but does match the
  // condition in pushEdits, which sends just these columns. An upsert that changed title and key
  // becomes ["key","title"].
  if (fields.length) {
    const changedFields = JSON.stringify(fields.sort())
    updateRow(db, syncChangeLogs, entry.id, { operation: 'update', changedFields })
    return
  }
  // Reached by each insert, and by other entries whose payload names no column of the table.
  settle(table.name, [entry], [entry.recordId])
  if (entry.operation === 'insert') return
  // Nobody knows what was changed here. What the server has counts, and is fetched again.
  const passed = openPassedRows(db, cycle.userId, table.name)
  // Marks the row as not read at all, so that the cursor does not hide it from the pull.
  passed.set(entry.recordId, 0)
  passed.store()
}
