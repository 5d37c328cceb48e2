/*
 * Carries everything that points at a fingering over to its new id. The map from old to new ids
 * goes first through the favorites and then through the display settings of songs and of band song
 * preferences. Each change is also queued for the server, so other devices follow.
 */
import type { Db } from '../../db/core/db.ts'
import { readRow, readRows } from '../../db/core/readRows.ts'
import { updateSongRow } from '../../db/core/songRows.ts'
import { updateSyncedRow } from '../../db/core/syncedRows.ts'
import { updateRow } from '../../db/core/writeRows.ts'
import { type SyncedWriteNeeds, writeRowWithChangeLog } from '../../db/core/writeRowWithChangeLog.ts'
import { changedFieldsOfPayload } from '../../db/model/changedFieldsOfPayload.ts'
import { toServerRow } from '../../db/model/serverRow.ts'
import { bandSongPrefs } from '../../db/model/tables/bandSongPrefs.ts'
import { fingeringFavorites } from '../../db/model/tables/fingeringFavorites.ts'
import { remapFingeringAssignmentsJson } from '../model/remapFingeringAssignmentsJson.ts'

/** Fingerings have got new ids: stars follow, and the choices of songs. Returns how many songs and settings changed. */
export function moveFingeringReferences(needs: SyncedWriteNeeds, newIds: ReadonlyMap<string, string>) {
  for (const [oldId, newId] of newIds) moveFavorites(needs, oldId, newId)
  return { songs: remapSongs(needs, newIds), band_song_prefs: remapBandSongPrefs(needs, newIds) }
}

/**
 * A mark is simply pointed at the new id unless its owner already has one there. In that case the
 * two merge and a star wins: an old mark with a star lifts a twin without one, while an old mark
 * without a star changes nothing.
 */
function moveFavorites(needs: SyncedWriteNeeds, oldId: string, newId: string): void {
  const { db } = needs
  const marks = readRows(db, fingeringFavorites, 'WHERE fingering_id = ?', oldId)
  for (const { id, ownerId, isFavorite } of marks) {
    // IS also matches when both owners are null, where = would find no twin.
    const twin = readRow(db, fingeringFavorites, 'WHERE fingering_id = ? AND owner_id IS ?', newId, ownerId)
    if (!twin) updateSyncedRow(needs, fingeringFavorites, id, { fingeringId: newId })
    else if (isFavorite && !twin.isFavorite)
      updateSyncedRow(needs, fingeringFavorites, twin.id, { isFavorite })
  }
}

/** Returns how many songs changed. Their times stay: nobody edited them. */
function remapSongs(needs: SyncedWriteNeeds, newIds: ReadonlyMap<string, string>): number {
  // The filter does the writing as well: a song counts when its update reports a change.
  return rowsWithSettings(needs.db, 'songs', newIds).filter(({ id, displaySettings }) =>
    updateSongRow(needs, id, { displaySettings }, { touch: false }),
  ).length
}

function remapBandSongPrefs(needs: SyncedWriteNeeds, newIds: ReadonlyMap<string, string>): number {
  const changed = rowsWithSettings(needs.db, 'band_song_prefs', newIds)
  for (const { id, displaySettings } of changed) {
    // The id was read from this same table just before, so the row exists.
    const row = readRow(needs.db, bandSongPrefs, 'WHERE id = ?', id)!
    const { bandId, songId, ownerId } = row
    // An upsert has to be able to stand alone, so owner, band and song go along with the settings.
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
      // Undefined means that no id in the text was replaced; such rows are neither written nor
      // queued.
      const displaySettings = remapFingeringAssignmentsJson(settings, newIds)
      return displaySettings === undefined ? [] : [{ id, displaySettings }]
    })
}
