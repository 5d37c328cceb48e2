/*
 * Runs the song library on a memory platform: searching, sorting, moving, rating, tagging, copying
 * and deleting songs. openLibrary stores the given songs and returns the library with helpers that
 * read back what it did: find for what a list shows, factsOf for what the rows hold, outboxEntries
 * for what is to be sent. Tests of an undo make a change, check it, and then pass its undo to
 * takeBack.
 */
import { signal } from '@preact/signals-core'
import { expect, onTestFinished, test } from 'vitest'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { readRows } from '../../db/core/readRows.ts'
import { selectSongById } from '../../db/core/songRows.ts'
import { insertRow, updateRow } from '../../db/core/writeRows.ts'
import { bandSongPrefs } from '../../db/model/tables/bandSongPrefs.ts'
import { bandSongs } from '../../db/model/tables/bandSongs.ts'
import { bands } from '../../db/model/tables/bands.ts'
import { setlistSongs } from '../../db/model/tables/setlistSongs.ts'
import { sharedSongs } from '../../db/model/tables/sharedSongs.ts'
import { type Song, songs } from '../../db/model/tables/songs.ts'
import { songTags } from '../../db/model/tables/songTags.ts'
import { createLocaleMessages } from '../../l10n/model/messages.ts'
import { createDisplayLayouts } from '../../look/core/displayLayouts.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { parseSongDisplayStyle } from '../../song/model/parseSongDisplayStyle.ts'
import {
  copySongDisplayStyle,
  defaultSongDisplayStyle,
  encodeSongStyleJson,
} from '../../song/model/songDisplayStyle.ts'
import { defaultUiPreferences } from '../../state/model/uiPreferences.ts'
import { noFilter, type SongQuery } from '../model/songFilter.ts'
import { healMissingArtists } from './healMissingArtists.ts'
import { createLibrary } from './library.ts'

function openLibrary(stored: Readonly<Record<string, Partial<Song>>>) {
  const platform = createMemoryPlatform()
  const test = openTestLibrary(platform)
  onTestFinished(test.close)
  // A song gets its id as title and 1 as updatedAt unless the test says otherwise, so a touched
  // time can be told from an untouched one.
  for (const [id, song] of Object.entries(stored))
    insertRow(test.db, songs, { id, title: id, updatedAt: 1, ...song })
  const displayLayouts = createDisplayLayouts(test.needs)
  const library = createLibrary({
    ...platform,
    ...test.needs,
    displayLayouts,
    appBuildLabel: '1',
    songOrder: signal({ field: 'title', ascending: true }),
    uiPreferences: signal(defaultUiPreferences()),
    signedInUserId: signal<string | undefined>('ann'),
  })
  // songList gives places in songRows, not songs, so both must have an answer or the test fails
  // here with an error.
  const find = (query: Partial<SongQuery> = {}) =>
    library.songList
      .of({ ...noFilter, sort: { field: 'title', ascending: true }, ...query })
      .value!.map((place) => library.songRows.value![place]!.id)
  // Flattens each entry: the fields of its payload stand beside its operation, oldest entry first.
  const outboxEntries = () =>
    test.db
      .all<{ operation: string; payload: string }>(
        'SELECT operation, payload FROM sync_change_logs ORDER BY id',
      )
      .map(({ operation, payload }) => ({ operation, ...JSON.parse(payload) }))
  // Sorted by id, not in the order a test lists its songs, and with those in the trash and the
  // archive.
  const factsOf = (field: keyof Song) => readRows(test.db, songs, 'ORDER BY id').map((song) => song[field])
  return {
    ...test,
    ...library,
    appMessages: test.needs.appMessages,
    ...displayLayouts,
    clock: platform.clock,
    files: platform.files.support,
    find,
    outboxEntries,
    factsOf,
  }
}

// The ids say how each song matches. "archived" has the best title yet is missing, because find
// looks in the library unless a shelf is given.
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
  // By title alone, descending order would put "River Road Blues" before "River Road". That
  // "exact" still leads shows that the score goes first.
  const descending = { field: 'title', ascending: false } as const
  expect(find({ search: ' river road ', sort: descending })).toEqual(
    // The direction turns the songs of one score, not the scores.
    ['exact', 'start', 'artist', 'apart', 'lyrics', 'misspelt'],
  )
  // Curly and straight marks may be mixed. "apart" has both words but not side by side, and
  // "misspelt" is no longer forgiven.
  expect(find({ search: '“River road"' })).toEqual(['exact', 'start', 'artist', 'lyrics'])
  expect(find({ search: '""' })).toHaveLength(7)
})

test('a large list begins around the open song, also when it does not show that one', () => {
  const numbers = Array.from({ length: 1000 }, (_, number) => String(number + 1000))
  const { firstSongs } = openLibrary({
    ...Object.fromEntries(numbers.map((id) => [id, {}])),
    archived: { archivedAt: 1 },
  })
  const query = { ...noFilter, sort: { field: 'title', ascending: true } } as const
  const around = (openId: string | null) => {
    const { songs, open } = firstSongs.of(query, openId).value!
    return [songs[0]!.id, songs.at(-1)!.id, open?.id]
  }
  // The window of 200 songs starts 100 before the open one: 1500 gives 1400 to 1599. For 1003 it
  // would start at 903, so it is held at the first song. An archived song has no place in this
  // list: the window begins at the top, and open still brings the song.
  expect(around('1500')).toEqual(['1400', '1599', '1500'])
  expect(around('1003')).toEqual(['1000', '1199', '1003'])
  expect(around('archived')).toEqual(['1000', '1199', 'archived'])
  // No song has a rating, yet the answer is null and not an empty list.
  expect(firstSongs.of({ ...query, minimumRating: 5 }, null).value).toBeNull()
})

test('the artist that a text names for sorting comes first', () => {
  const { find } = openLibrary({
    a: { title: 'Über', artist: 'The Aces', chordproText: '{SORTARTIST: Zebra }', contentModifiedAt: 5 },
    b: { title: 'apple', artist: 'Moon', updatedAt: 9 },
    c: { title: 'Zoo', artist: 'moon', contentModifiedAt: 7 },
  })
  // "a" sorts as Zebra, not as The Aces. "Moon" and "moon" count as equal, so the title decides
  // between "b" and "c".
  expect(find({ sort: { field: 'artist', ascending: true } })).toEqual(['b', 'c', 'a'])
  // "b" has no contentModifiedAt, so its updatedAt of 9 counts, ahead of 7 and 5.
  expect(find({ sort: { field: 'lastModified', ascending: false } })).toEqual(['b', 'c', 'a'])
  expect(find({ sort: { field: 'title', ascending: false } })).toEqual(['c', 'a', 'b'])
})

test('names stand as the chosen language orders them', () => {
  const titles = ['Zoo', 'Ärla', 'Take 10', 'Čas', 'cirkus', 'Take 9']
  const { find, tags, createTags, appMessages } = openLibrary(
    Object.fromEntries(titles.map((title) => [title, { title }])),
  )
  createTags('zima, čas, cirkus')
  // Here Ä sorts with a and Č with c, and 9 comes before 10 because digits compare as a number.
  expect(find().join()).toBe('Ärla,Čas,cirkus,Take 9,Take 10,Zoo')
  // The order needs just the locale, so the message table may be empty. Czech puts č after c:
  // cirkus moves ahead of Čas, and the tags follow.
  appMessages.value = createLocaleMessages('cs', {})
  expect(find().join()).toBe('Ärla,cirkus,Čas,Take 9,Take 10,Zoo')
  expect(tags.value.map(({ name }) => name).join()).toBe('cirkus,čas,zima')
  appMessages.value = createLocaleMessages('sv', {})
  expect(find().join()).toBe('Čas,cirkus,Take 9,Take 10,Zoo,Ärla')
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
  // __sheet__ goes by the songContentKind, not by a stored link, so "a" drops out although it has
  // the tag.
  expect(find({ tags: { tag: 'include', __sheet__: 'exclude' } })).toEqual(['b'])
  expect(find({ minimumRating: 3 })).toEqual(['a'])
  // "c" has neither the tag nor a place in the setlist and still shows, since the trash ignores
  // both filters.
  expect(find({ ...inSetlist, shelf: 'trash', tags: { tag: 'include' } })).toEqual(['c'])
})

test('whoever looks while all songs are read ahead waits without keeping others waiting', async () => {
  const stored = Array.from({ length: 3500 }, (_, number) => [`song ${number}`, {}])
  const { readSongsAhead, songRows, find, clock } = openLibrary(Object.fromEntries(stored))
  let isOver = false
  void readSongsAhead().then(() => {
    isOver = true
  })
  // The first call comes on subscribing. Exactly one more, with all 3500, means that no half-read
  // list was shown.
  const seen: unknown[] = []
  onTestFinished(songRows.subscribe((rows) => seen.push(rows?.length)))
  // Each round gives the reading a turn, through the memory clock and a waiting promise, without
  // letting time pass.
  while (!isOver) {
    clock.advance(0)
    await Promise.resolve()
  }
  expect(seen).toEqual([undefined, 3500])
  // Plain text order would put "song 10" before "song 2"; the stored order holds because digits
  // compare as numbers.
  expect(find()).toEqual(stored.map(([id]) => id))
})

test('a change reaches the next answer, and rows that show the same stay the same', () => {
  const { db, find, songRows } = openLibrary({ a: { chordproText: 'one' }, b: { chordproText: 'two' } })
  expect(find({ search: 'one' })).toEqual(['a'])
  const before = songRows.value!
  updateRow(db, songs, 'b', { chordproText: 'one too', syncStatus: 'synced', updatedAt: 2 })
  expect(find({ search: 'one' })).toEqual(['a', 'b'])
  // The rows show nothing of the text, so even the array is the same object and whoever watches
  // songRows is not woken.
  expect(songRows.value).toBe(before)

  updateRow(db, songs, 'a', { title: 'z' })
  expect(find()).toEqual(['b', 'a'])
  // songRows keeps its order while find turns round, and the row of "b" is still the same object.
  expect(songRows.value![1]).toBe(before[1])
})

test('songs move between library, archive and trash; many of them with one entry, and back as they were', async () => {
  const { find, moveSong, moveSongs, takeBack, outboxEntries, outbox } = openLibrary({
    a: {},
    b: {},
    c: { deletedAt: 1 },
    d: { archivedAt: 1 },
  })
  moveSong('a', 'archive')
  moveSong('a', 'archive')
  // "c" is in the trash already and "unknown" is no song, so the entry names "a", "b" and "d",
  // with a count of 3.
  const { undo } = await moveSongs(['a', 'b', 'c', 'd', 'unknown'], 'delete')
  expect(find({ shelf: 'trash' })).toEqual(['a', 'b', 'c', 'd'])
  // All three are in the trash by now, so this adds no entry.
  await moveSongs(['a', 'b', 'c'], 'delete')
  expect(outbox()).toEqual(['update songs a', 'bulk_soft_delete_by_ids songs __bulk__'])
  expect(outboxEntries()[1]).toMatchObject({ ids: ['a', 'b', 'd'], count: 3, deleted_at: expect.any(String) })

  await takeBack(undo)
  // "a" and "d" go back to the archive and "b" to the library. "c" was not moved by the undone
  // step and stays in the trash.
  expect([find(), find({ shelf: 'archive' }), find({ shelf: 'trash' })]).toEqual([['b'], ['a', 'd'], ['c']])
  expect(outboxEntries().at(-1)).toEqual({ operation: 'bulk_restore_by_ids', ids: ['a', 'b', 'd'], count: 3 })
  await expect(takeBack(undo)).rejects.toThrow()
})

test('a new song, and its names', () => {
  const { db, find, outbox, createSongFromText, renameSong } = openLibrary({})
  const id = createSongFromText({ title: 'New', text: '[C]La' })
  expect(find()).toEqual([id])
  expect(outbox().at(-1)).toBe(`insert songs ${id}`)

  // A blank title is ignored and the artist is empty already, so nothing changes and the insert
  // stays the last entry.
  renameSong(id, { title: ' ', artist: '' })
  expect(outbox().at(-1)).toBe(`insert songs ${id}`)
  renameSong(id, { title: ' ', artist: ' Ada ' })
  expect(selectSongById(db, id)).toMatchObject({ title: 'New', artist: 'Ada' })
})

// Directives keep their short names t and a. A composer stays and an artist line is put before it,
// while a missing title line is not added. A text without directives is left alone.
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
  const { db, files, find, moveSong, purgeSong, outbox } = openLibrary({
    a: { ownerId: 'me', attachmentJson: JSON.stringify({ remote }) },
    b: { attachmentJson: '{"remote":{"bucket":"sheets","object":""}}' },
    c: { attachmentJson: 'no JSON' },
  })
  for (const songId of ['a', 'b']) insertRow(db, songTags, { id: songId, songId, tagId: 'tag' })
  await files.write('song_attachments/a/sheet.pdf', '%PDF')
  for (const id of ['a', 'b', 'c']) moveSong(id, 'delete')
  // "c" is back in the library, so purging it below does nothing.
  moveSong('c', 'restore')
  for (const id of ['a', 'b', 'c', 'unknown']) await purgeSong(id)

  expect([find(), find({ shelf: 'trash' })]).toEqual([['c'], []])
  // The links leave the table itself; they are not just marked as deleted.
  expect(db.all('SELECT id FROM song_tags')).toEqual([])
  expect(await files.list('song_attachments')).toEqual([])
  // What was to be sent about them before is not sent any more.
  expect(outbox()).toEqual(['delete songs c', 'update songs c', 'hard_delete songs a', 'hard_delete songs b'])
  const payloads = db.all<{ payload: string }>(
    `SELECT payload FROM sync_change_logs WHERE operation = 'hard_delete' ORDER BY id`,
  )
  // "b" has no owner, and its payload leaves the key out instead of sending null.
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
  // Both copies are made in the same minute of the test's clock, so the second needs a number.
  expect(second.title).toBe(first.title.replace(' conflict', ' · 2 conflict'))
  expect(selectSongById(db, first.id)).toMatchObject({
    title: first.title,
    artist: 'Moon',
    songKey: 'G',
    chordproText: `{title: ${first.title}}\n[G]La`,
  })
})

test('many songs are rated at once, and a rating given since outlives the undo', async () => {
  const { db, setRatingBulk, takeBack, outboxEntries, factsOf } = openLibrary({
    a: { rating: 2 },
    b: {},
    c: { rating: 4 },
    d: { deletedAt: 1 },
  })
  const { undo } = await setRatingBulk(['a', 'b', 'c', 'd'], 5)
  expect(factsOf('rating')).toEqual([5, 5, 5, null])
  // A rating given after the bulk change: the undo must see that "b" no longer holds the 5 it set.
  updateRow(db, songs, 'b', { rating: 1 })
  await takeBack(undo)
  expect(factsOf('rating')).toEqual([2, 1, 4, null])
  // 0 takes the rating away: it is stored and sent as null.
  await setRatingBulk(['a'], 0)
  // An entry carries one rating for all its ids, so the undo needs two, one for the old 2 and one
  // for the old 4. The direct write to "b" adds none.
  expect(outboxEntries()).toEqual([
    { operation: 'bulk_set_rating_by_ids', ids: ['a', 'b', 'c'], count: 3, rating: 5 },
    { operation: 'bulk_set_rating_by_ids', ids: ['a'], count: 1, rating: 2 },
    { operation: 'bulk_set_rating_by_ids', ids: ['c'], count: 1, rating: 4 },
    { operation: 'bulk_set_rating_by_ids', ids: ['a'], count: 1, rating: null },
  ])
})

test('the status of many songs leaves their time of change alone, with an entry for each', async () => {
  const { setWorkflowStatusOfSongs, takeBack, outbox, factsOf } = openLibrary({
    a: { workflowStatus: 1 },
    b: {},
  })
  const { undo } = await setWorkflowStatusOfSongs(['a', 'b'], 3)
  expect(factsOf('workflowStatus')).toEqual([3, 3])
  await takeBack(undo)
  expect(factsOf('workflowStatus')).toEqual([1, null])
  expect(factsOf('updatedAt')).toEqual([1, 1])
  expect(outbox()).toEqual(['update songs a', 'update songs b', 'update songs a', 'update songs b'])
})

test('songs keep their capo, instrument and shapes with another look; a reset leaves undressed songs alone', async () => {
  const json = (changes: Parameters<typeof copySongDisplayStyle>[1]) =>
    encodeSongStyleJson(copySongDisplayStyle(defaultSongDisplayStyle, changes))
  const own = { instrument: 'ukulele', chordFingeringAssignments: new Map([['G', 'x']]) }
  const dressed = json(own)
  const library = openLibrary({ bare: {}, dressed: { capo: 3, displaySettings: dressed } })
  library.saveDisplayLayout('Stage', json({ scale: 2, showChords: false }), false)
  const looks = () =>
    library.factsOf('displaySettings').map((look) => look && parseSongDisplayStyle(String(look)))

  // "bare" had no look and gets the layout with the default guitar. "dressed" takes the scale and
  // keeps its own instrument and shapes; its capo of 3, until now in a column of the row, is then
  // in the look as well.
  const { undo } = await library.applyLayoutToAllSongs(library.displayLayouts.value[0]!.id)
  expect(looks()).toMatchObject([
    { scale: 2, instrument: 'guitar' },
    { ...own, scale: 2, capo: 3 },
  ])
  await library.takeBack(undo)
  // The undo brings back the very string that was stored, and null for the song that had none.
  expect(library.factsOf('displaySettings')).toEqual([null, dressed])
  // "bare" has no look to reset, hence a count of 1.
  expect(await library.resetDisplaySettingsBulk()).toMatchObject({ count: 1 })
  expect(looks()).toMatchObject([null, own])
})

test('a text size for all songs reaches those of the usual one, and those that come later', async () => {
  const displaySettings = (scale: number) =>
    encodeSongStyleJson(copySongDisplayStyle(defaultSongDisplayStyle, { scale, showChords: false }))
  const library = openLibrary({
    bare: {},
    usual: { displaySettings: displaySettings(1) },
    own: { displaySettings: displaySettings(3) },
  })
  const before = library.factsOf('displaySettings')
  const { undo } = await library.setUsualTextSize(1.5)
  // By id the order is bare, own, usual. The song at scale 1 gets 1.5 and keeps showChords false,
  // the one at 3 has a size of its own, and "bare" stays null because the new default covers it.
  expect(library.factsOf('displaySettings')).toEqual([null, displaySettings(3), displaySettings(1.5)])
  expect(parseSongDisplayStyle(library.defaultDisplayStyle.value).scale).toBe(1.5)
  await library.takeBack(undo)
  expect([library.factsOf('displaySettings'), library.defaultDisplayStyle.value]).toEqual([before, null])
})

test('songs get another instrument, and their shapes wait for the one before', async () => {
  // No instrument is named, which counts as guitar: the shape of G is later kept under that name
  // and the old tuning.
  const chosen = { chordFingeringAssignments: { G: 'x' }, tuningId: 'guitar_standard' }
  const displaySettings = JSON.stringify(chosen)
  const library = openLibrary({ bare: {}, dressed: { displaySettings }, gone: { deletedAt: 1 } })
  const ukulele = { instrument: 'ukulele', tuningId: 'ukulele_standard' }
  const { count, undo } = await library.applyInstrumentBulk(['bare', 'dressed', 'gone'], ukulele)
  const [bare, dressed] = library.factsOf('displaySettings').map((look) => look && JSON.parse(String(look)))
  expect([count, bare.instrument]).toEqual([2, 'ukulele'])
  expect(dressed).toMatchObject({
    ...ukulele,
    chordFingeringAssignments: { 'tu/guitar/guitar_standard/::G': 'x' },
  })
  // The song has this instrument already, so nothing is changed a second time.
  expect(await library.applyInstrumentBulk(['dressed'], ukulele)).toMatchObject({ count: 0 })
  await library.takeBack(undo)
  expect(library.factsOf('displaySettings')).toEqual([null, displaySettings, null])
})

test('a tag is known in any spelling of its capitals, linked once, and taken from all songs with one step', async () => {
  const { db, createTags, tagSongs, countTags, takeBack, deleteTag, tags, outbox } = openLibrary({
    a: {},
    b: {},
    c: {},
  })
  // Commas and semicolons both part the names. Empty ones are dropped and ÜBUNG is the same tag as
  // Übung, so two tags remain.
  const [tag, other] = createTags('Übung, live; ÜBUNG,, ')
  // The answer has the spelling just typed, while the list keeps the first one.
  expect(createTags(' übung ')).toEqual([{ id: tag!.id, name: 'übung' }])
  expect(tags.value.map(({ name }) => name)).toEqual(['live', 'Übung'])

  // Two devices have tagged the song while apart.
  for (const id of ['one', 'two']) insertRow(db, songTags, { id, songId: 'a', tagId: tag!.id })
  const before = outbox().length
  // "a" has the tag already, so one entry for "b" is enough.
  const undo = await tagSongs(['a', 'b'], [tag!.id], true)
  expect(outbox()).toHaveLength(before + 1)
  // Songs are counted, not links: the two links of "a" make 1.
  expect(countTags(['a', 'b', 'c'])).toEqual({ [tag!.id]: 2 })
  await takeBack(undo)
  expect(countTags(['a', 'b', 'c'])).toEqual({ [tag!.id]: 1 })
  // Both links of "a" must go, or it would still count as tagged.
  await tagSongs(['a', 'b'], [tag!.id], false)
  expect(countTags(['a', 'b', 'c'])).toEqual({})
  // The link that was there once comes back.
  await tagSongs(['b'], [tag!.id], true)
  // The removed link is revived by an update, not by an insert of another row for the same pair.
  expect(outbox().at(-1)).toMatch('update song_tags')
  await tagSongs(['b'], [other!.id], true)
  await deleteTag(tag!.id)
  expect(countTags(['a', 'b'])).toEqual({ [other!.id]: 1 })
  // A deleted tag does not come back by its name: the new one has another id.
  expect(createTags('Übung')[0]!.id).not.toBe(tag!.id)
})

test('of songs that are there twice the newest stays, with the tags of the others, also in the setlists', async () => {
  const text = { title: 'Tide', chordproText: '[G]La' }
  // The looks of "a" and "b" differ as strings but say the same. "archived" is left out, the space
  // at the end of "other" makes it another text, and songs without a text are not compared.
  const { db, scanDuplicateSongs, deleteDuplicateSongs, takeBack, find } = openLibrary({
    a: { ...text, updatedAt: 3, displaySettings: '{"scale":1.5}' },
    b: { ...text, updatedAt: 5, displaySettings: '{ "scale": 1.50 }' },
    c: { ...text, updatedAt: 9, capo: 2 },
    d: { ...text, updatedAt: 8, capo: 2 },
    archived: { ...text, archivedAt: 1 },
    other: { ...text, chordproText: '[G]La ' },
    empty: { title: 'Sheet' },
    emptyToo: { title: 'Sheet' },
  })
  insertRow(db, setlistSongs, { id: 'entry', setlistId: 'evening', songId: 'a', position: 0 })
  insertRow(db, songTags, { id: 'link', songId: 'a', tagId: 'wedding' })
  // UNION ALL, because both rows can name one song, and UNION would make one row of them.
  const played = () =>
    db
      .all<{ song_id: string }>('SELECT song_id FROM setlist_songs UNION ALL SELECT song_id FROM song_tags')
      .map((row) => row.song_id)
  const found = await scanDuplicateSongs()
  // "d" and "c" share capo 2, and "c" is newer; "b" is newer than "a". Of the two that stay, "b"
  // is older than "c" and has other settings.
  expect(found).toEqual({
    sameSettings: [
      { id: 'd', keptId: 'c' },
      { id: 'a', keptId: 'b' },
    ],
    differentSettings: [{ id: 'b', keptId: 'c' }],
  })
  const { undo } = await deleteDuplicateSongs(found.sameSettings)
  // The setlist entry and the tag link now both point to "b".
  expect([find({ shelf: 'trash' }).toSorted(), played()]).toEqual([
    ['a', 'd'],
    ['b', 'b'],
  ])
  await takeBack(undo)
  expect([find({ shelf: 'trash' }), played()]).toEqual([[], ['a', 'a']])
})

test('a copy of a sheet has a file of its own', async () => {
  const attachment = {
    v: 1,
    mime: 'application/pdf',
    originalName: 'a.pdf',
    sha256: 'x',
    bytes: 4,
    previewKind: 'pdf',
    localRelativePath: 'song_attachments/a/sheet.pdf',
  }
  const { db, files, duplicateToLibrary } = openLibrary({
    a: { songContentKind: 'sheet', attachmentJson: JSON.stringify(attachment), rating: 5 },
  })
  // The sheet is not on the device yet, so the copy fails before a row is made.
  await expect(duplicateToLibrary('a')).rejects.toThrow()
  await files.write(attachment.localRelativePath, '%PDF')
  const copy = selectSongById(db, (await duplicateToLibrary('a'))!)!
  expect(copy).toMatchObject({ title: 'a (copy)', songContentKind: 'sheet', rating: null })
  const { localRelativePath } = JSON.parse(copy.attachmentJson!)
  // The folder is that of the new id, and the file name stays.
  expect(localRelativePath).toBe(`song_attachments/${copy.id}/sheet.pdf`)
  expect(await files.readText(localRelativePath)).toBe('%PDF')
})

test('an artist whom only the text names is found at the start, until there is none left', async () => {
  const platform = createMemoryPlatform()
  const { needs, db, close } = openTestLibrary(platform)
  onTestFinished(close)
  insertRow(db, songs, { id: 'a', title: 'A', chordproText: '{composer: Ada}\nLa', updatedAt: 1 })
  insertRow(db, songs, { id: 'b', title: 'B', chordproText: 'La', updatedAt: 1 })
  const heal = () => healMissingArtists({ ...needs, signedInUserId: signal(undefined) })
  // The first run heals "a" and leaves the sweep open; the second finds nothing and marks it done.
  // The third ends at once, so the artist emptied in between stays empty although the text names
  // one.
  await heal()
  expect(selectSongById(db, 'a')).toMatchObject({ artist: 'Ada', updatedAt: 1 })
  await heal()
  updateRow(db, songs, 'a', { artist: '' })
  await heal()
  expect(selectSongById(db, 'a')?.artist).toBe('')
})

test('lists hold the songs that only a band has, as their member plays them, and each song once', async () => {
  const { db, find, songRows, setRatingBulk, takeBack, filterChoices, factsOf } = openLibrary({
    own: {},
    shared: { title: 'Shared', rating: 1 },
    trashed: { deletedAt: 1 },
  })
  insertRow(db, bands, { id: 'ambers', name: 'The Ambers', ownerId: 'ann' })
  // "shared" and "trashed" are also rows of her own, while "theirs" is in the band alone.
  for (const id of ['shared', 'trashed', 'theirs']) {
    insertRow(db, bandSongs, { id: `copy of ${id}`, bandId: 'ambers', songId: id, payload: '' })
    insertRow(db, sharedSongs, {
      id,
      bandId: 'ambers',
      payloadStart: '',
      updatedAt: 1,
      title: id,
      artist: '',
      songKey: 'G',
      chordproText: `The river of ${id}`,
    })
  }
  // "trashed" stays away: her own row in the trash outweighs the band's copy.
  expect(find()).toEqual(['own', 'shared', 'theirs'])
  expect(find({ bandId: 'ambers' })).toEqual(['shared', 'theirs'])
  // The text of "shared" comes from her own row, which has none, so just "theirs" is found.
  expect(find({ search: 'river' })).toEqual(['theirs'])
  expect(filterChoices.value!.bands).toEqual([{ id: 'ambers', name: 'The Ambers', mayEdit: true }])

  const settings = { bandId: 'ambers', songId: 'theirs', ownerId: 'ann' }
  // Two steps up from the G of the band's copy give the A below.
  insertRow(db, bandSongPrefs, { id: 'pref', ...settings, transposeSteps: 2 })
  const { undo } = await setRatingBulk(['own', 'shared', 'theirs'], 5)
  const facts = () =>
    songRows.value!.filter(({ shelf }) => shelf === 'library').map(({ id, key, rating }) => [id, key, rating])
  expect(facts()).toEqual([
    ['own', '', 5],
    ['shared', '', 5],
    ['theirs', 'A', 5],
  ])
  // Her stars for a band's song are hers alone.
  expect(factsOf('rating')).toEqual([5, 1, null])
  await takeBack(undo)
  // "shared" falls back to the 1 of its own row, which the bulk rating had left alone.
  expect(facts().map(([, , rating]) => rating)).toEqual([0, 1, 0])

  // Without her own row, the song shows from the band's copy.
  db.write({ songs: ['shared'] }, "DELETE FROM songs WHERE id = 'shared'")
  expect(find()).toEqual(['own', 'shared', 'theirs'])
})
