/*
 * Plays out library repairs between two devices, a phone and a tablet, that share one server held
 * in memory. Each test starts from the state that openDevices builds, lets the phone make its
 * library that of the account through repairLibrary, and then looks at what the tablet is left
 * with. Interruptions come in two forms: cutAfter takes the network away from a given request on,
 * and a simulated machine ends a process after a given number of writes. The loops raise that
 * number until a run gets through untouched, so the points before it have had a run of their own.
 */
import { afterEach, expect, test } from 'vitest'
import { createMemorySafetyCopies } from '../../../tests/fixtures/memorySafetyCopies.ts'
import { openSyncDevice } from '../../../tests/fixtures/openSyncDevice.ts'
import { createMachine } from '../../../tests/syncSimulation/machine.ts'
import { plainKeyring } from '../../../tests/syncSimulation/plainKeyring.ts'
import { createServerInMaps } from '../../../tests/syncSimulation/serverInMaps.ts'
import { insertSongRow, updateSongRow } from '../../db/core/songRows.ts'
import { insertSyncedRow } from '../../db/core/syncedRows.ts'
import { takeBackUnfinishedWrite } from '../../db/core/takeBackUnfinishedWrite.ts'
import { setlistSongs } from '../../db/model/tables/setlistSongs.ts'
import { setlists } from '../../db/model/tables/setlists.ts'
import { nodeClock } from '../../platform/node/clock.ts'
import type { Platform } from '../../platform/platform.ts'
import { beginCycle } from './beginCycle.ts'
import { catchUp } from './catchUp.ts'
import { repairLibrary } from './repairLibrary.ts'
import { runSyncCycle } from './runSyncCycle.ts'
import type { CareNeeds, SyncCycle } from './syncCycle.ts'
import { type SyncServer, SyncServerError } from './syncServer.ts'

/**
 * Shared by the tests of this file. The splice empties the list while handing its devices over, so
 * none is closed again after the next test.
 */
const opened: { close(): void }[] = []
afterEach(() => {
  for (const device of opened.splice(0)) device.close()
})

/**
 * With 'request' the server never sees the call. With 'answer' it has done the work and only the
 * caller believes that it failed.
 */
type Loss = 'request' | 'answer'

/** From the given request on there is no network. The last one may have done its work. */
function cutAfter(server: SyncServer, requests: number, loss: Loss) {
  // One counter serves all the wrapped methods. With requests = 3 and loss = 'answer', calls 1 and
  // 2 pass, call 3 does its work and then throws, and call 4 throws without reaching the server.
  let count = 0
  const cut =
    (call: (...given: unknown[]) => Promise<unknown>) =>
    async (...given: unknown[]): Promise<unknown> => {
      if (++count < requests) return call(...given)
      if (count === requests && loss === 'answer') await call(...given)
      throw new SyncServerError('offline')
    }
  const cutServer = Object.fromEntries(
    Object.entries(server).map(([name, call]) => [name, cut(call as never)]),
  ) as unknown as SyncServer
  // Stays false only if the work needed fewer requests than the limit. That is how the loop below
  // learns that it has tried enough.
  return { server: cutServer, wasCut: () => count >= requests }
}

function openDevice(shared: SyncServer, machine: Partial<Platform> = {}) {
  const device = openSyncDevice(machine)
  const { safetyCopies, kept } = createMemorySafetyCopies(device.db)
  const needs: CareNeeds = { ...device.needs, safetyCopies }
  opened.push(device)
  // The server is a parameter so that the same device can run once against a cut or busy server
  // and then against the plain one.
  const startOn = (server: SyncServer) => ({
    userId: 'ann',
    server,
    signal: new AbortController().signal,
    keyring: plainKeyring,
    report: () => {},
  })
  const songs = () =>
    Object.fromEntries(
      device.db
        .all<{ id: string; text: string }>(
          'SELECT id, chordpro_text AS text FROM songs WHERE deleted_at IS NULL ORDER BY id',
        )
        .map(({ id, text }) => [id, text]),
    )
  return {
    ...device,
    kept,
    songs,
    // The look ignores deleted_at, so a song that is marked as deleted is updated and not inserted
    // a second time.
    write: (id: string, text: string) =>
      device.db.get('SELECT 1 FROM songs WHERE id = ?', id)
        ? void updateSongRow(needs, id, { chordproText: text })
        : insertSongRow(needs, { id, title: id, chordproText: text }),
    sync: (server = shared) => runSyncCycle(needs, startOn(server)),
    /** Until nothing is left to send. */
    settle: async () => {
      // A fixed number of rounds, whatever the outbox holds. Tests that need it empty check that
      // themselves.
      for (let round = 0; round < 4; round++) await runSyncCycle(needs, startOn(shared))
    },
    // Each call begins a new cycle, so the work sees the generation that the server has now.
    // Requests made by beginCycle go through the given server too and count towards a cut.
    take: async <Result>(work: (needs: CareNeeds, cycle: SyncCycle) => Promise<Result>, server = shared) =>
      work(needs, await beginCycle(needs, startOn(server))),
    needs,
  }
}

/** A phone and a tablet share songs. The tablet's last changes have not been sent. */
async function openDevices(machine?: Partial<Platform>) {
  const { server, rows } = createServerInMaps(() => Date.now(), 'ann', 2)
  const [phone, tablet] = [openDevice(server), openDevice(server, machine)]
  for (const name of ['amber', 'birch', 'cedar']) phone.write(name, `${name} first`)
  insertSyncedRow(phone.needs, setlists, { id: 'evening', title: 'Evening' })
  insertSyncedRow(phone.needs, setlistSongs, {
    id: 'entry',
    setlistId: 'evening',
    songId: 'amber',
    position: 0,
  })
  // The phone has to send first. Only then does the tablet have birch and cedar, and its writes
  // below change these songs instead of inserting new ones.
  await phone.sync()
  await tablet.sync()
  tablet.write('damson', 'of the tablet')
  tablet.write('birch', 'birch of the tablet')
  await tablet.sync()
  // The phone never heard of it, and one song is gone from the server without a marker.
  phone.write('elder', 'of the phone')
  // Stays unsent on purpose: one test looks for this text in the tablet's safety copy, another
  // lets the tablet send it in the middle of the repair.
  tablet.write('cedar', 'cedar never sent')
  const songsOnServer = () =>
    rows('songs')
      .map(({ id }) => id)
      .sort()
  return { server, phone, tablet, songsOnServer }
}

/**
 * What both devices must end up with after the phone's repair: birch without the tablet's text,
 * and no damson.
 */
const ofPhone = { amber: 'amber first', birch: 'birch first', cedar: 'cedar first', elder: 'of the phone' }

test('a repair and the catching up can be cut off anywhere: each device has its old library or the new one', async () => {
  let [repairCuts, catchUpCuts] = [0, 0]
  for (const loss of ['request', 'answer'] as const)
    for (let requests = 1, isCut = true; isCut; requests++) {
      const { server, phone, tablet, songsOnServer } = await openDevices()
      const before = songsOnServer()
      const cut = cutAfter(server, requests, loss)
      const question = { generation: 1 }
      const outcome = await phone
        .take((needs, cycle) => repairLibrary(needs, cycle, question), cut.server)
        .catch((error: Error) => error)
      // The round in which nothing was cut is the last one, but it still runs through the checks
      // below.
      isCut = cut.wasCut()
      // Nothing goes from the server before all of the phone's songs are there.
      if (isCut) repairCuts++
      if (isCut && outcome instanceof Error && (await server.readNews({})).generation === 1)
        expect(songsOnServer()).toEqual(expect.arrayContaining(before))
      expect(phone.songs()).toEqual(ofPhone)

      // After a lost answer the generation may have been raised although the phone saw an error.
      // Only while it still is 1 does the repair have to be asked for again.
      if ((await server.readNews({})).generation === 1)
        expect(await phone.take((needs, cycle) => repairLibrary(needs, cycle, question))).toMatchObject({
          failure: null,
        })
      await phone.settle()
      expect(phone.songs()).toEqual(ofPhone)
      expect(songsOnServer()).toEqual(Object.keys(ofPhone))
      // Only the server had damson, so the repair deletes it there and the copy is where it
      // survives. The last copy counts, since a second attempt can keep another one.
      expect(phone.kept.at(-1)?.songs.get('damson')).toBe('of the tablet')
      expect(phone.outbox()).toEqual([])

      expect(await tablet.sync()).toMatchObject({ failure: 'repaired' })
      const old = tablet.songs()
      const away = cutAfter(server, requests, loss)
      const caught = await tablet.take(catchUp, away.server).catch((error: Error) => error)
      if (away.wasCut()) {
        catchUpCuts++
        // All or nothing: after an error the tablet still has its old songs, and without one it
        // has the phone's, even if a request was cut on the way.
        expect(tablet.songs()).toEqual(caught instanceof Error ? old : ofPhone)
      }
      if (caught instanceof Error)
        expect(await tablet.take(catchUp)).toEqual({ failure: null, safetyCopy: expect.any(String) })
      expect(tablet.songs()).toEqual(ofPhone)
      expect(tablet.kept.at(-1)!.songs.get('cedar')).toBe('cedar never sent')
      expect(tablet.db.all('SELECT song_id FROM setlist_songs')).toEqual([{ song_id: 'amber' }])

      // A device that has caught up must be able to send again, and its change has to reach the
      // phone.
      tablet.write('amber', 'amber again')
      await tablet.settle()
      await phone.settle()
      expect(phone.songs()).toEqual({ ...ofPhone, amber: 'amber again' })
      expect([tablet.outbox(), phone.outbox()]).toEqual([[], []])
    }
  // Guards the loops themselves: if the work ended after a few requests, they would pass while
  // having tried next to nothing.
  expect(repairCuts).toBeGreaterThan(15)
  expect(catchUpCuts).toBeGreaterThan(8)
})

test('what others write during a repair stays, and of two repairs at once the second one stops', async () => {
  const { server, phone, tablet } = await openDevices()
  let isSent = false
  const busy: SyncServer = {
    ...server,
    // The repair inserts only after it has fetched the server's library, so the tablet's change is
    // newer than what the phone has read. The tablet syncs with the plain server and does not come
    // through here.
    insertRows: async (...given) => {
      if (!isSent) {
        isSent = true
        tablet.write('damson', 'of the tablet, later')
        await tablet.sync()
      }
      return server.insertRows(...given)
    },
  }
  expect(
    await phone.take((needs, cycle) => repairLibrary(needs, cycle, { generation: 1 }), busy),
  ).toMatchObject({
    failure: null,
  })
  await phone.settle()
  // The phone lacks damson and would have had it deleted, but a change made after the phone's
  // reading keeps it.
  expect(phone.songs()).toMatchObject({ damson: 'of the tablet, later', cedar: 'cedar never sent' })

  const before = tablet.songs()
  // The phone's repair has raised the generation, so a question about generation 1 is turned down
  // before anything is fetched or written.
  expect(await tablet.take((needs, cycle) => repairLibrary(needs, cycle, { generation: 1 }))).toEqual({
    failure: 'overtaken',
  })
  expect(tablet.songs()).toEqual(before)
})

test('a device that stops between any two writes starts with its old library or the new one', async () => {
  // Time flies, so that each write has a transaction of its own.
  let steady = 0
  const clock = { ...nodeClock, steady: () => (steady += 20) }
  let stops = 0
  for (let writes = 1, hasStopped = true; hasStopped; writes++) {
    const machine = createMachine('b0000000', 0, { begins: () => {}, committed: () => {} })
    const first = machine.startProcess()
    const start = (process: typeof first) => ({ sqlite: { open: () => process.connection }, clock })
    const { server, phone, tablet } = await openDevices(start(first))
    expect(await phone.take((needs, cycle) => repairLibrary(needs, cycle, { generation: 1 }))).toMatchObject({
      failure: null,
    })
    await phone.settle()
    const old = tablet.songs()

    // Set only now, so that the counted writes are those of the catching up and not those of the
    // preparation.
    first.end(writes)
    const outcome = await tablet.take(catchUp).catch((error: Error) => error)
    const isTaken = !(outcome instanceof Error) && outcome.failure === null
    hasStopped = !first.isAlive()
    if (hasStopped) stops++
    const second = machine.startProcess()
    // Has to come before the device is opened on this connection, or it would start with a library
    // that is written halfway.
    takeBackUnfinishedWrite(second.connection, { logEvent: () => {} })
    const again = openDevice(server, start(second))
    // Once catchUp has reported success, only the new library will do. Without that report either
    // one is right, but no mixture.
    expect(again.songs()).toEqual(isTaken ? ofPhone : expect.toBeOneOf([old, ofPhone]))
    const { failure } = await again.sync()
    if (failure) expect(await again.take(catchUp)).toMatchObject({ failure: null })
    expect(again.songs()).toEqual(ofPhone)
    machine.close()
  }
  expect(stops).toBeGreaterThan(8)
})
