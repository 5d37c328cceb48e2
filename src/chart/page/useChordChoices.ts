import { signal } from '@preact/signals-core'
import { useMemo, useState } from 'react'
import { createKeeper } from '../../bridge/model/keepIdentity.ts'
import { useCore } from '../../bridge/page/core.ts'
import { mirrorOf } from '../../bridge/page/remote.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { chordInstrumentFromKey } from '../../chords/model/chordTunings.ts'
import {
  type ChordPlace,
  distinctDiagramChords,
  type FingeringAssignments,
  fingeringAssignmentFor,
  fingeringChoiceLabels,
  voicingSubscripts,
} from '../../chords/model/fingeringChoices.ts'
import type { ChordDefinition } from '../../song/model/chordDefinition.ts'
import { songChordOccurrences } from '../../song/model/chordOccurrences.ts'
import { parseChordProCached } from '../../song/model/parseChordProCached.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { type ChordShape, definedShapes } from '../model/chordShape.ts'
import { fingeringAssignmentsForSong } from '../model/fingeringAssignments.ts'

export interface ChordChoices {
  readonly places: readonly ChordPlace[]
  readonly assignments: FingeringAssignments
  /** Each chord once for every shape that it is played with. */
  readonly diagrams: readonly ChordPlace[]
  /** By occurrence key, where a chord is not played with its first shape; empty when the musician wants none. */
  readonly subscripts: ReadonlyMap<string, number>
  /** What decides the picture of a chord: the musician's choice, else the shape that the song's text defines. */
  readonly pictureOf: (place: ChordPlace) => { readonly fingeringId?: string; readonly shape?: ChordShape }
}

const noSubscripts: ReadonlyMap<string, number> = new Map()

/** How the chords of a text are played. The text is the one on the screen, shown `steps` above the stored one. */
export function useChordChoices(text: string, style: SongDisplayStyle, steps: number): ChordChoices {
  const { capo, tuningId } = style
  const instrument = chordInstrumentFromKey(style.instrument)
  const showSubscripts = usePreference('showVoicingSubscripts')
  const places = songChordOccurrences(text)
  const assignments = useMemo(() => fingeringAssignmentsForSong(style, steps), [style, steps])
  // Without a choice all places of a chord look alike, and the core has nothing to say.
  const { fingeringChoiceLabels: remoteLabels } = useCore().chords
  const labelsOfChoices = useMemo(
    () =>
      assignments.size > 0
        ? mirrorOf(remoteLabels, places, Object.fromEntries(assignments), { instrument, tuningId, capo })
        : signal(undefined),
    [remoteLabels, places, assignments, instrument, tuningId, capo],
  )
  const chosen = useValue(labelsOfChoices)

  // The same object until a shape changes: all lines would be drawn again with every letter.
  const [keepDefinitions] = useState(createKeeper<readonly ChordDefinition[]>)
  const definitions = keepDefinitions(parseChordProCached(text).definitions)
  const pictureOf = useMemo(() => {
    const shapes = definedShapes(definitions, instrument)
    return (place: ChordPlace) => {
      const fingeringId = fingeringAssignmentFor(assignments, place)
      return fingeringId ? { fingeringId } : { shape: shapes.get(place.chord) }
    }
  }, [definitions, instrument, assignments])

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
      // The same object as long as there are none, for the same reason.
      subscripts: subscripts.size > 0 ? subscripts : noSubscripts,
      pictureOf,
    }
  }, [places, assignments, chosen, showSubscripts, pictureOf])
}
