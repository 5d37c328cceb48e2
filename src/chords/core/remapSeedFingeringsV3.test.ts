/*
 * Checks the step that gives fingerings the ids composed from their content. Raw rows with
 * arbitrary ids go in, the step runs, and the tests then read the fingerings, the marks, the
 * settings and the outbox. A second run must find nothing left to do.
 */
import { afterEach, beforeEach, expect, test } from 'vitest'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { composeSeedKey } from '../model/composeSeedKey.ts'
import { remapSeedFingeringsV3 } from './remapSeedFingeringsV3.ts'

let library: ReturnType<typeof openTestLibrary>
beforeEach(() => {
  library = openTestLibrary(createMemoryPlatform())
})
afterEach(() => library.close())

const shape = {
  chordId: 'G_major',
  instrument: 'guitar',
  tuningId: 'guitar_standard',
  fingers: [],
  baseFret: 1,
}
/**
 * Computes the expected id with the same function as the code, so the tests do not depend on how
 * the key looks.
 */
const idOf = (positions: number[]) => composeSeedKey({ ...shape, positions })

const run = (sql: string, ...values: (string | number)[]) => library.db.write({}, sql, ...values)
const addFingering = (id: string, positions: string, favorite = 0) =>
  run(
    `INSERT INTO chord_fingerings (id, chord_id, instrument, tuning_id, positions, fingers, is_favorite)
     VALUES (?, 'G_major', 'guitar', 'guitar_standard', ?, '[]', ?)`,
    id,
    positions,
    favorite,
  )
const addFavorite = (id: string, fingeringId: string, favorite: number) =>
  run(
    'INSERT INTO fingering_favorites (id, fingering_id, is_favorite) VALUES (?, ?, ?)',
    id,
    fingeringId,
    favorite,
  )

const fingerings = () => library.db.all('SELECT id, is_favorite AS star FROM chord_fingerings ORDER BY rowid')

test('fingerings move to their ids, and stars and songs follow', () => {
  addFingering('old', '[3,2,0,0,0,3]')
  addFavorite('mark', 'old', 1)
  // The text must survive apart from the one id: parsing and writing it anew would turn 1.0 into
  // 1. The id other is not being replaced and stays.
  const settings = '{"scale":1.0,"chordFingeringAssignments":{"occ:G:0":"old","Am":"other"},"later":[1]}'
  run(`INSERT INTO songs (id, title, display_settings, updated_at) VALUES ('song', 'Song', ?, 5)`, settings)
  run(`INSERT INTO songs (id, title, display_settings) VALUES ('other', 'Other', '{"scale":2}')`)
  run(
    `INSERT INTO band_song_prefs (id, band_id, song_id, display_settings, updated_at) VALUES ('own', 'b', 's', ?, 5)`,
    settings,
  )

  remapSeedFingeringsV3(library.needs)

  const id = idOf([3, 2, 0, 0, 0, 3])
  // The time stays at 5 although the row is pending, because nobody edited it.
  const moved = { settings: settings.replace('old', id), updated_at: 5, sync_status: 'pending' }
  expect(fingerings()).toEqual([{ id, star: 0 }])
  expect(library.db.get('SELECT fingering_id FROM fingering_favorites')).toEqual({ fingering_id: id })
  for (const table of ['songs', 'band_song_prefs'])
    expect(
      library.db.get(`SELECT display_settings AS settings, updated_at, sync_status FROM ${table}`),
    ).toEqual(moved)
  // The fingerings themselves are absent here, and so is the song whose settings name no
  // fingering.
  expect(library.outbox()).toEqual([
    'update fingering_favorites mark',
    'update songs song',
    'upsert band_song_prefs own',
  ])
})

test('rows of equal content become one that keeps every star', () => {
  addFingering('first', '[1,1,1,1]')
  // The spaces make this a different text for the table but the same positions once parsed, so
  // both rows get one id.
  addFingering('spaced', '[1, 1, 1, 1]', 1)
  addFavorite('a', 'first', 0)
  addFavorite('b', 'spaced', 1)
  // Positions that cannot be parsed give no new id, so this row keeps its old one.
  addFingering('broken', '[1,')

  remapSeedFingeringsV3(library.needs)

  const id = idOf([1, 1, 1, 1])
  expect(fingerings()).toEqual([
    { id, star: 1 },
    { id: 'broken', star: 0 },
  ])
  // One mark had a star and the other had none; under the shared id the star wins.
  expect(library.db.get('SELECT is_favorite FROM fingering_favorites WHERE fingering_id = ?', id)).toEqual({
    is_favorite: 1,
  })
  remapSeedFingeringsV3(library.needs)
  expect(library.logged).toEqual(['chord_seed: remap_v3', 'chord_seed: remap_v3_noop'])
})
