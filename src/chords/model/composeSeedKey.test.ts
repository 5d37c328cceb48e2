/*
 * Pins the id of one barre chord to a fixed value, because stored ids must stay valid: a changed
 * separator, field order or prefix would fail here.
 */
import { expect, test } from 'vitest'
import { composeSeedKey } from './composeSeedKey.ts'

const barre = {
  chordId: 'C#_minor',
  instrument: 'guitar',
  tuningId: 'guitar_standard',
  positions: [-1, 1, 3, 3, 2, 1],
  fingers: [0, 1, 3, 4, 2, 1],
  baseFret: 4,
  barreStrings: [5, 1],
  barreFret: 4,
  bassNote: 'G#',
}

test('the key is the same whatever the order of the barre strings, and leaves them in their order', () => {
  // SHA-256 of 'vl_seed_v1|C#_minor|guitar|guitar_standard|-1,1,3,3,2,1|0,1,3,4,2,1|4|1,5|4|G#'.
  const key = 'b42a38e3-feee-de19-ad83-6d1ed0d1f165'
  expect(composeSeedKey(barre)).toBe(key)
  expect(composeSeedKey({ ...barre, barreStrings: [1, 5] })).toBe(key)
  // Sorting must work on a copy, as the caller's fingering keeps its own order.
  expect(barre.barreStrings).toEqual([5, 1])
  expect(composeSeedKey({ ...barre, positions: barre.positions.toReversed() })).not.toBe(key)
})
