import { createE2eeKeyring } from '../../account/core/e2eeKeyring.ts'
import { readRow, readRows } from '../../db/core/readRows.ts'
import { insertSongRow, updateSongRow } from '../../db/core/songRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { bandSongPrefs } from '../../db/model/tables/bandSongPrefs.ts'
import { type BandSong, bandSongs } from '../../db/model/tables/bandSongs.ts'
import { sharedSongs } from '../../db/model/tables/sharedSongs.ts'
import type { Log } from '../../log/core/log.ts'
import type { Random } from '../../platform/random.ts'
import { readOwnSettings, withOwnSettings } from '../../song/core/shownSongs.ts'
import { type SharedFields, sharedFieldsOf } from '../../song/model/bandSongContent.ts'
import type { BandKeys } from './bandKeys.ts'
import { openPayload } from './bandPayload.ts'

interface Needs extends SyncedWriteNeeds {
  readonly random: Random
  readonly log: Pick<Log, 'logEvent'>
  readonly keys: Pick<BandKeys, 'getBandKey'>
}

const plainSettings = {
  transposeSteps: 0,
  displaySettings: null,
  playbackSettings: null,
  notes: null,
  rating: null,
}

/** With those that were taken out of the band while she worked on them. */
const copiesOfOthers = `
  WHERE band_id = ?1 AND (deleted_at IS NULL OR song_id IN (SELECT id FROM shared_songs WHERE standing = 'edited'))
    AND song_id NOT IN (SELECT id FROM songs WHERE owner_id IS NULL OR owner_id = ?2)`

/**
 * Opens the songs that others share with a band, so that a member who leaves can take them along. Returns what writes
 * them into her library, in the transaction that ends the band here. Rejects while the band's key cannot be read.
 */
export async function openBandCopies(
  needs: Needs,
  bandId: string,
  /** Without an account, nobody shares a song with her. */
  userId: string | undefined,
): Promise<() => void> {
  const { db, random, log, keys } = needs
  const copies = userId ? readRows(db, bandSongs, copiesOfOthers, bandId, userId) : []
  const opened = new Map<string, SharedFields>()
  const closed: BandSong[] = []
  for (const copy of copies) {
    // Also what she has changed in it and could not send yet.
    const shown = readRow(db, sharedSongs, 'WHERE id = ?', copy.songId)
    if (shown) opened.set(copy.songId, shown)
    else closed.push(copy)
  }
  // Whoever never had the key has never seen a song of this band.
  const key = closed.length ? await keys.getBandKey(bandId, { withdrawn: true }) : undefined
  for (const { songId, payload } of key ? closed : []) {
    const content = await openPayload(createE2eeKeyring(key!, needs), payload)
    if (content) opened.set(songId, sharedFieldsOf(content))
  }
  log.logEvent('band_songs', 'snapshot on leave', undefined, { converted: opened.size, of: copies.length })

  return () => {
    for (const [songId, { title, artist, album, chordproText, tempo, songKey, capo }] of opened) {
      const own = withOwnSettings(plainSettings, userId ? readOwnSettings(db, userId, songId) : [])
      insertSongRow(needs, {
        id: random.uuid(),
        ownerId: userId,
        title,
        artist,
        album,
        chordproText,
        tempo,
        songKey,
        capo: capo ?? 0,
        ...own,
      })
    }
  }
}

/** While a song was a band's, its owner's own settings went to the band's rows, and would go with them. */
export function takeBackSongSettings(
  needs: SyncedWriteNeeds,
  bandId: string,
  userId: string | undefined,
  /** Without it, those of all songs. */
  songId?: string,
): void {
  const found = readRows(
    needs.db,
    bandSongPrefs,
    `WHERE band_id = ?1 AND owner_id = ?2 AND deleted_at IS NULL AND (?3 IS NULL OR song_id = ?3)
       AND song_id IN (SELECT id FROM songs WHERE owner_id IS NULL OR owner_id = ?2)`,
    bandId,
    userId ?? null,
    songId ?? null,
  )
  for (const { songId, transposeSteps, displaySettings, playbackSettings, notes, rating } of found) {
    const settings = Object.entries({ transposeSteps, displaySettings, playbackSettings, notes, rating })
    updateSongRow(needs, songId, Object.fromEntries(settings.filter(([, value]) => value !== null)))
  }
}
