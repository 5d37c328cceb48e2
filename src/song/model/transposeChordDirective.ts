import { toPitchClass } from '../../chords/model/noteSpelling.ts'
import type { SpellingContext } from '../../chords/model/transposeChord.ts'
import { parseChordDefinition } from './chordDefinition.ts'
import { transposeWrittenChord } from './transposeWrittenChord.ts'

/**
 * Moves the value of a {chord} directive: its name and, for a shape that can slide along the neck, its base fret.
 * A shape with open strings cannot, so it stays whole, name included. Only names in brackets move.
 */
export function transposeChordDirective(value: string, steps: number, context: SpellingContext): string {
  const [, opening, name, rest] = /^(\s*\[)([^\]]*)(\].*)$/s.exec(value) ?? []
  const definition = parseChordDefinition(value)
  if (!name?.trim() || !definition || definition.frets?.includes(0)) return value

  const transposed = opening + transposeWrittenChord(name.trim(), steps, context)
  return definition.frets
    ? `${transposed}]${shiftBaseFret(rest!.slice(1), definition.baseFret, steps)}`
    : transposed + rest
}

function shiftBaseFret(shape: string, baseFret: number, steps: number): string {
  const shifted = baseFret + steps
  // Below the nut, the same notes are an octave higher.
  const fret = shifted < 1 ? toPitchClass(shifted - 1) + 1 : shifted
  const baseFretPattern = /(base[-_]fret\s+|^\s*)\d+/i
  if (!baseFretPattern.test(shape)) return ` base-fret ${fret}${shape}`
  return shape.replace(baseFretPattern, (_, keyword: string) => keyword + fret)
}
