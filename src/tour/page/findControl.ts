import type { TourAnchorId } from '../../shell/model/tourAnchor.ts'

/** In milliseconds: an area that opens for the first time has to load. */
const longestWait = 2000

/** Resolves when the control can be seen, and with `undefined` when it does not come or is no longer wanted. */
export async function findControl(
  anchor: TourAnchorId,
  isWanted: () => boolean,
): Promise<Element | undefined> {
  const end = performance.now() + longestWait
  while (isWanted()) {
    const control = shownControl(anchor)
    if (control || performance.now() > end) return control
    await new Promise(requestAnimationFrame)
  }
  return undefined
}

/** Where several stand for the same, the last one: an empty list offers what the button above it has in a menu. */
export const shownControl = (anchor: TourAnchorId): Element | undefined =>
  [...document.querySelectorAll(`[data-tour~="${anchor}"]`)].findLast(isOnScreen)

export function isOnScreen(element: Element): boolean {
  if (!element.checkVisibility({ visibilityProperty: true }) || element.closest('[inert]')) return false
  const { width, height, top, right, bottom, left } = element.getBoundingClientRect()
  return width > 0 && height > 0 && bottom > 0 && right > 0 && top < innerHeight && left < innerWidth
}
