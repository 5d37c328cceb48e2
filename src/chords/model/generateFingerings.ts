/*
 * Finds shapes for a chord on a given tuning and turns the best of them into fingerings. A request
 * is first looked up in the memo; otherwise the shapes come batch by batch from the search, are
 * scored and cut to the limit, and then get fingers, a barre and an id. Callers with equal
 * requests share one result, so it must not be changed in place.
 */
import { boundedMemo } from '../../ui/model/boundedMemo.ts'
import type { ChordFingering } from './chordFingering.ts'
import type { ChordTuning } from './chordTunings.ts'
import { composeSeedKey } from './composeSeedKey.ts'
import { type FrettedShape, fretOf } from './fingeringPitches.ts'
import { notePitchClass } from './noteSpelling.ts'
import { searchChordShapes } from './searchChordShapes.ts'

/**
 * A new field that affects the result must also go into the memo's key, or requests that differ
 * only there would share an answer.
 */
type FingeringRequest = {
  readonly chordId: string
  readonly pitchClasses: readonly number[]
  readonly root: string
  readonly tuning: ChordTuning
  readonly limit?: number
}

/** The most playable shapes of a chord that the library lacks. A search takes milliseconds, so it is remembered. */
export const generateFingerings = boundedMemo(
  256,
  (request: FingeringRequest): readonly ChordFingering[] =>
    mostPlayableShapes(request).map((shape) => newGeneratedFingering(shape, request.chordId, request.tuning)),
  ({ chordId, pitchClasses, root, tuning, limit }) =>
    [chordId, pitchClasses, root, tuning.id, tuning.openNotes, limit].join('|'),
)

function mostPlayableShapes({
  pitchClasses,
  root: rootName,
  tuning: { openNotes },
  limit = 12,
}: FingeringRequest): FrettedShape[] {
  const root = notePitchClass(rootName)
  if (root < 0) return []
  // Counts the strings whose open note belongs to the chord, the most that can ring open in any
  // shape.
  const openStrings = openNotes.filter((note) => pitchClasses.includes(note)).length
  let best: { shape: FrettedShape; playability: number }[] = []
  let lowestFret = 1
  // The early stop relies on the batches coming in order of their lowest fret, beginning at 1.
  for (const shapes of searchChordShapes({ pitchClasses, root, openNotes })) {
    const found = shapes.map((shape) => ({ shape, playability: fingeringPlayability(shape) }))
    best = [...best, ...found].sort((a, b) => b.playability - a.playability).slice(0, limit)
    // Even with every other string open, nothing further up the neck can be easier than these.
    lowestFret++
    // A shape with a finger down loses at least 3 for its mean row. With three usable open
    // strings, the best possible from fret 2 on is 30 - 3 - 10 = 17. A tie may stop the search as
    // well, because the stable sort would put later equals behind.
    if (best.length === limit && best.at(-1)!.playability >= 10 * openStrings - 3 - 5 * lowestFret) break
  }
  return best.map(({ shape }) => shape)
}

/** The id is made of these fingers and this barre, also where a shape is shown with better ones. */
export function newGeneratedFingering(
  { positions, baseFret }: FrettedShape,
  chordId: string,
  tuning: ChordTuning,
): ChordFingering {
  // Only these fields go into the id; the favourite flag and sort order are added afterwards.
  // Changing how fingers or barre are worked out changes the ids.
  const content = {
    chordId,
    instrument: tuning.instrument,
    tuningId: tuning.id,
    positions,
    fingers: assignFingers(positions),
    baseFret,
    ...detectBarre(positions, baseFret),
  }
  return { id: composeSeedKey(content), ...content, isFavorite: false, isUserCreated: false, sortOrder: 0 }
}

/** One finger for each fret, from the lowest one up. */
function assignFingers(positions: readonly number[]): number[] {
  // Rows 1,3,3,2,1,1 give the frets 1, 2, 3 and so the fingers 1,3,3,2,1,1. Open and muted strings
  // are not in the list and get 0; a fifth fret shares finger 4.
  const frets = [...new Set(positions.filter((position) => position > 0))].sort((a, b) => a - b)
  return positions.map((position) => Math.min(4, frets.indexOf(position) + 1))
}

function detectBarre(
  positions: readonly number[],
  baseFret: number,
): Pick<ChordFingering, 'barreStrings' | 'barreFret'> {
  // Takes the first row, in string order, that comes again on a later string; this need not be the
  // lowest row.
  const position = positions.find((each, string) => each > 0 && positions.includes(each, string + 1))
  if (position === undefined) return {}
  const barreStrings = [...positions.keys()].filter((string) => positions[string] === position)
  return { barreStrings, barreFret: fretOf(position, baseFret) }
}

/**
 * Higher is easier. For -1,3,2,0,1,0 at base 1: 20 for two open strings, -2 for the muted one, -6
 * for a mean row of 2 and -5 for the base, so 7.
 */
function fingeringPlayability({ positions, baseFret }: FrettedShape): number {
  const fretted = positions.filter((position) => position > 0)
  const open = positions.filter((position) => position === 0).length
  const muted = positions.length - fretted.length - open
  // Dividing by 1 when nothing is pressed keeps the mean at 0; 0 / 0 would be NaN and upset the
  // sort.
  const mean = fretted.reduce((sum, position) => sum + position, 0) / (fretted.length || 1)
  return 10 * open - 2 * muted - 3 * Math.round(mean) - 5 * baseFret
}
