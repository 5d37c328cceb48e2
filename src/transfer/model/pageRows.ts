import { median } from './median.ts'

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

/** What stands on one line of the paper, across all columns. */
export interface Row {
  readonly base: number
  readonly size: number
  /** As they are read. */
  readonly letters: readonly PlacedLetter[]
}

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

/** Documents hold the letters of Hebrew and Arabic in the order in which they are read, but others in any. */
const inReadingOrder = (letters: readonly PlacedLetter[]): readonly PlacedLetter[] =>
  letters.some(({ text }) => /[\u0590-\u08ff\ufb1d-\ufdff\ufe70-\ufefc]/.test(text))
    ? letters
    : letters.toSorted((a, b) => a.left - b.left)

/** A smaller line below a title lies under its letters; the raised 7 of a chord stands beside them. */
const isOver = (one: PlacedLetter, other: PlacedLetter): boolean =>
  Boolean(one.text.trim() && other.text.trim()) &&
  Math.min(one.right, other.right) - Math.max(one.left, other.left) > 0.1 * one.size

/** Letters that stand on one line. The raised 7 of a chord belongs to it too. */
export function rowsOf(printed: readonly PlacedLetter[]): Row[] {
  const letters = withoutDoubles(printed)
  const rows: { base: number; size: number; letters: PlacedLetter[] }[] = []
  for (const letter of letters.toSorted((a, b) => a.base - b.base)) {
    const row = rows.at(-1)
    // Hard spaces have no height in some documents.
    if (row && letter.base - row.base < 0.15 * (letter.size || row.size)) row.letters.push(letter)
    else rows.push({ base: letter.base, size: letter.size, letters: [letter] })
  }
  for (const row of rows)
    row.size = median(row.letters.flatMap(({ text, size }) => (text.trim() ? size : [])))
  for (const [index, row] of rows.entries()) {
    const line = [rows[index + 1], rows[index - 1]].find(
      (other) =>
        other &&
        row.size < 0.9 * other.size &&
        Math.abs(row.base - other.base) < 0.5 * other.size &&
        row.letters.every(({ left }) =>
          other.letters.some(({ right }) => Math.abs(left - right) < 2 * other.size),
        ) &&
        !row.letters.some((letter) => other.letters.some((below) => isOver(letter, below))),
    )
    line?.letters.push(...row.letters.splice(0))
  }
  return rows
    .filter((row) => row.letters.some(({ text }) => text.trim()))
    .map((row) => ({ ...row, letters: inReadingOrder(row.letters) }))
}
