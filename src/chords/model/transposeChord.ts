import {
  chordRootName,
  chordRootPattern,
  flatNoteNames,
  noteLetterIndex,
  noteNameOnLetter,
  notePitchClass,
  plainNoteName,
  semitonesBetween,
  sharpNoteNames,
  toPitchClass,
} from './noteSpelling.ts'
import { parenthesizedText } from './parenthesizedText.ts'

/** How one transposition names its notes; decided once for a song, so that all its chords agree. */
export type SpellingContext = {
  readonly preferFlats: boolean
  /** How many letters every root moves; absent when the key is unknown. */
  readonly letterShift?: number
  /** Whether the song writes B♭ and F♯, not Bb and F#. */
  readonly writesSigns?: boolean
  /** Whether the song writes H for B. Its own B is then a B flat, and is written Bb, which nobody takes for another. */
  readonly writesH?: boolean
}

const majorFlatKeys: ReadonlySet<number> = new Set([5, 10, 3, 8, 1])
const minorFlatKeys: ReadonlySet<number> = new Set([2, 7, 0, 5, 10, 3])

/** Correct on paper, but no musician wants to read them in a chord. */
const unusualNames: ReadonlySet<string> = new Set(['B#', 'E#', 'Cb', 'Fb'])

/** The steps from one key to another: -5 to 6; 0 when either has no root. */
export function keyTransposeSteps(fromKey: string, toKey: string): number {
  const from = chordRootName(fromKey)
  const to = chordRootName(toKey)
  return from && to ? semitonesBetween(notePitchClass(from), notePitchClass(to)) : 0
}

/** Tells 'm', 'min' and 'Minor' from 'maj' and from a capital 'M', which musicians write for major. */
export function isMinorKeySuffix(suffix: string): boolean {
  const text = suffix.trim()
  return /^min/i.test(text) || (text.startsWith('m') && !/^maj/i.test(text))
}

export function spellingContextForKey(key: string | undefined, steps: number): SpellingContext {
  const match = chordRootPattern.exec(key?.trim() ?? '')
  if (!match) return { preferFlats: steps < 0 }

  const root = plainNoteName(match[1]!)
  const target = toPitchClass(notePitchClass(root) + steps)
  const preferFlats = (isMinorKeySuffix(match[2]!) ? minorFlatKeys : majorFlatKeys).has(target)
  const targetRoot = (preferFlats ? flatNoteNames : sharpNoteNames)[target]!
  return { preferFlats, letterShift: (noteLetterIndex(targetRoot) - noteLetterIndex(root) + 7) % 7 }
}

export function transposeChordName(name: string, steps: number, key?: string): string {
  return steps === 0 ? name : transposeChordSymbol(name, steps, spellingContextForKey(key, steps))
}

export function transposeChordSymbol(text: string, steps: number, context: SpellingContext): string {
  const inner = parenthesizedText(text)
  if (inner) return `(${transposeChordSymbol(inner, steps, context)})`

  const slash = text.indexOf('/')
  if (slash < 0) return transposePart(text, steps, context)
  const chord = transposePart(text.slice(0, slash), steps, context)
  return `${chord}/${transposePart(text.slice(slash + 1), steps, context)}`
}

function transposePart(text: string, steps: number, context: SpellingContext): string {
  const match = chordRootPattern.exec(text)
  return match ? transposeRoot(match[1]!, steps, context) + match[2]! : text
}

function transposeRoot(written: string, steps: number, context: SpellingContext): string {
  const { writesSigns = /[♭♯]/.test(written), writesH = written.startsWith('H') } = context
  const root = writesH && written === 'B' ? 'Bb' : plainNoteName(written)
  const name = nameTransposedRoot(root, steps, context)
  if (writesH && name === 'B') return 'H'
  return writesSigns ? name.replace('b', '♭').replace('#', '♯') : name
}

function nameTransposedRoot(
  root: string,
  steps: number,
  { preferFlats, letterShift }: SpellingContext,
): string {
  const target = toPitchClass(notePitchClass(root) + steps)
  if (letterShift !== undefined) {
    const name = noteNameOnLetter(noteLetterIndex(root) + letterShift, target)
    if (name && !unusualNames.has(name)) return name
  }
  const flat = root.endsWith('b') || (preferFlats && !root.endsWith('#'))
  return (flat ? flatNoteNames : sharpNoteNames)[target]!
}
