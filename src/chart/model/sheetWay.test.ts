import { expect, test } from 'vitest'
import { layOutSheetPages, sheetWay } from './sheetWay.ts'
import { pageAtOffset, pageAtPosition, pageTop } from './songPages.ts'

test('each page of a sheet has the same time, and the way back leads to the same place', () => {
  const space = { viewportHeight: 500, contentHeight: 3000 }
  // A page of 1000 pixels, and one of 2000.
  const way = sheetWay([0, 1 / 3])
  expect([0, 500, 1000, 1750, 2500].map((offset) => way.timeAt(offset, space))).toEqual([
    0, 0.25, 0.5, 0.75, 1,
  ])
  for (const time of [0, 0.2, 0.5, 0.9, 1])
    expect(way.timeAt(way.offsetAt(time, space), space)).toBeCloseTo(time)

  // Pages that the end of the way shows all at once: the time of the last ones passes there.
  const low = sheetWay([0, 0.5, 0.75])
  const small = { viewportHeight: 800, contentHeight: 1000 }
  expect([low.offsetAt(1 / 3, small), low.offsetAt(0.5, small)]).toEqual([200, 200])
  expect(low.timeAt(0, { viewportHeight: 1000, contentHeight: 900 })).toBe(0)
})

test('a sheet turns from page to page, and a high page in equal parts', () => {
  const turns = (viewportHeight: number, contentHeight: number, halfPages = false) => {
    const { starts } = layOutSheetPages({ viewportHeight, contentHeight }, [0, 1 / 3, 2 / 3], halfPages)
    return starts.map((_, page) => Math.round(pageTop(starts, page)))
  }
  // A tablet on its end is a little lower than the paper, a phone is higher, and a laptop shows half a page.
  expect(turns(1000, 3120)).toEqual([0, 1040, 2080])
  expect(turns(1000, 2100)).toEqual([0, 700, 1100])
  expect(turns(1000, 5400)).toEqual([0, 900, 1800, 2700, 3600, 4400])
  expect(turns(1000, 3000, true)).toEqual([0, 500, 1000, 1500, 2000])

  const pages = layOutSheetPages({ viewportHeight: 1000, contentHeight: 3000 }, [0, 1 / 3, 2 / 3], false)
  expect([999, 1000, 2000].map((offset) => pageAtOffset(pages, offset))).toEqual([0, 1, 2])
  expect([0.33, 0.34, 1].map((time) => pageAtPosition(pages, time))).toEqual([0, 1, 2])
})
