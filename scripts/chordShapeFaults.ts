/*
 * Scores a chord shape: the lower the number, the less speaks against it. The bass check and the
 * count of missing tones rest on the same translation of frets into pitch classes, which drops
 * muted strings and keeps the order of the strings. Nothing is kept between calls.
 */
import { namingIntervals } from '../src/chords/model/chordQualities.ts'
import type { ChordTuning } from '../src/chords/model/chordTunings.ts'
import type { Frets } from '../src/chords/model/knownShapes.ts'
import { toPitchClass } from '../src/chords/model/noteSpelling.ts'

export type Chord = { readonly root: number; readonly quality: string; readonly tuning: ChordTuning }

/** Counts what speaks against a shape: lost notes weigh most, then a wrong bass, then what is hard to play. */
export function countFaults(frets: Frets, chord: Chord): number {
  const { instrument } = chord.tuning
  const missing = countMissingTones(frets, chord)
  const hasOtherBass = instrument === 'guitar' && soundedTones(frets, chord.tuning)[0] !== chord.root
  const fretted = frets.filter((fret) => fret > 0)
  // Open strings don't count here. Three frets of stretch are free: frets 3 and 7 lie 4 apart and
  // cost 1.
  const stretch = fretted.length > 0 ? Math.max(...fretted) - Math.min(...fretted) : 0
  const isOpenHighUp = frets.includes(0) && Math.max(...fretted) > 4
  return (
    4 * missing +
    (hasOtherBass ? 2 : 0) +
    countNeedlessMutes(frets, chord) +
    Math.max(0, stretch - 3) +
    (isOpenHighUp ? 2 : 0) +
    (Math.min(...fretted) > 5 ? 1 : 0)
  )
}

export function countMissingTones(frets: Frets, { root, quality, tuning }: Chord): number {
  const sounded = soundedTones(frets, tuning)
  return namingIntervals(quality).filter((interval) => !sounded.includes(toPitchClass(root + interval)))
    .length
}

export function soundedTones(frets: Frets, { openNotes }: ChordTuning): number[] {
  return frets.flatMap((fret, string) => (fret < 0 ? [] : [toPitchClass(openNotes[string]! + fret)]))
}

/** A guitarist leaves out low or high strings with ease; every other silence costs effort. */
function countNeedlessMutes(frets: Frets, { tuning: { instrument } }: Chord): number {
  // Silence on the banjo's first string costs nothing.
  const strings = instrument === 'banjo' ? frets.slice(1) : frets
  const first = strings.findIndex((fret) => fret >= 0)
  const last = strings.findLastIndex((fret) => fret >= 0)
  const muted = strings.filter((fret) => fret < 0).length
  // A mute between sounding strings counts here and again among all mutes. Guitar 3x0003 costs 1 +
  // max(0, 1 - 2) = 1; four strings with one inner mute cost 1 + 1 = 2.
  const mutedInside = strings.slice(first, last).filter((fret) => fret < 0).length
  return mutedInside + Math.max(0, muted - (instrument === 'guitar' ? 2 : 0))
}
