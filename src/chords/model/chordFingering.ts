import { type ChordInstrument, chordInstrumentFromKey } from './chordTunings.ts'
import { type FrettedShape, fretsOf, lowestFret, shapeFrom } from './fingeringPitches.ts'

/** One way to play a chord on one instrument in one tuning. */
export type ChordFingering = {
  readonly id: string
  readonly chordId: string
  readonly instrument: ChordInstrument
  readonly tuningId: string
  /** One for each string: -1 muted, 0 open, n the n-th row of the diagram. On the piano: MIDI notes. */
  readonly positions: readonly number[]
  /** One for each string: 1 to 4, or 0 for none. */
  readonly fingers: readonly number[]
  /** The fret of the diagram's first row. */
  readonly baseFret: number
  readonly barreStrings?: readonly number[]
  /** Counted on the neck, not in the diagram. */
  readonly barreFret?: number
  /** The slash bass that it is made for. */
  readonly bassNote?: string
  readonly isFavorite: boolean
  readonly isUserCreated: boolean
  readonly sortOrder: number
}

type FingeringRow = Omit<
  ChordFingering,
  'instrument' | 'positions' | 'fingers' | 'barreStrings' | 'barreFret' | 'bassNote'
> & {
  readonly instrument: string
  readonly positions: string
  readonly fingers: string
  readonly barreStrings: string | null
  readonly barreFret: number | null
  readonly bassNote: string | null
}

/** Undefined for a row that holds no lists of whole numbers: one such row must not cost a chord its others. */
export function chordFingeringFromRow(row: FingeringRow): ChordFingering | undefined {
  const positions = readIntegers(row.positions)
  const fingers = readIntegers(row.fingers)
  const barreStrings = row.barreStrings === null ? null : readIntegers(row.barreStrings)
  if (!positions || !fingers || barreStrings === undefined) return undefined
  return {
    id: row.id,
    chordId: row.chordId,
    instrument: chordInstrumentFromKey(row.instrument),
    tuningId: row.tuningId,
    positions,
    fingers,
    baseFret: row.baseFret,
    ...(barreStrings && { barreStrings }),
    ...(row.barreFret !== null && { barreFret: row.barreFret }),
    ...(row.bassNote !== null && { bassNote: row.bassNote }),
    isFavorite: row.isFavorite,
    isUserCreated: row.isUserCreated,
    sortOrder: row.sortOrder,
  }
}

function readIntegers(text: string): number[] | undefined {
  try {
    const list: unknown = JSON.parse(text)
    return Array.isArray(list) && list.every(Number.isInteger) ? list : undefined
  } catch {
    return undefined
  }
}

/**
 * What a diagram shows of these frets and fingers. The ids of the built-in fingerings are made of it: another base fret
 * or barre would give each one a new id and take it away from the songs and favourites that refer to it.
 */
export function diagramOfFrets(
  frets: readonly number[],
  fingers: readonly number[],
): Pick<ChordFingering, 'positions' | 'fingers' | 'baseFret' | 'barreStrings' | 'barreFret'> {
  // Whatever fits below the nut is shown there.
  const baseFret = Math.max(...frets) <= 4 ? 1 : lowestFret(frets)
  const barreFinger = fingers.find((finger, string) => finger > 0 && fingers.includes(finger, string + 1))
  const barreStrings = fingers.flatMap((finger, string) => (finger === barreFinger ? string : []))
  return {
    ...shapeFrom(frets, baseFret),
    fingers,
    ...(barreFinger && { barreStrings, barreFret: frets[barreStrings[0]!] }),
  }
}

/** Equal for shapes that press the same frets, from whatever fret their diagrams begin. */
export function fretsKey(shape: FrettedShape): string {
  return fretsOf(shape).join()
}

/** As musicians write and say a shape: "x 3 2 0 1 0". */
export const fretsName = (shape: FrettedShape): string =>
  fretsOf(shape)
    .map((fret) => (fret < 0 ? 'x' : fret))
    .join(' ')

/** Equal shapes are listed once, at the place of the first; a preferred one stands in for one that is not. */
export function dedupeFingerings<Fingering extends FrettedShape>(
  fingerings: readonly Fingering[],
  isPreferred: (fingering: Fingering) => boolean,
): Fingering[] {
  const kept = new Map<string, Fingering>()
  for (const fingering of fingerings) {
    const shape = fretsKey(fingering)
    const earlier = kept.get(shape)
    if (!earlier || (isPreferred(fingering) && !isPreferred(earlier))) kept.set(shape, fingering)
  }
  return [...kept.values()]
}
