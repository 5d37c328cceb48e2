import { type LineBox, pageStartFor } from '../../chart/model/pageStarts.ts'
import type { PrintedLine } from './drawSongBlock.ts'
import { isBlank, scaled } from './figure.ts'

type Column = readonly PrintedLine[]

interface ColumnRules {
  readonly columnCount: number
  /** How high the columns of the first page are, and those of all others. */
  readonly firstHeight: number
  readonly height: number
}

/**
 * Fills columns and pages in order. Each part begins a column, as the musician has set it; the last page is evened out
 * unless it was cut by hand.
 */
export function fillColumns(parts: readonly (readonly PrintedLine[])[], rules: ColumnRules): Column[][] {
  const { columnCount } = rules
  const columns: Column[] = []
  const roomOf = (column: number) => (column < columnCount ? rules.firstHeight : rules.height)
  let lastStart = 0
  for (const part of parts) {
    lastStart = columns.length
    let left = part
    do {
      const room = roomOf(columns.length)
      const othersFor = (lines: Column) => columnsFor(lines, columns.length + 1, roomOf)
      const cut = takeLines(left, room)
      const whole = takeSections(left, room)
      const { taken, left: rest } = othersFor(whole.left) > othersFor(cut.left) ? cut : whole
      columns.push(taken)
      left = rest
    } while (left.length > 0)
  }
  const pages: Column[][] = []
  for (let start = 0; start < columns.length; start += columnCount) {
    pages.push(columns.slice(start, start + columnCount))
  }
  const pageStart = (pages.length - 1) * columnCount
  if (lastStart > pageStart || (parts.length > 1 && lastStart === pageStart)) return pages
  const height = pages.length === 1 ? rules.firstHeight : rules.height
  return [...pages.slice(0, -1), balanceColumns(pages.at(-1)!, columnCount, height)]
}

/** Spreads the lines of a page evenly, unless its columns are about equal already. */
function balanceColumns(columns: readonly Column[], columnCount: number, height: number): Column[] {
  const heights = Array.from({ length: columnCount }, (_, index) => heightOf(columns[index] ?? []))
  if (Math.min(...heights) >= 0.7 * Math.max(...heights)) return [...columns]
  const lines = columns.flat()
  const cutAt = (room: number): Column[] => {
    const cut: Column[] = []
    for (let left: Column = lines; left.length > 0; ) {
      const { taken, left: rest } = takeSections(left, room)
      cut.push(taken)
      left = rest
    }
    return cut
  }
  let [low, high] = [Math.max(...lines.map(({ figure }) => figure.height)), height]
  for (let step = 0; step < 12; step++) {
    const middle = (low + high) / 2
    if (cutAt(middle).length <= columnCount) high = middle
    else low = middle
  }
  const balanced = cutAt(high)
  return balanced.length <= columnCount ? balanced : [...columns]
}

const heightOf = (lines: Column) => lines.reduce((sum, { figure }) => sum + figure.height, 0)

/** Sums of fractions are never quite equal. */
const tolerance = 0.01

interface Cut {
  readonly taken: Column
  readonly left: Column
}

/** How many columns lines need, from a certain one on, when none stays empty. */
function columnsFor(lines: Column, first: number, roomOf: (column: number) => number): number {
  let count = 0
  for (let left = lines; left.length > 0; count++) left = takeLines(left, roomOf(first + count)).left
  return count
}

/** Leaves a verse whole to the next column, where this one is half full at least. */
function takeSections(lines: Column, room: number): Cut {
  const cut = takeLines(lines, room)
  if (cut.left.length === 0) return cut
  let bottom = 0
  const boxes = lines.map(({ figure, staysWithNext, begins }): LineBox => {
    const top = bottom
    bottom += figure.height
    return { top, bottom, breakBefore: false, keepWithNext: staysWithNext, begins }
  })
  const end = boxes.indexOf(pageStartFor(boxes, lines.length - cut.left.length, 0, room))
  return end > 0 && end < cut.taken.length ? { taken: lines.slice(0, end), left: lines.slice(end) } : cut
}

/** Takes as many lines as a column has room for, and at least one, so that every flow comes to its end. */
function takeLines(lines: Column, room: number): Cut {
  let used = 0
  let count = 0
  while (count < lines.length) {
    used += lines[count]!.figure.height
    if (used > room + tolerance) break
    count++
  }
  if (count === lines.length) return { taken: lines, left: [] }
  if (count === 0) return { taken: [fitted(lines[0]!, room)], left: withoutBlanks(lines.slice(1)) }

  let end = count
  while (end > 0 && lines[end - 1]!.staysWithNext) end--
  if (end === 0) end = count
  return { taken: lines.slice(0, end), left: withoutBlanks(lines.slice(end)) }
}

/** What is higher than a whole column, such as a large diagram, shrinks. */
const fitted = (line: PrintedLine, room: number): PrintedLine => ({
  ...line,
  figure: scaled(line.figure, Math.min(1, Math.max(room, 1) / line.figure.height)),
})

/** A column does not begin with the gap that stood between two others. */
function withoutBlanks(lines: Column): Column {
  const first = lines.findIndex(({ figure }) => !isBlank(figure))
  return first < 0 ? [] : lines.slice(first)
}
