/*
 * Runs the SQL conditions against a freshly migrated database in memory, so that SQLite itself
 * judges them. The rows set up before each test place the account `me` beside bands that it owns,
 * has joined or has left, and beside entries whose song or setlist is missing. The tests then
 * compare the ids that a condition lets through.
 */
import { beforeEach, expect, test } from 'vitest'
import { nodeSqlite } from '../../platform/node/sqlite.ts'
import { createDb, type Db } from '../core/db.ts'
import { migrateLocalDatabase } from '../core/migrateLocalDatabase.ts'
import { type SyncedTableName, syncedTables } from './allTables.ts'
import { bandVisibilityCondition, orphanReferenceCondition, ownRowsCondition } from './rowConditions.ts'

let db: Db

beforeEach(() => {
  const connection = nodeSqlite.open(':memory:')
  migrateLocalDatabase(connection, { logEvent: () => {} })
  // Each band gets a setlist under the band's own id, so the setlist ids found below name the
  // bands. The song `copy` exists only in `band_songs`.
  connection.exec(`
    INSERT INTO bands (id, name, owner_id) VALUES ('mine', '', 'me'), ('joined', '', 'you'), ('left', '', 'you'), ('yours', '', 'you');
    INSERT INTO band_account_memberships (id, band_id, user_id, role, status) VALUES
      ('1', 'joined', 'me', '', 'active'), ('2', 'left', 'me', '', 'removed'), ('3', 'yours', 'you', '', 'active');
    INSERT INTO setlists (id, title, band_id) SELECT id, '', id FROM bands;
    INSERT INTO setlists (id, title, owner_id) VALUES ('own', '', 'me'), ('other', '', 'you');
    INSERT INTO songs (id, title) VALUES ('song', '');
    INSERT INTO band_songs (id, band_id, song_id, payload) VALUES ('1', 'mine', 'copy', '');
    INSERT INTO setlist_songs (id, setlist_id, song_id, position) VALUES
      ('whole', 'own', 'song', 0), ('copied', 'own', 'copy', 1), ('songless', 'own', 'gone', 2), ('lost', 'gone', 'song', 0);
    INSERT INTO display_layouts (id, name, settings_json, owner_id) VALUES ('__default__', '', '', 'me'), ('layout', '', '', 'me')`)
  db = createDb(connection, (error) => expect.fail(String(error)))
  // Vitest runs the returned function after each test, so no rows carry over to the next.
  return () => connection.close()
})

const idsOf = (table: string, condition: string, ...values: string[]) =>
  db
    .all<{ id: string }>(`SELECT id FROM ${table} WHERE ${condition} ORDER BY id`, ...values)
    .map(({ id }) => id)

test('a member sees the setlists of the own bands only', () => {
  // The account is bound twice, once for the membership and once for the owner of the band. `left`
  // fails on its status, and `own` has no band.
  expect(idsOf('setlists', bandVisibilityCondition, 'me', 'me')).toEqual(['joined', 'mine'])
})

test('an account sends what is its own, and finds entries whose song or setlist is missing', () => {
  expect(idsOf('bands', ownRowsCondition('bands'), 'me')).toEqual(['mine'])
  // Both layouts belong to `me`, yet `__default__` is held back: the owner alone does not decide.
  expect(idsOf('display_layouts', ownRowsCondition('display_layouts'), 'me')).toEqual(['layout'])
  // No ids are compared here: the loop has SQLite run the condition of every synced table.
  for (const { name } of syncedTables()) idsOf(name, ownRowsCondition(name as SyncedTableName), 'me')
  // `copied` is not among them, because its song is found in `band_songs`.
  expect(idsOf('setlist_songs', orphanReferenceCondition('setlist_songs'))).toEqual(['lost', 'songless'])
  expect(idsOf('song_tags', orphanReferenceCondition('song_tags'))).toEqual([])
})
