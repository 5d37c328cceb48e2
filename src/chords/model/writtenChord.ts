import type { ChordNotation } from './chordNotation.ts'

const latinNotes: Readonly<Record<string, string>> = {
  ...{ do: 'C', re: 'D', mi: 'E', fa: 'F', sol: 'G', la: 'A', si: 'B' },
}

/** What a musician types in the notation that she reads, as songs store it: a German B is a western Bb. */
export function writtenChord(text: string, notation: ChordNotation): string {
  return text
    .trim()
    .split('/')
    .map((part) => {
      if (notation === 'latin')
        return part.replace(/^(do|re|mi|fa|sol|la|si)/i, (note) => latinNotes[note.toLowerCase()]!)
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
