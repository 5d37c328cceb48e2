/*
 * Checks that a change of tuning keeps the chosen shapes under the old one.
 */
import { expect, test } from 'vitest'
import { applyInstrument } from './applyInstrument.ts'
import { copySongDisplayStyle, defaultSongDisplayStyle } from './songDisplayStyle.ts'

const dropD = { instrument: 'guitar', tuningId: 'guitar_drop_d' }

// At 2 steps, G is parked under t2, while D keeps its own t1. C would land on a place that is
// already taken, so 'first' stays and 'late' is dropped. The repeated call finds the tuning in
// place.
test('the shapes that were chosen wait for their tuning', () => {
  const style = copySongDisplayStyle(defaultSongDisplayStyle, {
    chordFingeringAssignmentsScoped: false,
    chordFingeringAssignments: new Map([
      ['G', 'a'],
      ['t1::D', 'b'],
      ['C', 'late'],
      ['tu/guitar/guitar_standard/::t2::C', 'first'],
      ['seg:4', 'old'],
    ]),
  })
  const changed = applyInstrument(style, dropD, 2)!
  expect(changed).toMatchObject({ ...dropD, chordFingeringAssignmentsScoped: true })
  expect(Object.fromEntries(changed.chordFingeringAssignments)).toEqual({
    'tu/guitar/guitar_standard/::t2::G': 'a',
    'tu/guitar/guitar_standard/::t1::D': 'b',
    'tu/guitar/guitar_standard/::t2::C': 'first',
    'seg:4': 'old',
  })
  expect(applyInstrument(changed, dropD, 2)).toBeUndefined()
})
