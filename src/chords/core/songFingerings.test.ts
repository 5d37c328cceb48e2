/*
 * Follows the shapes of a song's chords through live signals while the stored data beneath them
 * changes. Each test gets a fresh in-memory library, with the fingering store writing to the same
 * database that the song fingerings read. The signals for the preference and the custom tunings
 * outlive a test, so the preference is set back before each one.
 */
import { effect, signal } from '@preact/signals-core'
import { afterEach, beforeEach, expect, test } from 'vitest'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import type { ChordFingering } from '../model/chordFingering.ts'
import type { ChordTuning } from '../model/chordTunings.ts'
import { createFingeringStore, type FingeringStore } from './fingeringStore.ts'
import { createSongFingerings } from './songFingerings.ts'

let library: ReturnType<typeof openTestLibrary>
let store: FingeringStore
let songFingerings: ReturnType<typeof createSongFingerings>
const capoChartsUseWrittenShape = signal(false)
const customChordTunings = signal<ChordTuning[]>([])

beforeEach(() => {
  library = openTestLibrary(createMemoryPlatform())
  store = createFingeringStore(library.needs)
  capoChartsUseWrittenShape.value = false
  songFingerings = createSongFingerings({
    db: library.db,
    fingerings: store,
    customChordTunings,
    capoChartsUseWrittenShape,
  })
})
afterEach(() => library.close())

const guitar = { instrument: 'guitar', tuningId: 'guitar_standard', capo: 0 } as const

const openG: ChordFingering = {
  id: 'mine',
  chordId: 'G_major',
  instrument: 'guitar',
  tuningId: 'guitar_standard',
  positions: [3, 2, 0, 0, 0, 3],
  fingers: [2, 1, 0, 0, 0, 3],
  baseFret: 1,
  isFavorite: false,
  isUserCreated: true,
  sortOrder: 999,
}

test('what is stored, starred or preferred shows at once wherever the chord is shown', () => {
  // Each run of the effect adds the chord and the id of its first shape, so the order of the
  // entries is the order of the changes below. With capo 2 an A is gripped as a G, hence G_major
  // until the written shapes are asked for.
  const shown: string[][] = []
  const chord = songFingerings.chordFingeringsFor.of('A', { ...guitar, capo: 2 })
  const stop = effect(() => void shown.push([chord.value[0]!.chordId, chord.value[0]!.id]))

  // Index 3 is not the head of the list, so the star has to bring it there. While starred it also
  // stays ahead of the user's own shape, which leads only once the star is gone.
  const third = chord.value[3]!
  store.setFingeringFavorite(third.id, true)
  store.insertCustomFingering(openG)
  store.setFingeringFavorite(third.id, false)
  capoChartsUseWrittenShape.value = true
  stop()

  // The slice drops the run that the effect makes when it is created; four entries remain, one for
  // each change.
  expect(shown.slice(1)).toEqual([
    ['G_major', third.id],
    ['G_major', third.id],
    ['G_major', 'mine'],
    ['A_major', expect.any(String)],
  ])
})

test("each place shows the shape chosen for it, the others the chord's first", () => {
  store.insertCustomFingering(openG)
  store.insertCustomFingering({ ...openG, id: 'high', positions: [1, 3, 3, 2, 1, 1], baseFret: 3 })
  const places = [0, 1, 2].map((occurrence) => ({ chord: 'G', occurrence }))
  // Only the G at occurrence 1 has a choice; the places 0 and 2 fall back to the first candidate,
  // the user's open G.
  const labels = songFingerings.fingeringChoiceLabels.of(places, { 'occ:G:1': 'high' }, guitar)
  const high = songFingerings.fingeringById.of('high')
  expect(labels.value).toEqual(['3,2,0,0,0,3;1;;', '1,3,3,2,1,1;3;;', '3,2,0,0,0,3;1;;'])
  expect(high.value?.baseFret).toBe(3)

  store.softDeleteFingering('high')
  // The choice itself remains after the deletion, so the label falls back to the bare id instead
  // of taking the chord's first shape.
  expect(labels.value[1]).toBe('id:high')
  expect(high.value).toBeUndefined()
})
