import { isTabString } from '../../song/model/isTabString.ts'

/** The strings of a tab with their notes: measures, cut into slices from left to right, each with a part of every line. */
export type TabSystem = readonly (readonly string[])[]

const widestSlice = 4
/** The names of the strings stay with the first measure. */
const widestNames = 4

/**
 * Cuts a tab so that its strings stay together: slices side by side keep their columns in any font, and a tab that is
 * wider than the screen goes on below as a whole. No cut goes through a note, such as "12" or "h5".
 */
export function sliceTab(lines: readonly string[]): TabSystem {
  const width = Math.max(0, ...lines.map((line) => line.length))
  const strings = lines.filter(isTabString)
  const isRest = (line: string, column: number) => /^[-–—|: ]?$/.test(line.charAt(column))
  const isQuiet = (column: number) => lines.every((line) => isRest(line, column))
  /** Where the strings take turns without a pause, too, no note is cut. */
  const isBetweenNotes = (column: number) =>
    lines.every((line) => isRest(line, column - 1) || isRest(line, column))
  const isBar = (column: number) => strings.every((line) => line.charAt(column) === '|')

  const measures: string[][] = [[]]
  let start = 0
  for (let end = 1; end <= width; end++) {
    const isMeasureOver = end > widestNames && isBar(end - 1) && end < width
    const isSliceOver =
      isQuiet(end - 1) !== isQuiet(end) || (end - start >= widestSlice && isBetweenNotes(end))
    if (!isMeasureOver && !isSliceOver && end < width) continue
    measures.at(-1)!.push(lines.map((line) => line.slice(start, end).padEnd(end - start)).join('\n'))
    start = end
    if (isMeasureOver) measures.push([])
  }
  return measures
}
