/*
 * Runs the start-up check for libraries from another device against an in-memory platform and a
 * small SQLite library. Each check() stands for one start of the app: it reads and may rewrite the
 * marker file and the marker preference, so the order of calls matters and a later call sees what
 * an earlier one left. The tests then read the same store, files and connection that the check has
 * worked on.
 */
import { expect, test } from 'vitest'
import { libraryFile } from '../../db/core/libraryFile.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { openPreferencesStore } from '../../platform/preferencesStore.ts'
import type { SqliteConnection } from '../../platform/sqlite.ts'
import { checkInstallMarker } from './checkInstallMarker.ts'

const columns = 'id TEXT, owner_id TEXT, sync_status TEXT'

function openInstall(prepare: (connection: SqliteConnection) => void) {
  const platform = createMemoryPlatform()
  const connection = platform.sqlite.open(':memory:')
  // Of these songs only 'a' and 'b' are pending, without an owner and not deleted, so only they
  // get parked. The tags table lacks deleted_at, which covers the query without that condition.
  connection.exec(`
    CREATE TABLE songs (${columns}, deleted_at TEXT);
    CREATE TABLE tags (${columns});
    CREATE TABLE sync_change_logs (id TEXT);
    CREATE TABLE app_meta (key TEXT PRIMARY KEY, value TEXT);
    INSERT INTO songs VALUES ('mine', 'me', 'pending', NULL), ('b', NULL, 'pending', NULL),
      ('a', NULL, 'pending', NULL), ('gone', NULL, 'pending', 'today'), ('sent', NULL, 'synced', NULL);
    INSERT INTO tags VALUES ('tag', NULL, 'pending');
    INSERT INTO sync_change_logs VALUES ('1'), ('2');
    INSERT INTO app_meta VALUES ('device_id', 'old'), ('chord_seed_version', '5'),
      ('restored_library_rows', '{"songs":["c"],"genres":[]}');`)
  prepare(connection)
  // Only the size of this file counts, because the check gets the connection filled above,
  // whatever path it opens.
  platform.files.documents.blocking.write(libraryFile, 'a library')
  const store = openPreferencesStore(platform.files.support, expect.unreachable)
  store.set('support_pending_prompt', true)
  const logged: unknown[] = []
  // Closing does nothing here, so the in-memory database outlives the check and can still be
  // queried.
  const check = (machine = 'this one') =>
    checkInstallMarker({
      platform: {
        ...platform,
        system: { ...platform.system, machine },
        sqlite: { open: () => ({ ...connection, close: () => {} }) },
      },
      store,
      session: { discardPriorSessions: () => 0 },
      log: { logEventUngated: (...line) => void logged.push(line) },
    })
  const meta = () =>
    Object.fromEntries(connection.all('SELECT * FROM app_meta').map(({ key, value }) => [key, value]))
  const { documents, support } = platform.files
  return { store, check, connection, meta, logged, support: support.blocking, documents: documents.blocking }
}

test('a library from another device loses its ties to it, once', () => {
  const { store, check, connection, meta, support } = openInstall(() => {})
  // With this preference but no marker file, the check takes the install for a restored backup.
  store.set('install_marker_v1', '1')
  support.write('.session_running', '1.0')

  expect(check()).toBe('restoredFromBackup')
  expect(support.has('.session_running')).toBe(false)
  expect(store.keys()).toEqual(['install_marker_v1'])
  expect(connection.all('SELECT * FROM sync_change_logs')).toEqual([])
  expect(connection.all("SELECT * FROM songs WHERE sync_status = 'pending'")).toEqual([])
  // The stored 'c' is merged with 'a' and 'b', and the empty genres list drops out.
  expect(meta()).toEqual({
    chord_seed_version: '5',
    restored_library_rows: '{"songs":["a","b","c"],"tags":["tag"]}',
  })
  expect(check()).toBe('normal')
})

test('a folder that was copied to another machine is known by its marker; one from earlier versions is not', () => {
  const { store, check, meta, support } = openInstall(() => {})
  // A marker without a second line names no machine. The first check accepts it and adds 'this
  // one', which is what lets 'another' be noticed later.
  support.write('vlm_install_marker', '2026-01-01T00:00:00.000Z')
  store.set('sb-project-auth-token', 'secret')
  expect(check()).toBe('normal')
  expect(meta().device_id).toBe('old')
  expect(check('another')).toBe('restoredFromBackup')
  expect(meta().device_id).toBeUndefined()
  expect(store.keys()).toEqual(['install_marker_v1'])
  expect(check('another')).toBe('normal')
})

test('a first run changes nothing, and neither does a library that cannot be cleaned', () => {
  const first = openInstall(() => {})
  expect(first.check()).toBe('firstRunOfThisVersion')
  expect(first.meta().device_id).toBe('old')
  expect(first.check()).toBe('normal')

  // The trigger makes the reset throw when it deletes device_id; the check logs that and answers
  // 'normal'.
  const broken = openInstall((connection) =>
    connection.exec("CREATE TRIGGER no BEFORE DELETE ON app_meta BEGIN SELECT RAISE(ABORT, 'no'); END"),
  )
  broken.store.set('install_marker_v1', '1')
  expect(broken.check()).toBe('normal')
  expect(broken.logged).toMatchObject([['lifecycle', 'restored backup guard failed', { message: 'no' }]])

  const empty = openInstall(() => {})
  empty.store.set('install_marker_v1', '1')
  // At size zero the database is not opened, though the install still counts as restored.
  empty.documents.write(libraryFile, '')
  expect(empty.check()).toBe('restoredFromBackup')
  expect(empty.meta().device_id).toBe('old')

  const newer = openInstall((connection) => connection.exec('PRAGMA user_version = 99'))
  newer.store.set('install_marker_v1', '1')
  newer.check()
  expect(newer.meta().device_id).toBe('old')
})
