/*
 * Checks the way from a database row to a fingering, the merging of equal shapes, and the ids
 * under which a chord is also found.
 */
import { expect, test } from 'vitest'
import { chordFingeringFromRow, dedupeFingerings } from './chordFingering.ts'
import { chordIdAliases } from './chordRecord.ts'

/**
 * The lists are JSON text, as the database holds them. The unknown instrument is deliberate: it
 * has to be read as a guitar.
 */
const row = {
  id: 'a',
  chordId: 'C_major',
  instrument: 'lute',
  tuningId: 'guitar_standard',
  positions: '[-1,3,2,0,1,0]',
  fingers: '[0,3,2,0,1,0]',
  baseFret: 1,
  barreStrings: null,
  barreFret: null,
  bassNote: null,
  isFavorite: false,
  isUserCreated: false,
  sortOrder: 0,
}

test('a row becomes a fingering, or nothing when its lists are damaged', () => {
  expect(chordFingeringFromRow(row)).toMatchObject({ instrument: 'guitar', positions: [-1, 3, 2, 0, 1, 0] })
  expect(chordFingeringFromRow({ ...row, barreStrings: '[1,5]' })?.barreStrings).toEqual([1, 5])
  // The first is no JSON, the second no list, and the others hold something other than whole
  // numbers. Damaged barre strings cost the whole row, whereas null just means no barre.
  for (const damaged of ['', '{}', '[1.5]', '["1"]', '[null]']) {
    expect(chordFingeringFromRow({ ...row, positions: damaged })).toBeUndefined()
    expect(chordFingeringFromRow({ ...row, barreStrings: damaged })).toBeUndefined()
  }
})

test('of equal shapes the preferred one is kept, at the place of the first', () => {
  const [first, other, favorite] = [
    { id: 'first', positions: [0, 1], baseFret: 1, isFavorite: false },
    { id: 'other', positions: [0, 1], baseFret: 2, isFavorite: false },
    { id: 'favorite', positions: [0, 1], baseFret: 1, isFavorite: true },
  ]
  // The favourite takes over the place of the first shape, and the repeated first cannot win it
  // back. The other shape differs by its base fret alone, which puts its second string one fret
  // higher.
  const listed = dedupeFingerings([first!, other!, favorite!, first!], ({ isFavorite }) => isFavorite)
  expect(listed.map(({ id }) => id)).toEqual(['favorite', 'other'])
})

test('a chord is known by the other names of its root', () => {
  // The id asked for comes first, followed by the one with the other spelling of its root.
  expect(chordIdAliases('C#_minor')).toEqual(['C#_minor', 'Db_minor'])
  expect(chordIdAliases('Ab_7')).toEqual(['Ab_7', 'G#_7'])
  expect(chordIdAliases('C_x_y')).toEqual(['C_x_y'])
  expect(chordIdAliases('_major')).toEqual(['_major'])
})
