import { readChordLine } from '../../song/model/chordLine.ts'
import { isTabString } from '../../song/model/isTabString.ts'
import { isPageNumberLine } from './isPageNumberLine.ts'
import { columnsOf } from './pageColumns.ts'
import { type PlacedLetter, type Row, rowsOf } from './pageRows.ts'
import type { PlacedLine } from './placedLine.ts'
import { equalWidth, lineOf } from './rowLine.ts'

/** The lines of a page as they are read: column after column, with an empty one where the paper has a gap. */
export function linesOfPage(letters: readonly PlacedLetter[]): PlacedLine[] {
  const columns = columnsOf(withoutPageNumber(rowsOf(letters))).map(linesOfColumn)
  return columns.flatMap((lines, index) => {
    // Programs break columns between a chord and its lyrics too.
    const goesOn = index === 0 || readChordLine(columns[index - 1]!.at(-1)!.text)
    return goesOn ? lines : [emptyLine, ...lines]
  })
}

/** It stands at an edge of the paper, below both columns; a number between verses is one of the song. */
const withoutPageNumber = (rows: readonly Row[]): Row[] =>
  rows.filter(
    (row, index) =>
      !((index === 0 || index === rows.length - 1) && isPageNumberLine(lineOf(row, 0).text.trim())),
  )

const emptyLine: PlacedLine = { text: '', places: [0] }

function linesOfColumn(rows: readonly Row[]): PlacedLine[] {
  const leftEdge = Math.min(...rows.flatMap(({ letters }) => letters.map(({ left }) => left)))
  const advances = rows.map(({ letters }) => equalWidth(letters))
  const lines = rows.map((row, index) => {
    // Two chords do not show what font they have; the tab below them does.
    const { left, right } = row.letters[0]!
    const near = [advances[index], advances[index + 1], advances[index - 1]].find(Boolean)
    return lineOf(row, leftEdge, near && Math.abs(right - left - near) < 0.02 * near ? near : undefined)
  })
  // Chords are often nearer to their lyrics than lines to each other.
  const steps = rows.slice(1).map((row, index) => row.base - rows[index]!.base)
  const goesAlongTab = steps.map((_, index) =>
    lines.slice(index, index + 2).every(({ text }) => isTabString(text)),
  )
  const usualStep = (alongTab: boolean) => {
    const sorted = steps
      .filter(
        (_, index) => goesAlongTab[index] === alongTab && (alongTab || !readChordLine(lines[index]!.text)),
      )
      .sort((a, b) => a - b)
    // With verses of two lines, every other step goes over a gap.
    return sorted[sorted.length >> 2] ?? Number.NaN
  }
  const [alongText, alongTab] = [usualStep(false), usualStep(true)]
  return lines.flatMap((line, index) => {
    const usual = goesAlongTab[index - 1] ? alongTab : alongText
    return index > 0 && steps[index - 1]! > 1.5 * usual ? [emptyLine, line] : line
  })
}
