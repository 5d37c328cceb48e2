import type { ReadonlySignal } from '@preact/signals-core'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import type { Log } from '../../log/core/log.ts'
import type { Clock } from '../../platform/clock.ts'
import type { PreferencesStore } from '../../platform/preferencesStore.ts'
import type { ChordQualityKey } from '../model/chordQualities.ts'
import { createChordSeed } from './chordSeed.ts'
import { ensureChordRecord } from './chordStore.ts'
import { createCustomTunings } from './customTunings.ts'
import { createFingeringStore } from './fingeringStore.ts'
import { createSongFingerings } from './songFingerings.ts'

interface Needs extends SyncedWriteNeeds {
  readonly clock: Pick<Clock, 'now' | 'after'>
  readonly log: Log
  readonly preferences: PreferencesStore
  readonly signedInUserId: ReadonlySignal<string | undefined>
  readonly capoChartsUseWrittenShape: ReadonlySignal<boolean>
  readonly noteUnreadableData: (place: string) => void
}

/** The chord library, the shapes for the chords of songs, and the user's own tunings. */
export function createChords(needs: Needs) {
  const { db } = needs
  const count = (table: string, where: string) =>
    db.live(
      [table],
      () => db.get<{ count: number }>(`SELECT count(*) AS count FROM ${table} WHERE ${where}`)!.count,
    )
  const { ensureChordSeed, chordSeedState } = createChordSeed(needs)
  const { close, ...tunings } = createCustomTunings(needs)
  const fingerings = createFingeringStore(needs)
  const { fingeringCandidates, ...songFingerings } = createSongFingerings({
    ...needs,
    ...tunings,
    fingerings,
  })
  const { insertFingeringsBatch: _, listFingeringsForChord: __, ...fingeringOperations } = fingerings

  return {
    /** What pages may reach. */
    offered: {
      chordSeedState,
      ...tunings,
      ...fingeringOperations,
      ...songFingerings,
      ensureChordRecord: (root: string, quality: ChordQualityKey) => ensureChordRecord(needs, root, quality),
      activeSongCount: count('songs', 'deleted_at IS NULL AND archived_at IS NULL'),
      chordCount: count('chords', 'deleted_at IS NULL'),
      chordFingeringCount: count('chord_fingerings', 'deleted_at IS NULL'),
    },
    fingerings,
    fingeringCandidates,
    ensureChordSeed,
    close,
  }
}
