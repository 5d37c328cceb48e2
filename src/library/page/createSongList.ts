import { batch, computed, effect, type ReadonlySignal, signal } from '@preact/signals-core'
import { noFilter, type SongFilter, type SongQuery } from '../model/songFilter.ts'
import type { SongListRow } from '../model/songListRow.ts'
import type { SongSortField } from '../model/songSortField.ts'

type Order = SongQuery['sort']

interface Needs {
  /** All songs; `undefined` until they have arrived. */
  readonly rows: ReadonlySignal<readonly SongListRow[] | undefined>
  /** Moves when a list may have changed though no row did. */
  readonly changes: ReadonlySignal<unknown>
  readonly storedOrder: ReadonlySignal<Order | undefined>
  readonly setSortField: (field: SongSortField) => Promise<void>
  readonly flipSortDirection: () => Promise<void>
  /** The places in `rows` of the songs to show. */
  readonly filterAndSortSongs: (query: SongQuery) => Promise<readonly number[]>
}

export interface FilteredSongs {
  readonly query: SongQuery
  readonly songs: readonly SongListRow[]
  /** Those among which they were found. */
  readonly all: readonly SongListRow[]
}

/** A list of songs in this window: what it looks for, in which order, and what was found. */
export function createSongList(needs: Needs) {
  const { rows, changes, storedOrder, filterAndSortSongs } = needs
  const filter = signal(noFilter)
  // A list that shows a setlist has its order until the musician chooses another. It is never stored.
  const setlistOrder = signal<Order | undefined>(undefined)
  const order = computed(() => setlistOrder.value ?? storedOrder.value)
  const query = computed<SongQuery | undefined>(() => order.value && { ...filter.value, sort: order.value })

  const changeFilter = (change: Partial<SongFilter>): void => {
    const before = filter.peek()
    const next = { ...before, ...change }
    batch(() => {
      filter.value = next
      if (next.setlistId === null) setlistOrder.value = undefined
      else if (before.setlistId === null) setlistOrder.value = { field: 'setlistOrder', ascending: true }
    })
  }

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

  return {
    filter: filter as ReadonlySignal<SongFilter>,
    changeFilter,
    order,
    /** `undefined` until the first answer. It is kept up to date while somebody looks. */
    filteredSongs: filteredSongs as ReadonlySignal<FilteredSongs | undefined>,

    setSongSortField: async (field: SongSortField): Promise<void> => {
      if (field === 'setlistOrder') setlistOrder.value = { field, ascending: true }
      else {
        await needs.setSortField(field)
        setlistOrder.value = undefined
      }
    },

    toggleSongSortDirection: async (): Promise<void> => {
      const own = setlistOrder.peek()
      if (own) setlistOrder.value = { ...own, ascending: !own.ascending }
      else await needs.flipSortDirection()
    },
  }
}

/** When the core is back, the rows arrive anew, and the list asks again. */
function ignoreInterruption(error: { readonly code?: unknown }): undefined {
  if (error.code !== 'interrupted') throw error
}
