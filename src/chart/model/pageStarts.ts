/** A line of the laid-out chart, in pixels from its top. */
export interface LineBox {
  readonly top: number
  readonly bottom: number
  /** The song's text asks for a new page here. */
  readonly breakBefore: boolean
  /** A label is worth nothing without the line below it. */
  readonly keepWithNext: boolean
  /** It is the first of a verse, say, or of a paragraph in it. */
  readonly begins?: 'section' | 'paragraph' | undefined
}

/** Layouts differ by fractions of a pixel from one time to the next. */
export const tolerance = 0.5

/**
 * Where pages of a height begin. What is sung in one go stays on one page, unless that leaves most of the page before
 * empty. A line that is taller than a page has one to itself.
 */
export function pageStartsFor(lines: readonly LineBox[], height: number): number[] {
  const starts = [0]
  if (height <= 0) return starts
  let start = 0
  let index = 0
  while (index < lines.length) {
    const line = lines[index]!
    const isForced = line.breakBefore && line.top > start
    const isTooLow = line.bottom - start > height
    const { top } = isForced ? line : pageStartFor(lines, index, start, height)
    if ((isForced || isTooLow) && top > start) {
      starts.push(top)
      start = top
    } else index++
  }
  return starts
}

/** Which line begins the next page where the one at the index has no room on this one, which began at `start`. */
export function pageStartFor(
  lines: readonly LineBox[],
  index: number,
  start: number,
  height: number,
): LineBox {
  for (const isBeginning of [beginsSection, beginsParagraph]) {
    const first = lines.findLastIndex((line, place) => place <= index && isBeginning(line))
    const next = lines.findIndex((line, place) => place > index && isBeginning(line))
    const beginning = lines[first]
    if (!beginning || beginning.top - start < height / 2) continue
    const bottom = lowest(lines.slice(first, next < 0 ? undefined : next), beginning.top)
    if (bottom - beginning.top <= height) return beginning
  }
  return withLabels(lines, index, start)
}

const beginsSection = ({ begins, breakBefore }: LineBox) => begins === 'section' || breakBefore
const beginsParagraph = (line: LineBox) => line.begins === 'paragraph' || beginsSection(line)

/** The first of the labels that stand directly above a line, or the line itself. */
function withLabels(lines: readonly LineBox[], index: number, after: number): LineBox {
  let first = index
  while (first > 0 && lines[first - 1]!.keepWithNext && lines[first - 1]!.top > after) first--
  return lines[first]!
}

/** Adds a stop in the middle of each page, so that a turn leaves the lower half in sight. */
export function halfPageStartsFor(
  starts: readonly number[],
  lines: readonly LineBox[],
  height: number,
): readonly number[] {
  if (starts.length < 2 || height <= 0) return starts
  return starts.flatMap((start, page) => {
    const end = starts[page + 1]
    if (end === undefined) return start
    if (lines.some(({ top, breakBefore }) => breakBefore && Math.abs(top - end) <= tolerance)) return start
    const middle = lines.findIndex(
      ({ top, bottom }) => top > start + tolerance && top < end - tolerance && bottom > start + height / 2,
    )
    return middle < 0 ? start : [start, withLabels(lines, middle, start + tolerance).top]
  })
}

/** How far down each page has content, and where the content of the next one begins. */
export interface PageEnd {
  readonly end: number
  readonly limit: number
}

export function pageEndsFor(starts: readonly number[], lines: readonly LineBox[]): PageEnd[] {
  return starts.map((start, page) => {
    const limit = starts[page + 1] ?? Infinity
    return {
      end: lowest(
        lines.filter(({ top }) => top < limit - tolerance),
        start,
      ),
      limit,
    }
  })
}

export function halfPageEndsFor(
  fullStarts: readonly number[],
  starts: readonly number[],
  lines: readonly LineBox[],
  height: number,
): PageEnd[] {
  const fullEnds = pageEndsFor(fullStarts, lines)
  return starts.map((start) => {
    const fullPage = fullStarts.findIndex((full) => Math.abs(full - start) <= tolerance)
    if (fullPage >= 0) return fullEnds[fullPage]!
    const rest = lines.filter(({ top }) => top >= start - tolerance)
    const stop = rest.findIndex(
      ({ bottom, breakBefore }, index) => (breakBefore && index > 0) || bottom > start + height + tolerance,
    )
    return { end: lowest(stop < 0 ? rest : rest.slice(0, stop), start), limit: rest[stop]?.top ?? Infinity }
  })
}

const lowest = (lines: readonly LineBox[], least: number) =>
  lines.reduce((end, { bottom }) => Math.max(end, bottom), least)
