import type { ChordFingering } from './chordFingering.ts'
import { namingIntervals } from './chordQualities.ts'
import type { ChordInstrument, ChordTuning } from './chordTunings.ts'
import { soundedPitchClasses } from './fingeringPitches.ts'
import { notePitchClass, toPitchClass } from './noteSpelling.ts'

type PlayedChord = {
  readonly root: string
  readonly quality: string
  /** The root, or the slash bass where the fingerings have one. */
  readonly bass: string
  readonly pitchClasses: readonly number[]
  readonly instrument: ChordInstrument
  readonly tuning: ChordTuning
}

/** Favourites first, then the true notes of the chord and all that name it, then the right bass, then what is easy to hold. */
export function sortFingeringsForDisplay(
  fingerings: readonly ChordFingering[],
  chord: PlayedChord,
): ChordFingering[] {
  const bass = notePitchClass(chord.bass)
  const root = notePitchClass(chord.root)
  const needed = namingIntervals(chord.quality).map((interval) => toPitchClass(root + interval))
  // The first string of a ukulele is not its lowest.
  const bassComesFirst = chord.instrument !== 'ukulele'

  const ranked = fingerings.map((fingering) => {
    const sounded = soundedPitchClasses(fingering, chord.tuning).filter((tone) => tone !== -1)
    const rank = [
      fingering.isFavorite ? 0 : 1,
      sounded.every((tone) => chord.pitchClasses.includes(tone)) ? 0 : 1,
      needed.filter((tone) => !sounded.includes(tone)).length,
      bassComesFirst && sounded[0] !== bass ? 1 : 0,
      fingeringDifficulty(fingering),
    ]
    return { fingering, rank }
  })
  return ranked.sort((a, b) => compareRanks(a.rank, b.rank)).map(({ fingering }) => fingering)
}

function compareRanks(a: readonly number[], b: readonly number[]): number {
  const first = a.findIndex((value, index) => value !== b[index])
  return first < 0 ? 0 : a[first]! - b[first]!
}

function fingeringDifficulty({ positions, baseFret, barreStrings = [] }: ChordFingering): number {
  const fretted = positions.filter((position) => position > 0)
  const muted = positions.filter((position) => position < 0).length
  const stretch = fretted.length > 0 ? Math.max(...fretted) - Math.min(...fretted) : 0
  const openChord = baseFret === 1 && positions.includes(0) ? 40 : 0
  const barre = barreStrings.length < 2 ? 0 : baseFret > 7 ? 20 : 10
  return 8 * muted - openChord + 5 * stretch + 3 * baseFret + barre
}
