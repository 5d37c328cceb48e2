import type { Db } from '../../db/core/db.ts'
import { readRow, readRows } from '../../db/core/readRows.ts'
import { updateSongRow } from '../../db/core/songRows.ts'
import { updateRow } from '../../db/core/writeRows.ts'
import { type SyncedWriteNeeds, writeRowWithChangeLog } from '../../db/core/writeRowWithChangeLog.ts'
import { changedFieldsOfPayload } from '../../db/model/changedFieldsOfPayload.ts'
import { toServerRow } from '../../db/model/serverRow.ts'
import { bandSongPrefs } from '../../db/model/tables/bandSongPrefs.ts'
import { chordFingerings } from '../../db/model/tables/chordFingerings.ts'
import { fingeringFavorites } from '../../db/model/tables/fingeringFavorites.ts'
import { unixSeconds } from '../../db/model/unixSeconds.ts'
import type { Log } from '../../log/core/log.ts'
import { chordFingeringFromRow } from '../model/chordFingering.ts'
import { composeSeedKey } from '../model/composeSeedKey.ts'
import { remapFingeringAssignmentsJson } from '../model/remapFingeringAssignmentsJson.ts'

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
      songs: remapSongs(needs, newIds),
      band_song_prefs: remapBandSongPrefs(needs, newIds),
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
  moveFavorites(needs, oldId, newId)
}

function moveFavorites({ db, clock }: SyncedWriteNeeds, oldId: string, newId: string): void {
  const changed = { syncStatus: 'pending', updatedAt: unixSeconds(clock) }
  const marks = readRows(db, fingeringFavorites, 'WHERE fingering_id = ?', oldId)
  for (const { id, ownerId, isFavorite } of marks) {
    const twin = readRow(db, fingeringFavorites, 'WHERE fingering_id = ? AND owner_id IS ?', newId, ownerId)
    if (!twin) updateRow(db, fingeringFavorites, id, { fingeringId: newId, ...changed })
    else if (isFavorite) updateRow(db, fingeringFavorites, twin.id, { isFavorite, ...changed })
  }
}

/** Returns how many songs changed. Their times stay: nobody edited them. */
function remapSongs(needs: SyncedWriteNeeds, newIds: ReadonlyMap<string, string>): number {
  return rowsWithSettings(needs.db, 'songs', newIds).filter(({ id, displaySettings }) =>
    updateSongRow(needs, id, { displaySettings }, { touch: false }),
  ).length
}

function remapBandSongPrefs(needs: SyncedWriteNeeds, newIds: ReadonlyMap<string, string>): number {
  const changed = rowsWithSettings(needs.db, 'band_song_prefs', newIds)
  for (const { id, displaySettings } of changed) {
    const row = readRow(needs.db, bandSongPrefs, 'WHERE id = ?', id)!
    const { bandId, songId, ownerId } = row
    const payload = toServerRow(bandSongPrefs, { id, ownerId, bandId, songId, displaySettings })
    const changedFields = changedFieldsOfPayload(payload)
    writeRowWithChangeLog(
      needs,
      { table: 'band_song_prefs', recordId: id, operation: 'upsert', payload, changedFields },
      () => updateRow(needs.db, bandSongPrefs, id, { displaySettings, syncStatus: 'pending' }),
    )
  }
  return changed.length
}

function rowsWithSettings(db: Db, table: 'songs' | 'band_song_prefs', newIds: ReadonlyMap<string, string>) {
  return db
    .all<{ id: string; settings: string }>(
      `SELECT id, display_settings AS settings FROM ${table} WHERE display_settings IS NOT NULL`,
    )
    .flatMap(({ id, settings }) => {
      const displaySettings = remapFingeringAssignmentsJson(settings, newIds)
      return displaySettings === undefined ? [] : [{ id, displaySettings }]
    })
}
