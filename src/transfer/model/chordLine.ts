import { isChordWord } from '../../chords/model/chordWord.ts'

export interface LineToken {
  /** In UTF-16 units from the start of the line. */
  readonly column: number
  readonly text: string
  /** Undefined for a bar line, a beat or a dash between chords. */
  readonly chord: string | undefined
}

export interface ChordLine {
  readonly tokens: readonly LineToken[]
  /** Where the tokens end: "(x2)" and other words may follow. */
  readonly end: number
  readonly isPure: boolean
}

/** Chords may touch their bar lines, "|G |", and each other, "G-D-Em"; the minus of "A-7" belongs to its chord. */
const wordPattern = /:?\|[|:.]*|[-–—,;>]+(?=[A-H])|(?:(?!:?\||[-–—,;>]+[A-H])\S)+/g
const markPattern = /^(?::?\|[|:.]*|[-–—,;>/%.…~]+)$/
const repeatMarkPattern = /^\(?(?:\d+\s*(?:x|×|times)|[x×]\s*\d+)\)?$/i

/** The chord that a word stands for: "(Am)" is Am. "N.C." is played like one, for it ends the chord before it. */
export function chordTokenText(word: string): string | undefined {
  const chord = /^\(.+\)$/.test(word) ? word.slice(1, -1) : word
  return isChordWord(chord.replace(/^\(/, '')) || /^N\.?C\.?$/.test(chord) ? chord : undefined
}

export const isRepeatMark = (text: string) => repeatMarkPattern.test(text)

/** Undefined for a line that does not begin with chords. "G (2x)" does, "A man" is a lyric. */
export function readChordLine(line: string): ChordLine | undefined {
  const words = [...line.matchAll(wordPattern)]
  const tokens: LineToken[] = []
  for (const { 0: text, index: column } of words) {
    const chord = chordTokenText(text)
    if (chord === undefined && !markPattern.test(text)) break
    tokens.push({ column, text, chord })
  }
  const chords = tokens.filter(({ chord }) => chord !== undefined).length
  const last = tokens.at(-1)
  if (!last || chords === 0) return undefined
  const end = last.column + last.text.length
  const isPure = tokens.length === words.length
  return isPure || chords > 1 || isRepeatMark(line.slice(end).trim()) ? { tokens, end, isPure } : undefined
}
