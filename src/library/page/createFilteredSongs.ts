import { effect, type ReadonlySignal, signal } from '@preact/signals-core'
import type { SongQuery } from '../model/songFilter.ts'
import type { SongListRow } from '../model/songListRow.ts'

/** Where lists of songs come from. */
export interface SongSource {
  /** All songs; `undefined` until they have arrived. */
  readonly rows: ReadonlySignal<readonly SongListRow[] | undefined>
  /** Moves when a list may have changed though no row did. */
  readonly changes: ReadonlySignal<unknown>
  /** The places in `rows` of the songs to show. */
  readonly filterAndSortSongs: (query: SongQuery) => Promise<readonly number[]>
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

/** The songs that a query finds; `undefined` until the first answer. They are kept up to date while somebody looks. */
export function createFilteredSongs({ rows, changes, query, filterAndSortSongs }: Needs) {
  const filteredSongs = signal<FilteredSongs | undefined>(undefined, {
    watched: () => {
      stopAsking = effect(() => {
        if (rows.value && changes.value !== undefined && query.value) void ask(query.value)
      })
    },
    unwatched: () => stopAsking(),
  })
  let stopAsking = () => {}
  let asked = 0
  let answered = 0

  const ask = async (query: SongQuery) => {
    const turn = ++asked
    const places = await filterAndSortSongs(query).catch(ignoreInterruption)
    if (!places || turn < answered) return
    answered = turn
    // The answer speaks of the rows that came before it: the road to the core keeps the order.
    const all = rows.peek()!
    filteredSongs.value = { query, songs: places.map((place) => all[place]!), all }
  }

  return filteredSongs as ReadonlySignal<FilteredSongs | undefined>
}

/** When the core is back, the rows arrive anew, and the list asks again. */
function ignoreInterruption(error: { readonly code?: unknown }): undefined {
  if (error.code !== 'interrupted') throw error
}
