import type { E2eeKeyring } from '../../account/core/e2eeKeyring.ts'
import type { Db } from '../../db/core/db.ts'
import { type SyncedTableName, syncedTables } from '../../db/model/allTables.ts'
import { openPassedRows, openUnreadableRows } from './readRevisions.ts'
import type { SyncCycle, SyncNeeds } from './syncCycle.ts'
import { findWaitingRows } from './waitingRows.ts'
import { writeRemoteRows } from './writeRemoteRows.ts'

const rowsAtOnce = 100

/** Those that met what another key has closed. Each start of the app has a new one: once a day is often enough. */
const triedKeyrings = new WeakMap<Db, E2eeKeyring>()

/**
 * Fetches the rows that earlier pulls have left alone: the cursors have passed them. Those that waited come once nothing
 * of them waits any more, those that could not be read when there is another key. Returns how many were written.
 */
export async function fetchLeftRows(needs: SyncNeeds, cycle: SyncCycle): Promise<number> {
  const { db } = needs
  const { userId, server, keyring, skippedTables } = cycle
  let written = 0
  for (const { name } of syncedTables()) {
    const table = name as SyncedTableName
    if (skippedTables.has(table)) continue
    const passed = openPassedRows(db, userId, table)
    const waiting = passed.rows.size ? findWaitingRows(db, table, [...passed.rows.keys()]) : new Set()
    const unreadable =
      keyring && triedKeyrings.get(db) !== keyring ? openUnreadableRows(db, userId, table).rows : new Map()
    const left = [...new Set([...passed.rows.keys(), ...unreadable.keys()])].filter((id) => !waiting.has(id))
    for (let start = 0; start < left.length; start += rowsAtOnce) {
      const ids = left.slice(start, start + rowsAtOnce)
      const rows = await server.readRows(table, 'id', ids)
      const { now } = await server.readNews({})
      written += await writeRemoteRows(needs, cycle, table, rows, { now })
      const found = new Set(rows.map(({ id }) => id))
      forgetRows(
        needs,
        cycle,
        table,
        ids.filter((id) => !found.has(id)),
      )
    }
  }
  if (keyring) triedKeyrings.set(db, keyring)
  return written
}

/** They are gone from the server, and a marker says so. */
function forgetRows({ db }: SyncNeeds, { userId }: SyncCycle, table: SyncedTableName, ids: string[]): void {
  db.transaction(() => {
    for (const ledger of [openPassedRows(db, userId, table), openUnreadableRows(db, userId, table)]) {
      for (const id of ids) ledger.forget(id)
      ledger.store()
    }
  })
}
