import { computed } from '@preact/signals-core'
import { Family } from '../../bridge/core/family.ts'
import { keepIdentity } from '../../bridge/model/keepIdentity.ts'
import { transposeChordName } from '../../chords/model/transposeChord.ts'
import type { Db } from '../../db/core/db.ts'
import { selectSongByIdAnyState } from '../../db/core/songRows.ts'
import { detectedSongKey } from '../../viewer/model/detectedSongKey.ts'
import { filterSongs, hasSetlistOrder } from '../model/filterSongs.ts'
import { searchSongs } from '../model/searchSongs.ts'
import type { SongFilterChoices, SongQuery } from '../model/songFilter.ts'
import type { SongListRow } from '../model/songListRow.ts'
import { sortSongs } from '../model/sortSongs.ts'
import { createTextSearch } from '../model/textSearch.ts'
import { createSongIndex } from './songIndex.ts'

interface KnownPlaces {
  /** What they were worked out from. */
  readonly sources: readonly unknown[]
  readonly places: readonly number[]
}

/**
 * What stands behind every list of songs. The rows cross to the page once and then as they change; what a search or
 * another order costs is a list of their places.
 */
export function createSongLists({ db }: { db: Db }) {
  const { songs, texts } = createSongIndex(db)
  const readTexts = () => texts.value
  const searchTexts = createTextSearch()
  const orders = new Map<string, KnownPlaces>()
  const filtered = new Map<string, KnownPlaces>()
  let rows: readonly SongListRow[] = []
  let changes = 0
  const songListChanges = db.live(['songs', 'song_tags', 'setlist_songs'], () => ++changes)

  const sortedPlaces = ({ field, ascending }: SongQuery['sort']): readonly number[] => {
    // The order by artist reads the texts as well.
    const sources = [songs.value, field === 'artist' ? readTexts() : undefined]
    return remember(orders, `${field} ${ascending}`, sources, () =>
      sortSongs(songs.value, field, ascending, readTexts),
    )
  }

  /** Sorted and filtered once for all the keys that are pressed in a search. */
  const passingPlaces = ({ search: _, ...query }: SongQuery): readonly number[] => {
    const name = JSON.stringify(query)
    if (!filtered.has(name)) filtered.clear()
    return remember(filtered, name, [songListChanges.value], () =>
      filterSongs(songs.value, sortedPlaces(query.sort), query, {
        songsOfTag: (tagId) => songsOfTag(db, tagId),
        setlistPlaces: query.setlistId === null ? undefined : placesInSetlist(db, query.setlistId),
      }),
    )
  }

  return {
    /** All songs, also archived and deleted ones, in no useful order. */
    songRows: computed(() => {
      rows = keepIdentity(
        rows,
        songs.value.map(({ row }) => row),
      )
      return rows
    }),

    /** Moves when a list may have changed, though no row did: a song's text, a tag, a setlist. */
    songListChanges,

    /** The places in `songRows` of the songs that a list shows, in its order. */
    filterAndSortSongs: (query: SongQuery): readonly number[] =>
      searchSongs(passingPlaces(query), songs.value, {
        typed: query.search,
        findInTexts: (words) => searchTexts(readTexts(), words),
        keepOrder: hasSetlistOrder(query),
      }),

    /** What there is to filter by beside the songs' own facts. */
    filterChoices: db.live(['tags', 'songs'], (): SongFilterChoices => {
      const rows = db.all<{ id: string; name: string }>(
        'SELECT id, name FROM tags WHERE deleted_at IS NULL ORDER BY name',
      )
      return {
        tags: rows,
        hasAudio: songs.value.some(({ hasAudio }) => hasAudio),
        hasSheets: songs.value.some(({ row }) => row.isSheet),
      }
    }),

    /** Reads the texts before the first letter is typed. */
    prepareSearch: (): void => void readTexts(),

    /** What the chords suggest for a song that names no key, as transposed as the song is unless told otherwise. */
    detectedKey: new Family((id: string, steps?: number) =>
      db.live(['songs'], () => {
        const song = selectSongByIdAnyState(db, id)
        const key = song && detectedSongKey(song.chordproText)
        return key ? transposeChordName(key, steps ?? song.transposeSteps, key) : null
      }),
    ),
  }
}

function remember(
  known: Map<string, KnownPlaces>,
  name: string,
  sources: readonly unknown[],
  find: () => readonly number[],
): readonly number[] {
  const before = known.get(name)
  if (before && sources.every((source, index) => source === before.sources[index])) return before.places
  const places = find()
  known.set(name, { sources, places })
  return places
}

const songsOfTag = (db: Db, tagId: string): ReadonlySet<string> =>
  new Set(
    db
      .all<{ id: string }>(
        'SELECT song_id AS id FROM song_tags WHERE tag_id = ? AND deleted_at IS NULL',
        tagId,
      )
      .map(({ id }) => id),
  )

/** A song that stands in the setlist twice has the later place. */
const placesInSetlist = (db: Db, setlistId: string): ReadonlyMap<string, number> =>
  new Map(
    db
      .all<{ id: string; position: number }>(
        `SELECT song_id AS id, position FROM setlist_songs WHERE setlist_id = ? AND deleted_at IS NULL
         ORDER BY position`,
        setlistId,
      )
      .map(({ id, position }) => [id, position]),
  )
