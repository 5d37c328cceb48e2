import { chordTokenText } from './chordLine.ts'
import { plainDirectives } from './directives.ts'

/** Takes the habits of web pages and other programs out of a sheet, so that it stands as musicians write it here. */
export const tidySheet = (text: string): string =>
  squareChordBrackets(closeDoubleSpacing(stripChordTabMarkup(plainDirectives(text))))

/** Chord sites mark their chords and tabs with tags, which come along from the source of a page. */
const stripChordTabMarkup = (text: string) => text.replace(/\[\/?(?:ch|tab)\]/gi, '')

/** Where every line stands alone, as in many e-mails, chords would never meet their lyrics. */
function closeDoubleSpacing(text: string): string {
  const lines = text.split('\n')
  const isWritten = lines.map((line) => line.trim() !== '')
  const isDouble =
    isWritten.filter(Boolean).length >= 4 && !isWritten.some((is, at) => is && isWritten[at + 1])
  return isDouble ? lines.filter((_, at) => isWritten[at] || !isWritten[at - 1]).join('\n') : text
}

/** "(G)Round brackets" are chords too, where a song has many of them and no others. */
function squareChordBrackets(text: string): string {
  const inline = /\(([^()\n]+)\)(?=\S)/g
  const chords = text.matchAll(inline).filter(([, chord]) => chordTokenText(chord!) !== undefined)
  if (text.includes('[') || [...chords].length < 4) return text
  return text.replace(inline, (written, chord: string) => (chordTokenText(chord) ? `[${chord}]` : written))
}
