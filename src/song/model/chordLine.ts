import { isChordWord } from '../../chords/model/chordWord.ts'

export interface LineToken {
  /** In UTF-16 units from the start of the line. */
  readonly column: number
  readonly text: string
  /** Undefined for what is written between chords: a bar line, a beat, a dash, a remark such as "(hold)". */
  readonly chord: string | undefined
}

export interface ChordLine {
  readonly tokens: readonly LineToken[]
  readonly chordCount: number
  /** Where the tokens end: "(x2)" and other words may follow. */
  readonly end: number
  readonly isPure: boolean
}

/**
 * Chords may touch their bar lines, "|G |", and each other, "G-D-Em"; the minus of "A-7" belongs to its chord. A row
 * of dashes is looked at from its beginning only: from each dash it would take minutes.
 */
const wordPattern =
  /:?\|[|:.]*|(?<![-–—,;>])[-–—,;>]+(?=[A-H])|\([\p{Ll}][^()\d]*\)|(?:(?!:?\||(?<![-–—,;>])[-–—,;>]+[A-H])\S)+/gu
const markPattern = /^(?::?\|[|:.]*|[-–—,;>/%.…~]+|\(\p{Ll}[^()\d]*\))$/u
const repeatMarkPattern = /^\(?(?:\d\d?\s*(?:x|×|times)|[x×]\s*\d\d?)\)?$/i

/** The chord that a word stands for: "(Am)" is Am. "N.C." is played like one, for it ends the chord before it. */
export function chordTokenText(word: string): string | undefined {
  const chord = (/^\(.+\)$/.test(word) ? word.slice(1, -1) : word).replace(/[,;]$/, '')
  return isChordWord(chord.replace(/^\(/, '')) || /^N\.?C\.?$/.test(chord) ? chord : undefined
}

/** Whether a text speaks of notes that are no chords: "Tuning: D A D G A D". */
export const namesNotes = (text: string) =>
  /(?<!\p{L})(?:tuning|key|stimmung|tonart|afinación|accordatura|accordage|строй)(?!\p{L})/iu.test(text)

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
  const chordCount = tokens.filter(({ chord }) => chord !== undefined).length
  const last = tokens.at(-1)
  if (!last || chordCount === 0) return undefined
  const end = last.column + last.text.length
  const isPure = tokens.length === words.length
  const isChordLine = isPure || chordCount > 1 || isRepeatMark(line.slice(end).trim())
  return isChordLine ? { tokens, chordCount, end, isPure } : undefined
}

/** Writes a line again with its chords as `write` gives them; what stands between and after them stays. */
export function rewriteChordLine(
  line: string,
  { tokens }: ChordLine,
  write: (chord: string) => string,
): string {
  let written = ''
  let end = 0
  for (const { column, text, chord } of tokens) {
    written += line.slice(end, column) + (chord === undefined ? text : write(chord))
    end = column + text.length
  }
  return written + line.slice(end)
}
