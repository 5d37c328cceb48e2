/*
 * Takes the waiting edits of one table from the outbox page by page and sends the server the
 * current values of the edited columns. Each entry is turned into row ids and column names, then
 * into one change for each row that can be sent. Entries about a single row share a request, while
 * bulk changes and new orders go one after another in slices. Rows are read before a request and
 * its answers are booked after it, each time inside whenWhole, while the request itself runs
 * outside.
 */
import type { Db } from '../../db/core/db.ts'
import { insertRow } from '../../db/core/writeRows.ts'
import type { AnySyncedTable } from '../../db/model/allTables.ts'
import { changedFieldsOfPayload } from '../../db/model/changedFieldsOfPayload.ts'
import { rowCarriesCiphertext } from '../../db/model/encryptedColumns.ts'
import { readChangedFields, readPayload, textsIn } from '../../db/model/readPayload.ts'
import { type SyncChangeLog, syncChangeLogs } from '../../db/model/tables/syncChangeLogs.ts'
import { isSongTextEdit } from '../../db/model/textBases.ts'
import { insertMissing } from './insertMissing.ts'
import { closeColumns, readOutboundRows } from './outboundRows.ts'
import { type Push, readEntries, unreadable } from './push.ts'
import { noteOwnRevision } from './readRevisions.ts'
import { isOfOtherAccount } from './rowOwners.ts'
import { newestEntry } from './serverTimes.ts'
import type { RowChange, ServerRow, WriteOutcome } from './syncServer.ts'
import { whenWhole } from './whenWhole.ts'

/**
 * Limits the entries in a page of the outbox as well as the rows in one request of a wide edit.
 */
const changesAtOnce = 100

/**
 * An update without changed_fields is no edit here: for a single record, pushRows takes it as a
 * whole row. Other operations, such as delete or reorder, pass even when changed_fields is NULL.
 */
const isEdit = `operation NOT IN ('insert', 'upsert', 'hard_delete')
  AND (changed_fields IS NOT NULL OR operation <> 'update')`

/** An entry of the outbox with the rows that it changes: one, or those of a bulk change or a new order. */
interface Edit {
  readonly entry: SyncChangeLog
  readonly ids: readonly string[]
  readonly columns: readonly string[]
}

/** Sends the columns that were edited, each with the time of its edit. Texts of songs have a way of their own. */
export async function pushEdits(push: Push, table: AnySyncedTable): Promise<void> {
  const { db } = push.needs
  for (let after = 0; ; ) {
    const entries = readEntries(db, table, isEdit, after, changesAtOnce)
    if (!entries.length) return
    // The position moves past all entries that were read, also the song texts left out below and
    // those that stay in the outbox. So a page with nothing to send does not end the loop, and an
    // entry that waits is not read again in this run.
    after = entries.at(-1)!.id
    const edits = entries.filter((entry) => !isSongTextEdit(entry)).map((entry) => editOf(db, table, entry))
    // For a new order the ids are those in the payload, not the recordId, so it counts as wide. So
    // does an entry without ids, which sendWideEdit then settles without a request.
    const single = edits.filter(({ entry, ids }) => ids[0] === entry.recordId)
    await sendEdits(push, table, single)
    for (const edit of edits) if (!single.includes(edit)) await sendWideEdit(push, table, edit)
  }
}

/**
 * A new order always concerns the position column. Otherwise the names come from changed_fields
 * or, where that is NULL, from the payload, and names that the table lacks are dropped. A delete
 * that names title thus gives title and deleted_at.
 */
function editOf(db: Db, table: AnySyncedTable, entry: SyncChangeLog): Edit {
  const { recordId, operation, changedFields } = entry
  const payload = readPayload(entry.payload)
  if (operation === 'reorder') return { entry, ids: textsIn(payload.ordered_ids), columns: ['position'] }
  const named = changedFields === null ? changedFieldsOfPayload(payload) : readChangedFields(changedFields)
  const columns = new Set(table.columns.map(({ name }) => name))
  return {
    entry,
    ids: recordId === '__bulk__' ? idsOfWideEdit(db, table, payload) : [recordId],
    columns: [...named, ...(operation === 'delete' ? ['deleted_at'] : [])].filter((name) =>
      columns.has(name),
    ),
  }
}

/** Earlier versions did not say which rows they had changed: it can be any that waits. */
const idsOfWideEdit = (
  db: Db,
  { name }: AnySyncedTable,
  { ids }: ReturnType<typeof readPayload>,
): readonly string[] =>
  ids
    ? textsIn(ids)
    : db.all<{ id: string }>(`SELECT id FROM "${name}" WHERE sync_status = 'pending'`).map(({ id }) => id)

/**
 * Carries its edit along, so that the answer for a row leads back to the entry in the outbox.
 */
interface SentChange extends RowChange {
  readonly edit: Edit
}

async function sendEdits(push: Push, table: AnySyncedTable, edits: readonly Edit[]): Promise<void> {
  const { needs, cycle, settle, refuse } = push
  // The newest entry is noted together with the values, so an edit made during the request has a
  // higher id and is not taken for one that was sent.
  const { changes, newest } = await whenWhole(needs, cycle, () => readChanges(push, table, edits))
  const outcomes = await sendChanges(push, table, changes)
  const missing: string[] = []
  await whenWhole(needs, cycle, () => {
    const done: SentChange[] = []
    for (const [index, answer] of outcomes.entries()) {
      // Answers are matched by position, so they must come in the order of the changes.
      const change = changes[index]!
      const { outcome } = answer
      // The order matters when one row has two changes here. If it was read up to 7 and the
      // answers go from 7 to 8 and from 8 to 9, the first makes 8 known, and only then does the
      // second count as known too.
      noteOwnRevision(needs.db, cycle, table.name, answer)
      if (outcome === 'missing') missing.push(change.id)
      else if (outcome === 'written' || outcome === 'newer') done.push(change)
      else refuse(change.edit.entry, answer)
    }
    // The 0 covers a request after which nothing is done, as Math.max of no numbers is -Infinity.
    // Changes of 1000 and 3000 give 3000.
    const time = Math.max(...done.map(({ changedAt }) => changedAt), 0)
    settle(
      table.name,
      done.map(({ edit }) => edit.entry),
      done.map(({ id }) => id),
      { time, newest },
    )
  })
  // Rows that the server does not have cannot take single columns, so they are handed over here.
  // Their entries are neither settled nor refused above.
  await insertMissing(push, table, missing)
}

/** A change of many songs, or a new order. What is refused becomes an edit of its own. */
async function sendWideEdit(push: Push, table: AnySyncedTable, edit: Edit): Promise<void> {
  const { needs, cycle, settle } = push
  const { entry, ids, columns } = edit
  const refused: string[] = []
  // Taken once, before the first slice, since the entry is settled only after the last one. The
  // value that readChanges returns for each slice is not used here.
  const newest = newestEntry(needs.db)
  // With 250 ids the slices hold 100, 100 and 50.
  for (let start = 0; start < ids.length; start += changesAtOnce) {
    const some = { ...edit, ids: ids.slice(start, start + changesAtOnce) }
    const { changes } = await whenWhole(needs, cycle, () => readChanges(push, table, [some]))
    for (const { id, outcome } of await sendChanges(push, table, changes))
      if (outcome === 'refused' || outcome === 'taken') refused.push(id)
  }
  await whenWhole(needs, cycle, () => {
    // The new entry names its row as recordId and has changed_fields, so pushEdits reads it as a
    // single edit, and a further refusal then concerns that row alone. It keeps the time and
    // origin of the wide edit, and its payload needs no values because they are read from the row
    // when it is sent.
    for (const id of refused)
      insertRow(needs.db, syncChangeLogs, {
        targetTable: table.name,
        recordId: id,
        operation: 'update',
        payload: JSON.stringify({ id }),
        changedAt: entry.changedAt,
        changedFields: JSON.stringify(columns),
        mutationId: needs.random.uuid(),
        origin: entry.origin,
      })
    settle(table.name, [entry], ids, { time: push.timeOf(entry), newest })
  })
}

/**
 * Must run without a pause between reading the rows and noting the newest entry. Rows that cannot
 * be sent are dealt with here and do not appear in the changes.
 */
function readChanges(push: Push, table: AnySyncedTable, edits: readonly Edit[]) {
  const { needs, cycle, timeOf, settle, park, refuse } = push
  const { db } = needs
  const changes: SentChange[] = []
  const rows = readOutboundRows(
    db,
    table,
    edits.flatMap(({ ids }) => ids),
  )
  for (const edit of edits)
    for (const id of edit.ids) {
      const { entry, columns } = edit
      // An entry may be settled, parked or refused here only if it is about this one row. In a
      // wide edit the row is just skipped, because the entry still stands for the others.
      const isSingle = id === entry.recordId
      const row = rows.get(id)
      const fields = row && valuesOf(row, columns, entry.origin)
      // Comes first because the row may be gone, and the tests after it need one. An edit with no
      // columns left is settled as well.
      if (!fields || !Object.keys(fields).length) isSingle && settle(table.name, [entry], [id])
      else if (isOfOtherAccount(db, table.name, row, cycle.userId)) isSingle && park(entry)
      else if (rowCarriesCiphertext(table.name, fields)) isSingle && refuse(entry, unreadable)
      else changes.push({ edit, id, fields, changedAt: timeOf(entry) })
    }
  return { changes, newest: newestEntry(db) }
}

/**
 * Values come from the row as it is now, not from the entry, and a column without a value is sent
 * as null. With origin 'system', a title 'A' and a capo of null leave only the title.
 */
function valuesOf(row: ServerRow, columns: readonly string[], origin: string): ServerRow {
  const values = columns.map((column) => [column, row[column] ?? null] as const)
  // What the app once filled in by itself, and the row no longer has, is no news.
  return Object.fromEntries(origin === 'system' ? values.filter(([, value]) => value) : values)
}

async function sendChanges(
  { cycle }: Push,
  table: AnySyncedTable,
  changes: readonly SentChange[],
): Promise<readonly WriteOutcome[]> {
  // Without changes the server is not called at all.
  if (!changes.length) return []
  // Builds new objects, so the edit stays here and only id, fields and time go out. Promise.all
  // keeps the order on which sendEdits relies.
  const closed = await Promise.all(
    changes.map(async ({ id, fields, changedAt }) => ({
      id,
      fields: await closeColumns(cycle.keyring, table.name, fields),
      changedAt,
    })),
  )
  return cycle.server.changeRows(table.name, closed)
}
