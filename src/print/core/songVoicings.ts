import type { ReadonlySignal } from '@preact/signals-core'
import { type ChordShape, definedShape, definedShapes } from '../../chart/model/chordShape.ts'
import { fingeringAssignmentsForSong } from '../../chart/model/fingeringAssignments.ts'
import type { ChordFingering } from '../../chords/model/chordFingering.ts'
import {
  type ChordTuning,
  chordInstrumentFromKey,
  type PlayedInstrument,
} from '../../chords/model/chordTunings.ts'
import {
  distinctDiagramChords,
  fingeringAssignmentFor,
  fingeringChoiceLabels,
  fingeringOccurrenceKey,
  pickFingering,
  voicingSubscripts,
} from '../../chords/model/fingeringChoices.ts'
import { songChordOccurrences } from '../../song/model/chordOccurrences.ts'
import { parseChordProCached } from '../../song/model/parseChordProCached.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import type { PrintExportOptions } from '../model/printExportOptions.ts'
import { noVoicings, type VoicingSelection } from '../model/songToPrint.ts'

/** What printing needs of the chord library. */
export interface ChordShapes {
  readonly fingeringCandidates: (symbol: string, song: PlayedInstrument) => readonly ChordFingering[]
  readonly fingerings: { readonly fingeringById: (id: string) => ChordFingering | undefined }
  readonly offered: { readonly customChordTunings: ReadonlySignal<readonly ChordTuning[]> }
}

/** For one song or book: its chords come again and again. */
export function rememberCandidates(chords: ChordShapes): ChordShapes {
  const known = new Map<string, readonly ChordFingering[]>()
  return {
    ...chords,
    fingeringCandidates: (chord, { instrument, tuningId, capo }) => {
      const question = [instrument, tuningId, capo, chord].join()
      const found = known.get(question) ?? chords.fingeringCandidates(chord, { instrument, tuningId, capo })
      known.set(question, found)
      return found
    },
  }
}

interface SongOfChords {
  readonly text: string
  readonly style: SongDisplayStyle
  /** How far the text stands above the one that is stored. */
  readonly steps: number
  readonly showSubscripts: boolean
}

/** Looks up only the shapes that are printed: finding them takes longer than all else. Those of a piano are not. */
export function selectSongVoicings(
  chords: ChordShapes,
  { options, ...song }: SongOfChords & { readonly options: PrintExportOptions },
): VoicingSelection {
  const hasDiagrams = options.chordDiagramPosition !== 'off'
  // The text may ask for the diagram of a chord, also of one that stands over no word.
  const named = /\{\s*(chord|define)\b/i.test(song.text) ? chordsWithoutShape(song.text) : []
  if (!hasDiagrams && named.length === 0) return noVoicings
  // The number of a chord tells which diagram is meant.
  const showSubscripts = song.showSubscripts && hasDiagrams && song.style.instrument !== 'piano'
  const isPrinted = (chord: string) => hasDiagrams || named.includes(chord)
  return songVoicings(chords, { ...song, showSubscripts, named, isPrinted })
}

const chordsWithoutShape = (text: string): readonly string[] =>
  parseChordProCached(text).sections.flatMap(({ chordDefinition }) =>
    chordDefinition && !definedShape(chordDefinition) ? [chordDefinition.name] : [],
  )

interface PrintedChords extends SongOfChords {
  readonly named: readonly string[]
  readonly isPrinted: (chord: string) => boolean
}

/** The shape of each chord of a song: the one that the musician chose for its place, else the best one. */
function songVoicings(
  { fingeringCandidates, fingerings: { fingeringById } }: ChordShapes,
  { text, style, steps, showSubscripts, named, isPrinted }: PrintedChords,
): VoicingSelection {
  const { tuningId, capo } = style
  const instrument = chordInstrumentFromKey(style.instrument)
  const song = { instrument, tuningId, capo }
  const candidates = (chord: string) => fingeringCandidates(chord, song)

  const places = songChordOccurrences(text).filter(({ chord }) => isPrinted(chord))
  const assignments = fingeringAssignmentsForSong(style, steps)
  const ownShapes = definedShapes(parseChordProCached(text).definitions, instrument)
  const shapeAt = (place: (typeof places)[number]): ChordShape | undefined => {
    const chosen = fingeringAssignmentFor(assignments, place)
    const ownShape = chosen === undefined ? ownShapes.get(place.chord) : undefined
    return ownShape ?? pickFingering(candidates(place.chord), chosen, song, fingeringById)
  }
  const byPlace = new Map(
    places.flatMap((place) => {
      const fingering = shapeAt(place)
      return fingering ? [[fingeringOccurrenceKey(place), fingering] as const] : []
    }),
  )

  const labels = fingeringChoiceLabels(places, assignments, fingeringById, (chord) => candidates(chord)[0])
  const subscripts = showSubscripts ? voicingSubscripts(places, labels) : new Map<string, number>()
  const used = distinctDiagramChords(places, labels).flatMap((place) => {
    const key = fingeringOccurrenceKey(place)
    const fingering = byPlace.get(key)
    return fingering ? { chord: place.chord, number: subscripts.get(key) ?? 1, fingering } : []
  })

  const byName = new Map(
    named.flatMap((chord) => {
      const fingering =
        used.find((voicing) => voicing.chord === chord)?.fingering ??
        ownShapes.get(chord) ??
        candidates(chord)[0]
      return fingering ? [[chord, fingering] as const] : []
    }),
  )
  return { used, byPlace, byName, subscripts }
}
