import { type ChordFingering, diagramOfFrets } from './chordFingering.ts'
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

export function readLibraryFingering(text: string): ReturnType<typeof diagramOfFrets> {
  const [frets = [], fingers = []] = text
    .split('/')
    .map((signs) => signs.split('').map((sign) => fretSigns.indexOf(sign)))
  return diagramOfFrets(frets, fingers)
}
