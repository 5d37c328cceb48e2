/*
 * Checks what the sort orders of the three lists keep from one start to the next. The tests build
 * the orders anew over the same in-memory store, as a restart would, so that only what was stored
 * comes back.
 */
import { expect, test } from 'vitest'
import { createMemoryFolder } from '../../platform/memory/files.ts'
import { openPreferencesStore } from './preferencesStore.ts'
import { createSortOrders } from './sortOrders.ts'

const openStore = () => openPreferencesStore(createMemoryFolder(), () => {})

test('each list remembers its field, and each field its direction', async () => {
  const store = openStore()
  const { library, setlists } = createSortOrders({ store })
  expect(library.sortOrder.value).toEqual({ field: 'title', ascending: true })
  await library.flipSortDirection()
  await library.setSortField('lastModified')
  expect(library.sortOrder.value).toEqual({ field: 'lastModified', ascending: false })
  // This field is never stored, so the next start returns to lastModified.
  await library.setSortField('setlistOrder')
  await setlists.setSortField('eventDate')

  const next = createSortOrders({ store })
  expect(next.library.sortOrder.value).toEqual({ field: 'lastModified', ascending: false })
  expect(next.setlists.sortOrder.value).toEqual({ field: 'eventDate', ascending: false })
  expect(next.picker.sortOrder.value).toEqual({ field: 'title', ascending: true })
  // The flip at the beginning was stored under title's own key, so coming back finds it
  // descending.
  await next.library.setSortField('title')
  expect(next.library.sortOrder.value.ascending).toBe(false)

  // Clears the keys of this list alone; setlists keeps eventDate.
  await next.library.resetSortOrder()
  expect(createSortOrders({ store }).library.sortOrder.value).toEqual({ field: 'title', ascending: true })
  expect(createSortOrders({ store }).setlists.sortOrder.value.field).toBe('eventDate')
})

test('an order from before each field had its direction', () => {
  const store = openStore()
  store.set('song_list_sort_field', 'artist')
  store.set('song_list_sort_ascending', false)
  const descending = createSortOrders({ store }).library
  expect(descending.sortOrder.value).toEqual({ field: 'artist', ascending: false })
  // Once artist has a direction of its own, that of the whole list no longer counts.
  store.set('song_list_sort_ascending_artist', true)
  expect(createSortOrders({ store }).library.sortOrder.value.ascending).toBe(true)
})
