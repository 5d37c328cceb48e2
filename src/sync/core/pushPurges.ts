/*
 * Asks the server to purge each row that was deleted for good here, one entry at a time, and names
 * the revision up to which this device has read the row. If the server agrees, an attached file is
 * removed and the entry settled. If not, the row and, for a song, its parts are noted as unread
 * and the entry is given up. Entries that belong to another account are parked.
 */
import { readOutboxOwnersLedger } from '../../db/core/outboxOwners.ts'
import type { AnySyncedTable, SyncedTableName } from '../../db/model/allTables.ts'
import { ownerOfEntry } from '../../db/model/outboxOwners.ts'
import { readPayload } from '../../db/model/readPayload.ts'
import { foreignOwnerOfChange } from '../../db/model/rowOwner.ts'
import type { SyncChangeLog } from '../../db/model/tables/syncChangeLogs.ts'
import { openRemoteRow } from './openRemoteRow.ts'
import { type Push, readEntries } from './push.ts'
import { lastReadRevision, openPassedRows } from './readRevisions.ts'
import type { RemoteRow } from './syncServer.ts'
import { whenWhole } from './whenWhole.ts'

/**
 * Each of these tables refers to its song by song_id, which bringBack uses to find the rows.
 */
const partsOfSongs = ['song_tags', 'setlist_songs', 'song_sticky_notes'] as const

/** Deletes for good what was deleted for good here, unless others have changed it since this device read it. */
export async function pushPurges(push: Push, table: AnySyncedTable): Promise<void> {
  const { needs, cycle, settle, park } = push
  const { db } = needs
  const ledger = readOutboxOwnersLedger(db) ?? []
  // Read once and not in pages, so what is deleted while the loop runs waits for another call.
  for (const entry of readEntries(db, table, "operation = 'hard_delete'", 0, -1)) {
    const { recordId: id } = entry
    const payload = readPayload(entry.payload)
    // The owner is judged by the payload and the ledger, without looking for the row in its table.
    if (foreignOwnerOfChange(table.name, payload, cycle.userId, ownerOfEntry(ledger, entry.id))) {
      park(entry)
      continue
    }
    // If the cursor stands at 40 but the ledger has this row at 25, 25 is sent, unless this cycle
    // already knows a revision for it.
    const isGone = await cycle.server.purgeRow(table.name, id, lastReadRevision(db, cycle, table.name, id))
    if (isGone) {
      // Where the file lies follows from the song, whatever the song says of it.
      if (payload.attachment_object)
        await cycle.server.removeFile('song-attachments', [cycle.userId, id, 'original.bin'])
      // Settled last: if removing the file throws, the entry is still in the outbox and the purge
      // is asked for again. There are no row ids to hand over.
      await whenWhole(needs, cycle, () => settle(table.name, [entry], []))
    } else await bringBack(push, table, entry)
  }
}

/** The pull fetches again what is noted here, with all that went with it. */
async function bringBack(push: Push, table: AnySyncedTable, entry: SyncChangeLog): Promise<void> {
  const { needs, cycle, settle } = push
  const { db, log, tell } = needs
  const { server, userId, keyring } = cycle
  const id = entry.recordId
  const found: [SyncedTableName, readonly RemoteRow[]][] = [
    [table.name, await server.readRows(table.name, 'id', [id])],
  ]
  if (table.name === 'songs')
    for (const part of partsOfSongs) found.push([part, await server.readRows(part, 'song_id', [id])])
  // The server may have no such row any more. Then there is nothing to open or announce, but the
  // entry is settled all the same.
  const [row] = found[0]![1]
  const opened = row && keyring && (await openRemoteRow(keyring, table.name, row))
  // All reading from the server is done by now. The notes and the settling belong together: an
  // entry settled without them would leave nothing to make the pull fetch the rows.
  await whenWhole(needs, cycle, () => {
    for (const [name, rows] of found) {
      const passed = openPassedRows(db, userId, name)
      // A 0 says that nothing of the row was read, so even its oldest revision counts as new.
      for (const each of rows) passed.set(each.id, 0)
      passed.store()
    }
    settle(table.name, [entry], [])
    // Waits for the commit, so that nobody hears of a song whose return was not stored.
    if (opened) db.afterCommit(() => tell({ kind: 'songsCameBack', titles: [String(opened.row.title)] }))
  })
  log.logEventUngated('sync', 'push: purge refused, the row was changed elsewhere', undefined, {
    table: table.name,
    row_id: id,
  })
}
