import { recordChangeLogEntry } from '../../db/core/writeRowWithChangeLog.ts'
import type { SyncedTableName } from '../../db/model/allTables.ts'
import { encryptedColumns } from '../../db/model/encryptedColumns.ts'
import { tryParseDateTime } from '../../db/model/tryParseDateTime.ts'
import type { SyncCycle, SyncNeeds } from './syncCycle.ts'
import type { RemoteRow } from './syncServer.ts'

/** In seconds: how much the times of one and the same version may differ. */
const tolerance = 2

/**
 * Another key has closed what the server holds, and this device has the same version open: it goes out again, closed with
 * the account's present key, so that every device can read it. What is newer there stays, also unreadable.
 */
export function sendReadableCopy(
  needs: SyncNeeds,
  { userId }: Pick<SyncCycle, 'userId'>,
  table: SyncedTableName,
  { id, updated_at }: RemoteRow,
): void {
  const writtenThere = tryParseDateTime(String(updated_at))
  const own = needs.db.get<{ updatedAt: number }>(
    `SELECT updated_at AS updatedAt FROM "${table}" WHERE id = ? AND coalesce(owner_id, '') IN ('', ?)`,
    id,
    userId,
  )
  if (!own || writtenThere === undefined || writtenThere / 1000 > own.updatedAt + tolerance) return
  recordChangeLogEntry(needs, {
    table,
    recordId: id,
    operation: 'update',
    payload: { id },
    changedFields: encryptedColumns(table),
    origin: 'system',
  })
}
