import type { ReadonlySignal } from '@preact/signals-core'
import { Family } from '../../bridge/core/family.ts'
import type { Db } from '../../db/core/db.ts'
import type { ChordFingering } from '../model/chordFingering.ts'
import { chordFingeringsFor } from '../model/chordFingeringsFor.ts'
import { composeChordId } from '../model/chordRecord.ts'
import { type ChordTuning, chordTuningById, type PlayedInstrument } from '../model/chordTunings.ts'
import { type ChordPlace, fingeringChoiceLabels } from '../model/fingeringChoices.ts'
import type { FingeringStore } from './fingeringStore.ts'

interface Needs {
  readonly db: Db
  readonly fingerings: Pick<FingeringStore, 'listFingeringsForChord' | 'fingeringById'>
  readonly customChordTunings: ReadonlySignal<readonly ChordTuning[]>
  /** The player wants to see the chords as written and to forget the capo. */
  readonly capoChartsUseWrittenShape: ReadonlySignal<boolean>
}

/** The shapes for the chords of a song, best first. */
export function createSongFingerings({
  db,
  fingerings,
  customChordTunings,
  capoChartsUseWrittenShape,
}: Needs) {
  const live = <Value>(query: () => Value) => db.live(['chord_fingerings'], query)
  const favoriteIds = db.live(['fingering_favorites'], () => favoriteFingeringIds(db))

  const fingeringCandidates = (
    symbol: string,
    { instrument, tuningId, capo }: PlayedInstrument,
    most = 0,
  ): readonly ChordFingering[] =>
    chordFingeringsFor({
      symbol,
      instrument,
      tuning: chordTuningById(tuningId, customChordTunings.value),
      capo: capoChartsUseWrittenShape.value ? 0 : capo,
      storedFingerings: (root, quality, tuningId) =>
        fingerings.listFingeringsForChord({ chordId: composeChordId(root, quality), instrument, tuningId }),
      favoriteIds: favoriteIds.value,
      most,
    })

  return {
    fingeringCandidates,

    chordFingeringsFor: new Family((symbol: string, song: PlayedInstrument) =>
      live(() => fingeringCandidates(symbol, song)),
    ),

    /** For whoever looks for a shape; `most` fills the list. */
    shapesOfChord: new Family((symbol: string, played: PlayedInstrument, most: number) =>
      live(() => fingeringCandidates(symbol, played, most)),
    ),

    fingeringById: new Family((id: string) => live(() => fingerings.fingeringById(id))),

    /** One label for each place, in order: places with equal labels show the same diagram. */
    fingeringChoiceLabels: new Family(
      (
        places: readonly ChordPlace[],
        assignments: Readonly<Record<string, string>>,
        song: PlayedInstrument,
      ) =>
        live(() =>
          fingeringChoiceLabels(
            places,
            new Map(Object.entries(assignments)),
            fingerings.fingeringById,
            (chord) => fingeringCandidates(chord, song)[0],
          ),
        ),
    ),
  }
}

/** The starred fingerings, also those that have no row in the library. */
function favoriteFingeringIds(db: Db): ReadonlySet<string> {
  const marks = db.all<{ id: string }>(
    'SELECT fingering_id AS id FROM fingering_favorites WHERE is_favorite = 1',
  )
  return new Set(marks.map(({ id }) => id))
}
