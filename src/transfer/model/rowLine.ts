import { median } from './median.ts'
import type { PlacedLetter, Row } from './pageRows.ts'
import type { PlacedLine } from './placedLine.ts'

const narrowestSpace = 0.15
const usualSpace = 0.25
/** Lines that fill their column stretch the spaces between their words. */
const widestSpace = 0.9

/** `advance` is the width of all letters, where they share one. */
export function lineOf({ letters, size }: Row, leftEdge: number, advance?: number): PlacedLine {
  let text = ''
  const places: number[] = []
  let end = leftEdge
  let before = Number.NEGATIVE_INFINITY
  let hasSpace = false
  for (const letter of letters) {
    if (!letter.text.trim()) {
      hasSpace = true
      continue
    }
    // To the right of the letter before, or to the left of it.
    const gap = Math.max(letter.left - end, before - letter.right)
    const isApart = hasSpace || gap > narrowestSpace * size
    const wanted = advance
      ? Math.round((letter.left - leftEdge) / advance) - text.length
      : Math.round(gap < widestSpace * size ? 1 : gap / (usualSpace * size))
    // Only where all letters are equally wide, the room before a line says something.
    const spaces = text || advance ? Math.max(isApart && text ? 1 : 0, isApart || advance ? wanted : 0) : 0
    for (let space = 0; space < spaces; space++) places.push(end + (gap * space) / spaces)
    text += ' '.repeat(spaces) + letter.text
    for (let unit = 0; unit < letter.text.length; unit++) places.push(letter.left)
    end = letter.right
    before = letter.left
    hasSpace = false
  }
  return { text, places: [...places, end] }
}

/** The width of all letters, where narrow and wide ones share it. Columns are counted from the left only. */
export function equalWidth(letters: readonly PlacedLetter[]): number | undefined {
  const widths = letters.filter(({ text }) => text.trim()).map(({ left, right }) => right - left)
  const width = median(widths)
  const goesLeft = letters.some(({ left }, index) => left < (letters[index - 1]?.left ?? left))
  const isEqual =
    !goesLeft && widths.length > 3 && widths.every((other) => Math.abs(other - width) < 0.02 * width)
  return isEqual && width > 0 ? width : undefined
}
