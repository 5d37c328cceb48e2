import type { ChordOccurrence } from './chordOccurrences.ts'
import { parseChordProCached } from './parseChordProCached.ts'

/**
 * The chords whose diagrams a printed song may need, in order. A {chord} line that draws its own shape needs none; one
 * that only names a chord stands at position -1.
 */
export function chordOccurrencesForPrint(chordproText: string): ChordOccurrence[] {
  return parseChordProCached(chordproText).sections.flatMap(({ chordDefinition, lines }) => {
    if (chordDefinition) {
      const { name, frets, fingers } = chordDefinition
      return frets?.length || fingers?.length ? [] : [{ chord: name, position: -1, occurrence: 0 }]
    }
    return lines.flatMap(({ segments }) =>
      segments.flatMap(({ id, chord, chordOccurrence }) =>
        chord ? [{ chord, position: id, occurrence: chordOccurrence ?? 0 }] : [],
      ),
    )
  })
}
