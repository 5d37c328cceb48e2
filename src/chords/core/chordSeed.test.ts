/*
 * Runs the chord seed against a fresh test library and looks at the rows, the stored version and
 * the log it leaves. Each test calls ensureChordSeed once or more on the same database, which
 * plays the part of successive starts of the app. Between the calls, tests edit the tables by hand
 * to bring about an older or partly filled library.
 */
import { afterEach, beforeEach, expect, test } from 'vitest'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import type { ChordLibrary } from '../model/chordLibrary.ts'
import { createChordSeed } from './chordSeed.ts'
import { createFingeringStore } from './fingeringStore.ts'

let library: ReturnType<typeof openTestLibrary>
beforeEach(() => {
  library = openTestLibrary(createMemoryPlatform())
})
afterEach(() => library.close())

/**
 * The clock ignores the delay and calls back in a microtask, so the pauses between parts cost no
 * real time. Without an argument the built-in library is read.
 */
function seedWith(readLibrary?: () => Promise<ChordLibrary>) {
  const clock = {
    now: () => 0,
    after: (_: number, callback: () => void) => {
      queueMicrotask(callback)
      return () => {}
    },
  }
  return createChordSeed({ ...library.needs, clock, ...(readLibrary && { readLibrary }) })
}

/**
 * One chord with two shapes, each written as frets, a slash and fingers.
 */
const small = async (): Promise<ChordLibrary> => ({ guitar: { C_major: 'x32010/032010 x35553/013331' } })
const count = (table: string) =>
  library.db.get<{ count: number }>(`SELECT count(*) AS count FROM ${table}`)!.count
const version = () => library.db.get("SELECT value FROM app_meta WHERE key = 'chord_seed_version'")

test('a new library receives every built-in chord, the usual shape first', async () => {
  const seed = seedWith()
  await seed.ensureChordSeed()
  expect(seed.chordSeedState.value).toBe('ready')
  // Twelve roots with 61 qualities make 732 chords. None of them is entered in the change log, so
  // seeding gives sync nothing to send.
  expect([count('chords'), count('sync_change_logs')]).toEqual([12 * 61, 0])
  expect(library.db.get("SELECT * FROM chords WHERE id = 'Bb_min7'")).toMatchObject({
    root: 'Bb',
    quality: 'min7',
    name: 'Bbm7',
    notes: '["Bb","Db","F","Ab"]',
    sync_status: 'local',
  })

  const guitar = { instrument: 'guitar', tuningId: 'guitar_standard' } as const
  const store = createFingeringStore(library.needs)
  expect(store.listFingeringsForChord({ chordId: 'G_major', ...guitar })[0]?.positions).toEqual([
    3, 2, 0, 0, 0, 3,
  ])
  expect(store.listFingeringsForChord({ chordId: 'Gb_5', ...guitar }).length).toBeGreaterThan(0)
})

test('a library that is up to date is left alone; a newer seed adds only what is missing', async () => {
  await seedWith(small).ensureChordSeed()
  expect([count('chord_fingerings'), version()]).toEqual([2, { value: '6' }])

  library.db.write({}, 'DELETE FROM chord_fingerings WHERE base_fret = 1')
  library.db.write({}, 'UPDATE chord_fingerings SET sort_order = 7, is_favorite = 1')
  // The stored version is 6 already, so this run skips the seed and the deleted shape stays away.
  await seedWith(small).ensureChordSeed()
  expect(count('chord_fingerings')).toBe(1)

  // Version 4 is below 6, so the seed runs again: the missing shape returns with sort order 0,
  // while the remaining row keeps its 7.
  library.db.write({}, "UPDATE app_meta SET value = '4'")
  await seedWith(small).ensureChordSeed()
  expect(library.db.all('SELECT sort_order FROM chord_fingerings')).toEqual([
    { sort_order: 7 },
    { sort_order: 0 },
  ])
})

test('an unreadable seed is tried again at the next start', async () => {
  const seed = seedWith(() => Promise.reject(new Error('damaged')))
  await seed.ensureChordSeed()
  // The version is written last, after all rows. A failed read leaves it unset, which is what
  // makes the next start try again.
  expect([seed.chordSeedState.value, version()]).toEqual(['ready', undefined])
  expect(library.logged).toEqual(['chord: Chord seed failed'])

  await seedWith(small).ensureChordSeed()
  expect(version()).toEqual({ value: '6' })
})

test('a shape that had its star before it was built in keeps it', async () => {
  await seedWith(small).ensureChordSeed()
  const { id } = library.db.get<{ id: string }>('SELECT id FROM chord_fingerings')!
  // With no fingerings and no version the library counts as version 0 and is seeded anew. The star
  // is found again because the same shape gets the same id.
  library.db.write({}, 'DELETE FROM chord_fingerings')
  library.db.write({}, 'DELETE FROM app_meta')
  library.db.write(
    {},
    "INSERT INTO fingering_favorites (id, fingering_id, is_favorite) VALUES ('mark', ?, 1)",
    id,
  )

  await seedWith(small).ensureChordSeed()
  expect(library.db.all('SELECT id FROM chord_fingerings WHERE is_favorite')).toEqual([{ id }])
})
