/*
 * Builds the whole chord part on an in-memory platform and checks that its three live counts keep
 * up with writes. The counts are read again after each group of changes, from the same signals.
 */
import { signal } from '@preact/signals-core'
import { expect, test } from 'vitest'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { createLog } from '../../log/core/log.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { openPreferencesStore } from '../../platform/preferencesStore.ts'
import { createChords } from './chords.ts'

test('the counts of the library follow what is added, archived and deleted', () => {
  const platform = createMemoryPlatform()
  const { needs, db, close } = openTestLibrary(platform)
  const chords = createChords({
    ...needs,
    log: createLog({ clock: platform.clock, print: () => {} }),
    store: openPreferencesStore(platform.files.support, () => {}),
    signedInUserId: signal(undefined),
    uiPreferences: signal({ capoChartsUseWrittenShape: false }),
  })
  const { activeSongCount, chordCount, chordFingeringCount } = chords.offered
  const counts = () => [activeSongCount.value, chordCount.value, chordFingeringCount.value]
  expect(counts()).toEqual([0, 0, 0])

  // The chord comes first: a fingering is stored under the id of an existing chord row.
  const chord = chords.offered.ensureChordRecord('G', 'major')
  const fingering = chords.fingeringCandidates('G', {
    instrument: 'guitar',
    tuningId: 'guitar_standard',
    capo: 0,
  })[0]!
  chords.offered.insertCustomFingering({ ...fingering, chordId: chord.id })
  db.write({ songs: 'any' }, "INSERT INTO songs (id, title) VALUES ('one', 'One'), ('two', 'Two')")
  expect(counts()).toEqual([2, 1, 1])

  // An archived song keeps its row but leaves the count, so 2 becomes 1. Deleting the fingering
  // takes its count to 0 and leaves the chord.
  db.write({ songs: 'any' }, "UPDATE songs SET archived_at = 1 WHERE id = 'two'")
  chords.offered.softDeleteFingering(fingering.id)
  expect(counts()).toEqual([1, 1, 0])
  close()
})
