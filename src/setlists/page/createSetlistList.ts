/*
 * Joins the setlists, their stored sort order and this window's filter into the list on show.
 * Order and bands are mirrored from the core, while the filter lives in a signal here and is lost
 * with the window. A change of any of them, or of the language, computes the list anew.
 */
import { computed, type ReadonlySignal, signal } from '@preact/signals-core'
import { mirrorOf } from '../../bridge/page/remote.ts'
import { textOrder } from '../../l10n/model/textOrder.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { filterSetlists, type SetlistQuery } from '../model/filterSetlists.ts'
import type { SetlistRow } from '../model/setlistRow.ts'

type SetlistFilter = Omit<SetlistQuery, 'sort'>

type Needs = Pick<PageNeeds, 'core' | 'messages' | 'shell' | 'asActions' | 'onClose'> & {
  readonly setlists: ReadonlySignal<readonly SetlistRow[] | undefined>
}

/**
 * The filter at the start, and what `showAllSetlists` goes back to.
 */
const noFilter: SetlistFilter = { search: '', shelf: 'current', bandId: null }

/** The list of setlists as this window shows it. */
export function createSetlistList({ core, messages, shell, setlists, asActions, onClose }: Needs) {
  const { sortOrder, setSortField, flipSortDirection } = core.sortOrders.setlists
  const setlistOrder = mirrorOf(sortOrder)
  const bands = mirrorOf(core.setlists.setlistBands)
  const setlistFilter = signal(noFilter)
  const changeSetlistFilter = (change: Partial<SetlistFilter>): void => {
    // A new object each time, since a signal tells its subscribers only when its value is another
    // one. Fields that `change` leaves out stay: `{ search: '' }` keeps shelf and band.
    setlistFilter.value = { ...setlistFilter.peek(), ...change }
  }
  // Whoever comes back from another area looks for something else.
  onClose(shell.activeMainTab.subscribe(() => changeSetlistFilter({ search: '' })))

  return {
    setlistOrder,
    setlistFilter: setlistFilter as ReadonlySignal<SetlistFilter>,
    changeSetlistFilter,
    showAllSetlists: (): void => {
      // Resets shelf and band along with the search. The sort order is no part of the filter and
      // stays.
      setlistFilter.value = noFilter
    },

    /** Empty until they have arrived. */
    setlistBands: computed(() => bands.value ?? []),

    /** `undefined` until they have arrived. */
    filteredSetlists: computed(() =>
      setlists.value && setlistOrder.value
        ? filterSetlists(
            setlists.value,
            { ...setlistFilter.value, sort: setlistOrder.value },
            textOrder(messages.value.locale),
          )
        : undefined,
    ),

    ...asActions({ setSetlistSortField: setSortField, toggleSetlistSortDirection: flipSortDirection }),
  }
}

export type SetlistList = ReturnType<typeof createSetlistList>
