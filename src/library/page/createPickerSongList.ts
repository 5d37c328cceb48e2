import { computed } from '@preact/signals-core'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { createFilteredSongs } from './createFilteredSongs.ts'
import { createLibrarySongList, type LibrarySongList, songSource } from './createLibrarySongList.ts'
import { createSongSelection } from './createSongSelection.ts'

type Needs = Pick<PageNeeds, 'core' | 'shell' | 'preference' | 'asActions' | 'onClose'> & {
  readonly songList: LibrarySongList
}

/**
 * The songs beside something that takes them, such as a setlist. They are searched, filtered and sorted with those of
 * the library, unless the musician keeps both apart; but all of them can be picked, also while the library shows one
 * setlist.
 */
export function createPickerSongList(needs: Needs) {
  const { core, preference, songList } = needs
  const selection = createSongSelection()
  const apart: LibrarySongList = { ...createLibrarySongList(needs, core.sortOrders.picker), ...selection }
  const filter = computed(() => ({ ...songList.filter.value, setlistId: null }))
  const together: LibrarySongList = {
    ...songList,
    ...selection,
    filter,
    ...createFilteredSongs({
      ...songSource(core),
      query: computed(() => songList.order.value && { ...filter.value, sort: songList.order.value }),
    }),
  }
  return computed(() => (preference('separateFiltersPerTab').value ? apart : together))
}
