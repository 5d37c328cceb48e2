import { readRow } from '../../db/core/readRows.ts'
import { sharedSongs } from '../../db/model/tables/sharedSongs.ts'
import { unixSeconds } from '../../db/model/unixSeconds.ts'
import { oweSongs, oweWish } from '../../song/core/owedBandSongs.ts'
import { bandSongContent } from '../../song/model/bandSongContent.ts'
import type { SharingNeeds } from './openSharedSongs.ts'

const selectUnshared = `
  SELECT DISTINCT setlist.band_id AS bandId, song.id AS songId
  FROM setlist_songs AS entry
    JOIN setlists AS setlist ON setlist.id = entry.setlist_id
    JOIN songs AS song ON song.id = entry.song_id
  WHERE entry.deleted_at IS NULL AND setlist.deleted_at IS NULL AND song.deleted_at IS NULL
    AND setlist.band_id IN (SELECT value FROM json_each(?1)) AND (song.owner_id IS NULL OR song.owner_id = ?2)
    AND NOT EXISTS (SELECT 1 FROM band_songs AS copy WHERE copy.band_id = setlist.band_id AND copy.song_id = song.id)`

/** Own songs that are not what their bands had last, though nothing is owed. */
const selectDifferent = `
  SELECT song.id, copy.band_id AS bandId, copy.disagrees_since AS since
  FROM shared_songs AS copy JOIN songs AS song ON song.id = copy.id
  WHERE song.deleted_at IS NULL AND (song.owner_id IS NULL OR song.owner_id = ?2)
    AND copy.band_id IN (SELECT value FROM json_each(?1))
    AND copy.id NOT IN (SELECT song_id FROM owed_band_songs)
    AND ((song.title, song.artist, song.chordpro_text, song.song_key)
        IS NOT (copy.title, copy.artist, copy.chordpro_text, copy.song_key)
      OR coalesce(song.album, '') <> coalesce(copy.album, '') OR coalesce(song.tempo, 0) <> coalesce(copy.tempo, 0)
      OR coalesce(song.capo, 0) <> coalesce(copy.capo, 0))`

/**
 * In seconds. Another device of the musician may have changed the song, and tells the band as soon as it can. Where it is
 * not known from what the two went different ways, it has a day for that.
 */
const patience = { known: 60, unknown: 86_400 }

/** Owes bands what nobody else will tell them. `bandIds` are those in which the musician may share songs. */
export function oweForgotten(needs: SharingNeeds, userId: string, bandIds: readonly string[]): void {
  const { db, clock } = needs
  const now = unixSeconds(clock)
  const among = [JSON.stringify(bandIds), userId] as const
  db.transaction(() => {
    // A version that knows less of bands may have put them there. Whoever took a song out of a band has to ask for it again.
    for (const { bandId, songId } of db.all<{ bandId: string; songId: string }>(selectUnshared, ...among))
      oweSongs(needs, bandId, [songId])

    const different = db.all<{ id: string; bandId: string; since: number | null }>(selectDifferent, ...among)
    for (const { id, bandId, since } of different) {
      const agreed = readRow(db, sharedSongs, "WHERE id = ? AND standing = 'agreed'", id)
      if (since === null || since >= now - patience[agreed ? 'known' : 'unknown']) continue
      oweWish(needs, bandId, id, 'share', agreed && JSON.stringify(bandSongContent(agreed)))
    }
    // Nobody shows since when.
    db.write(
      {},
      `UPDATE shared_songs SET disagrees_since =
         CASE WHEN id IN (SELECT value FROM json_each(?1)) THEN coalesce(disagrees_since, ?2) END
       WHERE disagrees_since IS NOT NULL OR id IN (SELECT value FROM json_each(?1))`,
      JSON.stringify(different.map(({ id }) => id)),
      now,
    )
  })
}
