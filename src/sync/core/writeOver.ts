/*
 * Replaces rows on the server with the local ones, in batches. Each batch reads the server's rows,
 * asks the caller which may be lost, takes the local rows in one transaction, sends them, and
 * settles the outbox in a second transaction. No transaction is open while the network is busy, so
 * local edits can arrive in between; the newest outbox entry noted with the rows tells what was
 * sent from what came later.
 */
import { readRows } from '../../db/core/readRows.ts'
import type { AnySyncedTable } from '../../db/model/allTables.ts'
import { rowCarriesCiphertext } from '../../db/model/encryptedColumns.ts'
import { syncChangeLogs } from '../../db/model/tables/syncChangeLogs.ts'
import { closeColumns, readOutboundRows } from './outboundRows.ts'
import type { Push } from './push.ts'
import { isOfOtherAccount } from './rowOwners.ts'
import { dropOrphan, sendRows } from './sendRows.ts'
import { newestEntry } from './serverTimes.ts'
import type { RemoteRow, ServerRow, WriteOutcome } from './syncServer.ts'
import { markOfText, textMarksOf, withTextMark } from './textMarks.ts'
import { whenWhole } from './whenWhole.ts'

/**
 * `readRows` of the server takes at most 100 values.
 */
const rowsAtOnce = 100

interface Options {
  /** Whether the row on the server is one that may be lost. It is written over while it stays as it is. */
  readonly mayReplace: (row: RemoteRow) => boolean | Promise<boolean>
  /**
   * When false, rows that the server doesn't have are left alone and their entries go on waiting.
   */
  readonly insertsMissing: boolean
}

/**
 * Writes rows over those on the server as they are here, and with each what waits of it. What others write there meanwhile
 * stays, and so does what this device cannot read itself.
 */
export async function writeOver(
  push: Push,
  table: AnySyncedTable,
  ids: readonly string[],
  { mayReplace, insertsMissing }: Options,
): Promise<void> {
  const { needs, cycle, settle, problems } = push
  const { db } = needs
  for (let start = 0; start < ids.length; start += rowsAtOnce) {
    const some = ids.slice(start, start + rowsAtOnce)
    const remote = new Map((await cycle.server.readRows(table.name, 'id', some)).map((row) => [row.id, row]))
    const replaced = new Set<string>()
    for (const row of remote.values()) if (await mayReplace(row)) replaced.add(row.id)
    // Rows and newest entry must come from the same transaction: otherwise an edit could count as
    // sent though the rows were read before it.
    const { rows, newest } = await whenWhole(needs, cycle, () => ({
      rows: [...readOutboundRows(db, table, some).values()].filter(
        (row) =>
          !rowCarriesCiphertext(table.name, row) && !isOfOtherAccount(db, table.name, row, cycle.userId),
      ),
      newest: newestEntry(db),
    }))
    const missing = rows.filter(({ id }) => !remote.has(String(id)))
    const outcomes = [
      ...(insertsMissing ? await sendRows(push, table, missing) : []),
      ...(await replaceRows(
        push,
        table,
        rows.filter(({ id }) => replaced.has(String(id))),
        remote,
      )),
    ]
    await whenWhole(needs, cycle, () => {
      // Outcomes such as "newer" or "missing" settle nothing, so those entries stay queued. A
      // refused row is a problem only if it can't be dropped as an orphan.
      for (const { id, outcome, code } of outcomes)
        if (outcome === 'inserted' || outcome === 'written') {
          // If 40 was the newest entry when the rows were read, edit 41 made during sending stays
          // in the outbox.
          const sent = 'WHERE synced_at IS NULL AND table_name = ? AND record_id = ? AND id <= ?'
          const entries = readRows(db, syncChangeLogs, sent, table.name, id, newest)
          settle(table.name, entries, [id])
        } else if (outcome === 'refused' && !dropOrphan(db, table, id))
          problems.push(`${table.name}: ${code}`)
    })
    cycle.report('sending', start + some.length, ids.length)
  }
}

async function replaceRows(
  { cycle, needs }: Push,
  { name }: AnySyncedTable,
  rows: readonly ServerRow[],
  remote: ReadonlyMap<string, RemoteRow>,
): Promise<readonly WriteOutcome[]> {
  if (!rows.length) return []
  const { keyring, server, clockOffset } = cycle
  const changes = await Promise.all(
    rows.map(async (row) => {
      const id = String(row.id)
      // The row is there for certain, since only ids found in `remote` were chosen for replacing.
      const { sync_rev, ...theirs } = remote.get(id)!
      const { id: _, owner_id: __, created_at: ___, sync_status: ____, ...own } = row
      const fields = await closeColumns(keyring, name, own)
      // The mark is made from the readable text of the local row, not from the closed fields, and
      // needs the key.
      const mark = name === 'songs' && keyring && markOfText(keyring, row.chordpro_text as string | null)
      // Had the row revision 7 when it was read and has it 8 when this arrives, nothing is
      // written, whatever `changedAt` says.
      return {
        id,
        fields: mark ? { ...fields, text_marks: withTextMark(textMarksOf(theirs), mark) } : fields,
        changedAt: needs.clock.now() + clockOffset,
        expectedRevision: sync_rev,
      }
    }),
  )
  return server.changeRows(name, changes)
}
