import { expect, test } from 'vitest'
import { nextListMove, type ShownList } from './nextListMove.ts'
import { noFilter, type SongFilter } from './songFilter.ts'
import type { SongListRow } from './songListRow.ts'

const song = (id: string, facts: Partial<SongListRow> = {}): SongListRow => ({
  ...{ id, title: id, artist: '', album: '', key: '', rating: 0, workflowStatus: 0 },
  ...{ isSheet: false, shelf: 'library' },
  ...facts,
})
const query = (filter: Partial<SongFilter> = {}): ShownList['query'] => ({
  ...noFilter,
  ...filter,
  sort: { field: 'title', ascending: true },
})

const [a, b] = [song('a'), song('b')]
const all = query()
const searching = query({ search: 'b' })
const trash = query({ shelf: 'trash' })

test.each<[string, ShownList | undefined, ShownList, string]>([
  ['a first look finds the open song', undefined, { query: all, songs: [a, b], open: b }, 'open song'],
  [
    'a song that was hidden from the start stays so',
    undefined,
    { query: searching, songs: [b], open: a },
    'stay',
  ],
  [
    'typing shows the best hits, not the open song',
    { query: all, songs: [a, b], open: b },
    { query: searching, songs: [b], open: b },
    'top',
  ],
  [
    'an emptied search comes back to the open song',
    { query: searching, songs: [b], open: b },
    { query: all, songs: [a, b], open: b },
    'open song',
  ],
  [
    'a song that the filter hides is opened',
    { query: searching, songs: [b], open: b },
    { query: searching, songs: [b], open: a },
    'clear filter',
  ],
  [
    'the open song is edited and no longer fits',
    { query: searching, songs: [b], open: b },
    { query: searching, songs: [], open: song('b', { title: 'x' }) },
    'clear filter',
  ],
  [
    'a hidden song is transposed',
    { query: searching, songs: [b], open: a },
    { query: searching, songs: [b], open: song('a', { key: 'D' }) },
    'stay',
  ],
  [
    'a song comes into the list after it was opened',
    { query: all, songs: [b], open: a },
    { query: all, songs: [a, b], open: a },
    'open song',
  ],
  [
    'a song comes back from the trash while that is looked through',
    { query: trash, songs: [a, b], open: undefined },
    { query: trash, songs: [b], open: a },
    'stay',
  ],
  [
    'songs arrive while the musician scrolls',
    { query: all, songs: [b], open: b },
    { query: all, songs: [a, b], open: b },
    'stay',
  ],
])('%s', (_, before, now, move) => expect(nextListMove(before, now)).toBe(move))
