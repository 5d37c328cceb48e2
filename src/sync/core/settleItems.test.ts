/*
 * Lets one account take over a song, a setlist and the entry that joins them, all left on the
 * device by another account. The device first only receives, so the takeover must stay local, and
 * then runs a full cycle against a server held in maps. What counts is read from the server's
 * rows, the local song and the file folder.
 */
import { afterEach, expect, test } from 'vitest'
import { openSyncDevice, testCycle } from '../../../tests/fixtures/openSyncDevice.ts'
import { plainKeyring } from '../../../tests/syncSimulation/plainKeyring.ts'
import { createServerInMaps } from '../../../tests/syncSimulation/serverInMaps.ts'
import { insertSongRow } from '../../db/core/songRows.ts'
import { insertSyncedRow } from '../../db/core/syncedRows.ts'
import { setlistSongs } from '../../db/model/tables/setlistSongs.ts'
import { setlists } from '../../db/model/tables/setlists.ts'
import { createMemoryFolder } from '../../platform/memory/files.ts'
import { findForeignItems } from './findLeftItems.ts'
import { resetLocalChanges } from './resetLocalChanges.ts'
import { runSyncCycle } from './runSyncCycle.ts'
import { settleItems } from './settleItems.ts'

/**
 * Emptied while it is closed, so that no device is closed a second time after a later test.
 */
const opened: { close(): void }[] = []
afterEach(() => {
  for (const device of opened.splice(0)) device.close()
})

test('what another account has left gets new ids, with all that points to them, and its sheets', async () => {
  const { server, rows } = createServerInMaps(() => Date.now(), 'ann')
  const files = { documents: createMemoryFolder(), support: createMemoryFolder() }
  const device = openSyncDevice({ files })
  opened.push(device)
  const { db, needs, outbox } = device
  const cycle = () => ({ ...testCycle(server), keyring: plainKeyring })
  // The part of the description that has to survive. The path and the remote copy are added apart
  // from it, because the first is rewritten and the second dropped.
  const sheet = {
    v: 2,
    mime: 'application/pdf',
    originalName: 'a.pdf',
    sha256: 'x',
    bytes: 3,
    previewKind: 'pdf',
  }
  const attachmentJson = JSON.stringify({
    ...sheet,
    localRelativePath: 'song_attachments/amber/original.pdf',
    remote: { bucket: 'song-attachments', object: 'ben/amber/original.bin' },
  })
  await files.support.write('song_attachments/amber/original.pdf', 'pdf')
  insertSongRow(needs, {
    id: 'amber',
    title: 'Amber',
    ownerId: 'ben',
    songContentKind: 'sheet',
    attachmentJson,
  })
  insertSyncedRow(needs, setlists, { id: 'evening', title: 'Evening', ownerId: 'ben' })
  // It names both other rows by id, so it breaks unless their new ids are carried over to it.
  const entry = { id: 'entry', setlistId: 'evening', songId: 'amber', position: 0, ownerId: 'ben' }
  insertSyncedRow(needs, setlistSongs, entry)

  const asked = (await findForeignItems(needs, 'ann'))!
  expect(asked.items.map(({ title, context }) => [title, context])).toEqual([
    ['Amber', null],
    ['Evening', null],
    ['Amber', 'Evening'],
  ])
  const answer = { userId: 'ann', asked, choice: 'send', sync: async () => null } as const
  // Nothing has reached the server yet, hence 0, although the rows already belong to the new
  // account.
  expect(await settleItems(needs, { ...answer, sends: false })).toEqual({ done: 0, failure: null })
  expect(await findForeignItems(needs, 'ann')).toBeUndefined()
  // A device that only receives has them still after its next sync, and sends them once it may.
  expect([outbox(), await resetLocalChanges(needs, cycle())]).toEqual([[], 0])
  // The outbox was empty just before, so the rows must be found without any entry there.
  await runSyncCycle(needs, cycle())

  const [song] = rows('songs')
  expect(song).toMatchObject({ id: expect.not.stringMatching('amber'), owner_id: 'ann' })
  expect(rows('setlist_songs')).toMatchObject([{ song_id: song!.id, setlist_id: rows('setlists')[0]!.id }])
  const stored = db.get<{ text: string }>('SELECT attachment_json AS text FROM songs')!
  const path = `song_attachments/${song!.id}/original.pdf`
  // A leftover "remote" would fail here: it names an object in the folder of the other account.
  expect(JSON.parse(stored.text)).toEqual({ ...sheet, localRelativePath: path })
  // The empty old folder shows that the file was moved and not copied.
  expect([await files.support.readText(path), await files.support.list('song_attachments/amber')]).toEqual([
    'pdf',
    [],
  ])
})
