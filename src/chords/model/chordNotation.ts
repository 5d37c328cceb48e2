import { normalizeChordName } from './chordSymbols.ts'
import { chordRootPattern, notePitchClass, plainNoteName } from './noteSpelling.ts'
import { parenthesizedText } from './parenthesizedText.ts'

/** How chords are shown. They are stored and read in western notation only: a German B is a western Bb. */
export const chordNotations = ['western', 'german', 'latin'] as const
export type ChordNotation = (typeof chordNotations)[number]

/** Those that differ from the western ones. */
const germanNames: ReadonlyMap<string, string> = new Map(
  Object.entries({
    'C#': 'Cis',
    Db: 'Des',
    'D#': 'Dis',
    Eb: 'Es',
    'F#': 'Fis',
    Gb: 'Ges',
    'G#': 'Gis',
    Ab: 'As',
    'A#': 'Ais',
    Bb: 'B',
    B: 'H',
  }),
)

const latinNames: ReadonlyMap<string, string> = new Map(
  Object.entries({ C: 'Do', D: 'Re', E: 'Mi', F: 'Fa', G: 'Sol', A: 'La', B: 'Si' }),
)
const latinNotes = new Map(Array.from(latinNames, ([note, name]) => [name.toLowerCase(), note]))
const latinBeginning = new RegExp(`^(?:${[...latinNotes.keys()].join('|')})`, 'i')

/** "sol7" as "G7"; undefined for a text that does not begin with the Latin name of a note. */
export const readLatinNote = (text: string): string | undefined =>
  latinBeginning.test(text)
    ? text.replace(latinBeginning, (name) => latinNotes.get(name.toLowerCase())!)
    : undefined

export function noteNameInSystem(note: string, notation: ChordNotation): string {
  if (notation === 'western') return note
  if (notation === 'german') return germanNames.get(note) ?? note
  const letter = latinNames.get(note.charAt(0))
  return letter && note.length <= 2 ? letter + note.slice(1) : note
}

function convertLeadingNoteName(text: string, notation: ChordNotation): string {
  const [, note, rest] = chordRootPattern.exec(text) ?? []
  return note && notation !== 'western' ? noteNameInSystem(plainNoteName(note), notation) + rest : text
}

/** A whole chord name as the musician chose to read it: C#m/G# is Cism/Gis in German. */
export function chordNameInNamingSystem(name: string, notation: ChordNotation): string {
  const inner = parenthesizedText(name)
  if (inner) return `(${chordNameInNamingSystem(inner, notation)})`

  const slash = name.indexOf('/')
  const parts = slash < 0 ? [name] : [name.slice(0, slash), name.slice(slash + 1)]
  return parts
    .map((part) => convertLeadingNoteName(part, notation))
    .join('/')
    .replaceAll('69', '6/9')
}

export function chordRootPitchClass(symbol: string): number | undefined {
  const parts = normalizeChordName(symbol.trim())
  return parts && notePitchClass(parts.root)
}
