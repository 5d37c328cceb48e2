import type { ReadonlySignal } from '@preact/signals-core'
import { Family } from '../../bridge/core/family.ts'
import type { Db } from '../../db/core/db.ts'
import type { ChordFingering } from '../model/chordFingering.ts'
import { chordFingeringsFor } from '../model/chordFingeringsFor.ts'
import { composeChordId } from '../model/chordRecord.ts'
import { type ChordInstrument, type ChordTuning, chordTuningById } from '../model/chordTunings.ts'
import { type ChordPlace, fingeringChoiceLabels } from '../model/fingeringChoices.ts'
import type { FingeringStore } from './fingeringStore.ts'

/** What a song is played on. */
export type SongInstrument = {
  readonly instrument: ChordInstrument
  readonly tuningId: string
  readonly capo: number
}

interface Needs {
  readonly db: Db
  readonly fingerings: Pick<FingeringStore, 'listFingeringsForChord' | 'fingeringById'>
  readonly customChordTunings: ReadonlySignal<readonly ChordTuning[]>
  /** The player wants to see the chords as written and to forget the capo. */
  readonly capoChartsUseWrittenShape: ReadonlySignal<boolean>
}

const tables = ['chord_fingerings', 'fingering_favorites']

/** The shapes for the chords of a song, best first. */
export function createSongFingerings({
  db,
  fingerings,
  customChordTunings,
  capoChartsUseWrittenShape,
}: Needs) {
  const fingeringCandidates = (
    symbol: string,
    { instrument, tuningId, capo }: SongInstrument,
    useWrittenShape = capoChartsUseWrittenShape.value,
  ): readonly ChordFingering[] =>
    chordFingeringsFor({
      symbol,
      instrument,
      tuning: chordTuningById(tuningId, customChordTunings.value),
      capo: useWrittenShape ? 0 : capo,
      storedFingerings: (root, quality) =>
        fingerings.listFingeringsForChord({ chordId: composeChordId(root, quality), instrument, tuningId }),
      favoriteIds: favoriteFingeringIds(db),
    })

  return {
    fingeringCandidates,

    chordFingeringsFor: new Family((symbol: string, song: SongInstrument) =>
      db.live(tables, () => fingeringCandidates(symbol, song)),
    ),

    fingeringById: new Family((id: string) => db.live(tables, () => fingerings.fingeringById(id))),

    /** One label for each place, in order: places with equal labels show the same diagram. */
    fingeringChoiceLabels: new Family(
      (places: readonly ChordPlace[], assignments: Readonly<Record<string, string>>, song: SongInstrument) =>
        db.live(tables, () =>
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
