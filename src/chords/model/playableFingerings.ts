/*
 * Builds up to twelve fingerings for a chord, easiest first. A request is resolved to a root pitch
 * class and, where the tuning compares with the usual one, to library shapes; the memo then runs
 * the search only for a key it does not hold. The search tries the moved library shapes first and
 * then walks up the neck, and both feed one ranked list whose worst effort decides when to stop.
 * Only the survivors become fingering records.
 */
import { boundedMemo } from '../../ui/model/boundedMemo.ts'
import { chooseFingers } from './chooseFingers.ts'
import { type ChordFingering, diagramOfFrets } from './chordFingering.ts'
import { namingIntervals } from './chordQualities.ts'
import { chordPitchClasses, composeChordId } from './chordRecord.ts'
import type { ChordTuning } from './chordTunings.ts'
import { createHandEffort } from './createHandEffort.ts'
import {
  fretsOf,
  lowestFret,
  lowestSoundingString,
  shapeFrom,
  soundedPitchClasses,
} from './fingeringPitches.ts'
import { newGeneratedFingering } from './generateFingerings.ts'
import {
  changeBass,
  differenceFromUsual,
  type Frets,
  moveKnownShape,
  type TuningDifference,
} from './knownShapes.ts'
import { libraryNoteName, notePitchClass, toPitchClass } from './noteSpelling.ts'
import { searchChordShapes } from './searchChordShapes.ts'

interface Request {
  readonly root: string
  readonly quality: string
  /** The slash bass, if the chord has one. */
  readonly bass?: string
  readonly tuning: ChordTuning
  /** What the library has for a chord in the usual tuning of the instrument. */
  readonly knownShapes: (root: string, quality: string) => readonly ChordFingering[]
}

const most = 12
const highestPlace = 8
/**
 * The library's shapes as absolute frets, with the difference that moveKnownShape needs to carry
 * them to this tuning.
 */
type KnownShapes = TuningDifference & { readonly known: readonly Frets[] }

interface Search {
  readonly request: Request
  readonly root: number
  readonly hand: KnownShapes | undefined
}

/** What a player takes first for a chord that the library lacks: shapes that the hand knows, then others. */
export function playableFingerings(request: Request): readonly ChordFingering[] {
  const { quality, tuning } = request
  const root = notePitchClass(request.root)
  if (root < 0) return []
  const difference = differenceFromUsual(tuning)
  // The library is asked for the chord that has the same shape in its own tuning: with a shift of
  // 2, a D (2) is looked up as C (0).
  const known = difference
    ? request.knownShapes(libraryNoteName(root - difference.shift), quality).map(fretsOf)
    : []
  return rememberedShapes({ request, root, hand: difference ? { ...difference, known } : undefined })
}

/**
 * The root is keyed as written, not as a pitch class, because it goes into the chord id of each
 * result. The known frets are in the key too, so a changed library gives a new search.
 */
const rememberedShapes = boundedMemo(
  256,
  findShapes,
  ({ request: { root, quality, bass, tuning }, hand }: Search) =>
    [root, quality, bass, tuning.id, tuning.openNotes, hand?.known.join(' ')].join('|'),
)

function findShapes({ request, root, hand }: Search): readonly ChordFingering[] {
  const { quality, tuning } = request
  const bass = request.bass ? notePitchClass(request.bass) : root
  // A slash bass may be foreign to the chord, so it is added here; otherwise no shape could sound
  // it.
  const pitchClasses = [...new Set([...chordPitchClasses(request.root, quality), bass])]
  const effortOf = createHandEffort({ root, quality, bass, tuning })
  // Without a slash bass any tone of the chord may lie lowest.
  const isRight = (frets: Frets) =>
    (!request.bass || lowestTone(frets, tuning) === bass) &&
    // Nobody presses the short string of a banjo.
    (tuning.instrument !== 'banjo' || frets[0]! <= 0)

  // Known shapes go in first, at a lower effort: one of 12 with three pressed strings counts as 12
  // - 3 - 4 = 5. That lowers the limit early, and the same frets found again by the search cannot
  // replace them.
  const best = new BestShapes()
  const isOfChord = (frets: Frets) =>
    frets.every(
      (fret, string) => fret < 0 || pitchClasses.includes(toPitchClass(tuning.openNotes[string]! + fret)),
    )
  // Where the hand knows a shape, it does not count its fingers.
  for (const frets of hand ? knownFrets(request, bass, pitchClasses, hand) : [])
    if (isOfChord(frets) && isRight(frets))
      best.add(frets, effortOf(frets) - frets.filter((fret) => fret > 0).length - 4)

  // A hand that has to name a thirteenth has no finger left for the notes below it.
  const needed = namingIntervals(quality).map((interval) => toPitchClass(root + interval))
  const fifth = toPitchClass(root + 7)
  const searched = pitchClasses.filter((tone) => tone === bass || tone === fifth || needed.includes(tone))
  // One string may stay without a new tone, but at least two tones are asked for unless fewer name
  // the chord: five needed tones on four strings give min(5, 3) = 3.
  const leastTones = Math.min(needed.length, Math.max(2, tuning.openNotes.length - 1))
  const search = {
    root,
    pitchClasses: searched,
    openNotes: tuning.openNotes,
    leastTones,
    highestPlace,
    everyGrip: true,
  }
  let place = 0
  // The generator works lazily, so leaving the loop spares the higher places. With a twelfth
  // effort of 9, the lists of places 1 to 5 are tried and the sixth ends the loop, as 6 + 4 > 9.
  for (const shapes of searchChordShapes(search)) {
    // Every further shape reaches at least this far.
    if (++place + 4 > best.mostEffort) break
    for (const shape of shapes) {
      const frets = fretsOf(shape)
      const effort = effortOf(frets)
      if (effort < best.mostEffort && isRight(frets)) best.add(frets, effort)
    }
  }
  return best.shapes.map(({ frets, fingers }) => toFingering(frets, fingers, request))
}

class BestShapes {
  shapes: { readonly frets: Frets; readonly fingers: readonly number[]; readonly effort: number }[] = []

  /**
   * Infinite until the list is full, so the search cannot stop early with fewer than twelve
   * shapes.
   */
  get mostEffort(): number {
    return this.shapes.length < most ? Number.POSITIVE_INFINITY : this.shapes.at(-1)!.effort
  }

  /**
   * Keeps the list sorted, free of duplicates and at most twelve long. Frets already listed move
   * only when their new effort is lower, and they keep their fingers. Frets for which
   * chooseFingers finds nothing are dropped.
   */
  add(frets: Frets, effort: number): void {
    const earlier = this.shapes.find((shape) => shape.frets.every((fret, string) => fret === frets[string]))
    if (effort >= (earlier?.effort ?? this.mostEffort)) return
    const fingers = earlier?.fingers ?? chooseFingers(frets)
    if (!fingers) return
    const others = this.shapes.filter((shape) => shape !== earlier)
    // Equal efforts keep their order of arrival: 7 added to 5, 7, 9 goes in before the 9.
    const next = others.findIndex((shape) => shape.effort > effort)
    this.shapes = others
      .toSpliced(next < 0 ? others.length : next, 0, { frets, fingers, effort })
      .slice(0, most)
  }
}

function* knownFrets(
  { tuning: { openNotes }, bass: slashBass }: Request,
  bass: number,
  pitchClasses: readonly number[],
  { known, ...difference }: KnownShapes,
): Generator<Frets> {
  for (const shape of known) {
    for (const frets of moveKnownShape(shape, difference, openNotes, pitchClasses)) {
      yield frets
      if (slashBass) yield* changeBass(frets, bass, openNotes)
    }
  }
}

function lowestTone(frets: Frets, tuning: ChordTuning): number | undefined {
  const shape = { positions: frets, baseFret: 1 }
  const string = lowestSoundingString(shape, tuning)
  return string === undefined ? undefined : soundedPitchClasses(shape, tuning)[string]
}

function toFingering(
  frets: Frets,
  fingers: readonly number[],
  { root, quality, tuning }: Request,
): ChordFingering {
  // The slash bass is not part of this id, so C/E and C get the same one.
  const chordId = composeChordId(root, quality)
  const { id } = newGeneratedFingering(shapeFrom(frets, lowestFret(frets)), chordId, tuning)
  return {
    id,
    chordId,
    instrument: tuning.instrument,
    tuningId: tuning.id,
    ...diagramOfFrets(frets, fingers),
    isFavorite: false,
    isUserCreated: false,
    sortOrder: 0,
  }
}
