import {
  halfPageEndsFor,
  halfPageStartsFor,
  type LineBox,
  type PageEnd,
  pageEndsFor,
  pageStartsFor,
  tolerance,
} from './pageStarts.ts'

/** A page begins this far below the top of the screen, so that its first chords do not touch the edge. */
export const pageMargin = 16

export interface SongPages {
  readonly starts: readonly number[]
  readonly ends: readonly PageEnd[]
  /** Room after the song, so that its last page can stand at the top too. */
  readonly endPadding: number
}

/** All in pixels; `contentHeight` is that of the whole scrolled content without the room after it. */
export interface PageSpace {
  readonly viewportHeight: number
  readonly contentHeight: number
}

export function layOutPages(lines: readonly LineBox[], space: PageSpace, halfPages: boolean): SongPages {
  const { viewportHeight, contentHeight } = space
  const height = viewportHeight - 2 * pageMargin
  const fullStarts = pageStartsFor(lines, height)
  const starts = halfPages ? halfPageStartsFor(fullStarts, lines, height) : fullStarts
  return {
    starts,
    ends: halfPages ? halfPageEndsFor(fullStarts, starts, lines, height) : pageEndsFor(starts, lines),
    endPadding:
      starts.length < 2
        ? 0
        : Math.max(0, pageTop(starts, starts.length - 1) + viewportHeight - contentHeight),
  }
}

/** The scroll offset that shows a page. */
export function pageTop(starts: readonly number[], page: number): number {
  return Math.max(0, (starts[page] ?? 0) - pageMargin)
}

export function pageAtOffset({ starts }: SongPages, offset: number): number {
  return Math.max(
    0,
    starts.findLastIndex((_, page) => pageTop(starts, page) <= offset + tolerance),
  )
}

/** After a new layout, such as a turned device, the page follows the line that is being read. */
export function pageWithLine({ starts }: SongPages, lineTop: number): number {
  return Math.max(
    0,
    starts.findLastIndex((start) => start <= lineTop + tolerance),
  )
}

/** Each page has an equal part of the song's play time. */
export function pageAtPosition({ starts }: SongPages, position: number): number {
  // A page's own beginning, such as 3/7, must not fall to the page before it.
  return Math.min(Math.floor(position * starts.length + 1e-6), starts.length - 1)
}

/** What must be covered while a page is shown: lines of the page before at the top, and of the next one below. */
export interface PageMask {
  readonly topMaskHeight: number
  /** Infinity when there is nothing below. */
  readonly bottomMaskTop: number
}

export function pageMask({ starts, ends }: SongPages, page: number): PageMask {
  const { end, limit } = ends[page]!
  return {
    topMaskHeight: page === 0 ? 0 : pageMargin,
    bottomMaskTop:
      limit === Infinity ? Infinity : Math.max(0, Math.min(end + pageMargin, limit) - pageTop(starts, page)),
  }
}
