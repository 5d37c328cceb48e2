/*
 * Saves one member's settings for one song of one band. Inside a single transaction it looks for a
 * row that is not deleted, takes over that row's id or makes a new one, and builds the log entry
 * from the same changes. The row write goes to `writeRowWithChangeLog` as a callback beside that
 * entry, so that row and log carry the same id.
 */
import { changedFieldsOfPayload } from '../model/changedFieldsOfPayload.ts'
import { changePayload } from '../model/changePayload.ts'
import type { ChangesOf } from '../model/defineTable.ts'
import { type BandSongPref, bandSongPrefs } from '../model/tables/bandSongPrefs.ts'
import { unixSeconds } from '../model/unixSeconds.ts'
import type { Db } from './db.ts'
import { readRow } from './readRows.ts'
import { upsertRow } from './writeRows.ts'
import { type SyncedWriteNeeds, writeRowWithChangeLog } from './writeRowWithChangeLog.ts'

/** Whose settings for which song of which band. */
export interface BandSongPrefKey {
  readonly bandId: string
  readonly userId: string
  readonly songId: string
}

/**
 * Deleted rows are passed over, so saving after a deletion begins a new row under a new id. Should
 * several rows fit, the one updated last comes first.
 */
const findBandSongPref = (db: Db, { bandId, userId, songId }: BandSongPrefKey): BandSongPref | undefined =>
  readRow(
    db,
    bandSongPrefs,
    'WHERE band_id = ? AND owner_id = ? AND song_id = ? AND deleted_at IS NULL ORDER BY updated_at DESC',
    bandId,
    userId,
    songId,
  )

/** A member's own settings for a song: everybody may have some, and nobody else sees them. */
export function saveBandSongPref(
  needs: SyncedWriteNeeds,
  key: BandSongPrefKey,
  changes: ChangesOf<typeof bandSongPrefs>,
): void {
  const { db, clock, random } = needs
  const { bandId, songId, userId: ownerId } = key
  db.transaction(() => {
    const known = findBandSongPref(db, key)
    const now = unixSeconds(clock)
    const id = known?.id ?? random.uuid()
    // Holds the ids and the fields in `changes`; the owner and the times go into the row alone.
    const payload = changePayload(bandSongPrefs, { id, bandId, songId, ...changes })
    const changedFields = changedFieldsOfPayload(payload)
    const entry = {
      table: 'band_song_prefs',
      recordId: id,
      operation: 'upsert',
      payload,
      changedFields,
    } as const
    writeRowWithChangeLog(needs, entry, () =>
      upsertRow(db, bandSongPrefs, {
        ...changes,
        id,
        bandId,
        songId,
        ownerId,
        createdAt: known?.createdAt ?? now,
        updatedAt: now,
        syncStatus: 'pending',
      }),
    )
  })
}
