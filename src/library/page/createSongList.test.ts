import { signal } from '@preact/signals-core'
import { expect, onTestFinished, test } from 'vitest'
import type { SongQuery } from '../model/songFilter.ts'
import type { SongListRow } from '../model/songListRow.ts'
import type { SongSortField } from '../model/songSortField.ts'
import { createSongList } from './createSongList.ts'

function openList() {
  const asked: { query: SongQuery; answer: (places: number[]) => void }[] = []
  const storedOrder = signal<SongQuery['sort']>({ field: 'artist', ascending: false })
  const list = createSongList({
    rows: signal(['a', 'b', 'c'].map((id) => ({ id }) as SongListRow)),
    changes: signal(1),
    storedOrder,
    setSortField: async (field: SongSortField) => {
      storedOrder.value = { field, ascending: true }
    },
    flipSortDirection: async () => {},
    filterAndSortSongs: (query) => new Promise((answer) => asked.push({ query, answer })),
  })
  const shown = () => list.filteredSongs.peek()?.songs.map(({ id }) => id)
  return { ...list, asked, shown }
}

test('answers that overtake each other never bring back an older search', async () => {
  const { filteredSongs, changeFilter, asked, shown } = openList()
  onTestFinished(filteredSongs.subscribe(() => {}))
  changeFilter({ search: 'a' })
  changeFilter({ search: 'ab' })
  expect(asked.map(({ query }) => query.search)).toEqual(['', 'a', 'ab'])
  asked[2]!.answer([2, 0])
  asked[1]!.answer([1])
  await Promise.resolve()
  await Promise.resolve()
  expect(shown()).toEqual(['c', 'a'])
})

test('a list of a setlist has its order until another is chosen, and that one stays', async () => {
  const { order, changeFilter, setSongSortField } = openList()
  changeFilter({ setlistId: 'friday' })
  changeFilter({ setlistId: 'saturday' })
  expect(order.value).toEqual({ field: 'setlistOrder', ascending: true })
  changeFilter({ setlistId: null })
  expect(order.value).toEqual({ field: 'artist', ascending: false })

  changeFilter({ setlistId: 'friday' })
  await setSongSortField('title')
  changeFilter({ setlistId: null })
  expect(order.value).toEqual({ field: 'title', ascending: true })
})
