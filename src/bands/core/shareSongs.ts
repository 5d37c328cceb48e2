import { rolesInBands } from '../../db/core/rolesInBands.ts'
import { oweSongs } from '../../song/core/owedBandSongs.ts'
import type { MeetingNeeds } from './meetSong.ts'
import { openSharedSongs } from './openSharedSongs.ts'
import { type Sending, sendOwedSongs } from './sendOwedSongs.ts'

interface Needs extends MeetingNeeds {
  /** Makes sure that what this device closes songs with is still the band's key. */
  readonly confirmKeys: () => Promise<void>
}

const selectUnshared = `
  SELECT DISTINCT setlist.band_id AS bandId, song.id AS songId
  FROM setlist_songs AS entry
    JOIN setlists AS setlist ON setlist.id = entry.setlist_id
    JOIN songs AS song ON song.id = entry.song_id
  WHERE entry.deleted_at IS NULL AND setlist.deleted_at IS NULL AND song.deleted_at IS NULL
    AND setlist.band_id IN (SELECT value FROM json_each(?1)) AND (song.owner_id IS NULL OR song.owner_id = ?2)
    AND NOT EXISTS (SELECT 1 FROM band_songs AS copy WHERE copy.band_id = setlist.band_id AND copy.song_id = song.id)`

/** Brings the songs of bands here, and tells bands what changed here. Rejects when there is no way to the server. */
export async function shareSongs(needs: Needs, sending: Sending): Promise<void> {
  const { db } = needs
  const { userId, signal } = sending
  await openSharedSongs(needs, signal)
  signal.throwIfAborted()
  // A version that knows less of bands may have put them there. Whoever took a song out of a band has to ask for it again.
  const mayShare = [...rolesInBands(db, userId)].flatMap(([bandId, role]) =>
    role === 'viewer' ? [] : bandId,
  )
  const unshared = db.all<{ bandId: string; songId: string }>(
    selectUnshared,
    JSON.stringify(mayShare),
    userId,
  )
  db.transaction(() => {
    for (const { bandId, songId } of unshared) oweSongs(needs, bandId, [songId])
  })
  if (!db.get('SELECT 1 FROM owed_band_songs WHERE user_id = ?', userId)) return
  await needs.confirmKeys()
  await sendOwedSongs(needs, sending)
}
