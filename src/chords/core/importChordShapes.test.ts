/*
 * Runs chord definitions as text through the import into a real store, then lists the chord to see
 * what arrived.
 */
import { expect, onTestFinished, test } from 'vitest'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { createFingeringStore } from './fingeringStore.ts'
import { importChordShapes } from './importChordShapes.ts'

test('shapes of a file are found with those of the library; what is known already is skipped', () => {
  const library = openTestLibrary(createMemoryPlatform())
  onTestFinished(library.close)
  const store = createFingeringStore(library.needs)
  const bringIn = (text: string) => importChordShapes(library.needs, store, text)

  // Both names of the root end up at Bb_7. The second shape has the frets 6 8 6 7 6 6, which the
  // later text writes as 1 3 1 2 1 1 from base fret 6, and its trailing D makes it a favorite.
  expect(bringIn('{define A#7 |x:1:3:1:3:1##1}\n{define Bb7 |6:8:6:7:6:6##1}D')).toEqual({
    found: 2,
    added: 2,
  })
  // The same frets, counted from elsewhere.
  expect(bringIn('{define Bb7 |1:3:1:2:1:1##6}')).toEqual({ found: 1, added: 0 })
  expect(bringIn('no chords')).toEqual({ found: 0, added: 0 })
  const found = store.listFingeringsForChord({
    chordId: 'Bb_7',
    instrument: 'guitar',
    tuningId: 'guitar_standard',
  })
  expect(found.map(({ isFavorite }) => isFavorite)).toEqual([false, true])
})
