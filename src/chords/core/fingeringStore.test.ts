/*
 * Exercises the fingering store, and the chord records it leans on, against a test library on an
 * in-memory platform that is rebuilt before each test. Shapes enter through the store as the
 * user's own or from a file, or are written as raw rows that play the built-in ones. Results are
 * read back through the store, from the raw rows, and from the outbox, which lists what is queued
 * for the server.
 */
import { afterEach, beforeEach, expect, test } from 'vitest'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import type { ChordFingering } from '../model/chordFingering.ts'
import { defaultChordTuning } from '../model/chordTunings.ts'
import { ensureChordRecord } from './chordStore.ts'
import { createFingeringStore, type FingeringStore } from './fingeringStore.ts'

let library: ReturnType<typeof openTestLibrary>
let store: FingeringStore

beforeEach(() => {
  library = openTestLibrary(createMemoryPlatform())
  store = createFingeringStore(library.needs)
})
afterEach(() => library.close())

/**
 * Positions count from baseFret, so the 3 here, at base fret 2, is fret 4; 0 and -1 are not frets
 * and do not shift.
 */
const openC: ChordFingering = {
  id: 'mine',
  chordId: 'C#_major',
  instrument: 'guitar',
  tuningId: 'guitar_standard',
  positions: [-1, 3, 2, 0, 1, 0],
  fingers: [0, 3, 2, 0, 1, 0],
  baseFret: 2,
  isFavorite: false,
  isUserCreated: true,
  sortOrder: 999,
}

/**
 * Writes the row directly, so nothing reaches the outbox, and leaves is_user_created to the
 * column's default, which the store takes as built-in. Rows of one chord and tuning need different
 * positions or base frets, as the table holds a shape once.
 */
function addBuiltIn(id: string, values: Record<string, string | number> = {}) {
  const row = {
    id,
    chord_id: 'C#_major',
    instrument: 'guitar',
    tuning_id: 'guitar_standard',
    positions: '[1,1,1,1]',
    fingers: '[1,1,1,1]',
    ...values,
  }
  // Names and values come from the same object, so their order agrees; the array joins itself with
  // commas inside the template.
  const columns = Object.keys(row)
  library.db.write(
    { chord_fingerings: [id] },
    `INSERT INTO chord_fingerings (${columns}) VALUES (${columns.map(() => '?')})`,
    ...Object.values(row),
  )
}

const listed = () => store.listFingeringsForChord(openC).map(({ id }) => id)
const row = (id: string) => library.db.get(`SELECT * FROM chord_fingerings WHERE id = ?`, id)

test('a chord is added once, under the library name of its root, and found under both', () => {
  expect(ensureChordRecord(library.needs, 'A#', 'min7')).toMatchObject({ id: 'Bb_min7', root: 'Bb' })
  expect(ensureChordRecord(library.needs, 'Bb', 'min7').tones).toEqual(['Bb', 'Db', 'F', 'Ab'])
  // The second call finds the record that the first one made, hence a single insert.
  expect(library.outbox()).toEqual(['insert chords Bb_min7'])

  library.db.write(
    {},
    `INSERT INTO chords (id, root, quality, name, notes) VALUES ('Db_7', 'Db', '7', 'Db7', '[]')`,
  )
  expect(ensureChordRecord(library.needs, 'C#', '7').id).toBe('Db_7')
  library.db.write(
    {},
    `INSERT INTO chords (id, root, quality, name, notes) VALUES ('C#_7', 'C#', '7', 'C#7', '[]')`,
  )
  // While only Db_7 was stored, C# found it; now that C#_7 exists too, it wins even when Db is
  // asked for.
  expect(ensureChordRecord(library.needs, 'Db', '7').id).toBe('C#_7')
})

test('the shapes of a chord come under both names of its root, equal ones once', () => {
  addBuiltIn('second', { sort_order: 2 })
  addBuiltIn('first', { sort_order: 1, chord_id: 'Db_major', positions: '[2,2,2,2]' })
  addBuiltIn('starred twin', { sort_order: 3, chord_id: 'Db_major', is_favorite: 1 })
  addBuiltIn('other tuning', { tuning_id: 'guitar_drop_d' })
  // The rows second and starred twin have equal frets under two names of the root. The star
  // decides which one stays, although second sorts earlier.
  expect(listed()).toEqual(['first', 'starred twin'])
})

test('one unreadable row is left out and told once; the chord keeps its other shapes', () => {
  addBuiltIn('broken', { positions: '[1,' })
  addBuiltIn('whole')
  // Listing twice shows that the store remembers which ids it has reported: both calls skip the
  // row, but only the first logs it.
  expect([listed(), listed()]).toEqual([['whole'], ['whole']])
  expect(library.logged).toEqual(['chord: unreadable fingering left out'])
})

test('a shape that was deleted comes back under its old id', () => {
  expect(store.insertCustomFingering(openC)).toBe('mine')
  expect(store.findDuplicateFingering({ ...openC, id: 'new', chordId: 'Db_major' })?.id).toBe('mine')
  // Skipping its own id keeps a shape from counting as its own duplicate while it is being
  // changed.
  expect(store.findDuplicateFingering(openC, 'mine')).toBeUndefined()

  store.softDeleteFingering('mine')
  expect(listed()).toEqual([])
  // Fingers play no part in matching a deleted row, so this still revives the old one and replaces
  // its fingers.
  expect(store.insertCustomFingering({ ...openC, id: 'new', fingers: [0, 4, 3, 0, 1, 0] })).toBe('mine')
  expect(store.listFingeringsForChord(openC)).toEqual([{ ...openC, fingers: [0, 4, 3, 0, 1, 0] }])
  expect(library.outbox()).toEqual([
    'insert chord_fingerings mine',
    'delete chord_fingerings mine',
    'update chord_fingerings mine',
  ])
})

test('a deleted built-in shape that the user draws again goes to the server as a whole', () => {
  // The positions must be the very text that JSON.stringify gives, because a deleted twin is
  // looked up by comparing texts.
  addBuiltIn('built-in', { positions: JSON.stringify(openC.positions), base_fret: 2 })
  store.softDeleteFingering('built-in')
  expect(library.outbox()).toEqual([])

  expect(store.insertCustomFingering(openC)).toBe('built-in')
  expect(row('built-in')).toMatchObject({ is_user_created: 1, deleted_at: null, sync_status: 'pending' })
  expect(library.db.get('SELECT operation, changed_fields FROM sync_change_logs')).toEqual({
    operation: 'update',
    changed_fields: null,
  })
})

test('shapes from a file are found where every other shape is, and come only once', () => {
  const chord = ensureChordRecord(library.needs, 'Db', 'major')
  const shapes = [openC, { ...openC, baseFret: 9 }, openC]
  // The repeated openC passes the check against stored shapes, which are read before the insert,
  // and is then dropped by INSERT OR IGNORE: three shapes give two rows. On the second run the
  // check itself removes all three.
  expect(store.insertFingeringsBatch(chord, defaultChordTuning('guitar'), shapes)).toBe(2)
  expect(store.insertFingeringsBatch(chord, defaultChordTuning('guitar'), shapes)).toBe(0)
  expect(store.listFingeringsForChord(openC).map(({ baseFret }) => baseFret)).toEqual([2, 9])
  expect(library.outbox()).toEqual(['insert chords C#_major'])
})

test("only the user's own shapes can be changed, and they keep their star", () => {
  addBuiltIn('built-in')
  expect(() => store.updateCustomFingering({ ...openC, id: 'built-in' })).toThrow(
    'Only custom chord diagrams',
  )

  store.insertCustomFingering(openC)
  store.setFingeringFavorite('mine', true)
  // openC says isFavorite false, yet the star survives, because an update leaves that field out.
  store.updateCustomFingering({ ...openC, positions: [0, 0, 0, 0, 0, 0] })
  expect(store.fingeringById('mine')).toMatchObject({ positions: [0, 0, 0, 0, 0, 0], isFavorite: true })
})

test('a drawn shape is kept once, whatever fret its diagram begins at', () => {
  expect(store.saveDrawnShape(openC, false)).toEqual({ outcome: 'saved', id: 'mine' })
  // One fret up in the positions and one down in the base give the same frets: 3 at base 2 and 4
  // at base 1 are both fret 4.
  const lower = openC.positions.map((position) => (position > 0 ? position + 1 : position))
  const again = { ...openC, id: 'again', positions: lower, baseFret: openC.baseFret - 1 }
  expect(store.saveDrawnShape(again, false)).toEqual({ outcome: 'duplicate' })
  expect(store.saveDrawnShape({ ...openC, fingers: [] }, true)).toEqual({ outcome: 'saved', id: 'mine' })
})

test('a shape can become what another one was before it was deleted', () => {
  store.insertCustomFingering(openC)
  store.insertCustomFingering({ ...openC, id: 'high', baseFret: 9 })
  store.softDeleteFingering('high')
  // The shape takes base fret 9 from the deleted row high, which gets base fret 2 in exchange.
  // That is why the last insert, at base fret 2, revives high.
  store.updateCustomFingering({ ...openC, baseFret: 9 })
  expect(store.listFingeringsForChord(openC)).toEqual([{ ...openC, baseFret: 9 }])
  expect(store.insertCustomFingering({ ...openC, id: 'again' })).toBe('high')
})

test('a star travels by its own row', () => {
  addBuiltIn('built-in')
  store.setFingeringFavorite('built-in', true)
  store.setFingeringFavorite('built-in', false)
  // The ids of the marks are random, so only operation and table are compared.
  const operations = library.outbox().map((line) => line.split(' ').slice(0, 2).join(' '))
  expect(operations).toEqual(['insert fingering_favorites', 'update fingering_favorites'])
  expect(row('built-in')).toMatchObject({ is_favorite: 0, sync_status: 'local' })
})

test('a row and its entry for the server are written together or not at all', () => {
  // Without the log table the second half of the write fails, and the transaction must take the
  // new row back as well.
  library.db.write({}, 'DROP TABLE sync_change_logs')
  expect(() => store.insertCustomFingering(openC)).toThrow()
  expect(listed()).toEqual([])
})
