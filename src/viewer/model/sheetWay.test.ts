/*
 * Checks two ways through a sheet: scrolling, where sheetWay turns offsets into time and back, and
 * turning pages, where layOutSheetPages gives the starts that the songPages functions read.
 */
import { expect, test } from 'vitest'
import { layOutSheetPages, sheetWay } from './sheetWay.ts'
import { pageAtOffset, pageAtPosition, pageTop } from './songPages.ts'

test('each page of a sheet has the same time, and the way back leads to the same place', () => {
  const space = { viewportHeight: 500, contentHeight: 3000 }
  // A page of 1000 pixels, and one of 2000.
  const way = sheetWay([0, 1 / 3])
  // The window can scroll 3000 - 500 = 2500 pixels, so the second page spends its half of the time
  // on 1000 to 2500, and 1750 is 0.75.
  expect([0, 500, 1000, 1750, 2500].map((offset) => way.timeAt(offset, space))).toEqual([
    0, 0.25, 0.5, 0.75, 1,
  ])
  for (const time of [0, 0.2, 0.5, 0.9, 1])
    expect(way.timeAt(way.offsetAt(time, space), space)).toBeCloseTo(time)

  // Pages that the end of the way shows all at once: the time of the last ones passes there.
  const low = sheetWay([0, 0.5, 0.75])
  const small = { viewportHeight: 800, contentHeight: 1000 }
  // Only 200 pixels can scroll and the second page starts at 500, so the end is reached after the
  // first third.
  expect([low.offsetAt(1 / 3, small), low.offsetAt(0.5, small)]).toEqual([200, 200])
  expect(low.timeAt(0, { viewportHeight: 1000, contentHeight: 900 })).toBe(0)
})

test('a sheet turns by the height of the window, and its last page ends with the sheet', () => {
  const space = { viewportHeight: 1000, contentHeight: 3400 }
  const tops = (halfPages: boolean) => {
    const { starts } = layOutSheetPages(space, halfPages)
    return starts.map((_, page) => pageTop(starts, page))
  }
  // The last top is 3400 - 1000 = 2400, not 3000.
  expect(tops(false)).toEqual([0, 1000, 2000, 2400])
  expect(tops(true)).toEqual([0, 500, 1000, 1500, 2000, 2400])
  const pages = layOutSheetPages(space, false)
  expect([999, 1000, 2400].map((offset) => pageAtOffset(pages, offset))).toEqual([0, 1, 3])
  // Four pages take a quarter each; time 1 stays on the last.
  expect([0.24, 0.25, 1].map((time) => pageAtPosition(pages, time))).toEqual([0, 1, 3])
  expect(layOutSheetPages({ viewportHeight: 1000, contentHeight: 1000 }, false).starts).toEqual([0])
})
