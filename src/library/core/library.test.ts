import { signal } from '@preact/signals-core'
import { expect, onTestFinished, test } from 'vitest'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { selectSongById } from '../../db/core/songRows.ts'
import { insertRow, updateRow } from '../../db/core/writeRows.ts'
import { setlistSongs } from '../../db/model/tables/setlistSongs.ts'
import { type Song, songs } from '../../db/model/tables/songs.ts'
import { songTags } from '../../db/model/tables/songTags.ts'
import { english } from '../../l10n/model/messages.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { noFilter, type SongQuery } from '../model/songFilter.ts'
import { createLibrary } from './library.ts'

function openLibrary(stored: Readonly<Record<string, Partial<Song>>>) {
  const platform = createMemoryPlatform()
  const test = openTestLibrary(platform)
  onTestFinished(test.close)
  for (const [id, song] of Object.entries(stored))
    insertRow(test.db, songs, { id, title: id, updatedAt: 1, ...song })
  const library = createLibrary({ ...platform, ...test.needs, appMessages: signal(english) })
  const find = (query: Partial<SongQuery> = {}) =>
    library.songList
      .of({ ...noFilter, sort: { field: 'title', ascending: true }, ...query })
      .value!.map((place) => library.songRows.value[place]!.id)
  return { ...test, ...library, files: platform.files.support, find }
}

test('a search ranks title, artist and album above the text, and quotation marks ask for the very words', () => {
  const { find } = openLibrary({
    exact: { title: 'River Road' },
    start: { title: 'River Road Blues' },
    apart: { title: 'The road by the river' },
    artist: { title: 'Something', artist: 'The River Road Band' },
    misspelt: { title: 'Rivver Raod' },
    lyrics: { title: 'Other', chordproText: 'Down the [G]RIVER ROAD we go' },
    none: { title: 'Zzz' },
    archived: { title: 'River Road', archivedAt: 1 },
  })
  const descending = { field: 'title', ascending: false } as const
  expect(find({ search: ' river road ', sort: descending })).toEqual(
    // The direction turns the songs of one score, not the scores.
    ['exact', 'start', 'artist', 'apart', 'lyrics', 'misspelt'],
  )
  expect(find({ search: '“River road"' })).toEqual(['exact', 'start', 'artist', 'lyrics'])
  expect(find({ search: '""' })).toHaveLength(7)
})

test('every order stands by code units, and the artist that a text names for sorting comes first', () => {
  const { find } = openLibrary({
    a: { title: 'Über', artist: 'The Aces', chordproText: '{SORTARTIST: Zebra }', contentModifiedAt: 5 },
    b: { title: 'apple', artist: 'Moon', updatedAt: 9 },
    c: { title: 'Zoo', artist: 'moon', contentModifiedAt: 7 },
  })
  expect(find()).toEqual(['b', 'c', 'a'])
  expect(find({ sort: { field: 'artist', ascending: true } })).toEqual(['b', 'c', 'a'])
  expect(find({ sort: { field: 'lastModified', ascending: false } })).toEqual(['b', 'c', 'a'])
  expect(find({ sort: { field: 'title', ascending: false } })).toEqual(['a', 'c', 'b'])
})

test('filters narrow together; the trash knows neither tags nor setlists', () => {
  const { db, find } = openLibrary({
    a: { rating: 4, songContentKind: 'sheet' },
    b: { rating: 2 },
    c: { rating: 5, deletedAt: 1 },
  })
  for (const songId of ['a', 'b']) insertRow(db, songTags, { id: songId, songId, tagId: 'tag' })
  for (const [position, songId] of ['b', 'a'].entries())
    insertRow(db, setlistSongs, { id: songId, setlistId: 'evening', songId, position })

  const inSetlist = { setlistId: 'evening', sort: { field: 'setlistOrder', ascending: true } } as const
  expect(find(inSetlist)).toEqual(['b', 'a'])
  expect(find({ ...inSetlist, search: 'a' })).toEqual(['a'])
  expect(find({ tags: { tag: 'include', __sheet__: 'exclude' } })).toEqual(['b'])
  expect(find({ minimumRating: 3 })).toEqual(['a'])
  expect(find({ ...inSetlist, shelf: 'trash', tags: { tag: 'include' } })).toEqual(['c'])
})

test('a change reaches the next answer, and rows that show the same stay the same', () => {
  const { db, find, songRows } = openLibrary({ a: { chordproText: 'one' }, b: { chordproText: 'two' } })
  expect(find({ search: 'one' })).toEqual(['a'])
  const before = songRows.value
  updateRow(db, songs, 'b', { chordproText: 'one too', syncStatus: 'synced', updatedAt: 2 })
  expect(find({ search: 'one' })).toEqual(['a', 'b'])
  expect(songRows.value).toBe(before)

  updateRow(db, songs, 'a', { title: 'z' })
  expect(find()).toEqual(['b', 'a'])
  expect(songRows.value[1]).toBe(before[1])
})

test('songs move between library, archive and trash, each move with one entry for the server', () => {
  const { db, find, moveSongs, outbox, createSongFromText, renameSong } = openLibrary({
    a: {},
    b: {},
    c: { deletedAt: 1 },
  })
  moveSongs(['a'], 'archive')
  moveSongs(['a', 'b', 'c'], 'delete')
  moveSongs(['a', 'b', 'c'], 'delete')
  expect(find({ shelf: 'trash' })).toEqual(['a', 'b', 'c'])
  moveSongs(['a'], 'restore')
  expect(find({ shelf: 'archive' })).toEqual(['a'])
  expect(outbox()).toEqual(['update songs a', 'bulk_soft_delete_by_ids songs __bulk__', 'update songs a'])
  const [, bulk] = db.all<{ payload: string }>('SELECT payload FROM sync_change_logs ORDER BY id')
  expect(JSON.parse(bulk!.payload)).toMatchObject({ ids: ['a', 'b'], count: 2 })

  expect(find()).toEqual([])
  const id = createSongFromText({ title: 'New', text: '[C]La' })
  expect(find()).toEqual([id])
  expect(outbox().at(-1)).toBe(`insert songs ${id}`)

  renameSong(id, { title: ' ', artist: '' })
  expect(outbox().at(-1)).toBe(`insert songs ${id}`)
  renameSong(id, { title: ' ', artist: ' Ada ' })
  expect(selectSongById(db, id)).toMatchObject({ title: 'New', artist: 'Ada' })
})

test.each([
  ['{t: Old}\n{a: Bea}\nLa', '{t: New}\n{a: Ada}\nLa'],
  ['{composer: Bea}\nLa', '{artist: Ada}\n{composer: Bea}\nLa'],
  ['La', 'La'],
])('a new name is also the one that the text gives: %j', (text, renamed) => {
  const { db, createSongFromText, renameSong } = openLibrary({})
  const id = createSongFromText({ title: 'Old', artist: 'Bea', text })
  renameSong(id, { title: 'New', artist: 'Ada' })
  expect(selectSongById(db, id)).toMatchObject({ title: 'New', artist: 'Ada', chordproText: renamed })
})

test('a song of the trash goes for good, with all that hangs on it; one of the library stays', async () => {
  const remote = { bucket: 'sheets', object: 'me/a/original.bin' }
  const { db, files, find, moveSongs, purgeSong, outbox } = openLibrary({
    a: { ownerId: 'me', attachmentJson: JSON.stringify({ remote }) },
    b: { attachmentJson: '{"remote":{"bucket":"sheets","object":""}}' },
    c: { attachmentJson: 'no JSON' },
  })
  for (const songId of ['a', 'b']) insertRow(db, songTags, { id: songId, songId, tagId: 'tag' })
  await files.write('song_attachments/a/sheet.pdf', '%PDF')
  for (const id of ['a', 'b', 'c']) moveSongs([id], 'delete')
  moveSongs(['c'], 'restore')
  for (const id of ['a', 'b', 'c', 'unknown']) await purgeSong(id)

  expect([find(), find({ shelf: 'trash' })]).toEqual([['c'], []])
  expect(db.all('SELECT id FROM song_tags')).toEqual([])
  expect(await files.list('song_attachments')).toEqual([])
  // What was to be sent about them before is not sent any more.
  expect(outbox()).toEqual(['delete songs c', 'update songs c', 'hard_delete songs a', 'hard_delete songs b'])
  const payloads = db.all<{ payload: string }>(
    `SELECT payload FROM sync_change_logs WHERE operation = 'hard_delete' ORDER BY id`,
  )
  expect(payloads.map(({ payload }) => JSON.parse(payload))).toEqual([
    { id: 'a', owner_id: 'me', attachment_bucket: remote.bucket, attachment_object: remote.object },
    { id: 'b' },
  ])
})

test('a text that could not be merged is kept as a song of its own, under a title that is free', () => {
  const { db, keepConflictCopy } = openLibrary({ a: { title: 'Tide', artist: 'Moon', songKey: 'G' } })
  const first = keepConflictCopy('a', '{title: Tide}\n[G]La')
  const second = keepConflictCopy('a', '[G]La')
  expect(first.title).toMatch(/^Tide \(.+ conflict copy\)$/)
  expect(second.title).toBe(first.title.replace(' conflict', ' · 2 conflict'))
  expect(selectSongById(db, first.id)).toMatchObject({
    ...{ title: first.title, artist: 'Moon', songKey: 'G' },
    chordproText: `{title: ${first.title}}\n[G]La`,
  })
})
