import { computed, type ReadonlySignal } from '@preact/signals-core'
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

interface Needs extends SongSource {
  readonly query: ReadonlySignal<SongQuery | undefined>
}

/**
 * The songs that a query finds, kept up to date while somebody looks; `undefined` until the first are found. They stay
 * until those of the next query are there.
 */
export function createFilteredSongs({ rows, placesOf, query }: Needs) {
  let found: FilteredSongs | undefined
  return computed(() => {
    const [all, wanted] = [rows.value, query.value]
    const places = wanted && placesOf(wanted).value
    if (all && places) {
      const songs: SongListRow[] = []
      // When another core has taken over, its rows come a moment before its places.
      for (const place of places) if (all[place]) songs.push(all[place])
      found = { query: wanted, songs, all }
    }
    return found
  })
}
