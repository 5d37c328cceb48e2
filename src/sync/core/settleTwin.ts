import { moveFingeringReferences } from '../../chords/core/moveFingeringReferences.ts'
import { forgetChangesOf } from '../../db/core/outbox.ts'
import { readRow } from '../../db/core/readRows.ts'
import { recordChangeLogEntry, type SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { type SyncedTableName, syncedTable } from '../../db/model/allTables.ts'
import type { SqlValue } from '../../platform/sqlite.ts'

type Row = Readonly<Record<string, unknown>> & { readonly id: string }

/**
 * Two devices can store the same shape, or star the same one, each under an id of its own. A library holds one of them,
 * so all devices must drop the same, here and on the server; what points to it follows. Tells whether the row that comes
 * in is the one that stays.
 */
export function settleTwin(needs: SyncedWriteNeeds, name: SyncedTableName, incoming: Row): boolean {
  const { db } = needs
  const table = syncedTable(name)!
  for (const unique of table.uniqueKeys) {
    const isSame = unique.map((column) => `"${column.name}" IS ?`).join(' AND ')
    const values = unique.map(({ field }) => incoming[field] as SqlValue)
    const twin = readRow(db, table, `WHERE ${isSame} AND id <> ?`, ...values, incoming.id) as Row | undefined
    if (!twin) continue
    const [kept, dropped] = staysBefore(twin, incoming) ? [twin, incoming] : [incoming, twin]
    forgetChangesOf(db, name, [dropped.id])
    db.write({ [name]: [dropped.id] }, `DELETE FROM "${name}" WHERE id = ?`, dropped.id)
    if (!isBuiltIn(dropped))
      recordChangeLogEntry(needs, {
        table: name,
        recordId: dropped.id,
        operation: 'hard_delete',
        payload: { id: dropped.id },
      })
    if (name === 'chord_fingerings') moveFingeringReferences(needs, new Map([[dropped.id, kept.id]]))
    return kept === incoming
  }
  return true
}

/** One that was deleted gives way, and so does a built-in shape, which the server does not know. */
function staysBefore(twin: Row, incoming: Row): boolean {
  if (isBuiltIn(twin)) return false
  const isDeleted = twin.deletedAt !== null
  return isDeleted === (incoming.deletedAt !== null) ? twin.id < incoming.id : !isDeleted
}

const isBuiltIn = (row: Row) => row.isUserCreated === false
