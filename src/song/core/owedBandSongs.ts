import type { ReadonlySignal } from '@preact/signals-core'
import type { Db } from '../../db/core/db.ts'
import { managedBands } from '../../db/core/rolesInBands.ts'
import { upsertRow } from '../../db/core/writeRows.ts'
import { owedBandSongs } from '../../db/model/tables/owedBandSongs.ts'
import type { Song } from '../../db/model/tables/songs.ts'
import { bandSongContent } from '../model/bandSongContent.ts'

interface Needs {
  readonly db: Db
  readonly signedInUserId: ReadonlySignal<string | undefined>
}

/** The bands of which the song is one, also where only this device knows it yet. */
export const bandsOfSong = (db: Db, songId: string): readonly string[] =>
  db
    .all<{ bandId: string }>(
      'SELECT DISTINCT band_id AS bandId FROM band_songs WHERE song_id = ? AND deleted_at IS NULL',
      songId,
    )
    .map(({ bandId }) => bandId)

/**
 * Belongs into the transaction that changes a song, with the song as it was before: its bands hear of it, now or once
 * there is a way to the server. Without that base, merging would turn into overwriting.
 */
export function oweChange(needs: Needs, before: Song, bandIds = bandsToTell(needs, before.id)): void {
  for (const bandId of bandIds)
    oweWish(needs, bandId, before.id, 'share', JSON.stringify(bandSongContent(before)))
}

/**
 * Belongs into the transaction that puts songs into a band's setlist. What the band has already stays as it is, and songs
 * of other musicians are theirs to share.
 */
export function oweSongs(needs: Needs, bandId: string, songIds: readonly string[]): void {
  for (const songId of songIds) {
    const isThere = bandsOfSong(needs.db, songId).includes(bandId)
    if (!isThere && needs.db.get('SELECT 1 FROM songs WHERE id = ?', songId))
      oweWish(needs, bandId, songId, 'share')
  }
}

/** Another musician's song is changed for those bands that she lets do so. */
function bandsToTell({ db, signedInUserId }: Needs, songId: string): readonly string[] {
  const bandIds = bandsOfSong(db, songId)
  if (db.get('SELECT 1 FROM songs WHERE id = ?', songId)) return bandIds
  const managed = managedBands(db, signedInUserId.peek())
  return bandIds.filter((bandId) => managed.has(bandId))
}

/** What is known of an earlier change stays: the band has heard of neither. */
export function oweWish(
  { db, signedInUserId }: Needs,
  bandId: string,
  songId: string,
  wish: 'share' | 'unshare',
  base: string | null = null,
): void {
  const userId = signedInUserId.peek()
  if (!userId) return
  const id = `${bandId} ${songId}`
  const known = db.get<{ wish: string }>('SELECT wish FROM owed_band_songs WHERE id = ?', id)
  if (known?.wish === wish)
    db.write({ owed_band_songs: [id] }, 'UPDATE owed_band_songs SET changes = changes + 1 WHERE id = ?', id)
  else upsertRow(db, owedBandSongs, { id, bandId, songId, userId, wish, base, sent: null, refusals: 0 })
}
