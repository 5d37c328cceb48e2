/*
 * Tests the song list with hand-made signals in place of the core, so that each test decides when
 * a search is answered and with what. The tests cover late and outdated answers, the first few
 * songs that stand in until all are asked for, and how the order of a setlist gives way to a
 * chosen one.
 */
import { computed, type Signal, signal } from '@preact/signals-core'
import { expect, onTestFinished, test } from 'vitest'
import type { SongQuery } from '../model/songFilter.ts'
import type { SongListRow } from '../model/songListRow.ts'
import type { SongSortField } from '../model/songSortField.ts'
import { songsOf } from './createFilteredSongs.ts'
import { createSongList } from './createSongList.ts'

/**
 * Answers are places in the rows a, b, c: [2, 0] stands for c and then a.
 */
function openList() {
  // One signal for each search text, `undefined` until `answer` fills it. The same text gets the
  // same signal again, so an answer reaches whoever asked earlier.
  const found = new Map<string, Signal<number[] | undefined>>()
  const storedOrder = signal<SongQuery['sort']>({ field: 'artist', ascending: false })
  const list = createSongList({
    rows: signal(['a', 'b', 'c'].map((id) => ({ id }) as SongListRow)),
    storedOrder,
    setSortField: async (field: SongSortField) => {
      storedOrder.value = { field, ascending: true }
    },
    flipSortDirection: async () => {},
    placesOf: ({ search }) => {
      if (!found.has(search)) found.set(search, signal(undefined))
      return found.get(search)!
    },
  })
  const answer = (search: string, places: number[]) => {
    found.get(search)!.value = places
  }
  const shown = () =>
    songsOf(list.filteredSongs.peek())
      .map(({ id }) => id)
      .join('')
  return { ...list, answer, shown }
}

test('what was found stays until the songs of the latest search are there, and no older answer brings others', () => {
  const { filteredSongs, changeFilter, answer, shown } = openList()
  // The subscription keeps the list live, so each search is asked for as soon as the filter
  // changes, and `answer` finds its signal.
  onTestFinished(filteredSongs.subscribe(() => {}))
  answer('', [0, 1, 2])
  changeFilter({ search: 'a' })
  changeFilter({ search: 'ab' })
  // Neither new search has been answered, so the three songs of the empty search still show.
  expect(shown()).toBe('abc')
  answer('ab', [2, 0])
  // This answer comes last but belongs to a search that was replaced; following it would show "b"
  // instead of "ca".
  answer('a', [1])
  expect(shown()).toBe('ca')
})

test('a list that begins with some songs asks for all of them when it is told to', () => {
  const [some, all] = ['b', 'abc'].map((ids) => [...ids].map((id) => ({ id }) as SongListRow)) as [
    SongListRow[],
    SongListRow[],
  ]
  // Set inside the computed rows, so it stays false exactly as long as nobody reads them.
  let isAskedForAll = false
  const { filteredSongs, readAllSongs } = createSongList({
    rows: computed(() => {
      isAskedForAll = true
      return all
    }),
    placesOf: () => signal([0, 1, 2]),
    firstSongsOf: () => signal({ songs: some, open: null }),
    storedOrder: signal<SongQuery['sort']>({ field: 'title', ascending: true }),
    setSortField: async () => {},
    flipSortDirection: async () => {},
  })
  expect(songsOf(filteredSongs.value)).toEqual(some)
  expect(isAskedForAll).toBe(false)
  readAllSongs()
  expect(songsOf(filteredSongs.value)).toEqual(all)
})

test('a list of a setlist has its order until another is chosen, and that one stays', async () => {
  const { order, changeFilter, setSongSortField } = openList()
  changeFilter({ setlistId: 'friday' })
  // Going from one setlist straight to another must not end the setlist order.
  changeFilter({ setlistId: 'saturday' })
  expect(order.value).toEqual({ field: 'setlistOrder', ascending: true })
  changeFilter({ setlistId: null })
  expect(order.value).toEqual({ field: 'artist', ascending: false })

  changeFilter({ setlistId: 'friday' })
  await setSongSortField('title')
  changeFilter({ setlistId: null })
  expect(order.value).toEqual({ field: 'title', ascending: true })
})
