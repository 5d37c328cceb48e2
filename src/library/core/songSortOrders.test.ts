/*
 * Checks that sort orders outlive the object that holds them: another `createSongSortOrders` on
 * the same store plays the next start. Library and picker share that store but must not change
 * each other's order.
 */
import { expect, test } from 'vitest'
import { createMemoryFolder } from '../../platform/memory/files.ts'
import { openPreferencesStore } from '../../platform/preferencesStore.ts'
import { createSongSortOrders } from './songSortOrders.ts'

const openStore = () => openPreferencesStore(createMemoryFolder(), () => {})

test('each list remembers its field, and each field its direction', async () => {
  const store = openStore()
  const { library, picker } = createSongSortOrders({ store })
  expect(library.sortOrder.value).toEqual({ field: 'title', ascending: true })
  await library.flipSortDirection()
  await library.setSortField('lastModified')
  expect(library.sortOrder.value).toEqual({ field: 'lastModified', ascending: false })
  // This choice is not meant to last: the next start below is back at 'lastModified'.
  await library.setSortField('setlistOrder')
  await picker.setSortField('artist')

  const next = createSongSortOrders({ store })
  expect(next.library.sortOrder.value).toEqual({ field: 'lastModified', ascending: false })
  expect(next.picker.sortOrder.value).toEqual({ field: 'artist', ascending: true })
  await next.library.setSortField('title')
  // The flip at the beginning belonged to 'title' and is found again with it.
  expect(next.library.sortOrder.value.ascending).toBe(false)

  // The reset also takes back the flipped direction of 'title', and leaves the picker's field
  // alone.
  await next.library.resetSortOrder()
  const last = createSongSortOrders({ store })
  expect(last.library.sortOrder.value).toEqual({ field: 'title', ascending: true })
  expect(last.picker.sortOrder.value.field).toBe('artist')
})

test('an order from before each field had its direction', () => {
  const store = openStore()
  store.set('song_list_sort_field', 'artist')
  store.set('song_list_sort_ascending', false)
  const descending = createSongSortOrders({ store }).library
  expect(descending.sortOrder.value).toEqual({ field: 'artist', ascending: false })
  // A direction stored for the field itself outweighs the common one, which is still false here.
  store.set('song_list_sort_ascending_artist', true)
  expect(createSongSortOrders({ store }).library.sortOrder.value.ascending).toBe(true)
})
