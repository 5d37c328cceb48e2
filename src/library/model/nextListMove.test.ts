/*
 * Checks `nextListMove` with a table of cases: the list before, the list now and the move that
 * must follow. No filter runs here, so `isListed` is set by hand in each case. The queries and
 * songs are shared constants because `nextListMove` compares queries by identity.
 */
import { expect, test } from 'vitest'
import { nextListMove, type ShownList } from './nextListMove.ts'
import { noFilter, type SongFilter } from './songFilter.ts'
import type { SongListRow } from './songListRow.ts'

const song = (id: string, facts: Partial<SongListRow> = {}): SongListRow => ({
  id,
  number: 1,
  title: id,
  artist: '',
  album: '',
  key: '',
  rating: 0,
  workflowStatus: 0,
  isSheet: false,
  bandId: null,
  shelf: 'library',
  ...facts,
})
/**
 * Each call makes a new object, which counts as a changed query even if all its values are equal.
 * Cases in which the query stays must therefore name the same constant twice.
 */
const query = (filter: Partial<SongFilter> = {}): ShownList['query'] => ({
  ...noFilter,
  ...filter,
  sort: { field: 'title', ascending: true },
})

const [a, b] = [song('a'), song('b')]
const all = query()
/**
 * From `all` to `searching` the text goes from empty to "b", so the list goes to its top although
 * b is listed. The way back has no text, so the open song wins.
 */
const searching = query({ search: 'b' })
const trash = query({ shelf: 'trash' })

// An edited title makes the open song count as new, while another key does not: the first clears
// the filter, the second stays. When a song turns up in the list under the same query, the list
// goes to it only if nothing is searched.
test.each<[string, ShownList | undefined, ShownList, string]>([
  ['a first look finds the open song', undefined, { query: all, open: b, isListed: true }, 'open song'],
  [
    'a song that was hidden from the start stays so',
    undefined,
    { query: searching, open: a, isListed: false },
    'stay',
  ],
  [
    'typing shows the best hits, not the open song',
    { query: all, open: b, isListed: true },
    { query: searching, open: b, isListed: true },
    'top',
  ],
  [
    'an emptied search comes back to the open song',
    { query: searching, open: b, isListed: true },
    { query: all, open: b, isListed: true },
    'open song',
  ],
  [
    'a song that the filter hides is opened',
    { query: searching, open: b, isListed: true },
    { query: searching, open: a, isListed: false },
    'clear filter',
  ],
  [
    'the open song is edited and no longer fits',
    { query: searching, open: b, isListed: true },
    { query: searching, open: song('b', { title: 'x' }), isListed: false },
    'clear filter',
  ],
  [
    'a hidden song is transposed',
    { query: searching, open: a, isListed: false },
    { query: searching, open: song('a', { key: 'D' }), isListed: false },
    'stay',
  ],
  [
    'a song comes into the list after it was opened',
    { query: all, open: a, isListed: false },
    { query: all, open: a, isListed: true },
    'open song',
  ],
  [
    'the open song is found by its lyrics, after the titles',
    { query: searching, open: a, isListed: false },
    { query: searching, open: a, isListed: true },
    'stay',
  ],
  [
    'a song comes back from the trash while that is looked through',
    { query: trash, open: undefined, isListed: false },
    { query: trash, open: a, isListed: false },
    'stay',
  ],
  [
    'songs arrive while the musician scrolls',
    { query: all, open: b, isListed: true },
    { query: all, open: b, isListed: true },
    'stay',
  ],
])('%s', (_, before, now, move) => expect(nextListMove(before, now)).toBe(move))
