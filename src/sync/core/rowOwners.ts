import type { Db } from '../../db/core/db.ts'
import { bandVisibilityCondition } from '../../db/model/rowConditions.ts'
import { foreignOwnerOfUserOwnedRow } from '../../db/model/rowOwner.ts'
import type { ServerRow } from './syncServer.ts'

/** Whether another account, which was signed in on this device before, has to send the row. */
export function isOfOtherAccount(db: Db, table: string, row: ServerRow, userId: string): boolean {
  if (foreignOwnerOfUserOwnedRow(table, row, userId)) return true
  const setlist = table === 'setlists' ? row.id : row.setlist_id
  return (
    typeof setlist === 'string' &&
    db.get(
      `SELECT 1 FROM setlists WHERE id = ? AND owner_id <> ? AND owner_id <> '' AND NOT ${bandVisibilityCondition}`,
      setlist,
      userId,
      userId,
      userId,
    ) !== undefined
  )
}
