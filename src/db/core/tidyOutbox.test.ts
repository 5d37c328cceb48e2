import { beforeEach, expect, test } from 'vitest'
import { createHandClock } from '../../platform/memory/clock.ts'
import { nodeSqlite } from '../../platform/node/sqlite.ts'
import type { NewRowOf } from '../model/defineTable.ts'
import { syncChangeLogs } from '../model/tables/syncChangeLogs.ts'
import { createDb, type Db } from './db.ts'
import { dropOutboxTexts } from './dropOutboxTexts.ts'
import { migrateLocalDatabase } from './migrateLocalDatabase.ts'
import { unsyncedChangeLogs } from './outbox.ts'
import { rebaseTextBaseMarkers, tidyOutbox } from './tidyOutbox.ts'
import { insertRow } from './writeRows.ts'

type Entry = Partial<NewRowOf<typeof syncChangeLogs>>

let db: Db

beforeEach(() => {
  const connection = nodeSqlite.open(':memory:')
  migrateLocalDatabase(connection, { logEvent: () => {} })
  db = createDb(connection, (error) => expect.fail(String(error)))
  return () => connection.close()
})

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

const edit = (fields: string, more: Entry = {}): Entry => ({
  changedFields: JSON.stringify(fields.split(' ')),
  ...more,
})

/** What is left to send: "entry operation fields". */
function tidied(): string[] {
  tidyOutbox(db)
  const left = unsyncedChangeLogs(db).map(
    ({ id, operation, changedFields }) => `${id} ${operation} ${changedFields}`,
  )
  tidyOutbox(db)
  expect(unsyncedChangeLogs(db)).toHaveLength(left.length)
  return left
}

test.each<[string, Entry[], string[]]>([
  [
    'edits of a new song go out with it',
    [{ operation: 'insert' }, edit('title'), edit('album')],
    ['3 insert null'],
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
  ['a whole row takes in the edits before it', [edit('title'), { operation: 'upsert' }], ['2 update null']],
  [
    'nothing moves across a removal',
    [edit('title'), { operation: 'delete' }, edit('title')],
    ['1 update ["title"]', '2 delete null', '3 update ["title"]'],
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
  [
    'a song that came and went was never there',
    [{ operation: 'insert' }, edit('title'), { operation: 'delete' }],
    [],
  ],
  [
    'a song that was brought back is sent',
    [
      { operation: 'insert' },
      { operation: 'delete' },
      edit('deleted_at', { payload: '{"deleted_at":null}' }),
    ],
    ['1 insert null', '2 delete null', '3 update ["deleted_at"]'],
  ],
  [
    'a setlist takes its order along',
    [
      { targetTable: 'setlists', operation: 'insert' },
      { targetTable: 'setlist_songs', operation: 'reorder' },
      { targetTable: 'setlists', payload: '{"deleted_at":"2026-01-01T00:00:00Z"}' },
    ],
    [],
  ],
  [
    'a removed layout leaves its setlist',
    [
      { targetTable: 'setlists', operation: 'insert' },
      { targetTable: 'setlist_print_layouts', operation: 'insert' },
      { targetTable: 'setlist_print_layouts', operation: 'delete' },
    ],
    ['1 insert null'],
  ],
])('%s', (_, entries, left) => {
  record(...entries)
  expect(tidied()).toEqual(left)
})

test('what is merged keeps the worst failure and the text that the first edit started from', () => {
  const text = (base: string, more: Entry) =>
    edit('chordpro_text', { payload: `{"__text_base":"${base}"}`, ...more })
  record(text('A', { attempts: 2, lastError: 'offline' }), text('B', { attempts: 1, lastError: 'busy' }))
  tidyOutbox(db)
  expect(unsyncedChangeLogs(db)).toMatchObject([
    { id: 2, payload: '{"__text_base":"A"}', attempts: 2, lastError: 'offline' },
  ])

  record(text('A', {}), edit('title'), text('A', { recordId: 'other' }))
  rebaseTextBaseMarkers(db, 's', 'C', 2)
  expect(
    unsyncedChangeLogs(db)
      .map(({ id, payload }) => `${id} ${payload}`)
      .sort(),
  ).toEqual(['2 {"__text_base":"A"}', '3 {"__text_base":"C"}', '4 {}', '5 {"__text_base":"A"}'])
})

test('entries of earlier versions lose their second copy of a text, unless it is the only one', async () => {
  db.write({ songs: ['s'] }, "INSERT INTO songs (id, title, chordpro_text) VALUES ('s', 'Song', 'La')")
  const payload = JSON.stringify({ title: 'Song', chordpro_text: 'La', __text_base: 'Lo' })
  record({ payload }, { payload, recordId: 'gone' }, { payload: 'no JSON "chordpro_text":' })
  await dropOutboxTexts({ db, clock: createHandClock() })
  expect(unsyncedChangeLogs(db).map((entry) => entry.payload)).toEqual([
    '{"title":"Song","__text_base":"Lo"}',
    payload,
    'no JSON "chordpro_text":',
  ])
})
