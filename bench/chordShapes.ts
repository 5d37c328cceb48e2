/*
 * Times chordFingeringsFor for twelve roots with each known chord quality on guitar, and reports
 * the median and a high percentile against the length of a frame. The stored shapes are read and
 * grouped by chord beforehand, so that this work is not part of the times.
 */
import library from '../src/chords/core/chordLibrary.json' with { type: 'json' }
import { chordFingeringsFor } from '../src/chords/model/chordFingeringsFor.ts'
import { readChordLibrary } from '../src/chords/model/chordLibrary.ts'
import { chordQualities } from '../src/chords/model/chordQualities.ts'
import { composeChordId } from '../src/chords/model/chordRecord.ts'
import { formatChordSymbol } from '../src/chords/model/chordSymbols.ts'
import { defaultChordTuning } from '../src/chords/model/chordTunings.ts'
import { frame } from './figure.ts'

/** Every chord is asked for once, so that none is answered from memory. */
export async function chordShapes() {
  const tuning = defaultChordTuning('guitar')
  const byChord = Map.groupBy(readChordLibrary({ guitar: library.guitar }), ({ chordId }) => chordId)
  // Gives the library's shapes the fields of saved fingerings, with ids made from their place: the
  // second shape of a chord ends in 1. A chord that the library lacks yields an empty list.
  const storedFingerings = (root: string, quality: string) =>
    (byChord.get(composeChordId(root, quality)) ?? []).map((shape, index) => ({
      ...shape,
      id: `${shape.chordId} ${index}`,
      isFavorite: false,
      isUserCreated: false,
      sortOrder: index,
    }))
  const times: number[] = []
  for (const root of ['C', 'C#', 'D', 'Eb', 'E', 'F', 'F#', 'G', 'Ab', 'A', 'Bb', 'B']) {
    for (const quality of chordQualities.keys()) {
      const start = performance.now()
      chordFingeringsFor({
        symbol: formatChordSymbol(root, quality),
        instrument: 'guitar',
        tuning,
        capo: 0,
        favoriteIds: new Set(),
        storedFingerings,
      })
      times.push(performance.now() - start)
    }
  }
  // Without the comparison, sort would order the times as text, with 10 before 9.
  times.sort((a, b) => a - b)
  // share has to stay below 1, or the index runs past the end. Of 480 times, 0.95 picks index 456.
  const percentile = (share: number) => times[Math.floor(times.length * share)]!
  const comparedTo = `one frame (${frame.toFixed(1)} ms); ${times.length} guitar chords`
  return [
    {
      name: 'Shapes of a new chord, median',
      value: percentile(0.5),
      unit: 'ms',
      comparedTo,
      limit: frame / 4,
    },
    {
      name: 'Shapes of a new chord, 95th of 100',
      value: percentile(0.95),
      unit: 'ms',
      comparedTo,
      limit: frame,
    },
  ]
}
