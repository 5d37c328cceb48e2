import type { PreferencesStore } from '../../platform/preferencesStore.ts'
import { createSortOrder } from '../../state/core/sortOrder.ts'
import { songSortFields } from '../model/songSortField.ts'

/** How each list of songs is sorted. The one beside a setlist, the picker, keeps an order of its own. */
export function createSongSortOrders({ store }: { store: PreferencesStore }) {
  const songOrder = (list: string) =>
    createSortOrder({
      store,
      list,
      fields: songSortFields,
      newestFirst: ['lastModified'],
      // It means something only while a setlist is chosen for the list.
      neverStored: 'setlistOrder',
    })

  return { library: songOrder('song_list'), picker: songOrder('song_picker') }
}
