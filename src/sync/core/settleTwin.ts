import { moveFingeringReferences } from '../../chords/core/moveFingeringReferences.ts'
import { forgetChangesOf } from '../../db/core/outbox.ts'
import { readRow } from '../../db/core/readRows.ts'
import { updateSyncedRow } from '../../db/core/syncedRows.ts'
import { recordChangeLogEntry, type SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { type SyncedTableName, syncedTable } from '../../db/model/allTables.ts'
import type { SqlValue } from '../../platform/sqlite.ts'

type Row = Readonly<Record<string, unknown>> & { readonly id: string }

/**
 * Two devices can store the same shape, or star the same one, each under an id of its own. A library holds one of them:
 * all devices drop the one with the larger id, here and on the server, whatever else they know of it yet. What points to
 * it follows. Returns what is left to do for the row that comes in: "write", "revive" it after that, or nothing.
 */
export function settleTwin(
  needs: SyncedWriteNeeds,
  name: SyncedTableName,
  incoming: Row,
): 'write' | 'revive' | undefined {
  const { db } = needs
  const table = syncedTable(name)!
  for (const unique of table.uniqueKeys) {
    const isSame = unique.map((column) => `"${column.name}" IS ?`).join(' AND ')
    const values = unique.map(({ field }) => incoming[field] as SqlValue)
    const twin = readRow(db, table, `WHERE ${isSame} AND id <> ?`, ...values, incoming.id) as Row | undefined
    if (!twin) continue
    // The server does not know the built-in shapes. One of her own takes the place, unless it was deleted.
    const isBuiltIn = twin.isUserCreated === false
    if (isBuiltIn && incoming.deletedAt !== null) return undefined
    const [kept, dropped] = isBuiltIn || incoming.id < twin.id ? [incoming, twin] : [twin, incoming]
    forgetChangesOf(db, name, [dropped.id])
    db.write({ [name]: [dropped.id] }, `DELETE FROM "${name}" WHERE id = ?`, dropped.id)
    if (!isBuiltIn)
      recordChangeLogEntry(needs, {
        table: name,
        recordId: dropped.id,
        operation: 'hard_delete',
        payload: { id: dropped.id },
      })
    if (name === 'chord_fingerings') moveFingeringReferences(needs, new Map([[dropped.id, kept.id]]))
    // Nobody has deleted the one that goes.
    const isMissed = kept.deletedAt !== null && dropped.deletedAt === null
    if (kept === incoming) return isMissed ? 'revive' : 'write'
    if (isMissed) updateSyncedRow(needs, table, kept.id, { deletedAt: null })
    return undefined
  }
  return 'write'
}
