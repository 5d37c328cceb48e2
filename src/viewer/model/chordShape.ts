import type { ChordFingering } from '../../chords/model/chordFingering.ts'
import { chordRootPitchClass } from '../../chords/model/chordNotation.ts'
import { type ChordInstrument, defaultChordTuning } from '../../chords/model/chordTunings.ts'
import type { ChordDefinition } from '../../song/model/chordDefinition.ts'

/** What a diagram needs of a fingering. */
export type ChordShape = Omit<ChordFingering, 'id' | 'chordId' | 'isFavorite' | 'isUserCreated' | 'sortOrder'>

const middleC = 60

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
