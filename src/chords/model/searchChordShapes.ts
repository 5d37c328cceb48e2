import { type FrettedShape, lowestFret, shapeFrom } from './fingeringPitches.ts'
import { toPitchClass } from './noteSpelling.ts'

type ChordShapeSearch = {
  readonly pitchClasses: readonly number[]
  readonly root: number
  readonly openNotes: readonly number[]
  /** How many different notes a shape must sound. */
  readonly leastTones?: number
  /**
   * Also shapes with the lowest string of a guitar open, and with two fingers in one fret and a lower note between
   * them: 0101 on a ukulele. The generated shapes of earlier versions have neither.
   */
  readonly everyGrip?: boolean
  /** The highest place on the neck where the hand begins. */
  readonly highestPlace?: number
}

const windowFrets = 5

/**
 * Every shape that a hand can hold within five frets. Gives the new shapes of one place on the neck after the
 * other, from the nut upwards: the n-th list has no fret below n. A pattern that comes again further up is left
 * out, also when it did not sound right the first time.
 */
export function* searchChordShapes({
  pitchClasses,
  root,
  openNotes,
  leastTones = 3,
  everyGrip = false,
  highestPlace = 12,
}: ChordShapeSearch): Generator<FrettedShape[]> {
  let shapes: FrettedShape[] = []
  const seenPatterns = new Set<number>()
  const frets: number[] = openNotes.map(() => -1)

  for (let first = 1; first <= highestPlace; first++) {
    const last = first + windowFrets - 1
    // The open bass string of a guitar would put its own note below most chords.
    const choices = openNotes.map((note, string) => [
      -1,
      ...(pitchClasses.includes(note) && (everyGrip || string > 0 || openNotes.length < 6) ? [0] : []),
      ...Array.from({ length: windowFrets }, (_, index) => first + index).filter((fret) =>
        pitchClasses.includes(toPitchClass(note + fret)),
      ),
    ])
    const lastStringInReach = choices.findLastIndex((frets) => frets.includes(last))

    // Past the first window, a shape that leaves out the last fret was met one window earlier.
    const place = (string: number, isNew: boolean, sounded: number) => {
      if (string === frets.length) return consider(sounded)
      if (!isNew && string > lastStringInReach) return
      for (const fret of choices[string]!) {
        if (!everyGrip && fret > 0 && !isBarreFeasible(frets, string, fret)) continue
        frets[string] = fret
        const tone = fret < 0 ? 0 : 1 << ((openNotes[string]! + fret) % 12)
        place(string + 1, isNew || fret === last, sounded | tone)
      }
    }
    shapes = []
    place(0, first === 1, 0)
    yield shapes
  }

  function consider(sounded: number): void {
    const baseFret = lowestFret(frets)
    let pattern = 0
    for (const fret of frets) pattern = pattern * 8 + (fret > 0 ? fret - baseFret + 2 : fret + 1)
    if (seenPatterns.has(pattern)) return
    seenPatterns.add(pattern)

    if ((sounded & (1 << root)) === 0 || countTones(sounded) < leastTones) return
    shapes.push(shapeFrom(frets, baseFret))
  }
}

function countTones(sounded: number): number {
  let count = 0
  for (let rest = sounded; rest; rest &= rest - 1) count++
  return count
}

/** One finger can press two strings only when nothing between them sounds from a lower fret. */
function isBarreFeasible(frets: readonly number[], string: number, fret: number): boolean {
  let blocked = false
  for (let other = string - 1; other >= 0; other--) {
    const earlier = frets[other]!
    if (earlier === fret) return !blocked
    if (earlier >= 0 && earlier < fret) blocked = true
  }
  return true
}
