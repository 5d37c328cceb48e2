import { readChordLine, rewriteChordLine } from '../../song/model/chordLine.ts'
import { isNamedTabString, isTabString } from '../../song/model/isTabString.ts'
import { mergeChordLineIntoLyrics } from '../../song/model/mergeChordLineIntoLyrics.ts'
import { readGermanNames } from '../../song/model/readGermanNames.ts'
import { readLatinChords } from '../../song/model/readLatinChords.ts'
import { readSheetHeader } from '../../song/model/sheetHeader.ts'
import { spellGermanChords } from '../../song/model/spellGermanChords.ts'

/** A line of a document whose letters are not equally wide. */
export interface PlacedLine {
  readonly text: string
  /** Where each character of the text begins, from left to right, and where the last one ends. */
  readonly places: readonly number[]
}

/**
 * The text of a document in which each chord stands before the letter that is below it on paper. Counting characters
 * would put most of them elsewhere: a space is half as wide as a letter.
 */
export function textOfPlacedLines(lines: readonly PlacedLine[]): string {
  const { text, isGerman } = readGermanNames(readLatinChords(lines.map(({ text }) => text).join('\n')))
  const texts = text.split('\n')
  const written: string[] = []
  for (let at = 0; at < lines.length; at++) {
    const text = texts[at]!
    const next = texts[at + 1] ?? ''
    const chords = readChordLine(text)
    if (!chords || isTabString(next) || isNamedTabString(text)) written.push(text)
    else if (!chords.isPure || !next.trim() || readChordLine(next) || readSheetHeader(next, true))
      written.push(rewriteChordLine(text, chords, (chord) => `[${chord}]`))
    else {
      const { places } = lines[at]!
      written.push(
        mergeChordLineIntoLyrics(text, next, (_, column) => placeBelow(places[column]!, lines[at + 1]!)),
      )
      at++
    }
  }
  return spellGermanChords(written.join('\n'), isGerman)
}

/** The character that begins nearest to a place above it; beyond the length of the line for what stands behind it. */
function placeBelow(place: number, { text, places }: PlacedLine): number {
  if (place > Math.max(...places)) return places.length
  let nearest = 0
  for (const [index, left] of places.entries())
    if (Math.abs(left - place) <= Math.abs(places[nearest]! - place)) nearest = index
  // Spaces are wider than an "l": typed with them, a chord never stands quite over a word that begins with one.
  const isSecond = nearest > 0 && /(?:^|\s)\S$/.test(text.slice(0, nearest))
  const usualWidth = (places.at(-1)! - places[0]!) / text.length
  return isSecond && place - places[nearest - 1]! < 0.6 * usualWidth ? nearest - 1 : nearest
}
