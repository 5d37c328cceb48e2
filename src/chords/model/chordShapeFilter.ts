import type { ChordFingering } from './chordFingering.ts'
import { type FrettedShape, fretsOf } from './fingeringPitches.ts'

/** Which shapes of a chord a musician wants to see. */
export interface ChordShapeFilter {
  readonly favoritesOnly: boolean
  readonly easyOnly: boolean
  readonly noBarre: boolean
  readonly customOnly: boolean
  /** Where the hand may begin, both included. */
  readonly lowestFret: number
  readonly highestFret: number
}

export const lastFret = 24

export const allShapes: ChordShapeFilter = {
  favoritesOnly: false,
  easyOnly: false,
  noBarre: false,
  customOnly: false,
  lowestFret: 0,
  highestFret: lastFret,
}

export function filterFingerings(
  fingerings: readonly ChordFingering[],
  { favoritesOnly, easyOnly, noBarre, customOnly, lowestFret, highestFret }: ChordShapeFilter,
): readonly ChordFingering[] {
  return fingerings.filter((fingering) => {
    if (favoritesOnly && !fingering.isFavorite) return false
    if (customOnly && !fingering.isUserCreated) return false
    if (fingering.instrument === 'piano') return true
    if (easyOnly && !isEasyFingering(fingering)) return false
    if (noBarre && fingering.barreFret !== undefined) return false
    const fret = Math.min(...frettedOf(fingering), Number.POSITIVE_INFINITY)
    const place = Number.isFinite(fret) ? fret : 0
    return place >= lowestFret && place <= highestFret
  })
}

/** Near the nut, and without a stretch. A shape without a finger is the easiest of all. */
function isEasyFingering(fingering: FrettedShape): boolean {
  const frets = frettedOf(fingering)
  return frets.length === 0 || (Math.max(...frets) <= 7 && Math.max(...frets) - Math.min(...frets) <= 4)
}

const frettedOf = (shape: FrettedShape) => fretsOf(shape).filter((fret) => fret > 0)
