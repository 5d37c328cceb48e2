/*
 * Runs pullChanges against a server kept in maps and a test library on the memory platform. A test
 * puts rows on the server as closed text, calls `pull` of the device from openDevice, and then
 * looks at the library: its songs, its outbox, and the texts handed to keepConflictCopy. Every
 * pull gets a new cycle, so nothing in the cycle itself lasts from one pull to the next. Where the
 * network or the key matters, a test passes `pull` a changed server or keyring for that one call.
 */
import { signal } from '@preact/signals-core'
import { afterEach, expect, test, vi } from 'vitest'
import { plainKeyring } from '../../../tests/syncSimulation/plainKeyring.ts'
import { createServerInMaps } from '../../../tests/syncSimulation/serverInMaps.ts'
import type { E2eeKeyring } from '../../account/core/e2eeKeyring.ts'
import { writeAppMeta } from '../../db/core/appMeta.ts'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { updateSongRow } from '../../db/core/songRows.ts'
import { insertSyncedRow } from '../../db/core/syncedRows.ts'
import { recordChangeLogEntry } from '../../db/core/writeRowWithChangeLog.ts'
import type { SyncedTableName } from '../../db/model/allTables.ts'
import { chordFingerings } from '../../db/model/tables/chordFingerings.ts'
import { fingeringFavorites } from '../../db/model/tables/fingeringFavorites.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { nodeClock } from '../../platform/node/clock.ts'
import { defaultUiPreferences } from '../../state/model/uiPreferences.ts'
import type { SyncNotice } from '../model/syncStatus.ts'
import { pullChanges } from './pullChanges.ts'
import type { RemoteRow, ServerRow, SyncServer } from './syncServer.ts'

const opened: { close(): void }[] = []
// `splice(0)` empties the list while it hands out the libraries, so each is closed once and the
// next test starts with none.
afterEach(() => {
  for (const library of opened.splice(0)) library.close()
})

function openDevice(given: SyncServer) {
  const platform = { ...createMemoryPlatform(), clock: nodeClock }
  const library = openTestLibrary(platform)
  opened.push(library)
  const { db } = library
  const copies: string[] = []
  const needs = {
    ...library.needs,
    files: platform.files,
    // The copy is only noted down and becomes no song, so `songs()` does not show it.
    keepConflictCopy: (_: string, text: string) => {
      copies.push(text)
      return { id: 'copy', title: 'Copy' }
    },
    uiPreferences: signal(defaultUiPreferences()),
  }
  const pull = async ({
    server = given,
    keyring = plainKeyring,
    tell = () => {},
  }: {
    server?: SyncServer
    keyring?: E2eeKeyring
    tell?: (notice: SyncNotice) => void
  } = {}) => {
    // pullChanges gives up with a problem when the news carry another generation than the cycle.
    // Asking the same server first makes the two agree.
    const { generation } = await server.readNews({})
    const cycle = {
      userId: 'ann',
      server,
      signal: new AbortController().signal,
      keyring,
      skippedTables: new Set<SyncedTableName>(),
      clockOffset: 0,
      generation,
      inserted: new Map(),
      known: new Map(),
      report: () => {},
    }
    return await pullChanges({ ...needs, tell }, cycle)
  }
  // In SQLite a NULL text would turn the whole line into NULL, hence the coalesce. An empty text
  // leaves a space at the end, which trim takes off: 'b: b ' becomes 'b: b'.
  const songs = () =>
    db
      .all<{ line: string }>(
        "SELECT id || ': ' || title || ' ' || coalesce(chordpro_text, '') AS line FROM songs ORDER BY id",
      )
      .map(({ line }) => line.trim())
  return { ...library, needs, copies, pull, songs }
}

const startServer = () => createServerInMaps(() => Date.now(), 'ann')
const close = (text: string) => plainKeyring.encryptColumnValue(text)
/**
 * The title is the id, so `song('a', 'La')` shows up as 'a: a La'. What comes in `more` is laid
 * over the rest as it is, without being closed.
 */
const song = async (id: string, text = '', more: ServerRow = {}): Promise<ServerRow> => ({
  id,
  title: await close(id),
  chordpro_text: await close(text),
  ...more,
})

test('what others have written comes once, and opened', async () => {
  const { server } = startServer()
  const device = openDevice(server)
  await server.insertRows('songs', [await song('a', 'La'), await song('b')], 0)
  expect(await device.pull()).toEqual({ changed: 2, problems: [] })
  expect(device.songs()).toEqual(['a: a La', 'b: b'])
  expect(await device.pull()).toEqual({ changed: 0, problems: [] })
  expect(device.db.get('SELECT sync_status FROM songs')).toEqual({ sync_status: 'synced' })
})

test('after a month everything is read once more', async () => {
  const { server } = startServer()
  const device = openDevice(server)
  await server.insertRows('songs', [await song('a')], 0)
  await device.pull()
  // pullChanges stores this time itself when it is through, so it has to be set back anew before
  // each pull that should find an older one. A day has 86,400,000 milliseconds.
  const setLast = (days: number) =>
    writeAppMeta(device.db, 'last_sync_ts:ann', new Date(Date.now() - days * 86_400_000).toISOString())
  setLast(29)
  expect(await device.pull()).toMatchObject({ changed: 0 })
  // The limit lies between 29 and 31 days. Beyond it the one song is written again though nobody
  // changed it, which counts as 1; that pull stores the present time, and the next is back at 0.
  setLast(31)
  expect(await device.pull()).toMatchObject({ changed: 1 })
  expect(await device.pull()).toMatchObject({ changed: 0 })
})

// Three ways in which a song can have something waiting: an entry of its own, an entry for many
// songs, and an entry among those given up. The pull has to heed all three.
test.each<[string, (device: ReturnType<typeof openDevice>) => void]>([
  ['an edit', ({ needs }) => void updateSongRow(needs, 'a', { title: 'mine' })],
  [
    'a change of many songs',
    ({ needs, db }) => {
      // Written past updateSongRow, so no entry bears the id 'a'. Only the ids in the payload of
      // the '__bulk__' entry tell that this song is waiting.
      db.write({ songs: ['a'] }, "UPDATE songs SET title = 'mine'")
      const payload = { ids: ['a'], count: 1 }
      recordChangeLogEntry(needs, { table: 'songs', recordId: '__bulk__', operation: 'bulk_title', payload })
    },
  ],
  [
    'an edit that was given up',
    ({ needs, db }) => {
      // The edit makes a real entry, which is copied to the dead letters and only then deleted
      // from the outbox. The other way round there would be nothing left to copy.
      updateSongRow(needs, 'a', { title: 'mine' })
      const columns = 'table_name, record_id, operation, payload'
      db.write(
        {},
        `INSERT INTO sync_dead_letter (mutation_id, ${columns}, reason) SELECT '', ${columns}, '' FROM sync_change_logs`,
      )
      db.write({}, 'DELETE FROM sync_change_logs')
    },
  ],
])(
  '%s that is made while the news are on their way stays, and theirs comes once it is settled',
  async (_, edit) => {
    const { server } = startServer()
    const device = openDevice(server)
    await server.insertRows('songs', [await song('a')], 0)
    await device.pull()
    const change = { id: 'a', fields: { title: await close('theirs') }, changedAt: Date.now() }
    await server.changeRows('songs', [change])
    const slow: SyncServer = {
      ...server,
      // The edit falls between the server's answer and its writing: the rows on their way know
      // nothing of it. An answer without rows makes no edit.
      readNews: async (read) => {
        const news = await server.readNews(read)
        if (news.tables.length) edit(device)
        return news
      },
    }
    await device.pull({ server: slow })
    // A second pull must not bring their title either, as the edit is still unsettled.
    await device.pull()
    expect(device.songs()).toEqual(['a: mine'])
    // Emptying both tables settles whichever of the three cases is running. The server gets no
    // further change, so the title that comes now is the one held back before.
    for (const table of ['sync_change_logs', 'sync_dead_letter']) device.db.write({}, `DELETE FROM ${table}`)
    await device.pull()
    expect(device.songs()).toEqual(['a: theirs'])
  },
)

test('a song that was deleted for good elsewhere goes with its parts; what was typed here since stays as a copy', async () => {
  const { server } = startServer()
  const device = openDevice(server)
  await server.insertRows('songs', [await song('a', 'La'), await song('b')], 0)
  await device.pull()
  updateSongRow(device.needs, 'a', { chordproText: 'La la' })
  // Row '1' names the song 'c', which this device never gets: it is inserted and purged on the
  // server before the next pull. Its purge must still take the setlist row along.
  device.db.write(
    {},
    "INSERT INTO setlist_songs (id, setlist_id, song_id, position) VALUES ('0', '', 'b', 0), ('1', '', 'c', 1)",
  )
  await server.insertRows('songs', [await song('c')], 0)
  for (const id of ['a', 'b', 'c']) await server.purgeRow('songs', id, Number.POSITIVE_INFINITY)
  await device.pull()
  expect(device.songs()).toEqual([])
  // Only 'a' had a text that was not sent yet. 'b' goes without a copy, and the waiting edit of
  // 'a' leaves the outbox too.
  expect(device.copies).toEqual(['La la'])
  expect(device.db.all('SELECT id FROM setlist_songs')).toEqual([])
  expect(device.outbox()).toEqual([])
})

test('a library that came back from a backup keeps what was deleted until then, and nothing more', async () => {
  const { server } = startServer()
  const device = openDevice(server)
  await server.insertRows('songs', [await song('a'), await song('b')], 0)
  await device.pull()
  await server.purgeRow('songs', 'a', Number.POSITIVE_INFINITY)
  // pullChanges clears this mark at the end of a complete pull, so it shields from one pull only.
  // The purge of 'a' falls into that pull and is passed over for good; the purge of 'b' comes
  // after it and is obeyed.
  device.db.write({}, "INSERT INTO app_meta (key, value) VALUES ('post_restore_purge_skip', 'head')")
  await device.pull()
  expect(device.songs()).toEqual(['a: a', 'b: b'])
  await server.purgeRow('songs', 'b', Number.POSITIVE_INFINITY)
  await device.pull()
  expect(device.songs()).toEqual(['a: a'])
})

test('what another key has closed stays away until there is that key; what was cut off is emptied everywhere', async () => {
  const { server } = startServer()
  const device = openDevice(server)
  const piece = btoa('x'.repeat(20))
  // The word has 44 characters, all of them from the base64 alphabet, so it would decode as well
  // as `piece` does. It must stay all the same, while `piece` is emptied.
  const word = 'Donaudampfschifffahrtsgesellschaftskapitaene'
  const rows = [await song('a'), await song('b', '', { artist: piece, album: word })]
  await server.insertRows('songs', rows, 0)
  const other = { ...plainKeyring, decryptColumnValue: async () => undefined }
  await device.pull({ keyring: other })
  expect(device.songs()).toEqual([])
  // The server has nothing new since the last pull: both songs come because they can be opened
  // now.
  await device.pull({ keyring: { ...plainKeyring } })
  expect(device.songs()).toEqual(['a: a', 'b: b'])
  expect(device.db.get("SELECT artist, album FROM songs WHERE id = 'b'")).toEqual({ artist: '', album: word })
  // Emptying the artist counts as an edit of this device, and so reaches the server with the next
  // push. 'a' was whole and has nothing to send.
  expect(device.outbox()).toEqual(['update songs b'])
})

test('what this device can read and others cannot goes out again, unless the server has something newer', async () => {
  const { server } = startServer()
  const device = openDevice(server)
  await server.insertRows('songs', [await song('a'), await song('b')], 0)
  await device.pull()
  // Without its cursors the device reads all songs again, although none has changed on the server.
  device.db.write({}, "DELETE FROM app_meta WHERE key LIKE 'cursor_rev:%'")
  // 'b' is now older here than on the server, by 10, while 'a' is just as old. With a keyring that
  // opens nothing both keep their readable title, but only 'a' is queued to go out.
  device.db.write({}, "UPDATE songs SET updated_at = updated_at - 10 WHERE id = 'b'")
  await device.pull({ keyring: { ...plainKeyring, decryptColumnValue: async () => undefined } })
  expect(device.songs()).toEqual(['a: a', 'b: b'])
  expect(device.outbox()).toEqual(['update songs a'])
})

test('a column that only a newer version knows is left out, and the musician hears of it once', async () => {
  const { server } = startServer()
  const device = openDevice(server)
  const tell = vi.fn()
  const newer: SyncServer = {
    ...server,
    readNews: async (read) => {
      const news = await server.readNews(read)
      // Both columns are added to each row on its way, so the server itself stays as it was.
      const add = (row: RemoteRow) => ({ ...row, mood: 'blue', artist_id: 'x' })
      return { ...news, tables: news.tables.map(({ table, rows }) => ({ table, rows: rows.map(add) })) }
    },
  }
  // Each song comes in a pull of its own. Two pulls with two added columns each still make a
  // single notice, so what was told has to outlast the cycle.
  for (const id of ['a', 'b']) {
    await server.insertRows('songs', [await song(id)], 0)
    await device.pull({ server: newer, tell })
  }
  expect(device.songs()).toEqual(['a: a', 'b: b'])
  expect(tell.mock.calls).toEqual([[{ kind: 'newerVersion' }]])
})

test('of the same shape and the same star from two devices one stays, and what points to the other follows', async () => {
  const { server } = startServer()
  const device = openDevice(server)
  // Both fingerings are made from this one shape and differ in their id alone: 'later' is written
  // here, 'earlier' comes from the server.
  const shape = {
    chordId: 'C',
    instrument: 'guitar',
    tuningId: 'x',
    positions: '[]',
    fingers: '[]',
    isUserCreated: true,
  }
  insertSyncedRow(device.needs, chordFingerings, { id: 'later', ...shape })
  insertSyncedRow(device.needs, fingeringFavorites, { id: 'star', fingeringId: 'later', isFavorite: true })
  await server.insertRows('chords', [{ id: 'C', root: 'C', quality: '', name: 'C', notes: '[]' }], 0)
  const { chordId: chord_id, tuningId: tuning_id, isUserCreated: is_user_created, ...same } = shape
  await server.insertRows(
    'chord_fingerings',
    [{ id: 'earlier', chord_id, tuning_id, is_user_created, ...same }],
    0,
  )
  await device.pull()
  expect(device.db.all('SELECT id FROM chord_fingerings')).toEqual([{ id: 'earlier' }])
  expect(device.db.get('SELECT fingering_id FROM fingering_favorites')).toEqual({ fingering_id: 'earlier' })
  // The star was never sent, so its insert still waits, and its move to 'earlier' follows as an
  // update. Of 'later' no insert is left, only the deletion.
  expect(device.outbox()).toEqual([
    'insert fingering_favorites star',
    'hard_delete chord_fingerings later',
    'update fingering_favorites star',
  ])
})
