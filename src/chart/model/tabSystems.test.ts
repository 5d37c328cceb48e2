/*
 * Cuts small tabs into slices and joins them again to check that no character is lost, no slice
 * grows too wide and no note is split.
 */
import { expect, test } from 'vitest'
import { sliceTab } from './tabSystems.ts'

const tab = ['    Am', 'e|--12--|-0h2--|', 'B|---0--|------|x']

test('cuts between notes and measures, and nothing gets lost', () => {
  const measures = sliceTab(tab)
  const columns = measures.flat().map((slice) => slice.split('\n'))
  expect(
    tab.map((_, row) =>
      columns
        .map((slice) => slice[row])
        .join('')
        .trimEnd(),
    ),
  ).toEqual(tab)
  // The bar in column 1 belongs to the string names and ends no measure. Those in columns 8 and 15
  // do, and the x after them makes the third.
  expect(measures).toHaveLength(3)
  expect(measures[0]![0]).toBe(' \ne\nB')
  expect(columns.map((slice) => slice[1])).toContain('0h2')
})

test('strings that take turns without a pause are cut too, but no note is', () => {
  const slices = sliceTab(['e|0-3-12-0-3-0-3-', 'B|-1-0--1-1-1-1-1']).flat()
  // The first line break in a slice stands at its width.
  expect(Math.max(...slices.map((slice) => slice.indexOf('\n')))).toBe(4)
  expect(slices.some((slice) => slice.includes('12'))).toBe(true)
})

test('every line of a slice is equally wide, also where a string ends early', () => {
  for (const slice of sliceTab(['G|--0--2--', 'D|--']).flat()) {
    const [first, second] = slice.split('\n')
    expect(first!.length).toBe(second!.length)
  }
})
