/** The width of a text on one line, in the unit of the widths that it is compared with. */
export type MeasureText = (text: string) => number

export type FittedLabelChoice = Readonly<{
  text: string
  lines: number
  /** Below 1 where a word is too long for the line and has to be drawn smaller. */
  scale: number
}>

/** Smaller than this, a word could not be read: then its end is cut off instead. */
const smallestScale = 0.7

/** Takes the first wording that fits into the lines with every word whole; of several, the first says most. */
export function chooseFittedCandidate(
  wordings: readonly string[],
  width: number,
  lines: number,
  measure: MeasureText,
): FittedLabelChoice {
  const fitting = wordings.find((text) => linesNeeded(text, width, measure) <= lines)
  const text = fitting ?? wordings.at(-1) ?? ''
  if (fitting !== undefined || lines === 1) return { text, lines, scale: 1 }
  const scale = Math.min(1, width / Math.max(...unbreakable(text).map(measure)))
  return scale >= smallestScale ? { text, lines, scale } : { text, lines: 1, scale: 1 }
}

/** Infinite when a word is wider than the line. */
export function linesNeeded(text: string, width: number, measure: MeasureText): number {
  let lines = 1
  let line = ''
  for (const piece of unbreakable(text)) {
    if (measure((line + piece).trimEnd()) <= width) {
      line += piece
    } else if (measure(piece.trimEnd()) > width) {
      return Number.POSITIVE_INFINITY
    } else {
      lines += 1
      line = piece
    }
  }
  return lines
}

/** Words with the space behind them. Scripts without spaces wrap after every character. */
function unbreakable(text: string): string[] {
  return text.match(pieces) ?? []
}

const spaceless = '\\p{Script=Han}\\p{Script=Hiragana}\\p{Script=Katakana}\\p{Script=Hangul}\\p{Script=Thai}'
const pieces = new RegExp(
  `[${spaceless}][\\p{M}\\p{P}]*\\s*|[^\\s\\-\u00ad${spaceless}]*(?:[\\-\u00ad]+|\\s+|$|(?=[${spaceless}]))`,
  'gu',
)
