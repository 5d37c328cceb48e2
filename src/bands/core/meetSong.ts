import type { Db } from '../../db/core/db.ts'
import { readRow } from '../../db/core/readRows.ts'
import { selectSongByIdAnyState } from '../../db/core/songRows.ts'
import { updateRow, upsertRow } from '../../db/core/writeRows.ts'
import type { ServerRow } from '../../db/model/serverRow.ts'
import { type OwedBandSong, owedBandSongs } from '../../db/model/tables/owedBandSongs.ts'
import { sharedSongs } from '../../db/model/tables/sharedSongs.ts'
import type { Song } from '../../db/model/tables/songs.ts'
import { bandSongContent, isSameBandSong, sharedFieldsOf } from '../../song/model/bandSongContent.ts'
import { mergeSongRowMaps } from '../../song/model/mergeSongRowMaps.ts'
import { keepTextAside } from '../../sync/core/keepTextAside.ts'
import type { RemoteRow } from '../../sync/core/syncServer.ts'
import type { SyncNotice } from '../../sync/model/syncStatus.ts'
import { hasHeld, nextVersion, pickShared } from '../model/bandSongMarks.ts'
import { payloadStartOf } from './bandPayload.ts'
import type { SharingNeeds } from './openSharedSongs.ts'
import { writeSharedFields } from './writeSharedFields.ts'

export interface MeetingNeeds extends SharingNeeds {
  /** Keeps a text as a song of its own. */
  readonly keepConflictCopy: (songId: string, text: string) => { readonly id: string; readonly title: string }
  readonly tell: (notice: SyncNotice) => void
}

/** What the server shall write. */
export interface Message {
  readonly owed: OwedBandSong
  /** Of the band's copy. */
  readonly id: string
  /** Which version was read: another one must not be overwritten. None for a new copy. */
  readonly revision?: number
  readonly columns: ServerRow
  /** The song with all that is known of it; none where only `columns` change. */
  readonly content?: ServerRow
}

interface Remote {
  readonly row: RemoteRow
  /** `undefined` for what another key has closed. */
  readonly content: ServerRow | undefined
}

/** A song as this device has it: the musician's own, or the band's copy with what she changed in it. */
interface OwnVersion {
  readonly content: ServerRow
  readonly song: Song | undefined
}

/** `undefined` for a song of the trash, and for one of another account: a band keeps what it has of them. */
export function readOwnVersion(db: Db, songId: string, userId: string): OwnVersion | undefined {
  const song = selectSongByIdAnyState(db, songId)
  if (song) {
    const isOwn = song.deletedAt === null && (song.ownerId === null || song.ownerId === userId)
    return isOwn ? { content: bandSongContent(song), song } : undefined
  }
  const copy = readRow(db, sharedSongs, 'WHERE id = ?', songId)
  return copy && { content: bandSongContent(copy), song: undefined }
}

/**
 * Lets what changed here meet what the band has by now, and says what has to be sent. Belongs into a transaction: what
 * the band has more comes into the song here.
 */
export function meetSong(
  needs: MeetingNeeds,
  owed: OwedBandSong,
  remote: Remote | undefined,
): Message | undefined {
  const { db, clock, random } = needs
  const { bandId, songId, userId } = owed
  const existing = remote && { id: remote.row.id, revision: remote.row.sync_rev }
  const isShared = remote?.row.deleted_at === null
  carryEditedCopy(needs, owed)
  const own = readOwnVersion(db, songId, userId)
  if (owed.wish === 'unshare') {
    takeLastVersion(needs, owed, own, remote?.content)
    if (!existing || !isShared) return forget(db, owed)
    return { owed, ...existing, columns: { deleted_at: new Date(clock.now()).toISOString() } }
  }
  // It was taken out of the band and is wanted back. Here, nothing is left of it.
  if (!selectSongByIdAnyState(db, songId) && !own && existing && !isShared && owed.base === null)
    return { owed, ...existing, columns: { deleted_at: null } }
  if (!own) return forget(db, owed)
  const send = (to: Pick<Message, 'id' | 'revision' | 'columns'>, content: ServerRow): Message => {
    const sent = JSON.stringify(pickShared(content))
    updateRow(db, owedBandSongs, owed.id, { sent })
    return { owed, ...to, content: nextVersion(remote?.content, content) }
  }
  if (!isShared) {
    // Somebody has taken it out of the band since.
    if (owed.base !== null) {
      takeLastVersion(needs, owed, own, remote?.content)
      return endSharing(needs, owed)
    }
    if (existing) return send({ ...existing, columns: { deleted_at: null } }, own.content)
    if (!own.song) return forget(db, owed)
    const columns = { band_id: bandId, song_id: songId, owner_id: userId }
    return send({ id: random.uuid(), columns }, own.content)
  }

  const theirs = remote!.content
  const to = { ...existing!, columns: {} }
  // Nobody who has the band's key can read it. Only its musician has another one.
  if (!theirs) return own.song && send(to, own.content)
  if (isSameBandSong(own.content, theirs)) return agree(db, owed, remote!)
  const { common, conflicts, merged } = compare(db, owed, own, theirs)
  // What is sent next may be refused, and must not take its place.
  if (common) updateRow(db, owedBandSongs, owed.id, { base: JSON.stringify(common) })
  if (common && isSameBandSong(common, theirs)) return send(to, own.content)
  if (conflicts.includes('chordpro_text')) keepText(needs, songId, own.content)
  writeOwnVersion(needs, songId, own, merged)
  if (isSameBandSong(merged, theirs)) return agree(db, owed, remote!)
  updateRow(db, owedBandSongs, owed.id, { base: JSON.stringify(pickShared(theirs)) })
  return send(to, merged)
}

/** What both sides have had, and what becomes of the two. */
function compare(db: Db, { songId, sent, base }: OwedBandSong, own: OwnVersion, theirs: ServerRow) {
  const agreed = own.song && readRow(db, sharedSongs, "WHERE id = ? AND standing = 'agreed'", songId)
  const earlier = parse(base) ?? (agreed && bandSongContent(agreed))
  // The answer to what was sent last may have got lost.
  const common = [parse(sent), earlier].find((version) => version && hasHeld(theirs, version))
  const before = common ?? earlier ?? (hasHeld(theirs, own.content) ? own.content : {})
  return { common, ...mergeSongRowMaps(before, own.content, theirs) }
}

/** The song leaves the band, and what others have written into it stays with its musician. */
function takeLastVersion(
  needs: MeetingNeeds,
  owed: OwedBandSong,
  own: OwnVersion | undefined,
  theirs: ServerRow | undefined,
): void {
  if (!own?.song || !theirs || isSameBandSong(own.content, theirs)) return
  const { common, conflicts, merged } = compare(needs.db, owed, own, theirs)
  if (common && isSameBandSong(common, theirs)) return
  if (conflicts.includes('chordpro_text')) keepText(needs, owed.songId, theirs)
  else writeOwnVersion(needs, owed.songId, own, merged)
}

const parse = (json: string | null): ServerRow | undefined => (json === null ? undefined : JSON.parse(json))

/** What was typed into a band's copy, before it turned out that the song is the musician's own. */
export function carryEditedCopy(needs: MeetingNeeds, { songId, userId, base }: OwedBandSong): void {
  const { db } = needs
  const edited = readRow(db, sharedSongs, "WHERE id = ? AND standing = 'edited'", songId)
  const own = readOwnVersion(db, songId, userId)
  if (!edited || !own?.song) return
  const copy = bandSongContent(edited)
  const before = parse(base) ?? own.content
  const { conflicts, merged } = mergeSongRowMaps(before, copy, own.content)
  if (conflicts.includes('chordpro_text')) keepText(needs, songId, copy)
  writeSharedFields(needs, own.song, merged)
  updateRow(db, sharedSongs, songId, { ...sharedFieldsOf(before), standing: 'apart' })
}

function writeOwnVersion(needs: MeetingNeeds, id: string, { song }: OwnVersion, content: ServerRow): void {
  if (song) writeSharedFields(needs, song, content)
  else updateRow(needs.db, sharedSongs, id, sharedFieldsOf(content))
}

/** Both have the same song. */
function agree(db: Db, owed: OwedBandSong, { row, content }: Remote): undefined {
  upsertRow(db, sharedSongs, {
    ...sharedFieldsOf(content!),
    id: owed.songId,
    bandId: owed.bandId,
    payloadStart: payloadStartOf(String(row.payload)),
    standing: selectSongByIdAnyState(db, owed.songId) ? 'agreed' : 'copy',
    disagreesSince: null,
    updatedAt: Math.floor(Date.parse(String(row.updated_at)) / 1000),
  })
  return forget(db, owed)
}

export function forget(db: Db, { id }: OwedBandSong): undefined {
  db.write({ owed_band_songs: [id] }, 'DELETE FROM owed_band_songs WHERE id = ?', id)
}

const keepText = (needs: MeetingNeeds, id: string, { title, chordpro_text: text }: ServerRow): void =>
  keepTextAside(needs, { id, title: String(title) }, String(text ?? ''))

/**
 * The band does not take the change. An own song stays as it is. What was typed into a band's copy becomes a song of the
 * musician's own, and the copy is what the band has.
 */
export function endSharing(needs: MeetingNeeds, owed: OwedBandSong): undefined {
  const { db } = needs
  const { songId, userId, wish } = owed
  const own = wish === 'share' ? readOwnVersion(db, songId, userId) : undefined
  if (own && !own.song) {
    const base = parse(owed.base)
    if (own.content.chordpro_text !== base?.chordpro_text) keepText(needs, songId, own.content)
    db.write({ shared_songs: [songId] }, 'DELETE FROM shared_songs WHERE id = ?', songId)
  }
  return forget(db, owed)
}
