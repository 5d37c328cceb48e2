/*
 * Puts the chord library together from its parts: seed, custom tunings, fingering store and song
 * fingerings. The tunings and the store are made first, because the song fingerings are built on
 * both. What pages may use is gathered under offered; the rest of the result is for other core
 * code. Seeding is handed to afterStart, so creating the chords does not wait for it.
 */
import { computed, type ReadonlySignal } from '@preact/signals-core'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import type { Log } from '../../log/core/log.ts'
import type { Clock } from '../../platform/clock.ts'
import type { PreferencesStore } from '../../platform/preferencesStore.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import type { ChordQualityKey } from '../model/chordQualities.ts'
import { createChordSeed } from './chordSeed.ts'
import { ensureChordRecord } from './chordStore.ts'
import { createCustomTunings } from './customTunings.ts'
import { createFingeringStore } from './fingeringStore.ts'
import { importChordShapes } from './importChordShapes.ts'
import { createSongFingerings } from './songFingerings.ts'

interface Needs extends SyncedWriteNeeds, Lifetime {
  readonly clock: Pick<Clock, 'now' | 'after'>
  /**
   * The full log, since the parts created here each take a different share of it.
   */
  readonly log: Log
  readonly store: PreferencesStore
  readonly uiPreferences: ReadonlySignal<Pick<UiPreferences, 'capoChartsUseWrittenShape'>>
  readonly signedInUserId: ReadonlySignal<string | undefined>
}

/** The chord library, the shapes for the chords of songs, and the user's own tunings. */
export function createChords(needs: Needs) {
  const { db, log, uiPreferences, afterStart } = needs
  // A count that is taken again when its table changes. Both arguments go into the SQL as plain
  // text, so pass fixed strings, not input.
  const count = (table: string, where: string) =>
    db.live(
      [table],
      () => db.get<{ count: number }>(`SELECT count(*) AS count FROM ${table} WHERE ${where}`)!.count,
    )
  const { ensureChordSeed, chordSeedState } = createChordSeed(needs)
  afterStart('chord seed', ensureChordSeed)
  // The two functions for encoded tunings are split off here, so that the spread into offered
  // below does not hand them to pages.
  const { encodedTunings, takeEncodedTunings, ...tunings } = createCustomTunings({
    ...needs,
    noteUnreadableData: (where) =>
      log.logEventUngated('data', 'written by a newer version', undefined, { where }),
  })
  const fingerings = createFingeringStore(needs)
  // The computed narrows the preferences to one flag, so a change to another preference does not
  // reach the song fingerings.
  const { fingeringCandidates, ...songFingerings } = createSongFingerings({
    ...needs,
    ...tunings,
    fingerings,
    capoChartsUseWrittenShape: computed(() => uiPreferences.value.capoChartsUseWrittenShape),
  })
  // Takes the batch insert and the plain listing out of what pages get. Core code still reaches
  // both through fingerings.
  const { insertFingeringsBatch: _, listFingeringsForChord: __, ...fingeringOperations } = fingerings

  return {
    /** What pages may reach. */
    offered: {
      chordSeedState,
      ...tunings,
      ...fingeringOperations,
      ...songFingerings,
      ensureChordRecord: (root: string, quality: ChordQualityKey) => ensureChordRecord(needs, root, quality),

      /** Adds the guitar shapes of a file. Returns how many it holds, and how many of them are new. */
      importChordShapes: (text: string) => importChordShapes(needs, fingerings, text),
      activeSongCount: count('songs', 'deleted_at IS NULL AND archived_at IS NULL'),
      chordCount: count('chords', 'deleted_at IS NULL'),
      chordFingeringCount: count('chord_fingerings', 'deleted_at IS NULL'),
    },
    fingerings,
    fingeringCandidates,
    encodedTunings,
    takeEncodedTunings,
  }
}
