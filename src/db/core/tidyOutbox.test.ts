/*
 * Fills an outbox with handmade entries and checks what is left after tidying it or after dropping
 * its copies of song texts. `record` writes straight into the table, past the functions that would
 * stamp an entry, so that a test can also set up broken or old ones. Ids count from 1 in each
 * test's own database, which is how the expectations tell which entry survived.
 */
import { beforeEach, expect, test } from 'vitest'
import { createHandClock } from '../../platform/memory/clock.ts'
import { nodeSqlite } from '../../platform/node/sqlite.ts'
import type { NewRowOf } from '../model/defineTable.ts'
import { syncChangeLogs } from '../model/tables/syncChangeLogs.ts'
import { createDb, type Db } from './db.ts'
import { dropOutboxTexts } from './dropOutboxTexts.ts'
import { migrateLocalDatabase } from './migrateLocalDatabase.ts'
import { unsyncedChangeLogs } from './outbox.ts'
import { tidyOutbox } from './tidyOutbox.ts'
import { insertRow } from './writeRows.ts'

type Entry = Partial<NewRowOf<typeof syncChangeLogs>>

let db: Db
/**
 * Nothing here advances this clock. While its steady time stands still, `inTurns` never pauses, so
 * no test waits for a timer.
 */
const clock = createHandClock()

beforeEach(() => {
  const connection = nodeSqlite.open(':memory:')
  migrateLocalDatabase(connection, { logEvent: () => {} })
  db = createDb(connection, (error) => expect.fail(String(error)))
  return () => connection.close()
})

/**
 * Each entry gets its index as its time, so entries of one call lie at different moments unless a
 * test sets `changedAt` itself.
 */
function record(...entries: Entry[]): void {
  for (const [index, entry] of entries.entries())
    insertRow(db, syncChangeLogs, {
      targetTable: 'songs',
      recordId: 's',
      operation: 'update',
      payload: '{}',
      changedAt: index,
      ...entry,
    })
}

/**
 * Takes the column names separated by spaces: "title artist" becomes `["title","artist"]`.
 */
const edit = (fields: string, more: Entry = {}): Entry => ({
  changedFields: JSON.stringify(fields.split(' ')),
  ...more,
})

/** What is left to send: "entry operation fields". */
async function tidied(): Promise<string[]> {
  await tidyOutbox({ db, clock })
  const left = unsyncedChangeLogs(db).map(
    ({ id, operation, changedFields }) => `${id} ${operation} ${changedFields}`,
  )
  // A second run must find nothing more to merge, or entries would go on changing with every call.
  await tidyOutbox({ db, clock })
  expect(unsyncedChangeLogs(db)).toHaveLength(left.length)
  return left
}

// The last entry of a merge carries the others, so three edits of the title leave number 3. With
// title, title, artist, number 1 goes into 2, while 3 stays by itself because it has another field
// and another time. With both times at 7, two fields do share one entry. A "null" in the expected
// text stands for an entry without changed fields.
test.each<[string, Entry[], string[]]>([
  [
    'a new song stays apart from its edits and its removal',
    [{ operation: 'insert' }, edit('title'), edit('title'), { operation: 'delete' }],
    ['1 insert null', '3 update ["title"]', '4 delete null'],
  ],
  ['edits of one field go out once', [edit('title'), edit('title'), edit('title')], ['3 update ["title"]']],
  [
    'edits of different fields keep their times',
    [edit('title'), edit('title'), edit('artist')],
    ['2 update ["title"]', '3 update ["artist"]'],
  ],
  [
    'edits of one moment become one',
    [edit('title', { changedAt: 7 }), edit('artist', { changedAt: 7 })],
    ['2 update ["artist","title"]'],
  ],
  [
    'nothing merges about many songs',
    [edit('rating', { recordId: '__bulk__' }), edit('rating', { recordId: '__bulk__' })],
    ['1 update ["rating"]', '2 update ["rating"]'],
  ],
  [
    'unreadable fields stay as they are',
    [edit('title'), { changedFields: '[' }],
    ['1 update ["title"]', '2 update ['],
  ],
  ['a table that is not synced has nothing to send', [{ targetTable: 'app_meta' }], []],
])('%s', async (_, entries, left) => {
  record(...entries)
  expect(await tidied()).toEqual(left)
})

test('what is merged keeps the worst failure, the text that the first edit started from, and what was sent', async () => {
  const text = (bases: string | string[], more: Entry) =>
    edit('chordpro_text', { payload: JSON.stringify({ __text_base: bases }), ...more })
  // The higher count of attempts wins and brings its own error: 2 with "offline", though the later
  // entry says "busy". Of the bases A, B and C only the first and the last remain.
  record(
    text('A', { attempts: 2, lastError: 'offline' }),
    text(['B', 'C'], { attempts: 1, lastError: 'busy' }),
  )
  await tidyOutbox({ db, clock })
  expect(unsyncedChangeLogs(db)).toMatchObject([
    { id: 2, payload: '{"__text_base":["A","C"]}', attempts: 2, lastError: 'offline' },
  ])
})

test('entries of earlier versions lose their second copy of a text, unless it is the only one', async () => {
  // Written directly, as `insertSongRow` would add an entry of its own to the outbox.
  db.write({ songs: ['s'] }, "INSERT INTO songs (id, title, chordpro_text) VALUES ('s', 'Song', 'La')")
  const payload = JSON.stringify({ title: 'Song', chordpro_text: 'La', __text_base: 'Lo' })
  // The first entry has its text in the row of song "s" and may lose it, but keeps its base. No
  // row exists for "gone", so its payload holds the only copy. The third mentions the column but
  // cannot be parsed, and must come through unchanged.
  record({ payload }, { payload, recordId: 'gone' }, { payload: 'no JSON "chordpro_text":' })
  await dropOutboxTexts({ db, clock: createHandClock() })
  expect(unsyncedChangeLogs(db).map((entry) => entry.payload)).toEqual([
    '{"title":"Song","__text_base":"Lo"}',
    payload,
    'no JSON "chordpro_text":',
  ])
})
