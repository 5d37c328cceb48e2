import { type ChordNotation, readLatinNote } from './chordNotation.ts'

/** What a musician types in the notation that she reads, as songs store it: a German B is a western Bb. */
export function writtenChord(text: string, notation: ChordNotation): string {
  return text
    .trim()
    .split('/')
    .map((part) => {
      if (notation === 'latin') return readLatinNote(part) ?? part
      const capital = part.charAt(0).toUpperCase() + part.slice(1)
      return notation === 'german' ? germanNote(capital) : capital
    })
    .join('/')
}

function germanNote(part: string): string {
  return part
    .replace(/^B(?![b♭#♯])/, 'Bb')
    .replace(/^H/, 'B')
    .replace(/^([A-G])is/, '$1#')
    .replace(/^(A|E)s(?!us)/, '$1b')
    .replace(/^([CDG])es/, '$1b')
}
