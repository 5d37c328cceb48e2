import type { Db } from '../../db/core/db.ts'
import { serveOthers } from '../../db/core/serveOthers.ts'
import { recordChangeLogEntry } from '../../db/core/writeRowWithChangeLog.ts'
import { type AnySyncedTable, syncedTables } from '../../db/model/allTables.ts'
import type { SyncCycle, SyncNeeds } from './syncCycle.ts'
import { findWaitingRows } from './waitingRows.ts'
import { whenWhole } from './whenWhole.ts'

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
    const count = await whenWhole(needs, cycle, () => requeueRowsOf(needs, table))
    if (count) log.logEvent('sync', 'requeued stranded pending rows', undefined, { table: table.name, count })
    await serveOthers(clock)
  }
  searched.add(db)
}

function requeueRowsOf(needs: SyncNeeds, { name, sentRows = 'TRUE' }: AnySyncedTable): number {
  const { db } = needs
  const pending = db.all<{ id: string }>(
    `SELECT id FROM "${name}" WHERE sync_status = 'pending' AND ${sentRows}`,
  )
  const waiting = pending.length ? findWaitingRows(db, name) : new Set()
  const stranded = pending.filter(({ id }) => !waiting.has(id))
  for (const { id } of stranded)
    recordChangeLogEntry(needs, { table: name, recordId: id, operation: 'update', payload: { id } })
  return stranded.length
}
