import { computed, type ReadonlySignal } from '@preact/signals-core'
import { createMapping } from '../../bridge/model/changedPlaces.ts'
import { keepIdentity } from '../../bridge/model/keepIdentity.ts'
import { transposeChordName } from '../../chords/model/transposeChord.ts'
import type { Db } from '../../db/core/db.ts'
import type { Song } from '../../db/model/tables/songs.ts'
import { parsePlaybackSettings } from '../../song/model/playbackSettings.ts'
import type { ListedSong } from '../model/listedSong.ts'
import type { SongListRow, SongShelf } from '../model/songListRow.ts'
import { withoutPunctuation } from '../model/withoutPunctuation.ts'

interface StoredSong
  extends Pick<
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
  > {
  readonly number: number
}

const selectSongs = `
  SELECT rowid AS number, id, title, artist, album, song_key AS songKey, transpose_steps AS transposeSteps, rating,
    workflow_status AS workflowStatus, song_content_kind AS songContentKind, archived_at AS archivedAt,
    deleted_at AS deletedAt, content_modified_at AS contentModifiedAt, updated_at AS updatedAt,
    playback_settings AS playbackSettings
  FROM songs`

/** They take a few milliseconds. */
export const songsOfPart = 3000

/**
 * Every song of the library, archive and trash, ready to be searched and sorted. A song keeps its place whatever
 * changes, so that lists can speak of places. After a change only the changed songs are read again.
 */
export function createSongIndex(db: Db, sortArtists: ReadonlySignal<ReadonlyMap<number, string>>) {
  const stored = db.liveRows({ table: 'songs', select: selectSongs, make: listSong })
  /** A text may name another artist than the one under whom all others stand. */
  const sortUnder = computed(() => {
    const artists = sortArtists.value
    return createMapping((song: ListedSong, before: ListedSong | undefined) => {
      const sortArtist = artists.get(song.row.number)
      return sortArtist === undefined ? song : keepIdentity(before, { ...song, sortArtist })
    })
  })
  return {
    songs: computed(() => sortUnder.value(stored.value)),
    /** Reads and makes them in parts. Whoever looks earlier waits for the rest. */
    readAhead: async (pause: () => Promise<void>): Promise<void> => {
      await stored.readAhead(pause)
      const rows = stored.peek()
      for (let end = songsOfPart; end < rows.length; end += songsOfPart) {
        sortUnder.peek()(rows.slice(0, end))
        await pause()
      }
    },
  }
}

function listSong(stored: StoredSong, before: ListedSong | undefined): ListedSong {
  const { title, artist, album, songKey, transposeSteps, playbackSettings } = stored
  const row: SongListRow = {
    id: stored.id,
    number: stored.number,
    title,
    artist,
    album: album ?? '',
    key: transposeChordName(songKey ?? '', transposeSteps, songKey ?? undefined),
    rating: stored.rating ?? 0,
    workflowStatus: stored.workflowStatus ?? 0,
    isSheet: stored.songContentKind === 'sheet',
    shelf: shelfOf(stored),
  }
  const lowerTitle = title.toLowerCase()
  const lowerArtist = artist.toLowerCase()
  return keepIdentity(before, {
    id: stored.id,
    row: keepIdentity(before?.row, row),
    title: lowerTitle,
    searchedTitle: withoutPunctuation(lowerTitle),
    artist: withoutPunctuation(lowerArtist),
    album: withoutPunctuation(row.album.toLowerCase()),
    sortArtist: lowerArtist,
    modifiedAt: stored.contentModifiedAt ?? stored.updatedAt,
    hasAudio: playbackSettings !== null && parsePlaybackSettings(playbackSettings).mediaLink !== null,
  })
}

function shelfOf({ deletedAt, archivedAt }: StoredSong): SongShelf {
  if (deletedAt !== null) return 'trash'
  return archivedAt === null ? 'library' : 'archive'
}
