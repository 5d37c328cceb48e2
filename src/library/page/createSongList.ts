/*
 * Holds the filter and order of one song list and turns them into the query that finds its songs.
 * The order comes from two places: a temporary one for setlists, which wins while it is set, and
 * the stored one beneath it. Changing the filter can start or end the temporary order; choosing
 * another sort field stores that field and ends it.
 */
import { batch, computed, type ReadonlySignal, signal } from '@preact/signals-core'
import { noFilter, type SongFilter, type SongQuery } from '../model/songFilter.ts'
import type { SongSortField } from '../model/songSortField.ts'
import { createFilteredSongs, type FilteredSongsNeeds } from './createFilteredSongs.ts'

type Order = SongQuery['sort']

interface Needs extends Omit<FilteredSongsNeeds, 'query'> {
  readonly storedOrder: ReadonlySignal<Order | undefined>
  readonly setSortField: (field: SongSortField) => Promise<void>
  readonly flipSortDirection: () => Promise<void>
}

/** A list of songs in this window: what it looks for, in which order, and what was found. */
export function createSongList(needs: Needs) {
  const { storedOrder } = needs
  const filter = signal(noFilter)
  // A list that shows a setlist has its order until the musician chooses another. It is never stored.
  const setlistOrder = signal<Order | undefined>(undefined)
  const order = computed(() => setlistOrder.value ?? storedOrder.value)
  // Without a known order there is no query at all, so nothing is searched for until the stored
  // order has arrived.
  const query = computed<SongQuery | undefined>(() => order.value && { ...filter.value, sort: order.value })

  const changeFilter = (change: Partial<SongFilter>): void => {
    const before = filter.peek()
    const next = { ...before, ...change }
    // Both signals change together, so no query is made with the new setlist and the old order.
    batch(() => {
      filter.value = next
      // Leaving a setlist ends its order, and entering one from the whole library starts it. From
      // setlist to setlist neither branch applies, so an order chosen meanwhile stays.
      if (next.setlistId === null) setlistOrder.value = undefined
      else if (before.setlistId === null) setlistOrder.value = { field: 'setlistOrder', ascending: true }
    })
  }

  return {
    filter: filter as ReadonlySignal<SongFilter>,
    changeFilter,
    order,
    ...createFilteredSongs({ ...needs, query }),

    setSongSortField: async (field: SongSortField): Promise<void> => {
      if (field === 'setlistOrder') setlistOrder.value = { field, ascending: true }
      else {
        // Stored first, then the setlist order is dropped; the other way round, the list would
        // briefly show the old stored order.
        await needs.setSortField(field)
        setlistOrder.value = undefined
      }
    },

    toggleSongSortDirection: async (): Promise<void> => {
      // While a setlist order is set, only that one is turned round, and the stored direction
      // stays untouched.
      const own = setlistOrder.peek()
      if (own) setlistOrder.value = { ...own, ascending: !own.ascending }
      else await needs.flipSortDirection()
    },
  }
}
