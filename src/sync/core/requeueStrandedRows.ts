import type { Db } from '../../db/core/db.ts'
import { serveOthers } from '../../db/core/serveOthers.ts'
import { recordChangeLogEntry } from '../../db/core/writeRowWithChangeLog.ts'
import { type AnySyncedTable, syncedTables } from '../../db/model/allTables.ts'
import type { SyncCycle, SyncNeeds } from './syncCycle.ts'
import { findWaitingRows } from './waitingRows.ts'
import { whenWhole } from './whenWhole.ts'

const rowsAtOnce = 500

const searched = new WeakSet<Db>()

/** Belongs after rows were left that count as changed: what a device takes over that only receives, for instance. */
export const searchStrandedAgain = (db: Db): void => void searched.delete(db)

/**
 * Earlier versions have left rows that count as changed and of which nothing waits: nobody would ever send them. Each is
 * queued as a whole, which inserts it where the server lacks it. Once in a run is enough: this version leaves none.
 */
export async function requeueStrandedRows(needs: SyncNeeds, cycle: SyncCycle): Promise<void> {
  const { db, clock, log } = needs
  if (searched.has(db)) return
  for (const table of syncedTables()) {
    let count = 0
    for (let place: number | undefined = 0; place !== undefined; ) {
      const after: number = place
      const found = await whenWhole(needs, cycle, () => requeueRowsOf(needs, table, after))
      count += found.count
      place = found.last
      await serveOthers(clock)
    }
    if (count) log.logEvent('sync', 'requeued stranded pending rows', undefined, { table: table.name, count })
  }
  searched.add(db)
}

/** Looks at the next rows. Without a last one there are no more. */
function requeueRowsOf(needs: SyncNeeds, { name, sentRows = 'TRUE' }: AnySyncedTable, after: number) {
  const { db } = needs
  const rows = db.all<{ place: number; id: string; isPending: number }>(
    `SELECT rowid AS place, id, sync_status = 'pending' AND ${sentRows} AS isPending FROM "${name}"
     WHERE rowid > ? ORDER BY rowid LIMIT ${rowsAtOnce}`,
    after,
  )
  const pending = rows.filter(({ isPending }) => isPending).map(({ id }) => id)
  const waiting = pending.length ? findWaitingRows(db, name, pending) : new Set()
  const stranded = pending.filter((id) => !waiting.has(id))
  for (const id of stranded)
    recordChangeLogEntry(needs, { table: name, recordId: id, operation: 'update', payload: { id } })
  return { count: stranded.length, last: rows.at(-1)?.place }
}
