import { type LineToken, readChordLine } from './chordLine.ts'

/**
 * Puts the chords of a line before the letters that stand below them. Who knows better than by counting characters where
 * that is, says so with `placeBelow`; behind the lyrics it is beyond their length.
 */
export function mergeChordLineIntoLyrics(
  chordLine: string,
  lyricLine: string,
  placeBelow = placeAtColumn,
): string {
  const lyrics = withoutTabs(lyricLine)
  let written = ''
  let end = 0
  let bar: LineToken | undefined
  const put = (bracket: string, column: number) => {
    const found = placeBelow(lyrics, column)
    // Over the gap before a word, a chord belongs to the word.
    const offset = found + /^(?:[^\p{L}\d\s]* (?=\S))?/u.exec(lyrics.slice(found, found + 4))![0].length
    written += lyrics.slice(end, offset)
    end = Math.max(end, Math.min(offset, lyrics.length))
    if (offset > lyrics.length && /[^ \]]$/.test(written)) written += ' '
    written += bracket
  }
  // A bar line stands with the chord after it. Dashes between chords only fill the room that the lyrics take now.
  for (const token of readChordLine(withoutTabs(chordLine))!.tokens) {
    const { column, text, chord } = token
    if (chord !== undefined) {
      const isNear = bar && column - bar.column <= 2
      put(`${bar ? `[${bar.text}]` : ''}[${chord}]`, isNear ? bar!.column : column)
    }
    bar = chord === undefined && /[|(]/.test(text) ? token : undefined
  }
  if (bar) put(`[${bar.text}]`, bar.column)
  return written + lyrics.slice(end)
}

/** Chords stand above their syllables only with the tab stops with which the sheet was written. */
function withoutTabs(line: string): string {
  return line.replace(/([^\t]*)\t/g, (_, before: string) => before.padEnd((before.length >> 3) * 8 + 8))
}

/** Where a column lies in a text: where all letters have one width, Chinese ones have two, and accents none. */
function placeAtColumn(text: string, column: number): number {
  let offset = 0
  let width = 0
  for (const character of text) {
    const isAccent = /\p{M}/u.test(character)
    if (width >= column && !isAccent) return offset
    if (!isAccent)
      width += /[\u1100-\u115f\u2e80-\ua4cf\uac00-\ud7a3\uf900-\ufaff\ufe30-\uff60]/.test(character) ? 2 : 1
    offset += character.length
  }
  return offset + Math.max(0, column - width)
}
