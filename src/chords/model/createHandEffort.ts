import { namingIntervals } from './chordQualities.ts'
import type { ChordTuning } from './chordTunings.ts'
import type { Frets } from './knownShapes.ts'
import { toPitchClass } from './noteSpelling.ts'

interface Chord {
  readonly root: number
  readonly quality: string
  /** The root, or the slash bass. */
  readonly bass: number
  readonly tuning: ChordTuning
}

const lostNote = 24
const otherBass = 12
const needlessSilence = 6
const farOpenStrings = 12
const barre = 2

/** Tells how gladly a player takes a shape, 0 being the best. A shape that lacks a note which names the chord comes last. */
export function createHandEffort({ root, quality, bass, tuning: { instrument, openNotes } }: Chord) {
  const needed = namingIntervals(quality).map((interval) => 1 << toPitchClass(root + interval))
  const isPowerChord = needed.length < 3
  // The short string of a banjo rings along: it costs nothing, but it is heard.
  const firstString = instrument === 'banjo' ? 1 : 0
  const freeMutes = instrument === 'guitar' ? 2 : 0

  return (frets: Frets): number => {
    let [fretted, highest, lowest, muted, below, inside, sinceLast] = [0, 0, 99, 0, 0, 0, 0]
    let sounded = firstString === 1 && frets[0] === 0 ? 1 << openNotes[0]! : 0
    let first = -1
    let hasOpen = false
    for (let string = firstString; string < frets.length; string++) {
      const fret = frets[string]!
      if (fret < 0) {
        muted++
        sinceLast++
        continue
      }
      const tone = (openNotes[string]! + fret) % 12
      if (first < 0) {
        first = tone
        below = sinceLast
      } else inside += sinceLast
      sinceLast = 0
      sounded |= 1 << tone
      if (fret === 0) hasOpen = true
      else {
        fretted++
        if (fret > highest) highest = fret
        if (fret < lowest) lowest = fret
      }
    }
    const stretch = fretted > 0 ? highest - lowest : 0
    let effort = fretted + highest + stretch + needlessSilence * Math.max(0, stretch - 3)
    for (const tone of needed) if ((sounded & tone) === 0) effort += lostNote
    if (instrument === 'guitar' && first !== bass) effort += otherBass
    if (hasOpen && highest > 5) effort += farOpenStrings
    if (fretted > 4) effort += barre
    effort += 2 * Math.max(0, highest - 5)
    if (isPowerChord) return effort + needlessSilence * inside + 3 * below + sinceLast
    // A full low string is what such tunings are made for.
    if (instrument === 'guitar' && frets[0] === 0 && first === bass) effort -= 2
    return (
      effort +
      (instrument === 'guitar' ? 1 : 2) * below +
      4 * sinceLast +
      needlessSilence * (inside + 2 * Math.max(0, muted - freeMutes))
    )
  }
}
