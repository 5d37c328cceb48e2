/*
 * Takes a device that only receives through resetLocalChanges, from local edits back to the state
 * of the server. Two songs are synced first, then changed, and rows that the server has never seen
 * are added. The reset is tried without a network, where it must change nothing, then with one,
 * and then once more to show that nothing is left to do.
 */
import { signal } from '@preact/signals-core'
import { afterEach, expect, test } from 'vitest'
import { openSyncDevice, testCycle } from '../../../tests/fixtures/openSyncDevice.ts'
import { plainKeyring } from '../../../tests/syncSimulation/plainKeyring.ts'
import { createServerInMaps } from '../../../tests/syncSimulation/serverInMaps.ts'
import { insertSongRow, updateSongRow } from '../../db/core/songRows.ts'
import { insertSyncedRow } from '../../db/core/syncedRows.ts'
import { setlistSongs } from '../../db/model/tables/setlistSongs.ts'
import { setlists } from '../../db/model/tables/setlists.ts'
import { tags } from '../../db/model/tables/tags.ts'
import { english } from '../../l10n/model/messages.ts'
import { keepConflictCopy } from '../../library/core/keepConflictCopy.ts'
import { resetLocalChanges } from './resetLocalChanges.ts'
import { runSyncCycle } from './runSyncCycle.ts'
import { type SyncServer, SyncServerError } from './syncServer.ts'

const opened: { close(): void }[] = []
afterEach(() => {
  for (const device of opened.splice(0)) device.close()
})

test('who only receives gets the state of the server back, and keeps the texts that she changed', async () => {
  const { server } = createServerInMaps(() => Date.now(), 'ann')
  const device = openSyncDevice()
  opened.push(device)
  const { db, outbox, notices } = device
  const needs = {
    ...device.needs,
    keepConflictCopy: (song: string, text: string) =>
      keepConflictCopy({ ...device.needs, appMessages: signal(english) }, song, text),
  }
  // The songs have to be opened to compare their texts, which takes a keyring.
  const start = (given: SyncServer) => ({ ...testCycle(given), keyring: plainKeyring })
  const songs = () =>
    db.all<{ title: string }>(
      "SELECT title || ': ' || coalesce(rating, 0) || ' ' || chordpro_text AS title FROM songs ORDER BY title",
    )
  insertSongRow(needs, { id: 'a', title: 'Amber', chordproText: 'first', rating: 3 })
  insertSongRow(needs, { id: 'b', title: 'Birch', chordproText: 'first' })
  await runSyncCycle(needs, start(server))

  updateSongRow(needs, 'a', { rating: 5 })
  updateSongRow(needs, 'b', { chordproText: 'second' })
  insertSongRow(needs, { id: 'c', title: 'Cedar', chordproText: 'new' })
  insertSyncedRow(needs, setlists, { id: 'evening', title: 'Evening' })
  // The entry holds a song that only this device has. It goes all the same, because its setlist
  // goes.
  insertSyncedRow(needs, setlistSongs, { id: 'first', setlistId: 'evening', songId: 'c', position: 0 })
  insertSyncedRow(needs, tags, { id: 'slow', name: 'Slow' })
  const before = [songs(), outbox()]
  // Reading rows is the first thing the reset asks of the server, so the failure comes before any
  // write.
  const offline = { ...server, readRows: () => Promise.reject(new SyncServerError('offline')) }
  await expect(resetLocalChanges(needs, start(offline))).rejects.toThrow('offline')
  expect([songs(), outbox()]).toEqual(before)

  // Amber and Birch go back to the server's rows, and the setlist, its entry and the tag are
  // dropped: 2 + 3 = 5. Cedar stays and does not count.
  expect(await resetLocalChanges(needs, start(server))).toBe(5)
  expect(songs().map(({ title }) => title)).toEqual([
    'Amber: 3 first',
    expect.stringMatching(/^Birch \(.* conflict copy\): 0 .*second$/s),
    'Birch: 0 first',
    'Cedar: 0 new',
  ])
  expect(
    db.all('SELECT id FROM setlists UNION ALL SELECT id FROM setlist_songs UNION ALL SELECT id FROM tags'),
  ).toEqual([])
  // Only Birch had its text changed. Amber's rating simply goes back from 5 to 3, without a copy.
  expect(notices).toMatchObject([{ kind: 'conflictCopy', songId: 'b' }])
  // Songs that only this device has wait for the day on which it sends again.
  expect(outbox()).toEqual(['insert songs c', expect.stringMatching('insert songs')])
  // What still waits are inserts of songs that the server lacks, and these are neither fetched nor
  // dropped.
  expect(await resetLocalChanges(needs, start(server))).toBe(0)
})
