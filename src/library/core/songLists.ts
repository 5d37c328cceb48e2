import { computed, type ReadonlySignal, signal } from '@preact/signals-core'
import { Family } from '../../bridge/core/family.ts'
import { createMapping, createSomeTest } from '../../bridge/model/changedPlaces.ts'
import { createKeeper } from '../../bridge/model/keepIdentity.ts'
import { transposeChordName } from '../../chords/model/transposeChord.ts'
import type { Db } from '../../db/core/db.ts'
import { managedBands } from '../../db/core/rolesInBands.ts'
import { serveOthers } from '../../db/core/serveOthers.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import { orderBy, textOrder } from '../../l10n/model/textOrder.ts'
import type { Clock } from '../../platform/clock.ts'
import { findShownSongAnyState, type ShownSongNeeds, shownSongTables } from '../../song/core/shownSongs.ts'
import { detectKeyFromChordPro } from '../../song/model/detectKeyFromChordPro.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import { boundedMemo } from '../../ui/model/boundedMemo.ts'
import { type FilterFacts, filterSongs, hasSetlistOrder, type PassingSongs } from '../model/filterSongs.ts'
import type { ListedSong } from '../model/listedSong.ts'
import { readSearch } from '../model/readSearch.ts'
import { createSongSearch, type SearchedTexts } from '../model/searchSongs.ts'
import { createSearchTable } from '../model/searchTable.ts'
import {
  audioFilter,
  type BandWithSongs,
  noFilter,
  type SongFilterChoices,
  type SongQuery,
  sheetFilter,
} from '../model/songFilter.ts'
import type { SongListRow } from '../model/songListRow.ts'
import { type CompareSongs, type SortedSongs, songComparison, sortSongs } from '../model/sortSongs.ts'
import { createRememberedSongs, type RememberedSongsNeeds } from './rememberedSongs.ts'
import { createSongIndex, songsOfPart } from './songIndex.ts'
import type { SongTexts } from './songTexts.ts'

export interface SongListsNeeds extends RememberedSongsNeeds, ShownSongNeeds {
  readonly clock: Pick<Clock, 'after'>
  readonly texts: SongTexts
  readonly appMessages: ReadonlySignal<Pick<Messages, 'locale'>>
  /** How the list is sorted with which a page begins. */
  readonly songOrder: ReadonlySignal<SongQuery['sort']>
  readonly uiPreferences: ReadonlySignal<Pick<UiPreferences, 'lastSongId'>>
}

type Places = readonly number[]

/** The places of all songs in some order. */
interface SongOrder {
  readonly compareSongs: ReadonlySignal<CompareSongs>
  readonly places: ReadonlySignal<Places>
  /** Brings the order up to date with these songs: what is done already need not be done later. */
  readonly update: (songs: readonly ListedSong[]) => Places
}

/** What a page shows of a large library before all of it has arrived. */
export interface FirstSongs {
  /** The beginning of the list, or what stands around the open song. */
  readonly songs: readonly SongListRow[]
  /** Also when the list does not show it. */
  readonly open: SongListRow | null
}

// All of them are on the screen as soon as the first.
const fewSongs = 1000

// Among them are enough with any words that are not rare, and those that are rare are found soon in any case.
const firstTexts = 6000

// More than a screen shows, above the open song and below it.
const screenful = 100

/**
 * What stands behind every list of songs. The rows cross to the page once and then as they change; a list is a live
 * value of their places, of which only the changes cross as well.
 */
export function createSongLists(needs: SongListsNeeds) {
  const { db, clock, texts, songOrder, uiPreferences, appMessages } = needs
  const { songs, readAhead } = createSongIndex(needs, texts.sortArtists)
  const readSearchTable = createSearchTable()
  /** While they are read ahead, lists wait: who looks then would keep everybody waiting. */
  const isRead = signal(true)
  const whenRead = <Value>(find: () => Value): ReadonlySignal<Value | undefined> =>
    computed(() => (isRead.value ? find() : undefined))
  const orders = new Map<string, SongOrder>()
  let passing: { readonly name: string; readonly places: ReadonlySignal<Places> } | undefined
  let rows: readonly SongListRow[] = []
  const rowsOf = createMapping((song: ListedSong) => song.row)

  const compareTexts = computed(() => textOrder(appMessages.value.locale))
  const orderOf = (sort: SongQuery['sort']): SongOrder => {
    const name = `${sort.field} ${sort.ascending}`
    const order = orders.get(name) ?? createOrder(sort)
    orders.set(name, order)
    return order
  }
  const createOrder = (sort: SongQuery['sort']): SongOrder => {
    const compareSongs = computed(() => songComparison(sort, compareTexts.value))
    let before: (SortedSongs & Pick<FilterFacts, 'compareSongs'>) | undefined
    const update = (songs: readonly ListedSong[]): Places => {
      const now = { songs, compareSongs: compareSongs.value }
      const known = before?.compareSongs === now.compareSongs ? before : undefined
      before = { ...now, places: sortSongs(songs, now.compareSongs, known) }
      return before.places
    }
    return { compareSongs, update, places: computed(() => update(songs.value)) }
  }

  /** Sorted and filtered once for all the keys that are pressed in a search. */
  const passingPlaces = ({ search: _, ...query }: SongQuery): ReadonlySignal<Places> => {
    const name = JSON.stringify(query)
    if (passing?.name === name) return passing.places
    const order = orderOf(query.sort)
    const tagIds = Object.keys(query.tags).filter((key) => key !== audioFilter && key !== sheetFilter)
    const tagged = tagIds.map((tagId) => [tagId, songsOfTag(db, tagId)] as const)
    const inSetlist = query.setlistId === null ? undefined : placesInSetlist(db, query.setlistId)
    const ofBand = query.bandId === null ? undefined : songsOfBand(db, query.bandId)
    const facts = computed(
      (): FilterFacts => ({
        compareSongs: order.compareSongs.value,
        songsOfTags: new Map(tagged.map(([tagId, ids]) => [tagId, ids.value])),
        setlistPlaces: inSetlist?.value,
        songsOfBand: ofBand?.value,
      }),
    )
    let before: PassingSongs | undefined
    const places = keepingPlaces(() => {
      const now = { songs: songs.value, facts: facts.value }
      before = { ...now, places: filterSongs(now.songs, order.places.value, query, now.facts, before) }
      return before.places
    })
    passing = { name, places }
    return places
  }

  const findFirstSongs = (query: SongQuery, openId: string | null): FirstSongs | null => {
    const places = passingPlaces(query).value
    if (songs.value.length < fewSongs || places.length === 0) return null
    const open = songs.value.findIndex(({ id }) => id === openId)
    const start = Math.max(0, places.indexOf(open) - screenful)
    return {
      songs: places.slice(start, start + 2 * screenful).map((place) => songs.value[place]!.row),
      open: songs.value[open]?.row ?? null,
    }
  }
  const remembered = createRememberedSongs(needs, () => {
    const query = { ...noFilter, sort: songOrder.peek() }
    const asked = [query, uiPreferences.peek().lastSongId ?? null] as const
    return { asked, songs: rows.length > 0 ? findFirstSongs(...asked) : undefined }
  })
  const hasAudio = createSomeTest((song: ListedSong) => song.hasAudio)
  const hasSheets = createSomeTest((song: ListedSong) => song.row.isSheet)
  const bandsWithSongs = db.live(['bands', 'band_songs', 'shared_songs', 'band_account_memberships'], () => {
    const managed = managedBands(db, needs.signedInUserId.value)
    return db
      .all<{ id: string; name: string }>(selectBands)
      .sort(orderBy('name', appMessages.value))
      .map((band): BandWithSongs => ({ ...band, mayEdit: managed.has(band.id) }))
  })
  const keepChoices = createKeeper<SongFilterChoices>()

  return {
    /** Reads and sorts all songs for the first list, and serves others meanwhile. */
    readSongsAhead: async (): Promise<void> => {
      const inParts = async (work: (songs: readonly ListedSong[]) => void) => {
        for (let end = 0; end < songs.peek().length; ) {
          await serveOthers(clock)
          end += songsOfPart
          work(songs.peek().slice(0, end))
        }
      }
      isRead.value = false
      try {
        await readAhead(() => serveOthers(clock))
        await inParts(orderOf(songOrder.peek()).update)
      } finally {
        isRead.value = true
      }
      // The first letter of a search should find songs as soon as the next one.
      await inParts(readSearchTable)
    },

    /** All songs, also archived and deleted ones, in no order. */
    songRows: whenRead(() => {
      rows = rowsOf(songs.value)
      return rows
    }),

    /** The places in `songRows` of the songs that a list shows, in its order; `undefined` while it is looked for. */
    songList: new Family((query: SongQuery): ReadonlySignal<Places | undefined> => {
      const places = passingPlaces(query)
      const { text } = readSearch(query.search)
      if (text === '') return whenRead(() => places.value)
      const searchSongs = createSongSearch(query.search, readSearchTable)
      const keepOrder = hasSetlistOrder(query)
      const search = (texts: SearchedTexts | undefined) =>
        searchSongs({ places: places.value, songs: songs.value, texts, keepOrder })
      const best = computed(() => search(undefined))
      const inTexts = texts.find(text, () => {
        // Where the hits in titles fill the screen, nobody waits for those in texts.
        if (keepOrder || places.value.length <= firstTexts || best.value) return []
        return places.value.slice(0, firstTexts).map((place) => songs.value[place]!.row.number)
      })
      return keepingPlaces(() => {
        if (!isRead.value) return undefined
        return inTexts.value ? search(inTexts.value) : best.value
      })
    }),

    /** `null` where all songs come as fast, or none is listed. */
    firstSongs: new Family(
      (query: SongQuery, openId: string | null): ReadonlySignal<FirstSongs | null | undefined> =>
        computed(
          () =>
            remembered.recall(query, openId) ?? (isRead.value ? findFirstSongs(query, openId) : undefined),
        ),
    ),

    /** What there is to filter by beside the songs' own facts. */
    filterChoices: computed(() =>
      keepChoices({
        hasAudio: isRead.value && hasAudio(songs.value),
        hasSheets: isRead.value && hasSheets(songs.value),
        bands: bandsWithSongs.value,
      }),
    ),

    /** What the chords suggest for a song that names no key, as transposed as the song is unless told otherwise. */
    detectedKey: new Family((id: string, steps?: number) =>
      db.live(shownSongTables, () => {
        const song = findShownSongAnyState(needs, id)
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
    if (places === before) return places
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

const selectBands = `
  SELECT id, name FROM bands WHERE id IN (
    SELECT band_id FROM band_songs AS copy
    WHERE deleted_at IS NULL AND EXISTS (SELECT 1 FROM shared_songs WHERE id = copy.song_id)
  ) ORDER BY id`

const songsOfBand = (db: Db, bandId: string): ReadonlySignal<ReadonlySet<string>> =>
  db.live(['band_songs'], () => {
    const sql = 'SELECT song_id AS id FROM band_songs WHERE band_id = ? AND deleted_at IS NULL'
    return new Set(db.all<{ id: string }>(sql, bandId).map(({ id }) => id))
  })

/** A song that stands in the setlist twice has the later place. */
const placesInSetlist = (db: Db, setlistId: string): ReadonlySignal<ReadonlyMap<string, number>> =>
  db.live(['setlist_songs'], () => {
    const sql = `
      SELECT song_id AS id, position FROM setlist_songs WHERE setlist_id = ? AND deleted_at IS NULL ORDER BY position`
    const entries = db.all<{ id: string; position: number }>(sql, setlistId)
    return new Map(entries.map(({ id, position }) => [id, position]))
  })
