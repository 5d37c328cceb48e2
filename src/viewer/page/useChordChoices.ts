import { useMemo } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { chordInstrumentFromKey } from '../../chords/model/chordTunings.ts'
import {
  type ChordPlace,
  distinctDiagramChords,
  type FingeringAssignments,
  fingeringChoiceLabels,
  voicingSubscripts,
} from '../../chords/model/fingeringChoices.ts'
import { songChordOccurrences } from '../../song/model/chordOccurrences.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { fingeringAssignmentsForSong } from '../model/fingeringAssignments.ts'

export interface ChordChoices {
  readonly places: readonly ChordPlace[]
  readonly assignments: FingeringAssignments
  /** Each chord once for every shape that it is played with. */
  readonly diagrams: readonly ChordPlace[]
  /** By occurrence key, where a chord is not played with its first shape; empty when the musician wants none. */
  readonly subscripts: ReadonlyMap<string, number>
}

const noPlaces: readonly ChordPlace[] = []
const noSubscripts: ReadonlyMap<string, number> = new Map()

/** How the chords of a text are played. The text is the one on the screen, shown `steps` above the stored one. */
export function useChordChoices(text: string, style: SongDisplayStyle, steps: number): ChordChoices {
  const { capo, tuningId } = style
  const instrument = chordInstrumentFromKey(style.instrument)
  const showSubscripts = usePreference('showVoicingSubscripts')
  const places = songChordOccurrences(text)
  const assignments = useMemo(() => fingeringAssignmentsForSong(style, steps), [style, steps])
  // Without a choice all places of a chord look alike, and nobody need be asked.
  const chosen = useValue(
    useCore().chords.fingeringChoiceLabels,
    assignments.size > 0 ? places : noPlaces,
    Object.fromEntries(assignments),
    { instrument, tuningId, capo },
  )

  return useMemo(() => {
    const labels =
      chosen?.length === places.length
        ? chosen
        : fingeringChoiceLabels(
            places,
            new Map(),
            () => undefined,
            () => undefined,
          )
    const subscripts = showSubscripts ? voicingSubscripts(places, labels) : noSubscripts
    return {
      places,
      assignments,
      diagrams: distinctDiagramChords(places, labels),
      // The same object as long as there are none: all lines would be drawn again with every letter.
      subscripts: subscripts.size > 0 ? subscripts : noSubscripts,
    }
  }, [places, assignments, chosen, showSubscripts])
}
