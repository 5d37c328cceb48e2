import { normalizeChordName } from '../../chords/model/chordSymbols.ts'
import type { ProgressionChord } from './progression.ts'

/** The chords of a text such as "C, G | Am F", and what could not be read as one. */
export function parseTypedProgression(
  text: string,
  newId: () => string,
): { readonly chords: readonly ProgressionChord[]; readonly unknown: readonly string[] } {
  const unknown: string[] = []
  const chords = text.split(/[\s,|]+/).flatMap((piece): ProgressionChord[] => {
    const name = piece.replace(/^\[/, '').replace(/\]$/, '')
    if (name === '') return []
    const parts = normalizeChordName(name)
    if (!parts) unknown.push(name)
    return parts ? [{ id: newId(), ...parts, section: 'verse', beats: 4, octaveShift: 0 }] : []
  })
  return { chords, unknown }
}
