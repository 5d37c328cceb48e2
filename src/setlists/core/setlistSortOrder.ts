import type { PreferencesStore } from '../../platform/preferencesStore.ts'
import { createSortOrder } from '../../state/core/sortOrder.ts'
import { setlistSortFields } from '../model/setlistSortField.ts'

/** How the list of setlists is sorted. */
export const createSetlistSortOrder = ({ store }: { store: PreferencesStore }) =>
  createSortOrder({
    store,
    list: 'setlist_list',
    fields: setlistSortFields,
    newestFirst: ['eventDate', 'lastModified'],
  })
