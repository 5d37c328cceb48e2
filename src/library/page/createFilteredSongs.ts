import { computed, type ReadonlySignal, signal } from '@preact/signals-core'
import type { FirstSongs } from '../core/songLists.ts'
import type { SongQuery } from '../model/songFilter.ts'
import type { SongListRow } from '../model/songListRow.ts'

/** Where lists of songs come from. */
export interface SongSource {
  /** All songs; `undefined` until they have arrived. */
  readonly rows: ReadonlySignal<readonly SongListRow[] | undefined>
  /** The places in `rows` of the songs to show; `undefined` until they are found. */
  readonly placesOf: (query: SongQuery) => ReadonlySignal<readonly number[] | undefined>
}

export interface FilteredSongs {
  readonly query: SongQuery
  readonly songs: readonly SongListRow[]
  /** Those among which they were found. */
  readonly all: readonly SongListRow[]
}

export interface FilteredSongsNeeds extends SongSource {
  readonly query: ReadonlySignal<SongQuery | undefined>
  /** Some songs to begin with; `null` where all come as fast. */
  readonly firstSongsOf?: (query: SongQuery) => ReadonlySignal<FirstSongs | null | undefined>
}

/**
 * The songs that a query finds, kept up to date while somebody looks; `undefined` until the first are found. They stay
 * until those of the next query are there. With some songs to begin with, the others follow after `readAllSongs`.
 */
export function createFilteredSongs({ rows, placesOf, query, firstSongsOf }: FilteredSongsNeeds) {
  const wantsAll = signal(!firstSongsOf)
  let first: ReturnType<NonNullable<typeof firstSongsOf>> | undefined
  let found: FilteredSongs | undefined

  const filteredSongs = computed(() => {
    const wanted = query.value
    if (!wantsAll.value) {
      if (wanted) first ??= firstSongsOf!(wanted)
      const some = first?.value
      if (wanted && some)
        found ??= {
          query: wanted,
          songs: some.songs,
          all: some.open ? [...some.songs, some.open] : some.songs,
        }
      if (some !== null) return found
    }
    const all = rows.value
    const places = wanted && placesOf(wanted).value
    if (all && places) {
      const songs: SongListRow[] = []
      // When another core has taken over, its rows come a moment before its places.
      for (const place of places) if (all[place]) songs.push(all[place])
      found = { query: wanted, songs, all }
    }
    return found
  })
  return {
    filteredSongs,
    readAllSongs: (): void => {
      wantsAll.value = true
    },
  }
}
