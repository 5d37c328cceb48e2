import { createE2eeKeyring } from '../../account/core/e2eeKeyring.ts'
import { readRow, readRows } from '../../db/core/readRows.ts'
import { insertSongRow, updateSongRow } from '../../db/core/songRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { bandSongPrefs } from '../../db/model/tables/bandSongPrefs.ts'
import { bandSongs } from '../../db/model/tables/bandSongs.ts'
import type { Log } from '../../log/core/log.ts'
import type { Random } from '../../platform/random.ts'
import type { BandKeys } from './bandKeys.ts'

interface Needs extends SyncedWriteNeeds {
  readonly random: Random
  readonly log: Pick<Log, 'logEvent'>
  readonly keys: Pick<BandKeys, 'getBandKey'>
}

/** A song as its band shares it. Other versions may know more of it. */
interface SharedSong {
  readonly title?: unknown
  readonly artist?: unknown
  readonly album?: unknown
  readonly chordpro_text?: unknown
  readonly song_key?: unknown
  readonly tempo?: unknown
  readonly capo?: unknown
}

const textOrNull = (value: unknown) => (typeof value === 'string' ? value : null)
const numberOrNull = (value: unknown) => (Number.isInteger(value) ? (value as number) : null)

const copiesOfOthers = `
  WHERE band_id = ?1 AND deleted_at IS NULL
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
  // Whoever never had the key has never seen a song of this band.
  const key = copies.length ? await keys.getBandKey(bandId, { withdrawn: true }) : undefined
  const keyring = key && createE2eeKeyring(key, needs)
  const opened: { readonly songId: string; readonly song: SharedSong }[] = []
  for (const { songId, payload } of copies) {
    const song = parseSong(await keyring?.decryptColumnValue(payload))
    if (song) opened.push({ songId, song })
  }
  log.logEvent('band_songs', 'snapshot on leave', undefined, { converted: opened.length, of: copies.length })

  const findPrefs = (songId: string) =>
    readRow(
      db,
      bandSongPrefs,
      'WHERE band_id = ? AND song_id = ? AND owner_id = ? AND deleted_at IS NULL',
      bandId,
      songId,
      userId ?? null,
    )
  return () => {
    for (const { songId, song } of opened) {
      const { transposeSteps, displaySettings, playbackSettings, notes, rating } = findPrefs(songId) ?? {}
      insertSongRow(needs, {
        id: random.uuid(),
        ownerId: userId,
        title: textOrNull(song.title) ?? '',
        artist: textOrNull(song.artist) ?? '',
        album: textOrNull(song.album),
        chordproText: textOrNull(song.chordpro_text),
        songKey: textOrNull(song.song_key),
        tempo: numberOrNull(song.tempo),
        capo: numberOrNull(song.capo) ?? 0,
        transposeSteps: transposeSteps ?? 0,
        rating: rating ?? 0,
        ...(displaySettings && { displaySettings }),
        ...(playbackSettings && { playbackSettings }),
        ...(notes && { notes }),
      })
    }
  }
}

/** While a song was a band's, its owner's own settings went to the band's rows, and would go with them. */
export function takeBackSongSettings(needs: SyncedWriteNeeds, bandId: string, userId: string): void {
  const found = readRows(
    needs.db,
    bandSongPrefs,
    `WHERE band_id = ?1 AND owner_id = ?2 AND deleted_at IS NULL
       AND song_id IN (SELECT id FROM songs WHERE owner_id IS NULL OR owner_id = ?2)`,
    bandId,
    userId,
  )
  for (const { songId, transposeSteps, displaySettings, playbackSettings, notes, rating } of found) {
    const settings = Object.entries({ transposeSteps, displaySettings, playbackSettings, notes, rating })
    updateSongRow(needs, songId, Object.fromEntries(settings.filter(([, value]) => value !== null)))
  }
}

function parseSong(text: string | undefined): SharedSong | undefined {
  try {
    const song: unknown = JSON.parse(text ?? '')
    return typeof song === 'object' && song !== null ? song : undefined
  } catch {
    return undefined
  }
}
