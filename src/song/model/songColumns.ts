import type { ServerRow } from '../../db/model/serverRow.ts'
import type { Song } from '../../db/model/tables/songs.ts'

/** The columns of a song that a band's copy of it shares. */
export const bandCopyFields = {
  title: 'title',
  artist: 'artist',
  album: 'album',
  chordpro_text: 'chordproText',
  tempo: 'tempo',
  song_key: 'songKey',
  capo: 'capo',
} as const

/** A song to show for a band's copy that has no row of its own on this device. */
export function songFromRowMap(id: string, row: ServerRow, time: number): Song {
  return {
    createdAt: time,
    updatedAt: time,
    deletedAt: null,
    ownerId: null,
    syncStatus: 'synced',
    version: 1,
    id,
    contentModifiedAt: null,
    title: textOrNull(row.title) ?? '',
    artist: textOrNull(row.artist) ?? '',
    album: textOrNull(row.album),
    genreId: null,
    songKey: textOrNull(row.song_key),
    tempo: integerOrNull(row.tempo),
    capo: integerOrNull(row.capo),
    playtime: null,
    chordproText: textOrNull(row.chordpro_text),
    rating: null,
    archivedAt: null,
    notes: null,
    displaySettings: null,
    playbackSettings: null,
    transposeSteps: 0,
    songContentKind: textOrNull(row.song_content_kind) ?? 'chordpro',
    attachmentJson: textOrNull(row.attachment_json),
    workflowStatus: null,
  }
}

const textOrNull = (value: unknown) => (typeof value === 'string' ? value : null)
const integerOrNull = (value: unknown) => (typeof value === 'number' ? Math.trunc(value) : null)
