import type { Db } from '../../db/core/db.ts'

/** Differs where one device has a song as it was before somebody mended it. */
export const readSongHash = (db: Db, bandId: string, songId: string | null): string | null =>
  db.get<{ hash: string | null }>(
    'SELECT payload_hash AS hash FROM band_songs WHERE band_id = ? AND song_id = ? AND deleted_at IS NULL',
    bandId,
    songId,
  )?.hash ?? null
