import type { ChordFingering } from './chordFingering.ts'
import { chordPitchClasses, composeChordId, createChordRecord } from './chordRecord.ts'
import { normalizeChordName } from './chordSymbols.ts'
import type { ChordInstrument, ChordTuning } from './chordTunings.ts'
import { lowestSoundingString, soundedPitchClasses } from './fingeringPitches.ts'
import { generateFingerings } from './generateFingerings.ts'
import { notePitchClass, transposeNoteDown } from './noteSpelling.ts'
import { orderFingerings } from './orderFingerings.ts'
import { chordVoicingNotes, pianoVoicingKinds } from './pianoVoicings.ts'

export type ChordFingeringsRequest = {
  readonly symbol: string
  readonly instrument: ChordInstrument
  readonly tuning: ChordTuning
  /** 0 also for players who want to see the written shape whatever the capo. */
  readonly capo: number
  /** What the library holds for a chord in this tuning; empty when it has nothing. */
  readonly storedFingerings: (root: string, quality: string) => readonly ChordFingering[]
  /** Generated fingerings have no row that could tell. */
  readonly favoriteIds: ReadonlySet<string>
}

type Shape = Pick<ChordFingeringsRequest, 'instrument' | 'tuning' | 'capo' | 'favoriteIds'> & {
  readonly root: string
  readonly quality: string
}

/** How to play a written chord, best first. With a capo the hand plays the shape of a lower root. */
export function chordFingeringsFor(request: ChordFingeringsRequest): readonly ChordFingering[] {
  const parts = normalizeChordName(request.symbol)
  if (!parts) return []
  const { root, quality, bass = '' } = parts
  if (request.instrument === 'piano') return pianoFingerings(request.symbol, root, quality, bass)

  const shape = { ...request, root: transposeNoteDown(root, request.capo), quality }
  const stored = request.storedFingerings(shape.root, quality)
  const pitchClasses = chordPitchClasses(shape.root, quality)
  const fingerings = stored.length > 0 ? stored : generateMarked(shape, pitchClasses, 12)
  return orderFingerings(withBass(fingerings, shape, pitchClasses, bass), { ...shape, pitchClasses })
}

function generateMarked(shape: Shape, pitchClasses: readonly number[], limit: number): ChordFingering[] {
  const chordId = composeChordId(shape.root, shape.quality)
  return generateFingerings({ ...shape, chordId, pitchClasses, limit }).map((fingering) =>
    shape.favoriteIds.has(fingering.id) ? { ...fingering, isFavorite: true } : fingering,
  )
}

/** A slash bass wants to be the lowest note. When nothing can play it so, the plain chord is still of use. */
function withBass(
  fingerings: readonly ChordFingering[],
  shape: Shape,
  pitchClasses: readonly number[],
  bass: string,
): readonly ChordFingering[] {
  const bassPitchClass = notePitchClass(bass)
  if (bassPitchClass < 0) return fingerings

  const hasBass = (fingering: ChordFingering) => {
    const string = lowestSoundingString(fingering, shape.tuning)
    return (
      string !== undefined &&
      soundedPitchClasses(fingering, shape.tuning, shape.capo)[string] === bassPitchClass
    )
  }
  const matching = fingerings.filter(hasBass)
  if (matching.length > 0) return matching

  const bassShape = notePitchClass(transposeNoteDown(bass, shape.capo))
  const generated = generateMarked(shape, [...new Set([...pitchClasses, bassShape])], 200).filter(hasBass)
  return generated.length > 0 ? generated : fingerings
}

function pianoFingerings(symbol: string, root: string, quality: string, bass: string): ChordFingering[] {
  const chord = createChordRecord(root, quality)
  return chordVoicingNotes(chord, bass).map(({ kind, notes }) => {
    const sortOrder = pianoVoicingKinds.indexOf(kind)
    return {
      id: `piano_${symbol}_${sortOrder}`,
      chordId: chord.id,
      instrument: 'piano',
      tuningId: 'piano',
      positions: notes,
      fingers: [],
      baseFret: 0,
      isFavorite: false,
      isUserCreated: false,
      sortOrder,
    }
  })
}
