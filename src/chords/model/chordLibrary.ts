import type { ChordFingering } from './chordFingering.ts'
import { type ChordInstrument, defaultChordTuning } from './chordTunings.ts'

/**
 * The built-in fingerings: by instrument and chord id, in the instrument's default tuning. One fingering is
 * written as its frets and its fingers, one sign for each string: 'x32010/032010'.
 */
export type ChordLibrary = { readonly [Instrument in ChordInstrument]?: Readonly<Record<string, string>> }

type LibraryFingering = Omit<ChordFingering, 'id' | 'isFavorite' | 'isUserCreated' | 'sortOrder'>

export function readChordLibrary(library: ChordLibrary): LibraryFingering[] {
  return Object.entries(library).flatMap(([name, chords]) => {
    const instrument = name as ChordInstrument
    const tuningId = defaultChordTuning(instrument).id
    return Object.entries(chords).flatMap(([chordId, fingerings]) =>
      fingerings
        .split(' ')
        .map((fingering) => ({ chordId, instrument, tuningId, ...readLibraryFingering(fingering) })),
    )
  })
}

/** One for each fret, as the script that makes the library writes them. An x is none of them: -1, muted. */
const fretSigns = '0123456789abcdefghijkl'

/**
 * The ids of these fingerings are made of what stands here. Another base fret or barre would give each one a
 * new id and take it away from the songs and favourites that refer to it.
 */
export function readLibraryFingering(
  text: string,
): Pick<ChordFingering, 'positions' | 'fingers' | 'baseFret' | 'barreStrings' | 'barreFret'> {
  const [frets = [], fingers = []] = text
    .split('/')
    .map((signs) => signs.split('').map((sign) => fretSigns.indexOf(sign)))
  const fretted = frets.filter((fret) => fret > 0)
  // Whatever fits below the nut is shown there.
  const baseFret = Math.max(0, ...fretted) <= 4 ? 1 : Math.min(...fretted)

  const barreFinger = fingers.find((finger, string) => finger > 0 && fingers.includes(finger, string + 1))
  const barreStrings = fingers.flatMap((finger, string) => (finger === barreFinger ? string : []))
  return {
    positions: frets.map((fret) => (fret > 0 ? fret - baseFret + 1 : fret)),
    fingers,
    baseFret,
    ...(barreFinger && { barreStrings, barreFret: frets[barreStrings[0]!] }),
  }
}
