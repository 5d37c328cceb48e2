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

function shownControl(anchor: TourAnchorId): Element | undefined {
  // Where several stand for the same, the last one: an empty list offers what the button above it has in a menu.
  const control = [...document.querySelectorAll(`[data-tour~="${anchor}"]`)].findLast(isUsable)
  control?.scrollIntoView({ block: 'nearest' })
  return control && isOnScreen(control) ? control : undefined
}

const isUsable = (element: Element): boolean =>
  element.checkVisibility({ visibilityProperty: true }) && !element.closest('[inert]')

export function isOnScreen(element: Element): boolean {
  const { width, height, top, right, bottom, left } = element.getBoundingClientRect()
  const isInWindow = bottom > 0 && right > 0 && top < innerHeight && left < innerWidth
  return width > 0 && height > 0 && isInWindow && isUsable(element)
}
