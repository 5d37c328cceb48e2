import type { ChordFingering } from '../../chords/model/chordFingering.ts'
import { chordRootPitchClass } from '../../chords/model/chordNotation.ts'
import { type ChordInstrument, defaultChordTuning } from '../../chords/model/chordTunings.ts'
import type { ChordDefinition } from '../../song/model/chordDefinition.ts'

/** What a diagram needs of a fingering. */
export type ChordShape = Omit<ChordFingering, 'id' | 'chordId' | 'isFavorite' | 'isUserCreated' | 'sortOrder'>

const middleC = 60

/** The shapes that a song defines for its own chords, as far as they belong to the instrument that is shown. */
export const definedShapes = (
  definitions: readonly ChordDefinition[],
  instrument: ChordInstrument,
): ReadonlyMap<string, ChordShape> =>
  new Map(
    definitions.flatMap((definition) => {
      const shape = definedShape(definition)
      return shape?.instrument === instrument ? [[definition.name, shape] as const] : []
    }),
  )

/** The shape that a song's text gives for a chord; undefined when it only names the chord. */
export function definedShape({
  name,
  frets,
  fingers,
  baseFret,
  keys,
}: ChordDefinition): ChordShape | undefined {
  if (keys?.length) {
    const root = middleC + (chordRootPitchClass(name) ?? 0)
    const positions = keys.map((key) => root + key)
    return { instrument: 'piano', tuningId: 'piano', positions, fingers: [], baseFret: 0 }
  }
  if (!frets?.length) return undefined
  const instrument: ChordInstrument = frets.length === 4 ? 'ukulele' : 'guitar'
  return {
    instrument,
    tuningId: defaultChordTuning(instrument).id,
    positions: frets,
    fingers: fingers?.length === frets.length ? fingers : frets.map(() => 0),
    baseFret,
  }
}
