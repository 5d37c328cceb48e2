import { type ChordQualityKey, chordQualities } from './chordQualities.ts'
import { notePitchClass } from './noteSpelling.ts'
import { parenthesizedText } from './parenthesizedText.ts'

type ChordSymbolParts = {
  readonly root: string
  readonly quality: ChordQualityKey
  /** Absent without a usable slash bass; empty when the symbol ends in '/'. */
  readonly bass?: string
}

/** Two-letter names first: a symbol's root is the first name that it begins with. */
export const chordRootNames = 'C# Db D# Eb F# Gb G# Ab A# Bb C D E F G A B'.split(' ')

/** Other ways to write a whole suffix. */
const qualityAliases: Readonly<Record<string, ChordQualityKey>> = {
  '2': 'sus2',
  '4': 'sus4',
  m7b5: 'halfDim7',
  M7b5: 'halfDim7',
  Ø7: 'halfDim7',
  '7#5': 'aug7',
  '+': 'aug',
  '#5': 'aug',
  '+7': 'aug7',
  M7: 'maj7',
  MA7: 'maj7',
  M9: 'maj9',
  M11: 'maj11',
  M13: 'maj13',
  M: 'major',
  maj: 'major',
  sus: 'sus4',
  '7sus': '7sus4',
  '9sus': '9sus4',
  '13sus': '13sus4',
  add2: 'add9',
  add4: 'add11',
  'add#4': 'add#11',
  maj7add9: 'maj9',
  M7add9: 'maj9',
  '7add9': '9',
  m7add9: 'min9',
  o: 'dim',
  o7: 'dim7',
  ø: 'halfDim7',
}

const qualitiesBySuffix: ReadonlyMap<string, ChordQualityKey> = new Map([
  ...Object.entries(qualityAliases),
  ...[...chordQualities.values()].map(({ suffix, key }) => [suffix, key] as const),
])

/** Reads a written chord such as F#m7/C#, Bb(add9), CΔ or Gø7; undefined when the text is no chord. */
export function normalizeChordName(text: string): ChordSymbolParts | undefined {
  const plain = (parenthesizedText(text) ?? text)
    .replaceAll('♭', 'b')
    .replaceAll('♯', '#')
    .replaceAll('−', '-')
    .replaceAll('⁄', '/')
    .replace(/(^|\/)H/g, '$1B')
    // These slashes belong to the quality and must not be taken for a slash bass.
    .replaceAll('6/9', '69')
    .replace(/m\/[Mm]aj(7|9|11|13)/g, 'mM$1')

  const slash = plain.indexOf('/')
  const symbol = slash < 0 ? plain : plain.slice(0, slash)
  const root = chordRootNames.find((name) => symbol.startsWith(name))
  if (!root) return undefined
  const quality = qualitiesBySuffix.get(normalizeQualityText(symbol.slice(root.length)))
  if (!quality) return undefined

  const bass = slash < 0 ? undefined : plain.slice(slash + 1).trim()
  const usable = bass === '' || (bass && notePitchClass(bass) >= 0)
  return usable ? { root, quality, bass } : { root, quality }
}

function normalizeQualityText(suffix: string): string {
  const text = suffix.replace(/[ ()]/g, '')
  if (/^[Δ△∆]$/.test(text)) return 'maj7'
  return text
    .replace(/[Δ△∆]/g, 'maj')
    .replace(/^-(?!5|9|11|13)/, 'm')
    .replace(/[°º˚˙]/g, 'dim')
    .replace(/m[mM]aj/g, 'mM')
    .replace(/-(5|9|11|13)/g, 'b$1')
    .replace(/\+(5|9|11|13)/g, '#$1')
}

const knownChordNameMemo = new Map<string, boolean>()

/** Asked for every bracket of every song on the screen, hence the memory, which is kept small. */
export function isKnownChordName(text: string): boolean {
  if (text === '' || text.startsWith('*')) return false
  const remembered = knownChordNameMemo.get(text)
  if (remembered !== undefined) return remembered

  const known = normalizeChordName(text) !== undefined
  if (knownChordNameMemo.size >= 512) knownChordNameMemo.clear()
  knownChordNameMemo.set(text, known)
  return known
}

export function formatChordSymbol(root: string, quality: string): string {
  return root + (chordQualities.get(quality)?.suffix ?? quality)
}

type NamedChord = { readonly root: string; readonly quality: string; readonly bass?: string }

export function chordSymbolWithBass({ root, quality, bass }: NamedChord): string {
  const symbol = formatChordSymbol(root, quality)
  return bass ? `${symbol}/${bass}` : symbol
}
