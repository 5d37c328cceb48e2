/*
 * Two devices share one server held in maps, and each sync runs a whole cycle with the keyring it
 * is handed. The server's rows are then tried against both keys, which shows who has closed what.
 * The order of the syncs is the scenario: each step relies on what the device has read by then.
 */
import { afterEach, expect, test } from 'vitest'
import { openSyncDevice, testCycle } from '../../../tests/fixtures/openSyncDevice.ts'
import { createServerInMaps } from '../../../tests/syncSimulation/serverInMaps.ts'
import { createE2eeKeyring, type E2eeKeyring } from '../../account/core/e2eeKeyring.ts'
import { insertSongRow } from '../../db/core/songRows.ts'
import { nodeRandom } from '../../platform/node/random.ts'
import { runSyncCycle } from './runSyncCycle.ts'

const opened: { close(): void }[] = []
// Emptying the list while closing keeps a device from being closed twice.
afterEach(() => {
  for (const device of opened.splice(0)) device.close()
})

const newKeyring = () => createE2eeKeyring(nodeRandom.bytes(32), { random: nodeRandom })

test('after a new key each device closes anew what it has read, and nobody touches what was never read', async () => {
  const { server, rows } = createServerInMaps(() => Date.now(), 'ann')
  const newDevice = () => {
    const device = openSyncDevice()
    opened.push(device)
    return {
      write: (id: string) => insertSongRow(device.needs, { id, title: `Song ${id}`, chordproText: id }),
      sync: (keyring: E2eeKeyring) => runSyncCycle(device.needs, { ...testCycle(server), keyring }),
      songs: () => device.db.all<{ id: string }>('SELECT id FROM songs ORDER BY id').map(({ id }) => id),
    }
  }
  const [oldKey, newKey] = [newKeyring(), newKeyring()]
  // Looks at the rows on the server, not on a device: a song counts when its title opens with this
  // keyring.
  const readableWith = async (keyring: E2eeKeyring) => {
    const opens = await Promise.all(
      rows('songs').map(async ({ id, title }) =>
        (await keyring.decryptColumnValue(String(title))) ? [id] : [],
      ),
    )
    return opens.flat().sort()
  }
  const [phone, tablet] = [newDevice(), newDevice()]
  phone.write('a')
  await phone.sync(oldKey)
  tablet.write('b')
  await tablet.sync(oldKey)
  expect(await readableWith(oldKey)).toEqual(['a', 'b'])

  // The phone has never read the song of the tablet.
  await phone.sync(newKey)
  // Song b keeps its old closing, because the phone had synced before the tablet sent it.
  expect([await readableWith(newKey), await readableWith(oldKey)]).toEqual([['a'], ['b']])
  await tablet.sync(newKey)
  expect(await readableWith(newKey)).toEqual(['a', 'b'])
  // Only now can the phone open b, so this cycle must bring it.
  await phone.sync(newKey)
  expect([phone.songs(), tablet.songs()]).toEqual([
    ['a', 'b'],
    ['a', 'b'],
  ])
})
