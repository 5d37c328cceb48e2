import { readRow, readRows } from '../../db/core/readRows.ts'
import { rolesInBands } from '../../db/core/rolesInBands.ts'
import { selectSongById, selectSongByIdAnyState } from '../../db/core/songRows.ts'
import { deleteSyncedRow, updateSyncedRow } from '../../db/core/syncedRows.ts'
import { upsertRow } from '../../db/core/writeRows.ts'
import { bandSongPrefs } from '../../db/model/tables/bandSongPrefs.ts'
import { bandSongs } from '../../db/model/tables/bandSongs.ts'
import { setlistSongs } from '../../db/model/tables/setlistSongs.ts'
import { type SharedSong, sharedSongs } from '../../db/model/tables/sharedSongs.ts'
import { unixSeconds } from '../../db/model/unixSeconds.ts'
import { bandsOfSong, oweSongs, oweWish } from '../../song/core/owedBandSongs.ts'
import { bandSongContent, isSameBandSong } from '../../song/model/bandSongContent.ts'
import { bandRoleOf, isManager } from '../model/bandRole.ts'
import { takeBackSongSettings } from './bandCopies.ts'
import { type BandRights, RelinkError } from './bandRights.ts'
import type { MeetingNeeds } from './meetSong.ts'
import { writeSharedFields } from './writeSharedFields.ts'

type Needs = Omit<MeetingNeeds, 'keyringOf'>

/** A band that a musician could take a song out of. */
export interface BandLink {
  readonly bandId: string
  readonly bandName: string
  readonly songId: string
}

/** A song that was taken out of a band, with what went along. */
export interface UnsharedSong extends Omit<BandLink, 'bandName'> {
  readonly entryIds: readonly string[]
  readonly prefIds: readonly string[]
  /** What an own song and the band last agreed on. */
  readonly agreed: SharedSong | undefined
}

/** Which songs a band has. The band hears of it as soon as there is a way to the server. */
export function createBandSongChoice(needs: Needs, rights: BandRights) {
  const { db, clock, signedInUserId } = needs

  const entriesOf = (bandId: string, songId: string) =>
    readRows(
      db,
      setlistSongs,
      `WHERE song_id = ? AND deleted_at IS NULL
         AND setlist_id IN (SELECT id FROM setlists WHERE band_id = ? AND deleted_at IS NULL)`,
      songId,
      bandId,
    )
  const prefsOf = (bandId: string, songId: string) =>
    readRows(
      db,
      bandSongPrefs,
      'WHERE band_id = ? AND song_id = ? AND owner_id IS ? AND deleted_at IS NULL',
      bandId,
      songId,
      signedInUserId.peek() ?? null,
    )
  const markCopy = (bandId: string, songId: string, deletedAt: number | null): void => {
    const condition = 'band_id = ? AND song_id = ? AND (deleted_at IS NULL) = ?'
    const copies = readRows(
      db,
      bandSongs,
      `WHERE ${condition} ORDER BY updated_at DESC`,
      bandId,
      songId,
      Number(deletedAt !== null),
    )
    // Where one comes back, it is the last one.
    const marked = deletedAt === null ? copies.slice(0, 1) : copies
    for (const { id } of marked)
      db.write({ band_songs: [id] }, 'UPDATE band_songs SET deleted_at = ? WHERE id = ?', deletedAt, id)
  }

  /** Nobody must go on writing in what no band has any more. */
  const letGo = (songId: string): void => {
    if (bandsOfSong(db, songId).length > 0) return
    const copy = readRow(db, sharedSongs, 'WHERE id = ?', songId)
    if (copy?.standing === 'edited') needs.keepConflictCopy(songId, copy.chordproText ?? '')
    else if (selectSongByIdAnyState(db, songId)) return
    db.write({ shared_songs: [songId] }, 'DELETE FROM shared_songs WHERE id = ?', songId)
  }

  return {
    /** Those of the songs that the musician could take out of a band. */
    findBandLinks: (songIds: readonly string[]): readonly BandLink[] => {
      const roles = rolesInBands(db, signedInUserId.peek())
      return db
        .all<BandLink>(
          `SELECT DISTINCT copy.band_id AS bandId, bands.name AS bandName, copy.song_id AS songId
           FROM band_songs AS copy JOIN bands ON bands.id = copy.band_id
           WHERE copy.deleted_at IS NULL AND bands.deleted_at IS NULL
             AND copy.song_id IN (SELECT value FROM json_each(?)) ORDER BY bandName, bandId`,
          JSON.stringify(songIds),
        )
        .filter(({ bandId }) => isManager(bandRoleOf(roles.get(bandId))))
    },

    /** Takes a song out of a band and its setlists. How its musician played it there, an own song keeps. */
    unshareSong: (bandId: string, songId: string): UnsharedSong => {
      rights.requireRole(bandId, 'unshareSong', isManager)
      return db.transaction(() => {
        const entryIds = entriesOf(bandId, songId).map(({ id }) => id)
        const prefIds = prefsOf(bandId, songId).map(({ id }) => id)
        const agreed = readRow(db, sharedSongs, "WHERE id = ? AND standing = 'agreed'", songId)
        takeBackSongSettings(needs, bandId, signedInUserId.peek(), songId)
        for (const id of entryIds) deleteSyncedRow(needs, setlistSongs, id, ['deleted_at'])
        for (const id of prefIds) deleteSyncedRow(needs, bandSongPrefs, id)
        markCopy(bandId, songId, unixSeconds(clock))
        oweWish(needs, bandId, songId, 'unshare')
        letGo(songId)
        return { bandId, songId, entryIds, prefIds, agreed }
      })
    },

    /** As if it had never been taken out. */
    shareSongAgain: ({ bandId, songId, entryIds, prefIds, agreed }: UnsharedSong): void => {
      rights.requireRole(bandId, 'unshareSong', isManager)
      db.transaction(() => {
        for (const id of entryIds) updateSyncedRow(needs, setlistSongs, id, { deletedAt: null })
        for (const id of prefIds) updateSyncedRow(needs, bandSongPrefs, id, { deletedAt: null })
        if (agreed && !readRow(db, sharedSongs, 'WHERE id = ?', songId)) upsertRow(db, sharedSongs, agreed)
        oweWish(needs, bandId, songId, 'share')
        markCopy(bandId, songId, null)
      })
    },

    /**
     * Another song of the musician takes the place of one that a band has, in its setlists too. What the band has changed
     * since comes into that song; her own text then stays beside it.
     */
    relinkSong: (bandId: string, from: string, to: string): void => {
      rights.requireRole(bandId, 'relinkSong', isManager)
      db.transaction(() => {
        const target = selectSongById(db, to)
        const userId = signedInUserId.peek()
        const isOwn = target && (target.ownerId === null || target.ownerId === userId)
        const isTaken = readRow(
          db,
          bandSongs,
          'WHERE band_id = ? AND song_id = ? AND deleted_at IS NULL',
          bandId,
          to,
        )
        if (!isOwn || isTaken) throw new RelinkError()

        const places = new Set(entriesOf(bandId, to).map(({ setlistId }) => setlistId))
        for (const { id, setlistId } of entriesOf(bandId, from))
          if (places.has(setlistId)) deleteSyncedRow(needs, setlistSongs, id, ['deleted_at'])
          else updateSyncedRow(needs, setlistSongs, id, { songId: to })
        if (prefsOf(bandId, to).length === 0)
          for (const { id } of prefsOf(bandId, from))
            updateSyncedRow(needs, bandSongPrefs, id, { songId: to })

        const known = readRow(db, sharedSongs, 'WHERE id = ?', from)
        const ours = bandSongContent(target)
        const theirs = known && bandSongContent(known)
        if (
          theirs &&
          known.updatedAt > (target.contentModifiedAt ?? target.updatedAt) &&
          !isSameBandSong(ours, theirs)
        ) {
          if (ours.chordpro_text && ours.chordpro_text !== theirs.chordpro_text)
            needs.keepConflictCopy(to, String(ours.chordpro_text))
          writeSharedFields(needs, target, theirs, { contentModifiedAt: known.updatedAt })
        }
        markCopy(bandId, from, unixSeconds(clock))
        oweWish(needs, bandId, from, 'unshare')
        letGo(from)
        oweSongs(needs, bandId, [to])
      })
    },
  }
}
