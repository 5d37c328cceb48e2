/*
 * Runs pushChanges from a test device to a server kept in maps, signed in as 'ann'. A test writes
 * rows or change log entries, pushes, and compares three places: what the server holds, what is
 * still in the outbox, and what went to the dead letters. Refusals and failures are made by
 * replacing single methods of the server.
 */
import { afterEach, expect, test } from 'vitest'
import { openSyncDevice, testCycle } from '../../../tests/fixtures/openSyncDevice.ts'
import { plainKeyring } from '../../../tests/syncSimulation/plainKeyring.ts'
import { createServerInMaps } from '../../../tests/syncSimulation/serverInMaps.ts'
import { insertSongRow, updateSongRow } from '../../db/core/songRows.ts'
import { recordChangeLogEntry } from '../../db/core/writeRowWithChangeLog.ts'
import { pushChanges } from './pushChanges.ts'
import type { SyncNeeds } from './syncCycle.ts'
import { type SyncServer, SyncServerError } from './syncServer.ts'

const opened: { close(): void }[] = []
afterEach(() => {
  for (const device of opened.splice(0)) device.close()
})

/**
 * `changed` replaces methods only in the server that the push sees. The `server` handed back is
 * the plain one, so a test can act on it as another device would.
 */
function openDevice(changed: Partial<SyncServer> = {}) {
  const device = openSyncDevice()
  opened.push(device)
  const { server, rows } = createServerInMaps(() => Date.now(), 'ann')
  // What is given here replaces needs for this one push; the next has the device's own again.
  const push = (needs: Partial<SyncNeeds> = {}) =>
    pushChanges(
      { ...device.needs, ...needs },
      testCycle({ ...server, ...changed }, { keyring: plainKeyring }),
    )
  return { ...device, server, push, rows, sent: (table: string) => rows(table).map(({ id }) => id) }
}

const givenUp = 'SELECT record_id, attempts, reason FROM sync_dead_letter'

test('a change that the server refuses is tried eight times, and kept with the codes alone', async () => {
  // Only changeRows refuses, so the insert goes through with the first push and the edit alone
  // collects attempts.
  const refusal = { outcome: 'refused', code: '23514', constraint: 'songs_capo_check' } as const
  const { needs, db, push, outbox } = openDevice({
    changeRows: async (_, changes) => changes.map(({ id }) => ({ id, ...refusal })),
  })
  insertSongRow(needs, { id: 'a', title: 'Song' })
  updateSongRow(needs, 'a', { capo: 99 })
  // Seven pushes bring the entry to seven attempts, and it stays. The eighth reaches the limit and
  // moves it to the dead letters, so a ninth has nothing to complain of.
  for (let attempt = 1; attempt < 8; attempt++) expect((await push()).problems).toHaveLength(1)
  expect(outbox()).toEqual(['update songs a'])
  await push()
  expect(outbox()).toEqual([])
  expect(db.all(givenUp)).toEqual([{ record_id: 'a', attempts: 8, reason: 'refused 23514 songs_capo_check' }])
  expect((await push()).problems).toEqual([])
})

test('a server that has no time says nothing about what was sent', async () => {
  const { needs, db, push, outbox } = openDevice({
    insertRows: () => Promise.reject(new SyncServerError('busy', '503')),
  })
  insertSongRow(needs, { id: 'a', title: 'Song' })
  // Nine pushes are one more than a refused entry survives. An error that is thrown ends the push
  // and must not count as an attempt.
  for (let attempt = 1; attempt < 10; attempt++) await expect(push()).rejects.toThrow('busy')
  expect(outbox()).toEqual(['insert songs a'])
  expect(db.all(givenUp)).toEqual([])
})

test('what another account has left on this device is not sent, and neither is what cannot be read', async () => {
  const { needs, db, push, sent } = openDevice()
  insertSongRow(needs, { id: 'of Ben', title: 'Song', ownerId: 'ben' })
  insertSongRow(needs, {
    id: 'closed',
    title: 'q83vEjRWeJq83vEjRWeJq83vEjRWeJq83vEjRWeJqw==',
  })
  insertSongRow(needs, { id: 'own', title: 'Song' })
  await push()
  expect(sent('songs')).toEqual(['own'])
  // The song of another account is parked at once. The unreadable one is not among the dead
  // letters after this single push, and the server has not got it either.
  expect(db.all<{ record_id: string }>(givenUp).map(({ record_id }) => record_id)).toEqual(['of Ben'])
})

test('a text that meets another one waits where no copy of it can be kept', async () => {
  const { needs, push, server, rows, outbox } = openDevice()
  insertSongRow(needs, { id: 'a', title: 'Song', chordproText: 'La' })
  await push()
  const theirs = { chordpro_text: await plainKeyring.encryptColumnValue('La theirs') }
  await server.changeRows('songs', [{ id: 'a', fields: theirs, changedAt: Date.now() }])
  updateSongRow(needs, 'a', { chordproText: 'La mine' })
  // The failing copy must not make the push itself fail. The edit stays in the outbox and their
  // text on the server, so neither is lost.
  await push({
    keepConflictCopy: () => {
      throw new Error('The disk is full')
    },
  })
  expect(outbox()).toEqual(['update songs a'])
  expect(rows('songs')).toMatchObject([theirs])
})

test('the sheet of a purged song goes from the own folder, whatever the song says of it', async () => {
  const removed: string[] = []
  const { needs, push, outbox } = openDevice({
    removeFile: async (bucket, path) => void removed.push([bucket, ...path].join('/')),
  })
  // The payload names the folder of 'ben' and the song 'b'. The path removed has to be made from
  // the signed-in account and the id of the entry instead: 'ann/a'.
  const payload = { id: 'a', attachment_bucket: 'song-attachments', attachment_object: 'ben/b/original.bin' }
  recordChangeLogEntry(needs, { table: 'songs', recordId: 'a', operation: 'hard_delete', payload })
  await push()
  expect(removed).toEqual(['song-attachments/ann/a/original.bin'])
  expect(outbox()).toEqual([])
})

test('a song goes before its tags, also when the server has lost it', async () => {
  const { needs, db, push, sent, server, outbox } = openDevice()
  // Writes the row and its entry separately, since plain SQL leaves none in the change log.
  const write = (table: 'tags' | 'song_tags', id: string, columns: string, values: string) => {
    db.write({ [table]: [id] }, `INSERT INTO ${table} (id, ${columns}) VALUES ('${id}', ${values})`)
    recordChangeLogEntry(needs, { table, recordId: id, operation: 'insert', payload: { id } })
  }
  insertSongRow(needs, { id: 'a', title: 'Song' })
  write('tags', 't', 'name', "'Tag'")
  await push()
  expect(await server.purgeRow('songs', 'a', 100)).toBe(true)
  db.write({}, "INSERT INTO app_meta (key, value) VALUES ('cursor_rev:user:ann:sync_purges', '100')")
  write('song_tags', 'a t', 'song_id, tag_id', "'a', 't'")
  // No song 'lost' exists here or on the server, so this tag can never be sent; the push removes
  // its row.
  write('song_tags', 'lost t', 'song_id, tag_id', "'lost', 't'")
  await push()
  // Nothing of the song itself was waiting: it goes again because 'a t' refers to it.
  expect([sent('songs'), sent('song_tags')]).toEqual([['a'], ['a t']])
  expect(db.all('SELECT id FROM song_tags')).toEqual([{ id: 'a t' }])

  await server.purgeRow('songs', 'a', 100)
  // This time an edit meets a song that the server has lost. The song must be there again
  // afterwards, and the edit settled.
  updateSongRow(needs, 'a', { chordproText: 'La' })
  await push()
  expect([sent('songs'), outbox()]).toEqual([['a'], []])
})
