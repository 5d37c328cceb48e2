import { readChordLine } from '../../song/model/chordLine.ts'
import { median } from './median.ts'
import type { PlacedLine } from './placedLine.ts'

/** A character on a page. Lengths are in points, counted from the upper left corner. */
export interface PlacedLetter {
  readonly text: string
  readonly left: number
  readonly right: number
  /** The line on which it stands. */
  readonly base: number
  /** The height of its font. */
  readonly size: number
}

interface Row {
  readonly base: number
  readonly size: number
  /** From left to right. */
  readonly letters: readonly PlacedLetter[]
}

/** The lines of a page as they are read: column after column, with an empty one where the paper has a gap. */
export function linesOfPage(letters: readonly PlacedLetter[]): PlacedLine[] {
  return columnsOf(rowsOf(withoutDoubles(letters))).flatMap((rows, index) => [
    ...(index > 0 ? [emptyLine] : []),
    ...linesOfColumn(rows),
  ])
}

const emptyLine: PlacedLine = { text: '', places: [0] }

/** Some programs print a letter twice at nearly the same place to make it bold. */
function withoutDoubles(letters: readonly PlacedLetter[]): PlacedLetter[] {
  const kept = new Map<string, PlacedLetter[]>()
  return letters.filter((letter) => {
    const key = `${letter.text} ${Math.round(letter.base)}`
    const others = kept.get(key) ?? []
    kept.set(key, [...others, letter])
    return !others.some(({ left }) => Math.abs(left - letter.left) < 0.1 * letter.size)
  })
}

/** Letters that stand on one line. The raised 7 of a chord belongs to it too. */
function rowsOf(letters: readonly PlacedLetter[]): Row[] {
  const rows: { base: number; size: number; letters: PlacedLetter[] }[] = []
  for (const letter of letters.toSorted((a, b) => a.base - b.base)) {
    const row = rows.at(-1)
    if (row && letter.base - row.base < 0.15 * letter.size) row.letters.push(letter)
    else rows.push({ base: letter.base, size: letter.size, letters: [letter] })
  }
  for (const row of rows) row.size = median(row.letters.map(({ size }) => size))
  for (const [index, row] of rows.entries()) {
    const line = [rows[index + 1], rows[index - 1]].find(
      (other) =>
        other &&
        row.size < 0.9 * other.size &&
        Math.abs(row.base - other.base) < 0.5 * other.size &&
        row.letters.every(({ left }) =>
          other.letters.some(({ right }) => Math.abs(left - right) < 2 * other.size),
        ),
    )
    line?.letters.push(...row.letters.splice(0))
  }
  return rows
    .filter((row) => row.letters.some(({ text }) => text.trim()))
    .map((row) => ({ ...row, letters: row.letters.toSorted((a, b) => a.left - b.left) }))
}

/** A word's distance from the next column, measured by the height of its font. */
const smallestGutter = 1

const fewestLinesOfColumn = 4

/** Where lyrics begin below each other in the middle of the lines, there is another column. */
function columnsOf(rows: readonly Row[]): (readonly Row[])[] {
  const starts = rows.flatMap((row) => lyricStarts(row).map((start) => ({ row, start })))
  const columns = Map.groupBy(starts, ({ start }) => Math.round(start / 4))
  for (const members of [...columns.values()].sort((a, b) => b.length - a.length)) {
    if (members.length < fewestLinesOfColumn) break
    const edge = Math.min(...members.map(({ start }) => start)) - 1
    const crosses = (row: Row) =>
      row.letters.some(({ text, left, right }) => text.trim() && left < edge && right > edge + 1) ||
      wordGoesOver(row, edge)
    const isLeft = (row: Row) => row.letters.some(({ text, left }) => text.trim() && left < edge)
    let first = rows.indexOf(members[0]!.row)
    let end = rows.indexOf(members.at(-1)!.row) + 1
    const between = rows.slice(first, end)
    if (between.some(crosses) || between.filter(isLeft).length < fewestLinesOfColumn) continue
    while (first > 0 && !crosses(rows[first - 1]!)) first--
    while (end < rows.length && !crosses(rows[end]!)) end++
    const part = (isInside: (letter: PlacedLetter) => boolean) =>
      rows.slice(first, end).flatMap((row) => {
        const letters = row.letters.filter(isInside)
        return letters.some(({ text }) => text.trim()) ? { ...row, letters } : []
      })
    return [
      rows.slice(0, first),
      ...columnsOf(part(({ left }) => left < edge)),
      ...columnsOf(part(({ left }) => left >= edge)),
      ...columnsOf(rows.slice(end)),
    ].filter((column) => column.length > 0)
  }
  return rows.length > 0 ? [rows] : []
}

/** Where words begin that are no chords, after a gap that is wider than any between words. */
function lyricStarts({ letters, size }: Row): number[] {
  const starts: number[] = []
  const written = letters.filter(({ text }) => text.trim())
  let start = 0
  for (let at = 1; at <= written.length; at++) {
    const isEnd = at === written.length
    if (!isEnd && written[at]!.left - written[at - 1]!.right < smallestGutter * size) continue
    const { text } = lineOf({ letters: written.slice(start, at), size, base: 0 }, 0)
    if (start > 0 && text.length > 3 && !readChordLine(text)) starts.push(written[start]!.left)
    start = at
  }
  return starts
}

/** A place between two words of one sentence is no edge of a column. */
function wordGoesOver({ letters, size }: Row, edge: number): boolean {
  const written = letters.filter(({ text }) => text.trim())
  const after = written.findIndex(({ left }) => left >= edge)
  return after > 0 && written[after]!.left - written[after - 1]!.right < 0.7 * smallestGutter * size
}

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
  const usual = median(steps.filter((_, index) => !readChordLine(lines[index]!.text)))
  return lines.flatMap((line, index) =>
    index > 0 && steps[index - 1]! > 1.5 * usual ? [emptyLine, line] : line,
  )
}

const narrowestSpace = 0.15
const usualSpace = 0.25

/** `advance` is the width of all letters, where they share one. */
function lineOf({ letters, size }: Row, leftEdge: number, advance?: number): PlacedLine {
  let text = ''
  const places: number[] = []
  let end = leftEdge
  let hasSpace = false
  for (const letter of letters) {
    if (!letter.text.trim()) {
      hasSpace = true
      continue
    }
    const gap = letter.left - end
    const isApart = hasSpace || gap > narrowestSpace * size
    const wanted = advance
      ? Math.round((letter.left - leftEdge) / advance) - text.length
      : Math.round(gap / (usualSpace * size))
    // Only where all letters are equally wide, the room before a line says something.
    const spaces = text || advance ? Math.max(isApart && text ? 1 : 0, isApart || advance ? wanted : 0) : 0
    for (let space = 0; space < spaces; space++) places.push(end + (gap * space) / spaces)
    text += ' '.repeat(spaces) + letter.text
    for (let unit = 0; unit < letter.text.length; unit++) places.push(letter.left)
    end = letter.right
    hasSpace = false
  }
  return { text, places: [...places, end] }
}

/** The width of all letters, where narrow and wide ones share it. */
function equalWidth(letters: readonly PlacedLetter[]): number | undefined {
  const widths = letters.filter(({ text }) => text.trim()).map(({ left, right }) => right - left)
  const width = median(widths)
  const isEqual = widths.length > 3 && widths.every((other) => Math.abs(other - width) < 0.02 * width)
  return isEqual && width > 0 ? width : undefined
}
