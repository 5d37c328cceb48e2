import { songSortFields } from '../../library/model/songSortField.ts'
import { setlistSortFields } from '../../setlists/model/setlistSortField.ts'
import type { PreferencesStore } from './preferencesStore.ts'
import { createSortOrder } from './sortOrder.ts'

/** How each list is sorted. The song list beside a setlist, the picker, keeps an order of its own. */
export function createSortOrders({ store }: { store: PreferencesStore }) {
  const songOrder = (list: string) =>
    createSortOrder({
      store,
      list,
      fields: songSortFields,
      newestFirst: ['lastModified'],
      // It means something only while a setlist is chosen for the list.
      neverStored: 'setlistOrder',
    })

  return {
    library: songOrder('song_list'),
    picker: songOrder('song_picker'),
    setlists: createSortOrder({
      store,
      list: 'setlist_list',
      fields: setlistSortFields,
      newestFirst: ['eventDate', 'lastModified'],
    }),
  }
}
