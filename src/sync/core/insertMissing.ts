/*
 * Sends whole rows in place of edits that found no row on the server, and settles or refuses the
 * waiting outbox entries by each row's answer. One step reads the rows together with the newest
 * entry id, the sending follows outside it, and a second step writes the results up to that id.
 */
import { readRows } from '../../db/core/readRows.ts'
import type { AnySyncedTable } from '../../db/model/allTables.ts'
import { syncChangeLogs } from '../../db/model/tables/syncChangeLogs.ts'
import { readOutboundRows } from './outboundRows.ts'
import type { Push } from './push.ts'
import { noteOwnRevision } from './readRevisions.ts'
import { sendRows, waitsForParent } from './sendRows.ts'
import { newestEntry } from './serverTimes.ts'
import { noteSentTexts } from './textEdits.ts'
import { whenWhole } from './whenWhole.ts'

/**
 * Rows that were edited here, and that the server does not have. One that was deleted for good elsewhere waits for its
 * marker, which the pull reads; any other one is sent as a whole.
 */
export async function insertMissing(
  push: Push,
  table: AnySyncedTable,
  ids: readonly string[],
): Promise<void> {
  if (!ids.length) return
  const { needs, cycle, settle, refuse } = push
  const { db, clock } = needs
  const { rows, newest } = await whenWhole(needs, cycle, () => {
    const found = readOutboundRows(db, table, ids)
    if (table.name === 'songs') noteSentTexts(db, found)
    return { rows: found, newest: newestEntry(db) }
  })
  // Shifted by the cycle's clock offset, and taken once, so that the rows and the settled entries
  // carry the same moment.
  const time = clock.now() + cycle.clockOffset
  const updated_at = new Date(time).toISOString()
  const outcomes = await sendRows(
    push,
    table,
    [...rows.values()].map((row) => ({ ...row, updated_at })),
  )
  await whenWhole(needs, cycle, () => {
    for (const answer of outcomes) {
      const { id, outcome } = answer
      // Entries above the newest id were written while the rows were under way. They hold edits
      // that the sent row may lack, so they must stay unsent.
      const sent = 'WHERE synced_at IS NULL AND table_name = ? AND record_id = ? AND id <= ?'
      const entries = readRows(db, syncChangeLogs, sent, table.name, id, newest)
      // A refused row that waits for its parent matches neither branch, so its entries stay in the
      // outbox.
      if (outcome === 'inserted') {
        noteOwnRevision(db, cycle, table.name, answer)
        settle(table.name, entries, [id], { time, newest })
      } else if (
        outcome === 'taken' ||
        (outcome === 'refused' && !waitsForParent(db, table, rows.get(id)!, answer))
      )
        for (const entry of entries) refuse(entry, answer)
    }
  })
}
