import type { E2eeKeyring } from '../../account/core/e2eeKeyring.ts'
import type { Db } from '../../db/core/db.ts'
import { readRow } from '../../db/core/readRows.ts'
import { rolesInBands } from '../../db/core/rolesInBands.ts'
import { selectSongById, selectSongByIdAnyState } from '../../db/core/songRows.ts'
import { upsertRow } from '../../db/core/writeRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import type { ServerRow } from '../../db/model/serverRow.ts'
import { sharedSongs } from '../../db/model/tables/sharedSongs.ts'
import type { Song } from '../../db/model/tables/songs.ts'
import type { Log } from '../../log/core/log.ts'
import type { Clock } from '../../platform/clock.ts'
import { bandsOfSong, oweChange } from '../../song/core/owedBandSongs.ts'
import type { ShownSongNeeds } from '../../song/core/shownSongs.ts'
import { bandSongContent, isSameBandSong, sharedFieldsOf } from '../../song/model/bandSongContent.ts'
import { whenWhole } from '../../sync/core/whenWhole.ts'
import { writeInTurns } from '../../sync/core/writeInTurns.ts'
import { wentOnFrom } from '../model/bandSongMarks.ts'
import { openPayload, payloadStartOf } from './bandPayload.ts'
import { writeSharedFields } from './writeSharedFields.ts'

export interface SharingNeeds extends SyncedWriteNeeds, ShownSongNeeds {
  readonly clock: Clock
  readonly log: Pick<Log, 'logBasic' | 'logEvent'>
  /** What opens the songs of a band; `undefined` while this device lacks its key. */
  readonly keyringOf: (bandId: string) => Promise<E2eeKeyring | undefined>
}

interface Copy {
  readonly songId: string
  readonly bandId: string
  readonly payload: string
  readonly updatedAt: number
}

/** Of several bands that share a song, the one counts that heard of it last. What is owed is merged when it is sent. */
const selectCopies = `
  SELECT song_id AS songId, band_id AS bandId, payload, updated_at AS updatedAt,
    row_number() OVER (PARTITION BY song_id ORDER BY updated_at DESC, band_id) AS place
  FROM band_songs AS copy
  WHERE deleted_at IS NULL AND band_id IN (SELECT value FROM json_each(?1))
    AND NOT EXISTS (
      SELECT 1 FROM owed_band_songs AS owed
      WHERE owed.song_id = copy.song_id AND (wish = 'share' OR owed.band_id = copy.band_id)
        -- A copy that is wanted back has no other version here.
        AND (wish = 'unshare' OR base IS NOT NULL OR EXISTS (SELECT 1 FROM songs WHERE id = copy.song_id))
    )`

const selectNews = `
  SELECT songId, bandId, payload, updatedAt FROM (${selectCopies})
  WHERE place = 1 AND songId NOT IN (SELECT id FROM songs WHERE deleted_at IS NOT NULL)
    AND NOT EXISTS (
      SELECT 1 FROM shared_songs WHERE id = songId AND payload_start = substr(payload, 1, 16)
        -- An own song may have come after the band's copy of it.
        AND (standing = 'agreed' OR NOT EXISTS (SELECT 1 FROM songs WHERE id = songId))
    )`

const selectGone = `
  SELECT id FROM shared_songs
  WHERE id NOT IN (SELECT songId FROM (${selectCopies}))
    AND id NOT IN (SELECT song_id FROM owed_band_songs WHERE wish = 'share')`

/** Those that own songs had in a band until somebody took them out. */
const selectLastVersions = `
  SELECT copy.song_id AS songId, copy.band_id AS bandId, copy.payload, copy.updated_at AS updatedAt
  FROM band_songs AS copy JOIN shared_songs AS known ON known.id = copy.song_id AND known.band_id = copy.band_id
  WHERE copy.deleted_at IS NOT NULL AND known.payload_start <> substr(copy.payload, 1, 16)
    AND known.id IN (${selectGone}) AND known.id IN (SELECT id FROM songs WHERE deleted_at IS NULL)`

const openedAtOnce = 100

/**
 * Opens what bands have shared since the last time, so that it can be shown, searched and printed also without a
 * network, and lets go of what they share no more. A song of one's own takes over what the others changed in it.
 */
export async function openSharedSongs(needs: SharingNeeds, signal: AbortSignal): Promise<void> {
  const { db, log, signedInUserId, keyringOf } = needs
  const bandIds = [...rolesInBands(db, signedInUserId.peek()).keys()]
  const keyrings = new Map<string, E2eeKeyring>()
  for (const bandId of bandIds) {
    const keyring = await keyringOf(bandId)
    if (keyring) keyrings.set(bandId, keyring)
  }
  // What others have written into a song stays with its musician, once this device can read it.
  const unread: string[] = []
  for (const copy of db.all<Copy>(selectLastVersions, JSON.stringify(bandIds))) {
    const keyring = keyrings.get(copy.bandId)
    if (!keyring) {
      unread.push(copy.songId)
      continue
    }
    const content = await openPayload(keyring, copy.payload)
    await whenWhole(needs, { signal }, () => {
      const song = selectSongById(db, copy.songId)
      if (song && content) takeOver(needs, song, copy, content)
    })
  }
  removeGone(db, bandIds, unread)

  const copies = db.all<Copy>(selectNews, JSON.stringify([...keyrings.keys()]))
  let opened = 0
  for (let start = 0; start < copies.length; start += openedAtOnce) {
    const some = copies.slice(start, start + openedAtOnce)
    const contents = await Promise.all(
      some.map(({ bandId, payload }) => openPayload(keyrings.get(bandId)!, payload)),
    )
    const readable = some.flatMap((copy, index) => {
      const content = contents[index]
      return content ? { copy, content } : []
    })
    opened += readable.length
    await writeInTurns(needs, { signal }, readable, {
      begin: () => {},
      write: ({ copy, content }) => takeCopy(needs, copy, content),
      end: () => {},
    })
  }
  if (copies.length) log.logBasic('band_songs', 'opened', { opened, of: copies.length })
}

function removeGone(db: Db, bandIds: readonly string[], unread: readonly string[]): void {
  const gone = db
    .all<{ id: string }>(selectGone, JSON.stringify(bandIds))
    .map(({ id }) => id)
    .filter((id) => !unread.includes(id))
  if (gone.length)
    db.write(
      { shared_songs: gone },
      'DELETE FROM shared_songs WHERE id IN (SELECT value FROM json_each(?))',
      JSON.stringify(gone),
    )
}

function takeCopy(needs: SharingNeeds, copy: Copy, theirs: ServerRow): void {
  const { db } = needs
  const { songId } = copy
  // Somebody may have worked on the song while its copy was opened.
  if (!db.get(`SELECT 1 FROM (${selectCopies}) WHERE songId = ?2`, JSON.stringify([copy.bandId]), songId))
    return
  const song = selectSongByIdAnyState(db, songId)
  const standing = !song ? 'copy' : takeOver(needs, song, copy, theirs) ? 'agreed' : 'apart'
  const known = readRow(db, sharedSongs, 'WHERE id = ?', songId)
  // What song and band last agreed on stays, until they agree again.
  if (standing === 'apart' && known?.standing === 'agreed') return
  upsertRow(db, sharedSongs, {
    ...sharedFieldsOf(theirs),
    id: songId,
    bandId: copy.bandId,
    payloadStart: payloadStartOf(copy.payload),
    standing,
    ...(standing !== 'apart' && { disagreesSince: null }),
    updatedAt: copy.updatedAt,
  })
}

/**
 * An own song that nobody has changed since its band had the same becomes what the band has now. One that was changed on
 * another device waits: that one sends it. Returns whether song and band agree.
 */
function takeOver(needs: SharingNeeds, song: Song, { bandId, updatedAt }: Copy, theirs: ServerRow): boolean {
  const { db, signedInUserId } = needs
  if (song.ownerId !== null && song.ownerId !== signedInUserId.peek()) return true
  const ours = bandSongContent(song)
  if (isSameBandSong(ours, theirs)) return true
  const agreed = readRow(db, sharedSongs, "WHERE id = ? AND standing = 'agreed'", song.id)
  if (!wentOnFrom(theirs, ours, agreed && bandSongContent(agreed))) return false
  oweChange(
    needs,
    song,
    bandsOfSong(db, song.id).filter((id) => id !== bandId),
  )
  writeSharedFields(needs, song, theirs, { contentModifiedAt: updatedAt })
  return true
}
