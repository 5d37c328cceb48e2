/*
 * Upgrades a library written out in SQL as version 3 and compares it with one made from nothing:
 * the columns must agree, and the old rows must arrive in their new form. A digest of the schema's
 * SQL ties the tables to `schemaVersion`. A last upgrade is made to fail, to see that the library
 * stays as it was. Each test works on in-memory databases of its own.
 */
import { createHash } from 'node:crypto'
import { expect, test } from 'vitest'
import { nodeSqlite } from '../../platform/node/sqlite.ts'
import type { SqliteConnection } from '../../platform/sqlite.ts'
import { allTables } from '../model/allTables.ts'
import { migrateLocalDatabase, schemaVersion } from './migrateLocalDatabase.ts'

const log = { logEvent: () => {} }

// A library of the third version: artists are shared names, times are in milliseconds, chords have sharp roots.
const synced = `created_at INTEGER NOT NULL DEFAULT 0, updated_at INTEGER NOT NULL DEFAULT 1700000000000,
  deleted_at INTEGER, owner_id TEXT, sync_status TEXT NOT NULL DEFAULT 'local', version INTEGER NOT NULL DEFAULT 1,
  id TEXT NOT NULL PRIMARY KEY`
/**
 * The closing `user_version` matters: at 0 the library would count as a new file, and neither
 * missing columns nor upgrade steps would be applied. A#_major and Bb_major are one chord in two
 * spellings, so that the upgrade has to merge them.
 */
const oldLibrary = `
  CREATE TABLE songs (${synced}, title TEXT NOT NULL, artist TEXT, artist_id TEXT, chordpro_text TEXT);
  CREATE TABLE artists (${synced}, name TEXT NOT NULL);
  CREATE TABLE bands (${synced}, name TEXT NOT NULL);
  CREATE TABLE band_members (${synced}, band_id TEXT NOT NULL, artist_id TEXT NOT NULL);
  CREATE TABLE chords (${synced}, root TEXT NOT NULL, quality TEXT NOT NULL, name TEXT NOT NULL, notes TEXT NOT NULL);
  CREATE TABLE chord_fingerings (${synced}, chord_id TEXT NOT NULL REFERENCES chords (id), instrument TEXT NOT NULL,
    tuning_id TEXT NOT NULL, positions TEXT NOT NULL, fingers TEXT NOT NULL, is_user_created INTEGER NOT NULL DEFAULT 0);
  CREATE TABLE sync_change_logs (id INTEGER NOT NULL PRIMARY KEY AUTOINCREMENT, table_name TEXT NOT NULL,
    record_id TEXT NOT NULL, operation TEXT NOT NULL, payload TEXT NOT NULL, changed_at INTEGER NOT NULL DEFAULT 0,
    synced_at INTEGER);
  INSERT INTO artists (id, name) VALUES ('a', 'Zoe'), ('b', 'Adam');
  INSERT INTO songs (id, title, artist_id, chordpro_text) VALUES ('s', 'Song', 'a', '[C]Text'), ('t', 'Tune', NULL, NULL);
  INSERT INTO band_members (id, band_id, artist_id) VALUES ('1', 'x', 'a'), ('2', 'x', 'b'), ('3', 'y', 'a');
  INSERT INTO chords (id, root, quality, name, notes) VALUES
    ('G#_min7', 'G#', 'min7', 'G#m7', '["G#","B","D#","F#"]'),
    ('A#_major', 'A#', 'major', 'A#', '[]'), ('Bb_major', 'Bb', 'major', 'Bb', '["Bb","D","F"]');
  INSERT INTO chord_fingerings (id, chord_id, instrument, tuning_id, positions, fingers, is_user_created) VALUES
    ('f', 'G#_min7', 'guitar', 'e', '[4]', '[1]', 1), ('g', 'A#_major', 'guitar', 'e', '[1]', '[1]', 0);
  INSERT INTO sync_change_logs (table_name, record_id, operation, payload, synced_at) VALUES
    ('songs', 's', 'update', '{}', 1700000000000), ('songs', 't', 'update', '{}', NULL),
    ('chord_fingerings', 'f', 'insert', '{}', NULL), ('chord_fingerings', 'g', 'insert', '{}', NULL);
  PRAGMA user_version = 3`

/**
 * Sorted by name, since `ALTER TABLE` puts an added column at the end, while a new table has it in
 * its declared place.
 */
const columnsOf = (connection: SqliteConnection) =>
  allTables.map(({ name }) => [
    name,
    connection
      .all('SELECT name, type, "notnull", pk FROM pragma_table_info(?) ORDER BY name', [name])
      .map((column) => Object.values(column).join(' ')),
  ])

test('a library of an old version keeps its songs, members and chords and gets the schema of a new one', () => {
  const library = nodeSqlite.open(':memory:')
  const fresh = nodeSqlite.open(':memory:')
  library.exec(oldLibrary)
  migrateLocalDatabase(library, log)
  migrateLocalDatabase(fresh, log)
  expect(columnsOf(library)).toEqual(columnsOf(fresh))

  // `join` turns null into nothing, so a row that ends in ' | ' has no value in its last column.
  const rows = (sql: string) => library.all(sql).map((row) => Object.values(row).join(' | '))
  // Song s had only an `artist_id` and now carries the name itself. Times go from milliseconds to
  // seconds: 1700000000000 becomes 1700000000.
  expect(rows('SELECT id, title, artist, chordpro_text, updated_at, content_modified_at FROM songs')).toEqual(
    ['s | Song | Zoe | [C]Text | 1700000000 | 1700000000', 't | Tune |  |  | 1700000000 | 1700000000'],
  )
  // Positions count from 0 within each band: in x Adam comes before Zoe, although Zoe was inserted
  // first.
  expect(rows('SELECT id, band_id, name, position, artist_id FROM band_members')).toEqual([
    '1 | x | Zoe | 1 | ',
    '2 | x | Adam | 0 | ',
    '3 | y | Zoe | 0 | ',
  ])
  // The new root respells the notes too, so B turns into Cb. Of the merged pair the notes of
  // Bb_major remain, not the empty list of A#_major.
  expect(rows('SELECT id, root, name, notes FROM chords ORDER BY id')).toEqual([
    'Ab_min7 | Ab | Abm7 | ["Ab","Cb","Eb","Gb"]',
    'Bb_major | Bb | Bb | ["Bb","D","F"]',
  ])
  // Fingering g pointed to the spelling that is gone and must follow to the chord that stays.
  expect(rows('SELECT id, chord_id FROM chord_fingerings')).toEqual(['f | Ab_min7', 'g | Bb_major'])
  // The number after `legacy-` is the entry's old id. Entry 1 was already synced and entry 4
  // belongs to a fingering that is not user-created; neither is left.
  expect(rows('SELECT record_id, mutation_id, attempts, origin FROM sync_change_logs')).toEqual([
    't | legacy-2 | 0 | user',
    'f | legacy-3 | 0 | user',
  ])
  library.close()
  fresh.close()
})

test('tables change only together with the version of the schema', () => {
  const library = nodeSqlite.open(':memory:')
  migrateLocalDatabase(library, log)
  // Indexes stand in `sqlite_schema` as well, so a change to one alters the digest too.
  // `migrateLocalDatabase` returns early when the version matches and all names are present, and
  // would not notice a new column in an existing table.
  const tables = library.all('SELECT sql FROM sqlite_schema ORDER BY name').map(({ sql }) => sql)
  const digest = createHash('sha256').update(tables.join()).digest('hex').slice(0, 12)
  expect(
    `${schemaVersion} ${digest}`,
    'Libraries that exist get new columns only with a new version: raise `schemaVersion` by one, add a step to ' +
      '`upgradeSteps` if their rows must change too, and write the new pair here.',
  ).toBe('38 5b9d4e957fa3')
  library.close()
})

test('an upgrade that fails changes nothing', () => {
  const library = nodeSqlite.open(':memory:')
  // The view holds a name under which the upgrade needs a table, so it throws after the
  // transaction has begun.
  library.exec(`${oldLibrary}; CREATE VIEW setlists AS SELECT 1 AS id`)
  const before = library.all('SELECT name, sql FROM sqlite_master')
  expect(() => migrateLocalDatabase(library, log)).toThrow()
  expect(library.all('SELECT name, sql FROM sqlite_master')).toEqual(before)
  // The version is written last, in the same transaction, so it still says 3 and another call
  // would start the whole upgrade again.
  expect(library.get('PRAGMA user_version')).toEqual({ user_version: 3 })
  library.close()
})
