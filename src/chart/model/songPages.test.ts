/*
 * Builds columns of lines with known heights, lays them out as pages, and checks where pages
 * begin, what is masked and which page belongs to a scroll offset or play position. Expected
 * starts are pixel offsets in the song, while scroll offsets lie 16 pixels higher because of the
 * page margin. The viewport of 132 pixels minus two such margins leaves 100 for lines.
 */
import { expect, test } from 'vitest'
import type { LineBox } from './pageStarts.ts'
import { layOutPages, pageAtOffset, pageAtPosition, pageMask } from './songPages.ts'

/**
 * Lines one below the other: 20 is a line of that height, 'label' keeps with the next, 'break' begins a page. What
 * follows a word such as 'section' begins one.
 */
function linesOf(...parts: readonly (number | 'label' | 'break' | 'section' | 'paragraph')[]): LineBox[] {
  let bottom = 0
  let begins: LineBox['begins']
  return parts.flatMap((part) => {
    if (part === 'section' || part === 'paragraph') {
      // Adds no line of its own: the word waits for the next line, which takes it and clears it.
      begins = part
      return []
    }
    const top = bottom
    bottom += part === 'label' ? 10 : part === 'break' ? 0 : part
    const line = { top, bottom, breakBefore: part === 'break', keepWithNext: part === 'label', begins }
    begins = undefined
    return line
  })
}

/** A page holds 100 pixels of lines. */
const layOut = (lines: readonly LineBox[], halfPages = false) =>
  layOutPages(lines, { viewportHeight: 132, contentHeight: lines.at(-1)?.bottom ?? 0 }, halfPages)

// Example of a moved verse: the second section is 10 + 20 + 20 = 50 high and begins at 60, so it
// would end at 110. It starts the next page instead and leaves 40 pixels empty.
test.each([
  ['a song that fits', linesOf(50, 50), [0]],
  ['nothing', [], [0]],
  ['a full page', linesOf(50, 50, 50), [0, 100]],
  ['a label moves on with its line', linesOf(50, 40, 'label', 50), [0, 90]],
  ['a page break', linesOf(20, 'break', 20), [0, 20]],
  ['a page break before everything', linesOf('break', 20), [0]],
  ['a line taller than a page', linesOf(20, 300, 20), [0, 20, 320]],
  ['a verse moves on as a whole', linesOf('section', 30, 30, 'section', 'label', 20, 20), [0, 60]],
  ['one that would leave too much empty does not', linesOf('section', 40, 'section', 30, 30, 30), [0, 100]],
  ['nor one that fits no page', linesOf('section', 60, 'section', 30, 30, 30, 30), [0, 90]],
  ['then a paragraph of it does', linesOf('section', 30, 30, 'paragraph', 30, 30, 30), [0, 60]],
])('pages begin where lines do: %s', (_, lines, starts) => {
  expect(layOut(lines).starts).toEqual(starts)
})

test('half pages turn in the middle, but not before a page break', () => {
  // Full pages begin at 0 and 100; the turn between them falls on the line at 40.
  expect(layOut(linesOf(20, 20, 20, 20, 20, 20, 20), true).starts).toEqual([0, 40, 100])
  expect(layOut(linesOf(40, 40, 'break', 40), true).starts).toEqual([0, 80])
})

test('the last page can stand at the top, and what belongs to others is covered', () => {
  const pages = layOut(linesOf(60, 60, 20))
  expect(pages.starts).toEqual([0, 60])
  // The last page scrolls to 60 - 16 = 44 and needs 132 pixels from there, but the song ends at
  // 140, so 36 are added.
  expect(pages.endPadding).toBe(44 + 132 - 140)
  expect(pageMask(pages, 0)).toEqual({ topMaskHeight: 0, bottomMaskTop: 60 })
  expect(pageMask(pages, 1)).toEqual({ topMaskHeight: 16, bottomMaskTop: Infinity })
  expect([0, 43, 44, 90].map((offset) => pageAtOffset(pages, offset))).toEqual([0, 0, 1, 1])
})

test('a song that plays shows each page for the same time, and a page that was turned to stays', () => {
  const pages = layOut(linesOf(60, 60, 60))
  // With three pages, 0.33 gives 0.99 and stays on page 0, while 0.34 gives 1.02. Position 1 would
  // give page 3 and is held at the last one.
  expect([0, 0.33, 0.34, 0.99, 1].map((position) => pageAtPosition(pages, position))).toEqual([0, 0, 1, 2, 2])
  const seven = layOut(linesOf(60, 60, 60, 60, 60, 60, 60))
  expect(seven.starts.map((_, page) => pageAtPosition(seven, page / 7))).toEqual([0, 1, 2, 3, 4, 5, 6])
})
