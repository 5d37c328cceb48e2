import { computed, type ReadonlySignal } from '@preact/signals-core'
import { keepIdentity } from '../../bridge/model/keepIdentity.ts'
import { transposeChordName } from '../../chords/model/transposeChord.ts'
import type { Db } from '../../db/core/db.ts'
import type { Song } from '../../db/model/tables/songs.ts'
import { parsePlaybackSettings } from '../../song/model/playbackSettings.ts'
import { type ListedSong, listText } from '../model/listedSong.ts'
import type { SongListRow, SongShelf } from '../model/songListRow.ts'

type StoredSong = Pick<
  Song,
  | 'id'
  | 'title'
  | 'artist'
  | 'album'
  | 'songKey'
  | 'transposeSteps'
  | 'rating'
  | 'workflowStatus'
  | 'songContentKind'
  | 'archivedAt'
  | 'deletedAt'
  | 'contentModifiedAt'
  | 'updatedAt'
  | 'playbackSettings'
>

const selectSongs = `
  SELECT id, title, artist, album, song_key AS songKey, transpose_steps AS transposeSteps, rating,
    workflow_status AS workflowStatus, song_content_kind AS songContentKind, archived_at AS archivedAt,
    deleted_at AS deletedAt, content_modified_at AS contentModifiedAt, updated_at AS updatedAt,
    playback_settings AS playbackSettings
  FROM songs`

/**
 * Every song of the library, archive and trash, ready to be searched and sorted. They stand by id, so that a song
 * keeps its place when its title changes; the texts stand in the same order. After a change only the changed songs
 * are read again.
 */
export function createSongIndex(db: Db) {
  const byId = (a: { readonly id: string }, b: { readonly id: string }) => (a.id < b.id ? -1 : 1)
  const stored = db.liveRows<StoredSong>({ table: 'songs', select: selectSongs, order: byId })
  const storedTexts = db.liveRows<Pick<Song, 'id' | 'chordproText'>>({
    table: 'songs',
    select: 'SELECT id, chordpro_text AS chordproText FROM songs',
    order: byId,
  })
  return {
    songs: mapRows(stored, (song, before?: ListedSong) => listSong(song, before?.row)),
    /** Reading them all takes a while, so this waits until a list needs them. */
    texts: mapRows(storedTexts, ({ id, chordproText }) => listText(id, chordproText)),
  }
}

/** Makes something of each row, anew only for the rows that changed. */
function mapRows<Row extends { readonly id: string }, Made>(
  rows: ReadonlySignal<readonly Row[]>,
  make: (row: Row, before: Made | undefined) => Made,
): ReadonlySignal<readonly Made[]> {
  let known = new Map<string, { readonly row: Row; readonly made: Made }>()
  return computed(() => {
    const next: typeof known = new Map()
    for (const row of rows.value) {
      const before = known.get(row.id)
      next.set(row.id, before?.row === row ? before : { row, made: make(row, before?.made) })
    }
    known = next
    return Array.from(next.values(), ({ made }) => made)
  })
}

function listSong(stored: StoredSong, shownBefore: SongListRow | undefined): ListedSong {
  const { title, artist, album, songKey, transposeSteps, playbackSettings } = stored
  const row: SongListRow = {
    id: stored.id,
    title,
    artist,
    album: album ?? '',
    key: transposeChordName(songKey ?? '', transposeSteps, songKey ?? undefined),
    rating: stored.rating ?? 0,
    workflowStatus: stored.workflowStatus ?? 0,
    isSheet: stored.songContentKind === 'sheet',
    shelf: shelfOf(stored),
  }
  return {
    row: keepIdentity(shownBefore, row),
    title: title.toLowerCase(),
    artist: artist.toLowerCase(),
    album: row.album.toLowerCase(),
    modifiedAt: stored.contentModifiedAt ?? stored.updatedAt,
    hasAudio: playbackSettings !== null && parsePlaybackSettings(playbackSettings).mediaLink !== null,
  }
}

function shelfOf({ deletedAt, archivedAt }: StoredSong): SongShelf {
  if (deletedAt !== null) return 'trash'
  return archivedAt === null ? 'library' : 'archive'
}
