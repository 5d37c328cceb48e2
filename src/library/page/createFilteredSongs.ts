import { computed, type ReadonlySignal, signal } from '@preact/signals-core'
import { createMapping } from '../../bridge/model/changedPlaces.ts'
import type { ListItems } from '../../ui/model/listItems.ts'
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
  /** Those among which they were found. */
  readonly all: readonly SongListRow[]
  /** Where in `all` the found songs stand, in their order. */
  readonly places: readonly number[]
  /** The found songs as a list shows them. */
  readonly items: ListItems<SongListRow>
}

/** For what is done with the found songs: in a large library it takes too long for each key that is pressed. */
export const songsOf = (found: FilteredSongs | undefined): readonly SongListRow[] =>
  found?.places.flatMap((place) => found.all[place] ?? []) ?? []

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
  const numbersOf = createMapping((song: SongListRow) => song.number)
  let numbers: readonly number[] = []

  const list = (query: SongQuery, all: readonly SongListRow[], places: readonly number[]): FilteredSongs => {
    const known = numbersOf(all)
    const isSame = found?.places === places && known === numbers
    numbers = known
    return {
      query,
      all,
      places,
      items: {
        length: places.length,
        // When another core has taken over, its songs come a moment before their places.
        at: (index) => all[places[index]!],
        keyAt: isSame ? found!.items.keyAt : (index) => known[places[index]!] ?? -index,
      },
    }
  }

  const filteredSongs = computed(() => {
    const wanted = query.value
    if (!wantsAll.value) {
      if (wanted) first ??= firstSongsOf!(wanted)
      const some = first?.value
      if (wanted && some)
        found ??= list(
          wanted,
          some.open ? [...some.songs, some.open] : some.songs,
          some.songs.map((_, place) => place),
        )
      if (some !== null) return found
    }
    const all = rows.value
    const places = wanted && placesOf(wanted).value
    if (all && places) found = list(wanted, all, places)
    return found
  })
  return {
    filteredSongs,
    readAllSongs: (): void => {
      wantsAll.value = true
    },
  }
}
