import { mendRows } from '../../db/core/mendRows.ts'
import { readRow } from '../../db/core/readRows.ts'
import { updateSongRow } from '../../db/core/songRows.ts'
import { updateSyncedRow } from '../../db/core/syncedRows.ts'
import { upsertRow } from '../../db/core/writeRows.ts'
import { type SyncedTableName, syncedTable } from '../../db/model/allTables.ts'
import { fromServerRow } from '../../db/model/serverRow.ts'
import { chords } from '../../db/model/tables/chords.ts'
import type { OpenedRow } from './openRemoteRow.ts'
import { settleTwin } from './settleTwin.ts'
import type { SyncNeeds } from './syncCycle.ts'

/** Tells whether the row is what its table declares. */
export function writeRemoteRow(
  needs: SyncNeeds,
  name: SyncedTableName,
  { row, damaged }: OpenedRow,
): boolean {
  const { db, log } = needs
  const table = syncedTable(name)!
  // Each device has its own.
  if (name === 'display_layouts' && row.id === '__default__') return true
  // A chord never changes, and a built-in one has what this version knows of it.
  if (name === 'chords' && readRow(db, chords, 'WHERE id = ?', row.id)) return true

  const [values] = mendRows(table, [fromServerRow(table, row)], () =>
    log.logEvent('sync', 'pull: a row holds what its table does not allow', undefined, {
      table: name,
      row_id: row.id,
    }),
  )
  if (!values) return false
  const written = { ...values, id: row.id, syncStatus: 'synced' }
  const rest = settleTwin(needs, name, written)
  if (!rest) return true
  upsertRow(db, table, written)
  if (rest === 'revive') updateSyncedRow(needs, table, row.id, { deletedAt: null })
  if (name === 'fingering_favorites')
    db.write(
      { chord_fingerings: [String(row.fingering_id)] },
      'UPDATE chord_fingerings SET is_favorite = ? WHERE id = ?',
      Number(row.is_favorite === true && row.deleted_at === null),
      String(row.fingering_id),
    )
  if (damaged.length) {
    // The server keeps the piece until it hears that there is nothing.
    updateSongRow(needs, row.id, Object.fromEntries(damaged.map((column) => [column, row[column]])), {
      touch: false,
    })
  }
  return true
}
