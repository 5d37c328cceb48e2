/*
 * Inserts rows into a table of the server, each stamped with the user's id and closed with the
 * cycle's keyring. When an answer names a parent that the server lacks, that parent is read from
 * this device and inserted too, and then only the rows that were turned away go a second time. The
 * caller gets the outcomes in the order of the first round, with second answers in place of the
 * first. The helpers at the end take such an answer later on and tell a row whose parent is still
 * here from one that points to nothing.
 */
import type { Db } from '../../db/core/db.ts'
import { type AnySyncedTable, type SyncedTableName, syncedTable } from '../../db/model/allTables.ts'
import { orphanReferenceCondition } from '../../db/model/rowConditions.ts'
import { stampRowOwnerId } from '../../db/model/rowOwner.ts'
import { closeColumns, readOutboundRows } from './outboundRows.ts'
import type { Push } from './push.ts'
import { readCursor } from './readRevisions.ts'
import { isOfOtherAccount } from './rowOwners.ts'
import type { ServerRow, WriteOutcome } from './syncServer.ts'
import { markOfText, withTextMark } from './textMarks.ts'

/**
 * The keys also build the constraint names that columnOfParent compares, so they have to be
 * spelled exactly as in the schema.
 */
const parents: Readonly<Record<string, SyncedTableName>> = {
  song_id: 'songs',
  tag_id: 'tags',
  setlist_id: 'setlists',
  chord_id: 'chords',
}

/**
 * With 60 rows, closing runs in groups of 25, 25 and 10, and each group is awaited before the next
 * one starts.
 */
const closedAtOnce = 25

/** Inserts rows, and before those that lack a parent on the server the parent. */
export async function sendRows(
  push: Push,
  table: AnySyncedTable,
  rows: readonly ServerRow[],
): Promise<readonly WriteOutcome[]> {
  if (!rows.length) return []
  const outcomes = await insertRows(push, table, rows)
  const missing = new Map<SyncedTableName, string[]>()
  const orphans = new Set<string>()
  // The answers must come in the order of the rows: the index of an answer is what leads to the
  // row that holds the parent's id.
  for (const [index, outcome] of outcomes.entries()) {
    const column = columnOfParent(table, outcome)
    if (!column) continue
    const parent = parents[column]!
    missing.set(parent, [...(missing.get(parent) ?? []), String(rows[index]![column])])
    orphans.add(outcome.id)
  }
  if (!orphans.size) return outcomes

  const { needs, cycle } = push
  for (const [name, ids] of missing) {
    if (cycle.skippedTables.has(name)) continue
    const parent = syncedTable(name)!
    const found = [...readOutboundRows(needs.db, parent, ids).values()]
    const own = found.filter((row) => !isOfOtherAccount(needs.db, name, row, cycle.userId))
    // The parents' own outcomes are not looked at. A parent that is refused shows in the second
    // answer of its child.
    if (own.length) await insertRows(push, parent, own)
  }
  const again = await insertRows(
    push,
    table,
    rows.filter(({ id }) => orphans.has(String(id))),
  )
  const answers = new Map(again.map((outcome) => [outcome.id, outcome]))
  return outcomes.map((outcome) => answers.get(outcome.id) ?? outcome)
}

async function insertRows({ needs, cycle }: Push, { name }: AnySyncedTable, rows: readonly ServerRow[]) {
  const readPurges = cycle.readPurges ?? readCursor(needs.db, cycle.userId, 'sync_purges')
  const close = (row: ServerRow) => {
    const own = stampRowOwnerId(name, row, cycle.userId)
    // The mark is made from the readable text, so it has to be added before the columns are
    // closed.
    return closeColumns(cycle.keyring, name, name === 'songs' ? withFirstMark(cycle, own) : own)
  }
  const closed: ServerRow[] = []
  // Others have their turn in between.
  for (let start = 0; start < rows.length; start += closedAtOnce)
    closed.push(...(await Promise.all(rows.slice(start, start + closedAtOnce).map(close))))
  return cycle.server.insertRows(name, closed, readPurges)
}

const withFirstMark = ({ keyring }: Push['cycle'], song: ServerRow): ServerRow =>
  keyring
    ? { ...song, text_marks: withTextMark([], markOfText(keyring, song.chordpro_text as string | null)) }
    : song

/** Which column names a row that the server does not have, or does not show. */
function columnOfParent(table: AnySyncedTable, { code, constraint }: WriteOutcome): string | undefined {
  // Postgres reports a missing foreign key as 23503 and a lacking privilege as 42501. For a table
  // "setlist_songs", the constraint "setlist_songs_song_id_fkey" gives "song_id". A 42501 in a
  // table without "setlist_id" gives nothing, so that refusal stands.
  if (code === '23503')
    return Object.keys(parents).find((name) => constraint === `${table.name}_${name}_fkey`)
  // Who may write an entry follows from its setlist.
  return code === '42501' ? table.columns.find(({ name }) => name === 'setlist_id')?.name : undefined
}

/** The parent is here but not there: deleted for good elsewhere, closed without a key, or refused itself. */
export function waitsForParent(db: Db, table: AnySyncedTable, row: ServerRow, answer: WriteOutcome): boolean {
  const column = columnOfParent(table, answer)
  if (!column) return false
  return db.get(`SELECT 1 FROM "${parents[column]!}" WHERE id = ?`, String(row[column])) !== undefined
}

/** Removes a row that points to nothing. */
export const dropOrphan = (db: Db, { name }: AnySyncedTable, id: string): boolean =>
  db.write({ [name]: [id] }, `DELETE FROM "${name}" WHERE id = ? AND ${orphanReferenceCondition(name)}`, id) >
  0
