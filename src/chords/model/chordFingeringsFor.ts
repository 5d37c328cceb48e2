import { type ChordFingering, dedupeFingerings, fretsKey } from './chordFingering.ts'
import { chordPitchClasses, composeChordId, createChordRecord } from './chordRecord.ts'
import { normalizeChordName } from './chordSymbols.ts'
import { type ChordInstrument, type ChordTuning, defaultChordTuning } from './chordTunings.ts'
import { fretOf, lowestSoundingString, soundedPitchClasses } from './fingeringPitches.ts'
import { generateFingerings } from './generateFingerings.ts'
import { notePitchClass, transposeNoteDown } from './noteSpelling.ts'
import { chordVoicingNotes, pianoVoicingKinds } from './pianoVoicings.ts'
import { playableFingerings } from './playableFingerings.ts'

export type ChordFingeringsRequest = {
  readonly symbol: string
  readonly instrument: ChordInstrument
  readonly tuning: ChordTuning
  /** 0 also for players who want to see the written shape whatever the capo. */
  readonly capo: number
  /** What the library holds for a chord in a tuning; empty when it has nothing. */
  readonly storedFingerings: (root: string, quality: string, tuningId: string) => readonly ChordFingering[]
  /** Generated fingerings have no row that could tell. */
  readonly favoriteIds: ReadonlySet<string>
  /** Fills the list up to about so many with whatever a hand can hold. */
  readonly most?: number
}

type Shape = Pick<ChordFingeringsRequest, 'instrument' | 'tuning' | 'favoriteIds' | 'storedFingerings'> & {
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
  const plain = plainFingerings(shape)
  const fingerings = bass ? fingeringsOverBass(shape, transposeNoteDown(bass, request.capo), plain) : plain
  const { most = 0 } = request
  const others =
    most > fingerings.length && !bass
      ? formerFingerings(shape, chordPitchClasses(shape.root, quality), most)
      : []
  return leadingFirst(
    dedupeFingerings([...fingerings, ...others], () => false),
    ({ isFavorite }) => isFavorite,
  )
}

/** What a player takes first, then the rest of the library; in a tuning that it does not know, the musician's own lead. */
function plainFingerings(shape: Shape): readonly ChordFingering[] {
  const { root, quality, tuning } = shape
  const stored = shape.storedFingerings(root, quality, tuning.id)
  const found = [...inPlaceOf(findPlayable(shape), stored), ...stored]
  if (stored.some(({ isUserCreated }) => !isUserCreated)) return found
  const former = formerFingerings(shape, chordPitchClasses(root, quality), 12)
  return leadingFirst([...found, ...former], ({ isUserCreated }) => isUserCreated)
}

/** Those whose lowest note is the slash bass. When no hand can play it, the plain chord is still of use. */
function fingeringsOverBass(
  shape: Shape,
  bass: string,
  plain: readonly ChordFingering[],
): readonly ChordFingering[] {
  const { tuning } = shape
  const bassPitchClass = notePitchClass(bass)
  const hasBass = (fingering: ChordFingering) => {
    const string = lowestSoundingString(fingering, tuning)
    return string !== undefined && soundedPitchClasses(fingering, tuning)[string] === bassPitchClass
  }
  const known = plain.filter(hasBass)
  const former = () =>
    formerFingerings(
      shape,
      [...new Set([...chordPitchClasses(shape.root, shape.quality), bassPitchClass])],
      200,
    ).filter(hasBass)
  const found = findPlayable(shape, bass).filter((fingering) => hasRoomForBass(fingering, tuning))
  const others = known.length > 0 ? known : former()
  if (found.length === 0) return [...plain, ...others]
  // What the musician drew for this chord is never out of her sight.
  const ownOverOthers = plain.filter((fingering) => fingering.isUserCreated && !hasBass(fingering))
  return [
    ...leadingFirst([...inPlaceOf(found, known), ...others], ({ isUserCreated }) => isUserCreated),
    ...ownOverOthers,
  ]
}

/** Four or five strings have no bass of their own: high up the neck, or with a string left out, it is not worth it. */
function hasRoomForBass({ positions, baseFret }: ChordFingering, { instrument }: ChordTuning): boolean {
  const strings = instrument === 'banjo' ? positions.slice(1) : positions
  return (
    instrument === 'guitar' || strings.every((position) => position >= 0 && fretOf(position, baseFret) <= 5)
  )
}

/** A shape that the library has is the library's, with its id and its star. */
function inPlaceOf(found: readonly ChordFingering[], stored: readonly ChordFingering[]): ChordFingering[] {
  const byFrets = new Map(stored.map((fingering) => [fretsKey(fingering), fingering]))
  return found.map((fingering) => byFrets.get(fretsKey(fingering)) ?? fingering)
}

function findPlayable(shape: Shape, bass?: string): ChordFingering[] {
  const usualTuning = defaultChordTuning(shape.instrument).id
  const knownShapes = (root: string, quality: string) =>
    shape.storedFingerings(root, quality, usualTuning).filter(({ isUserCreated }) => !isUserCreated)
  return markFavoriteFingerings(shape, playableFingerings({ ...shape, bass, knownShapes }))
}

/** What earlier versions offered: songs and stars refer to these shapes. */
function formerFingerings(shape: Shape, pitchClasses: readonly number[], limit: number): ChordFingering[] {
  const chordId = composeChordId(shape.root, shape.quality)
  return markFavoriteFingerings(shape, generateFingerings({ ...shape, chordId, pitchClasses, limit }))
}

function markFavoriteFingerings(
  { favoriteIds }: Shape,
  fingerings: readonly ChordFingering[],
): ChordFingering[] {
  return fingerings.map((each) => (favoriteIds.has(each.id) ? { ...each, isFavorite: true } : each))
}

function leadingFirst(
  fingerings: readonly ChordFingering[],
  leads: (fingering: ChordFingering) => boolean,
): ChordFingering[] {
  return [...fingerings.filter(leads), ...fingerings.filter((fingering) => !leads(fingering))]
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
