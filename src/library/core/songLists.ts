import { computed, type ReadonlySignal } from '@preact/signals-core'
import { Family } from '../../bridge/core/family.ts'
import { transposeChordName } from '../../chords/model/transposeChord.ts'
import type { Db } from '../../db/core/db.ts'
import { serveOthers } from '../../db/core/serveOthers.ts'
import { selectSongByIdAnyState } from '../../db/core/songRows.ts'
import type { Clock } from '../../platform/clock.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import { boundedMemo } from '../../ui/model/boundedMemo.ts'
import { detectKeyFromChordPro } from '../../viewer/model/detectKeyFromChordPro.ts'
import { filterSongs, hasSetlistOrder } from '../model/filterSongs.ts'
import type { ListedSong } from '../model/listedSong.ts'
import { readSearch } from '../model/readSearch.ts'
import { createSongSearch } from '../model/searchSongs.ts'
import { noFilter, type SongFilterChoices, type SongQuery } from '../model/songFilter.ts'
import type { SongListRow } from '../model/songListRow.ts'
import { type SortedSongs, sortSongs } from '../model/sortSongs.ts'
import { createRememberedSongs, type RememberedSongsNeeds } from './rememberedSongs.ts'
import { createSongIndex } from './songIndex.ts'
import type { SongTexts } from './songTexts.ts'

export interface SongListsNeeds extends RememberedSongsNeeds {
  readonly clock: Pick<Clock, 'after'>
  readonly texts: SongTexts
  /** How the list is sorted with which a page begins. */
  readonly songOrder: ReadonlySignal<SongQuery['sort']>
  readonly uiPreferences: ReadonlySignal<Pick<UiPreferences, 'lastSongId'>>
}

type Places = readonly number[]

/** What a page shows of a large library before all of it has arrived. */
export interface FirstSongs {
  /** The beginning of the list, or what stands around the open song. */
  readonly songs: readonly SongListRow[]
  /** Also when the list does not show it. */
  readonly open: SongListRow | null
}

// All of them are on the screen as soon as the first.
const fewSongs = 1000

// More than a screen shows, above the open song and below it.
const screenful = 100

/**
 * What stands behind every list of songs. The rows cross to the page once and then as they change; a list is a live
 * value of their places, of which only the changes cross as well.
 */
export function createSongLists(needs: SongListsNeeds) {
  const { db, clock, texts, songOrder, uiPreferences } = needs
  const { songs, readAhead } = createSongIndex(db, texts.sortArtists)
  const searchSongs = createSongSearch()
  const orders = new Map<string, ReadonlySignal<Places>>()
  let passing: { readonly name: string; readonly places: ReadonlySignal<Places> } | undefined
  let listed: readonly ListedSong[] = []
  let rows: readonly SongListRow[] = []

  const sortedPlaces = (sort: SongQuery['sort']): ReadonlySignal<Places> => {
    const name = `${sort.field} ${sort.ascending}`
    let before: SortedSongs | undefined
    const order =
      orders.get(name) ??
      computed(() => {
        before = { songs: songs.value, places: sortSongs(songs.value, sort, before) }
        return before.places
      })
    orders.set(name, order)
    return order
  }

  /** Sorted and filtered once for all the keys that are pressed in a search. */
  const passingPlaces = ({ search: _, ...query }: SongQuery): ReadonlySignal<Places> => {
    const name = JSON.stringify(query)
    if (passing?.name === name) return passing.places
    const sorted = sortedPlaces(query.sort)
    const tagged = new Map(Object.keys(query.tags).map((tagId) => [tagId, songsOfTag(db, tagId)]))
    const inSetlist = query.setlistId === null ? undefined : placesInSetlist(db, query.setlistId)
    const places = keepingPlaces(() =>
      filterSongs(songs.value, sorted.value, query, {
        songsOfTag: (tagId) => tagged.get(tagId)!.value,
        setlistPlaces: inSetlist?.value,
      }),
    )
    passing = { name, places }
    return places
  }

  const findFirstSongs = (query: SongQuery, openId: string | null): FirstSongs | null => {
    const places = passingPlaces(query).value
    if (songs.value.length < fewSongs || places.length === 0) return null
    const open = songs.value.findIndex(({ row }) => row.id === openId)
    const start = Math.max(0, places.indexOf(open) - screenful)
    return {
      songs: places.slice(start, start + 2 * screenful).map((place) => songs.value[place]!.row),
      open: songs.value[open]?.row ?? null,
    }
  }
  const remembered = createRememberedSongs(needs, () => {
    const query = { ...noFilter, sort: songOrder.peek() }
    const asked = [query, uiPreferences.peek().lastSongId ?? null] as const
    return { asked, songs: listed.length > 0 ? findFirstSongs(...asked) : undefined }
  })
  const firstShown = Promise.withResolvers<void>()

  return {
    /** Reads and sorts all songs before the first list asks for them, and serves others meanwhile. */
    readSongsAhead: async (): Promise<void> => {
      const pause = () => serveOthers(clock)
      await readAhead(pause)
      // What follows keeps others waiting, and the window opens without it.
      if (remembered.isThere) await firstShown.promise
      await pause()
      songs.peek()
      await pause()
      sortedPlaces(songOrder.peek()).peek()
    },

    /** All songs, also archived and deleted ones, in no order. */
    songRows: computed(() => {
      const now = songs.value
      const next = rows.slice(0, now.length)
      let isChanged = now.length !== rows.length
      for (let place = 0; place < now.length; place++) {
        if (now[place] === listed[place] || now[place]!.row === rows[place]) continue
        next[place] = now[place]!.row
        isChanged = true
      }
      listed = now
      if (isChanged) rows = next
      return rows
    }),

    /** The places in `songRows` of the songs that a list shows, in its order; `undefined` while it is looked for. */
    songList: new Family((query: SongQuery): ReadonlySignal<Places | undefined> => {
      const places = passingPlaces(query)
      const { text } = readSearch(query.search)
      if (text === '') return places
      const found = texts.find(text)
      return keepingPlaces(() =>
        searchSongs(places.value, songs.value, {
          typed: query.search,
          isInText: found.value,
          keepOrder: hasSetlistOrder(query),
        }),
      )
    }),

    /** `null` where all songs come as fast, or none is listed. */
    firstSongs: new Family(
      (query: SongQuery, openId: string | null): ReadonlySignal<FirstSongs | null> =>
        computed(() => {
          const found = remembered.recall(query, openId) ?? findFirstSongs(query, openId)
          firstShown.resolve()
          return found
        }),
    ),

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

    /** What the chords suggest for a song that names no key, as transposed as the song is unless told otherwise. */
    detectedKey: new Family((id: string, steps?: number) =>
      db.live(['songs'], () => {
        const song = selectSongByIdAnyState(db, id)
        const { key } = detectKey(song?.chordproText ?? '')
        return song && key ? transposeChordName(key, steps ?? song.transposeSteps, key) : null
      }),
    ),
  }
}

/** As many as a long list of songs shows: each text is read once. */
const detectKey = boundedMemo(4096, (text) => ({ key: detectKeyFromChordPro(text) }))

/** Listeners hear of places only when there are others. */
function keepingPlaces<Found extends Places | undefined>(find: () => Found): ReadonlySignal<Found> {
  let before: Found | undefined
  return computed(() => {
    const places = find()
    const isSame =
      places && places.length === before?.length && places.every((place, i) => place === before![i])
    if (!isSame) before = places
    return before as Found
  })
}

const songsOfTag = (db: Db, tagId: string): ReadonlySignal<ReadonlySet<string>> =>
  db.live(['song_tags'], () => {
    const sql = 'SELECT song_id AS id FROM song_tags WHERE tag_id = ? AND deleted_at IS NULL'
    return new Set(db.all<{ id: string }>(sql, tagId).map(({ id }) => id))
  })

/** A song that stands in the setlist twice has the later place. */
const placesInSetlist = (db: Db, setlistId: string): ReadonlySignal<ReadonlyMap<string, number>> =>
  db.live(['setlist_songs'], () => {
    const sql = `
      SELECT song_id AS id, position FROM setlist_songs WHERE setlist_id = ? AND deleted_at IS NULL ORDER BY position`
    const entries = db.all<{ id: string; position: number }>(sql, setlistId)
    return new Map(entries.map(({ id, position }) => [id, position]))
  })
