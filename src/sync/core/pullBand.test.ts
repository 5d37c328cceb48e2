/*
 * Checks how a device catches up on the older rows of a band, against a server held in maps. A
 * pull asks for revisions above a stored cursor, so rows that were hidden when the cursor passed
 * them do not come that way. The test builds this gap first, then opens the band, and goes on with
 * the same device to a second fetch.
 */
import { afterEach, expect, test } from 'vitest'
import { openSyncDevice, testCycle } from '../../../tests/fixtures/openSyncDevice.ts'
import { plainKeyring } from '../../../tests/syncSimulation/plainKeyring.ts'
import { createServerInMaps } from '../../../tests/syncSimulation/serverInMaps.ts'
import { insertSyncedRow, updateSyncedRow } from '../../db/core/syncedRows.ts'
import { setlists } from '../../db/model/tables/setlists.ts'
import { runSyncCycle } from './runSyncCycle.ts'
import type { SyncServer } from './syncServer.ts'

const opened: { close(): void }[] = []
afterEach(() => {
  for (const device of opened.splice(0)) device.close()
})

test('who joined a band elsewhere gets its setlists, though they are older than all that she has read', async () => {
  const { server } = createServerInMaps(() => Date.now(), 'ann')
  const insert = (table: 'bands' | 'setlists' | 'band_account_memberships', row: Record<string, string>) =>
    server.insertRows(table, [{ updated_at: new Date(0).toISOString(), ...row }], 0)
  await insert('bands', { id: 'trio', name: 'Trio' })
  await insert('setlists', { id: 'evening', title: 'Evening', band_id: 'trio' })
  await insert('setlists', { id: 'gala', title: 'Gala', band_id: 'trio' })

  const device = openSyncDevice()
  opened.push(device)
  const { db, needs, outbox } = device
  let isMember = false
  /** Shows a band to its members only. */
  const guarded: SyncServer = {
    ...server,
    readNews: async (read) => {
      const news = await server.readNews(read)
      // The pattern matches bands, band_account_memberships and setlists, so before she joins even
      // the setlist without a band is hidden.
      const isShown = ({ table }: { readonly table: string }) => isMember || !/band|setlist/.test(table)
      return { ...news, tables: news.tables.filter(isShown) }
    },
  }
  const sync = () => runSyncCycle(needs, { ...testCycle(guarded), keyring: plainKeyring })
  const titles = () =>
    db.all<{ title: string }>('SELECT title FROM setlists ORDER BY title').map(({ title }) => title)
  // Inserted last, so its revision lies above those of both band setlists. It becomes the cursor
  // for bands and setlists, as if the device had read past them.
  await insert('setlists', { id: 'own', title: 'My own' })
  const { tables } = await server.readNews({ setlists: 0 })
  const read = tables[0]!.rows.at(-1)!.sync_rev
  for (const table of ['bands', 'setlists'])
    db.write(
      { app_meta: 'any' },
      'INSERT INTO app_meta (key, value) VALUES (?, ?)',
      `cursor_rev:user:ann:${table}`,
      String(read),
    )
  await sync()
  expect(titles()).toEqual([])

  isMember = true
  // No cursor was stored for the memberships, so this row arrives as news. Evening and Gala lie
  // below the setlist cursor and need the fetch of the whole band.
  await insert('band_account_memberships', {
    id: 'ann in trio',
    band_id: 'trio',
    user_id: 'ann',
    role: 'member',
    status: 'active',
  })
  await sync()
  expect(titles()).toEqual(['Evening', 'Gala'])

  // A later look leaves alone what waits, and drops what the server has no more.
  insertSyncedRow(needs, setlists, { id: 'new', title: 'New', bandId: 'trio' })
  updateSyncedRow(needs, setlists, 'gala', { title: 'Gala, renamed' })
  await server.purgeRow('setlists', 'evening', Number.POSITIVE_INFINITY)
  // Without this mark the trio counts as unread, so the fetch goes through its rows again.
  db.write({ app_meta: 'any' }, "DELETE FROM app_meta WHERE key = 'bands_read:user:ann'")
  const { fetchNewBands } = await import('./pullBand.ts')
  await fetchNewBands(needs, { ...testCycle(server), keyring: plainKeyring })
  // Evening is gone from the server and has nothing waiting here, so it is dropped. New is not
  // there either, but its insert still waits, and Gala keeps the title whose update has not gone
  // out.
  expect(titles()).toEqual(['Gala, renamed', 'New'])
  expect(outbox()).toEqual(['insert setlists new', 'update setlists gala'])
})
