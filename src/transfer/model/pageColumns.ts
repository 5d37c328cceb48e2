import { readChordLine } from '../../song/model/chordLine.ts'
import type { PlacedLetter, Row } from './pageRows.ts'
import { lineOf } from './rowLine.ts'

/** A word's distance from the next column, measured by the height of its font. */
const smallestGutter = 1

const fewestLines = 4

/** Two lines are enough where the room between them and the lyrics beside them is as wide as a word. */
const isWide = (gap: number, size: number) => gap > 3 * size

/** Where lyrics begin below each other in the middle of the lines, there is another column. */
export function columnsOf(rows: readonly Row[]): (readonly Row[])[] {
  const starts = rows.flatMap((row) => lyricStarts(row).map((found) => ({ ...found, row })))
  const columns = Map.groupBy(starts, ({ start }) => Math.round(start / 4))
  const countBeside = (members: typeof starts) =>
    members.filter(({ gap }) => gap < Number.POSITIVE_INFINITY).length
  for (const members of [...columns.values()].sort((a, b) => countBeside(b) - countBeside(a))) {
    if (members.length < 2 || countBeside(members) === 0) continue
    const edge = Math.min(...members.map(({ start }) => start)) - 1
    const crosses = (row: Row) =>
      row.letters.some(({ text, left, right }) => text.trim() && left < edge && right > edge + 1) ||
      wordGoesOver(row, edge)
    const isLeft = (row: Row) => row.letters.some(({ text, left }) => text.trim() && left < edge)
    const isRight = (row: Row) => row.letters.some(({ text, left }) => text.trim() && left >= edge)
    let first = rows.indexOf(members[0]!.row)
    let end = rows.indexOf(members.at(-1)!.row) + 1
    const between = rows.slice(first, end)
    if (between.some(crosses)) continue
    while (first > 0 && !crosses(rows[first - 1]!)) first--
    while (end < rows.length && !crosses(rows[end]!)) end++
    // The last verse may stand alone beside a long column.
    const isShort =
      rows.slice(first, end).filter(isLeft).length > 2 * fewestLines && between.filter(isRight).length > 2
    const gap = Math.min(...members.map(({ gap }) => gap))
    const fewest = isShort || isWide(gap, members[0]!.row.size) ? 2 : fewestLines
    if (members.length < fewest || between.filter(isLeft).length < fewest) continue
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

/** Where words begin that are no chords, after a gap that is wider than any between words, or with nothing before them. */
function lyricStarts({ letters, size }: Row): { readonly start: number; readonly gap: number }[] {
  const starts: { start: number; gap: number }[] = []
  const written = letters.filter(({ text }) => text.trim())
  let start = 0
  for (let at = 1; at <= written.length; at++) {
    const isEnd = at === written.length
    if (!isEnd && written[at]!.left - written[at - 1]!.right < smallestGutter * size) continue
    const { text } = lineOf({ letters: written.slice(start, at), size, base: 0 }, 0)
    if (text.length > 3 && !readChordLine(text)) {
      const { left } = written[start]!
      starts.push({ start: left, gap: left - (written[start - 1]?.right ?? Number.NEGATIVE_INFINITY) })
    }
    start = at
  }
  return starts
}

/** A place between two words of one sentence is no edge of a column. */
function wordGoesOver({ letters, size }: Row, edge: number): boolean {
  const written = letters.filter(({ text }) => text.trim())
  const after = written.findIndex(({ left }) => left >= edge)
  return after > 0 && written[after]!.left - written[after - 1]!.right < 0.55 * smallestGutter * size
}
