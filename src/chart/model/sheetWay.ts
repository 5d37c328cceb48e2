import { clamp } from '../../ui/model/clamp.ts'
import { type PageSpace, pageMargin, type SongPages } from './songPages.ts'

/** Where in its play time a song is at each place of its way through the window. */
export interface SongWay {
  timeAt(offset: number, space: PageSpace): number
  offsetAt(time: number, space: PageSpace): number
}

const rangeOf = ({ contentHeight, viewportHeight }: PageSpace) => Math.max(0, contentHeight - viewportHeight)

/** Each line of a chart has its part of the time. */
export const evenWay: SongWay = {
  timeAt: (offset, space) => (rangeOf(space) > 0 ? clamp(offset / rangeOf(space), 0, 1) : 0),
  offsetAt: (time, space) => time * rangeOf(space),
}

/**
 * Each page of a sheet has the same part of the time, however high it is. The pages are given by where they begin, as
 * parts of the whole height.
 */
export function sheetWay(pageTops: readonly number[]): SongWay {
  const count = pageTops.length
  /** The last pages share the end of the way, where they all are in the window. */
  const startOf = (page: number, space: PageSpace) =>
    page === count ? rangeOf(space) : Math.min(pageTops[page]! * space.contentHeight, rangeOf(space))
  return {
    timeAt: (offset, space) => {
      const range = rangeOf(space)
      if (range === 0) return 0
      if (offset >= range) return 1
      const page = Math.max(
        0,
        pageTops.findLastIndex((_, page) => startOf(page, space) <= offset),
      )
      const [start, end] = [startOf(page, space), startOf(page + 1, space)]
      const within = end - start > 1e-9 ? clamp((offset - start) / (end - start), 0, 1) : 0
      return (page + within) / count
    },
    offsetAt: (time, space) => {
      const page = clamp(Math.floor(time * count), 0, count - 1)
      const [start, end] = [startOf(page, space), startOf(page + 1, space)]
      return start + clamp(time * count - page, 0, 1) * (end - start)
    },
  }
}

/** The lower edge of paper is empty: a page that is so much higher than the window is still seen whole. */
const lowestEdge = 0.05

/**
 * A sheet turns from page to page. Of one that is higher than the window, each turn shows an equal part, so that a staff
 * that is cut at the lower edge is whole after the turn. Nothing is ever covered, for nobody knows where the lines end.
 */
export function layOutSheetPages(
  space: PageSpace,
  pageTops: readonly number[],
  halfPages: boolean,
): SongPages {
  const { viewportHeight, contentHeight } = space
  const offsets = pageTops.flatMap((top, page) => {
    const height = ((pageTops[page + 1] ?? 1) - top) * contentHeight
    const windows = Math.max(1, Math.ceil(height / Math.max(1, viewportHeight) - lowestEdge))
    const turns = halfPages ? 2 * windows : windows
    return Array.from({ length: turns }, (_, turn) =>
      Math.min(top * contentHeight + (turn * height) / turns, rangeOf(space)),
    )
  })
  const starts = offsets
    .filter((offset, turn) => turn === 0 || offset - offsets[turn - 1]! >= 1)
    .map((offset) => (offset === 0 ? 0 : offset + pageMargin))
  return { starts, ends: starts.map(() => ({ end: Infinity, limit: Infinity })), endPadding: 0 }
}
