/*
 * Builds one array from the stored songs and the shared copies that the library lacks. `listSong`
 * prepares each for search and sorting; copies are filled up by `ofBand` first, so that they take
 * the same path. The joined array then passes the mapping in `shownAs`, which lays the sort artist
 * and the band's settings over it. The earlier result of a song is handed along with its new data,
 * so that what is equal can be kept. `readAhead` does the same work in parts before anyone asks.
 */
import { computed, type ReadonlySignal } from '@preact/signals-core'
import { createMapping } from '../../bridge/model/changedPlaces.ts'
import { keepIdentity } from '../../bridge/model/keepIdentity.ts'
import { transposeChordName } from '../../chords/model/transposeChord.ts'
import type { Song } from '../../db/model/tables/songs.ts'
import { type ShownSongNeeds, withOwnSettings } from '../../song/core/shownSongs.ts'
import { parsePlaybackSettings } from '../../song/model/playbackSettings.ts'
import { createJoiner } from '../model/joinLists.ts'
import type { ListedSong } from '../model/listedSong.ts'
import type { SongListRow, SongShelf } from '../model/songListRow.ts'
import { withoutPunctuation } from '../model/withoutPunctuation.ts'
import { type BandFacts, createSharedSongList, type StoredCopy } from './sharedSongList.ts'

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
 * Every song of the library, archive and trash, and those that only bands have, ready to be searched and sorted. A song
 * keeps its place whatever changes, so that lists can speak of places. After a change only the changed songs are read
 * again.
 */
export function createSongIndex(
  { db, signedInUserId }: ShownSongNeeds,
  sortArtists: ReadonlySignal<ReadonlyMap<number, string>>,
) {
  const stored = db.liveRows({ table: 'songs', select: selectSongs, make: listSong })
  const { copies, factsOfBands } = createSharedSongList(db, signedInUserId)
  const listCopies = createMapping((copy: StoredCopy, before: ListedSong | undefined) =>
    listSong(ofBand(copy), before),
  )
  const join = createJoiner<ListedSong>()
  /** A text may name another artist than the one under whom all others stand, and a band's member plays in her own key. */
  const shownAs = computed(() => {
    // Both are read here and not for each song: when either changes, a new mapping is made, and no
    // song keeps an outdated artist or band from the old one.
    const [artists, bands] = [sortArtists.value, factsOfBands.value]
    return createMapping((song: ListedSong, before: ListedSong | undefined) => {
      const sortArtist = artists.get(song.row.number)
      const band = bands.get(song.id)
      // With neither, the song goes on as the same object.
      if (sortArtist === undefined && !band) return song
      const named = sortArtist === undefined ? song : { ...song, sortArtist }
      const shown = band ? asPlayedInBand(named, band) : named
      return keepIdentity(before, { ...shown, row: keepIdentity(before?.row, shown.row) })
    })
  })
  return {
    songs: computed(() => shownAs.value(join(stored.value, listCopies(copies.value)))),
    /** Reads and makes them in parts. Whoever looks earlier waits for the rest. */
    readAhead: async (pause: () => Promise<void>): Promise<void> => {
      await stored.readAhead(pause)
      // Peeked, like the mapping below, as this runs on request and must not subscribe to
      // anything.
      const rows = stored.peek()
      // With 7000 rows the parts end at 3000 and 6000, and the last 1000 are left to `songs`. Each
      // part begins at 0, so that a song has the same place in it as in the whole array.
      for (let end = songsOfPart; end < rows.length; end += songsOfPart) {
        shownAs.peek()(rows.slice(0, end))
        await pause()
      }
    },
  }
}

/**
 * A copy has no columns for these, so they get neutral values: the rating ends up as 0, the shelf
 * as 'library', and the time of change falls back to `updatedAt`.
 */
const ofBand = (copy: StoredCopy): StoredSong => ({
  ...copy,
  transposeSteps: 0,
  rating: null,
  workflowStatus: null,
  songContentKind: 'chordpro',
  archivedAt: null,
  deletedAt: null,
  contentModifiedAt: null,
  playbackSettings: null,
})

/**
 * This also meets a library song that a band shares under the same id, since the facts cover every
 * shared song.
 */
function asPlayedInBand(song: ListedSong, { bandId, settings }: BandFacts): ListedSong {
  const { songKey, transposeSteps, row } = song
  // A listed song no longer holds its playback settings, so null goes in for them. If null comes
  // out as well, `hasAudio` stays as `listSong` found it.
  const own = withOwnSettings({ transposeSteps, playbackSettings: null, rating: row.rating }, settings)
  return {
    ...song,
    hasAudio: own.playbackSettings === null ? song.hasAudio : hasMediaLink(own.playbackSettings),
    row: { ...row, bandId, rating: own.rating ?? 0, key: keyOf(songKey, own.transposeSteps) },
  }
}

const keyOf = (songKey: string | null, steps: number): string =>
  transposeChordName(songKey ?? '', steps, songKey ?? undefined)

const hasMediaLink = (playbackSettings: string | null): boolean =>
  playbackSettings !== null && parsePlaybackSettings(playbackSettings).mediaLink !== null

function listSong(stored: StoredSong, before: ListedSong | undefined): ListedSong {
  const { title, artist, album, songKey, transposeSteps } = stored
  const row: SongListRow = {
    id: stored.id,
    number: stored.number,
    title,
    artist,
    album: album ?? '',
    key: keyOf(songKey, transposeSteps),
    rating: stored.rating ?? 0,
    workflowStatus: stored.workflowStatus ?? 0,
    isSheet: stored.songContentKind === 'sheet',
    shelf: shelfOf(stored),
    bandId: null,
  }
  // `title` and `sortArtist` keep their punctuation, while `searchedTitle`, `artist` and `album`
  // lose it. `shownAs` may later replace `sortArtist`.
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
    songKey,
    transposeSteps,
    modifiedAt: stored.contentModifiedAt ?? stored.updatedAt,
    hasAudio: hasMediaLink(stored.playbackSettings),
  })
}

/**
 * The trash comes first: a song that was archived and then deleted has both times set and belongs
 * to 'trash'.
 */
function shelfOf({ deletedAt, archivedAt }: StoredSong): SongShelf {
  if (deletedAt !== null) return 'trash'
  return archivedAt === null ? 'library' : 'archive'
}
