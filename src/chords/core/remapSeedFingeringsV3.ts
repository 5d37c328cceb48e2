import { readRow, readRows } from '../../db/core/readRows.ts'
import { updateRow } from '../../db/core/writeRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { chordFingerings } from '../../db/model/tables/chordFingerings.ts'
import type { Log } from '../../log/core/log.ts'
import { chordFingeringFromRow } from '../model/chordFingering.ts'
import { composeSeedKey } from '../model/composeSeedKey.ts'
import { moveFingeringReferences } from './moveFingeringReferences.ts'

/**
 * Early libraries gave the built-in fingerings other ids. All move to their present ones in one go, together with
 * the favourites and the choices of songs that refer to them.
 */
export function remapSeedFingeringsV3(
  needs: SyncedWriteNeeds & { readonly log: Pick<Log, 'logBasic'> },
): void {
  const { db, log } = needs
  db.transaction(() => {
    const rows = readRows(db, chordFingerings, 'WHERE is_user_created = 0')
    const newIds = new Map<string, string>()
    for (const row of rows) {
      const fingering = chordFingeringFromRow(row)
      const id = fingering && composeSeedKey({ ...fingering, instrument: row.instrument })
      if (id && id !== row.id) newIds.set(row.id, id)
    }
    if (newIds.size === 0) {
      log.logBasic('chord_seed', 'remap_v3_noop', { rows: rows.length })
      return
    }
    for (const [oldId, newId] of newIds) moveFingering(needs, oldId, newId)
    log.logBasic('chord_seed', 'remap_v3', {
      fingerings: newIds.size,
      ...moveFingeringReferences(needs, newIds),
    })
  })
}

/** Two rows of equal content get the same id: the second is merged into the first. */
function moveFingering(needs: SyncedWriteNeeds, oldId: string, newId: string): void {
  const { db } = needs
  const touched = { chord_fingerings: [oldId, newId] }
  const twin = readRow(db, chordFingerings, 'WHERE id = ?', newId)
  if (!twin) {
    db.write(touched, 'UPDATE chord_fingerings SET id = ? WHERE id = ?', newId, oldId)
  } else {
    const isFavorite = twin.isFavorite || readRow(db, chordFingerings, 'WHERE id = ?', oldId)!.isFavorite
    updateRow(db, chordFingerings, newId, { isFavorite })
    db.write(touched, 'DELETE FROM chord_fingerings WHERE id = ?', oldId)
  }
}
