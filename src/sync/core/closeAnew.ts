import { keyFingerprint } from '../../account/model/keyFingerprint.ts'
import { readAppMeta, writeAppMeta } from '../../db/core/appMeta.ts'
import { type SyncedTableName, syncedTables } from '../../db/model/allTables.ts'
import { encryptedColumns } from '../../db/model/encryptedColumns.ts'
import { ownRowsCondition } from '../../db/model/rowConditions.ts'
import { openRemoteRow } from './openRemoteRow.ts'
import { createPush } from './push.ts'
import { lastReadRevision } from './readRevisions.ts'
import type { SyncCycle, SyncNeeds } from './syncCycle.ts'
import { writeOver } from './writeOver.ts'

/**
 * The account has begun with a new key, because no device could open the old one any more: what this device holds is
 * closed with the new one. What it has never read stays as it is, for a device that has. Returns why some of it waits.
 */
export async function closeAnew(needs: SyncNeeds, cycle: SyncCycle): Promise<readonly string[]> {
  const { db, log } = needs
  const { userId, keyring } = cycle
  if (!keyring) return []
  const present = keyFingerprint(keyring.bytes)
  const last = readAppMeta(db, `e2ee_closed_with:${userId}`)
  const isWanted = readAppMeta(db, `e2ee_rekey_pending:${userId}`) !== undefined
  const settle = () => {
    writeAppMeta(db, `e2ee_closed_with:${userId}`, present)
    writeAppMeta(db, `e2ee_rekey_pending:${userId}`, undefined)
  }
  if (!isWanted && (last === undefined || last === present)) {
    if (!last) settle()
    return []
  }

  log.logEvent('sync', 'closing the library with a new key')
  const push = createPush(needs, cycle)
  for (const table of syncedTables()) {
    const name = table.name as SyncedTableName
    if (!encryptedColumns(name).length) continue
    const ids = db
      .all<{ id: string }>(`SELECT id FROM "${name}" WHERE ${ownRowsCondition(name)} ORDER BY id`, userId)
      .map(({ id }) => id)
    await writeOver(push, table, ids, {
      insertsMissing: false,
      // After a pause, most of them are closed with the new key already.
      mayReplace: async (row) =>
        row.sync_rev <= lastReadRevision(db, cycle, name, row.id) &&
        (await openRemoteRow(keyring, name, row)).isUnreadable,
    })
  }
  if (!push.problems.length) settle()
  return push.problems
}
