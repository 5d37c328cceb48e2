import type { ChordFingering } from './chordFingering.ts'
import { chordPitchClasses, composeChordId, createChordRecord } from './chordRecord.ts'
import { normalizeChordName } from './chordSymbols.ts'
import type { ChordInstrument, ChordTuning } from './chordTunings.ts'
import { lowestSoundingString, soundedPitchClasses } from './fingeringPitches.ts'
import { generateFingerings } from './generateFingerings.ts'
import { notePitchClass, transposeNoteDown } from './noteSpelling.ts'
import { chordVoicingNotes, pianoVoicingKinds } from './pianoVoicings.ts'
import { sortFingeringsForDisplay } from './sortFingeringsForDisplay.ts'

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

type Shape = Pick<ChordFingeringsRequest, 'instrument' | 'tuning' | 'favoriteIds'> & {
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
  const bassShape = transposeNoteDown(bass, request.capo)
  const overBass = bass ? filterFingeringsByBass(fingerings, shape, pitchClasses, bassShape) : []
  // When nothing can play the slash bass, the plain chord is still of use.
  return overBass.length > 0
    ? sortFingeringsForDisplay(overBass, { ...shape, pitchClasses, bass: bassShape })
    : sortFingeringsForDisplay(fingerings, { ...shape, pitchClasses, bass: shape.root })
}

function generateMarked(shape: Shape, pitchClasses: readonly number[], limit: number): ChordFingering[] {
  const chordId = composeChordId(shape.root, shape.quality)
  return generateFingerings({ ...shape, chordId, pitchClasses, limit }).map((fingering) =>
    shape.favoriteIds.has(fingering.id) ? { ...fingering, isFavorite: true } : fingering,
  )
}

/** Those whose lowest note is the slash bass; generated when the given ones have none. */
function filterFingeringsByBass(
  fingerings: readonly ChordFingering[],
  shape: Shape,
  pitchClasses: readonly number[],
  bass: string,
): readonly ChordFingering[] {
  const bassPitchClass = notePitchClass(bass)
  const hasBass = (fingering: ChordFingering) => {
    const string = lowestSoundingString(fingering, shape.tuning)
    return string !== undefined && soundedPitchClasses(fingering, shape.tuning)[string] === bassPitchClass
  }
  const matching = fingerings.filter(hasBass)
  if (matching.length > 0) return matching
  return generateMarked(shape, [...new Set([...pitchClasses, bassPitchClass])], 200).filter(hasBass)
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
