/*
 * Writes songs and setlists through the functions for synced rows, then reads back both the row
 * and its entry in the outbox, since the two must agree. Each test gets a fresh, migrated database
 * in memory, a clock that moves only when told and numbered uuids, so that ids, times and mutation
 * ids can be stated exactly. Entry ids count up from 1 within a test, so a write added in the
 * middle shifts the numbers and counts expected after it.
 */
import { beforeEach, expect, test } from 'vitest'
import { createHandClock } from '../../platform/memory/clock.ts'
import { nodeSqlite } from '../../platform/node/sqlite.ts'
import { setlists } from '../model/tables/setlists.ts'
import { songs } from '../model/tables/songs.ts'
import { syncChangeLogs } from '../model/tables/syncChangeLogs.ts'
import { createDb, type Db } from './db.ts'
import { migrateLocalDatabase } from './migrateLocalDatabase.ts'
import {
  countUnsyncedInRanges,
  deleteUnsyncedInRanges,
  forgetChangesOf,
  moveToDeadLetter,
  unsyncedChangeLogs,
} from './outbox.ts'
import { updateOutboxOwnersLedger } from './outboxOwners.ts'
import { readRow } from './readRows.ts'
import { insertSongRow, selectSongById, selectSongByIdAnyState, updateSongRow } from './songRows.ts'
import { deleteSyncedRow, insertSyncedRow, updateSyncedRow } from './syncedRows.ts'
import type { SyncedWriteNeeds } from './writeRowWithChangeLog.ts'

/**
 * In seconds, as the time columns hold it; the clock takes milliseconds.
 */
const start = Date.UTC(2026, 0, 1) / 1000
let db: Db
let needs: SyncedWriteNeeds & { clock: ReturnType<typeof createHandClock> }

beforeEach(() => {
  const connection = nodeSqlite.open(':memory:')
  migrateLocalDatabase(connection, { logEvent: () => {} })
  db = createDb(connection, (error) => expect.fail(String(error)))
  let drawn = 0
  // The 999 milliseconds show that times are rounded down: the first write is stamped with
  // `start`, and one made 5000 ms later with `start + 5`.
  needs = { db, clock: createHandClock(start * 1000 + 999), random: { uuid: () => `uuid-${++drawn}` } }
  // Vitest runs the returned function after each test.
  return () => connection.close()
})

/** The newest entry of the outbox, with its JSON read. */
function newestEntry() {
  // Fails on an empty outbox, so call it only after a write. An insert or a delete has no changed
  // fields, and that null is passed on unparsed.
  const { payload, changedFields, ...entry } = readRow(db, syncChangeLogs, 'ORDER BY id DESC')!
  return { ...entry, payload: JSON.parse(payload), changedFields: changedFields && JSON.parse(changedFields) }
}

test('a new text of a song takes along the text that it replaces', () => {
  insertSongRow(needs, { id: 's', title: 'Song' })
  // The capo of 0 is added to the payload alone; the row keeps null, as the check after the first
  // update shows.
  expect(newestEntry()).toMatchObject({
    id: 1,
    targetTable: 'songs',
    recordId: 's',
    operation: 'insert',
    changedFields: null,
    mutationId: 'uuid-1',
    changedAt: start,
    syncedAt: null,
    attempts: 0,
    origin: 'user',
    payload: { id: 's', title: 'Song', capo: 0 },
  })

  needs.clock.advance(5000)
  expect(updateSongRow(needs, 's', { chordproText: '[C]One' })).toBe(true)
  const song = {
    updatedAt: start + 5,
    contentModifiedAt: start + 5,
    syncStatus: 'pending',
    chordproText: '[C]One',
  }
  expect(selectSongById(db, 's')).toMatchObject({ ...song, createdAt: start, capo: null })
  // The base is null but present, because the song had no text before. A missing base would mean
  // that the text was not changed at all.
  expect(newestEntry()).toMatchObject({
    changedFields: ['chordpro_text', 'content_modified_at'],
    payload: {
      id: 's',
      capo: 0,
      __text_base: null,
      sync_status: 'pending',
      content_modified_at: '2026-01-01T00:00:05.000Z',
    },
  })
  // The row has it.
  expect(newestEntry().payload).not.toHaveProperty('chordpro_text')

  needs.clock.advance(5000)
  // Without touch neither time is written, so the row still has `start + 5` although the clock is
  // at `start + 10`. The base is now the text of the update before.
  updateSongRow(needs, 's', { chordproText: '[C]Two', capo: 2 }, { touch: false, origin: 'system' })
  expect(selectSongById(db, 's')).toMatchObject({ ...song, chordproText: '[C]Two', capo: 2 })
  expect(newestEntry()).toMatchObject({
    changedFields: ['capo', 'chordpro_text'],
    origin: 'system',
    payload: { id: 's', capo: 2, __text_base: '[C]One', sync_status: 'pending' },
  })
  // Three ways to write nothing: no such row, only the pending mark left to write, and no changes.
  // None of them may leave an entry, so the count stays at one insert and two updates.
  expect(updateSongRow(needs, 'other', { title: 'None' })).toBe(false)
  expect(updateSongRow(needs, 's', {}, { touch: false })).toBe(false)
  expect(updateSyncedRow(needs, songs, 's', {})).toBe(false)
  expect(countUnsyncedInRanges(db)).toBe(3)
})

test('a deleted row stays and is recorded; a write that fails leaves neither row nor entry', () => {
  insertSyncedRow(needs, setlists, { id: 'l', title: 'Friday', eventDate: start })
  // Compared in full: the stamps and the pending mark go into the row, not into this payload.
  // Times are sent as ISO text.
  expect(newestEntry().payload).toEqual({ id: 'l', title: 'Friday', event_date: '2026-01-01T00:00:00.000Z' })
  updateSyncedRow(needs, setlists, 'l', { title: 'Saturday', eventDate: null })
  expect(newestEntry()).toMatchObject({
    changedFields: ['event_date', 'title'],
    payload: { id: 'l', title: 'Saturday', event_date: null },
  })
  needs.clock.advance(1000)
  deleteSyncedRow(needs, setlists, 'l')
  expect(newestEntry()).toMatchObject({ operation: 'delete', payload: { id: 'l' }, changedFields: null })
  expect(readRow(db, setlists, 'WHERE id = ?', 'l')).toMatchObject({
    title: 'Saturday',
    eventDate: null,
    deletedAt: start + 1,
    updatedAt: start + 1,
    syncStatus: 'pending',
  })

  // The uuid is drawn for the entry, after the row was updated. The error therefore comes when
  // "Sunday" is already written, and only the transaction around both takes it back.
  const random = {
    uuid: () => {
      throw new Error('no entry')
    },
  }
  expect(() => updateSyncedRow({ ...needs, random }, setlists, 'l', { title: 'Sunday' })).toThrow('no entry')
  expect(readRow(db, setlists, 'WHERE id = ?', 'l')!.title).toBe('Saturday')
  expect(countUnsyncedInRanges(db)).toBe(3)
})

test('a song in the trash is found only on request', () => {
  insertSongRow(needs, { id: 's', title: 'Song', deletedAt: start })
  expect(selectSongById(db, 's')).toBeUndefined()
  expect(selectSongByIdAnyState(db, 's')?.title).toBe('Song')
})

test('entries can be counted and given up by the account that wrote them', () => {
  const write = (...ids: string[]) => {
    for (const id of ids) insertSongRow(needs, { id, title: id })
  }
  expect(updateOutboxOwnersLedger(db, 'A')).toEqual([{ from: 0, account: 'A' }])
  write('1', '2', '3')
  expect(updateOutboxOwnersLedger(db, 'B')).toEqual([
    { from: 0, account: 'A' },
    { from: 4, account: 'B' },
  ])
  write('4', '5')
  // A range includes its start but not its end: 0 to 4 holds the entries 1, 2 and 3. An empty list
  // of ranges counts nothing, while leaving the list out counts everything.
  expect(countUnsyncedInRanges(db, [{ from: 0, to: 4 }])).toBe(3)
  expect(countUnsyncedInRanges(db, [{ from: 0, to: 2 }, { from: 5 }])).toBe(2)
  expect(countUnsyncedInRanges(db, [])).toBe(0)

  moveToDeadLetter(db, 1, 'refused')
  expect(db.all('SELECT mutation_id, record_id, reason FROM sync_dead_letter')).toEqual([
    { mutation_id: 'uuid-1', record_id: '1', reason: 'refused' },
  ])
  // Forgetting reaches the dead letters as well as the outbox: song 1 waits in the one, song 2 in
  // the other.
  forgetChangesOf(db, 'songs', ['1', '2'])
  expect(db.all('SELECT id FROM sync_dead_letter')).toEqual([])
  expect(deleteUnsyncedInRanges(db, [{ from: 4 }])).toBe(2)
  expect(unsyncedChangeLogs(db).map(({ recordId }) => recordId)).toEqual(['3'])
  deleteUnsyncedInRanges(db)
  // With the outbox empty the ledger starts over with one account, from 6 on, as the numbers up to
  // 5 were given out before.
  expect(updateOutboxOwnersLedger(db, 'A')).toEqual([{ from: 6, account: 'A' }])
})
