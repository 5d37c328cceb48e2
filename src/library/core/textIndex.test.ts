/*
 * Checks the text index against real library files in temporary folders. Two tests call the update
 * and search jobs directly, in this thread: one compares the results with a plain search of the
 * same texts, the other looks at which songs come first. The last goes through the whole index
 * with its signals and workers, and opens it several times over one library to imitate restarts of
 * the app.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { effect } from '@preact/signals-core'
import fc from 'fast-check'
import { expect, onTestFinished, test } from 'vitest'
import { openLibraryIn } from '../../../tests/fixtures/openLibraryIn.ts'
import { insertRow, updateRow } from '../../db/core/writeRows.ts'
import { songs } from '../../db/model/tables/songs.ts'
import { nodeSqlite } from '../../platform/node/sqlite.ts'
import { type FoundTexts, run as findInTextIndex } from './findInTextIndex.ts'
import { flagOf } from './listedTexts.ts'
import { createTextIndex } from './textIndex.ts'
import { run as updateTextIndex } from './updateTextIndex.ts'

function openLibrary() {
  const home = mkdtempSync(join(tmpdir(), 'text-index-'))
  // Such hooks run in reverse order, so the library registered below is closed before its folder
  // is removed.
  onTestFinished(() => rmSync(home, { recursive: true }))
  const library = openLibraryIn(home)
  onTestFinished(library.close)
  return library
}

/**
 * What the jobs get when they run without a worker. Neither job should read a file this way, so
 * doing so fails the test.
 */
const machine = { sqlite: nodeSqlite, readFile: () => expect.fail() }

// Few letters, so that much is found; among them some that change their length or form in lower case, and signs that
// mean something to a search.
const letters = [
  ...'aAbBc "*()[]^:-{}\n\0',
  'İ',
  'ẞ',
  'ß',
  'Σ',
  'ς',
  'é',
  'e\u0301',
  '歌',
  'が',
  'か\u3099',
  'ไ',
  'ก',
  '🎸',
  'ﬁ',
]
const text = fc.array(fc.constantFrom(...letters), { maxLength: 14 }).map((parts) => parts.join(''))

test('the index finds just what reading all texts finds, in any script and however short the words', () => {
  const library = openLibrary()
  const { db, files } = library
  const paths = {
    library: files.documents.locate('vellario.db'),
    index: files.documents.locate('index'),
  }
  let time = 0

  fc.assert(
    fc.property(
      fc.array(text, { minLength: 1, maxLength: 30 }),
      fc.array(text, { maxLength: 10 }),
      (texts, others) => {
        // Each run reuses the ids from '0' on, and the index tells changed songs by their times.
        // Without a new time, a song with the same number would pass as unchanged and keep its old
        // text.
        time += 10
        db.transaction(() => {
          db.write({ songs: 'any' }, 'DELETE FROM songs')
          for (const [number, chordproText] of texts.entries())
            insertRow(db, songs, { id: `${number}`, title: '', updatedAt: time, chordproText })
        })
        // One job is enough, as 30 songs at most are below its limit of 1000. With `now` 5 seconds
        // past the songs' time, their state is stored as settled.
        updateTextIndex({ ...paths, songs: { after: '' }, now: time + 5 }, machine)
        // Texts cut at both ends give words that are surely in the library, and single letters
        // give the shortest ones. A cut can split the guitar sign into half a character, which the
        // filter drops along with empty words.
        const words = [...others, ...texts.map((text) => text.slice(1, -1)), ...letters]
          .map((typed) => typed.toLowerCase())
          .filter((typed) => typed !== '' && typed.isWellFormed())
        // Read back because the index knows songs by their rowid, which the database hands out.
        const stored = db.all<{ number: number; text: string }>(
          'SELECT rowid AS number, chordpro_text AS text FROM songs',
        )
        for (const typed of words) {
          const expected = stored
            .filter(({ text }) => text.toLowerCase().includes(typed))
            .map(({ number }) => flagOf(number))
          const { flags } = findInTextIndex({ index: paths.index, words: typed, first: [] }, machine)
          const found = [...flags.entries()]
          expect(found.filter(([, flag]) => flag === 1).map(([number]) => number)).toEqual(expected)
        }
      },
    ),
    { numRuns: 20 },
  )
})

test('of words that stand in very many texts, those of the first songs are found before the others', () => {
  const { db, files } = openLibrary()
  const paths = { library: files.documents.locate('vellario.db'), index: files.documents.locate('index') }
  db.transaction(() => {
    for (let id = 1; id <= 2000; id++)
      insertRow(db, songs, { id: `${id}`, title: '', updatedAt: 1, chordproText: id === 7 ? 'sea' : 'river' })
  })
  // A full job names its last id even if nothing follows, so 2000 songs take three jobs: 1000,
  // 1000, and an empty one that ends the loop.
  for (let after: string | undefined = ''; after !== undefined; )
    after = updateTextIndex({ ...paths, songs: { after }, now: 5 }, machine).last
  const count = (words: string, first: number[]) => {
    const { flags, searched } = findInTextIndex({ index: paths.index, words, first }, machine)
    return [flags.filter((flag) => flag === 1).length, searched]
  }
  // Song 7 holds the other word, so 3 songs are searched and 2 found.
  expect(count('ri', [6, 7, 8])).toEqual([2, 3])
  const many = Array.from({ length: 500 }, (_, place) => 500 - place)
  // The numbers run from 500 down to 1, and the search stops after 60. Taken in rising order,
  // those 60 would include song 7, and only 59 would be found.
  expect(count('ri', many)).toEqual([60, 60])
  expect(count('ri', [])).toEqual([1999, Number.POSITIVE_INFINITY])
  // A rare word is searched for everywhere at once, so song 7 turns up although only song 8 was to
  // come first.
  expect(count('sea', [8])).toEqual([1, Number.POSITIVE_INFINITY])
})

test('the index follows the library, catches up after an absence, and is made anew when it is damaged', async () => {
  const library = openLibrary()
  const { db, files } = library
  const titles = (found: FoundTexts | undefined) =>
    db
      .all<{ id: string; number: number }>('SELECT id, rowid AS number FROM songs ORDER BY id')
      .filter(({ number }) => found?.flags[flagOf(number)] === 1)
      .map(({ id }) => id)
      .join('')
  const logged: string[] = []
  // Acts as a start of the app: a new index over the same library and the same index file.
  const open = () => {
    const closing: (() => void)[] = []
    const log = { logEventUngated: (_: string, message: string) => void logged.push(message) }
    const index = createTextIndex({ ...library, log, onClose: (release) => closing.push(release) })
    // Must be read before the start, while the artists still come from the file as it was left.
    const artistsAtFirst = [...index.sortArtists.peek().values()]
    const river = index.find('river', () => [])
    // Somebody has to watch the signal, as it asks for a search only while it is watched.
    closing.push(effect(() => void river.value))
    index.start()
    // Jobs end at some later time, so the result is polled for.
    const shows = (ids: string) => expect.poll(() => titles(river.value)).toBe(ids)
    const close = () => {
      for (const release of closing) release()
    }
    return { ...index, artistsAtFirst, shows, close }
  }
  for (const id of ['a', 'b', 'c'])
    insertRow(db, songs, {
      id,
      title: id,
      updatedAt: 1,
      chordproText: id === 'c' ? '{sortartist: Zoe}' : 'The River',
    })

  const first = open()
  await first.shows('ab')
  expect([...first.sortArtists.value.values()]).toEqual(['zoe'])
  updateRow(db, songs, 'c', { chordproText: 'RIVER' })
  await first.shows('abc')
  // Needs no polling: an update sets the artists before it raises the version that sets off the
  // new search.
  expect(first.sortArtists.value.size).toBe(0)
  db.write({ songs: ['a'] }, "DELETE FROM songs WHERE id = 'a'")
  await first.shows('bc')
  first.close()

  // Nobody follows the library now. The next start finds this change by comparing stored states,
  // of which `updatedAt` is a part.
  updateRow(db, songs, 'b', { chordproText: 'Ocean', updatedAt: 2 })
  insertRow(db, songs, { id: 'd', title: 'd', updatedAt: 2, chordproText: '{sortartist: Amy}\nriver' })
  const second = open()
  // The file still holds what the first index left, where no song named an artist any more; Amy is
  // not in it yet.
  expect(second.artistsAtFirst).toEqual([])
  await second.shows('cd')
  second.close()
  expect(logged).toEqual([])
  const again = open()
  expect(again.artistsAtFirst).toEqual(['amy'])
  again.close()

  // Overwrites the index with 40,000 bytes that are no database, so that opening it fails.
  writeFileSync(files.documents.locate('vellario.db.search'), 'no index'.repeat(5000))
  const third = open()
  await third.shows('cd')
  expect(logged).toEqual(['search index failed'])
  // One failure removes the file and starts the comparison over from the first id; only a second
  // one in the same index would mark it as lost.
  expect(third.isLost.value).toBe(false)
  third.close()
})
