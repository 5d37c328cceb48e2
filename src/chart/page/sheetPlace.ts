import { pageMargin } from '../model/songPages.ts'
import type { SongPlaceKeeper } from './readingLine.ts'

/** A sheet has no lines that a window could know: after a new layout, the same part of it stands at the upper edge. */
export function createSheetPlace(sheet: HTMLElement): SongPlaceKeeper {
  let part = 0
  return {
    find: (offset) => {
      part = offset / Math.max(1, sheet.offsetHeight)
    },
    placeInNewLayout: () => {
      const offset = part * sheet.offsetHeight
      return { lineTop: offset + pageMargin, offset }
    },
    mark: () => (part > 0 ? { line: part, distance: 0 } : undefined),
    goOnFrom: (place) => {
      part = place === 'end' ? 1 : place.line
    },
  }
}
