import type { Point } from './dragGesture.ts'

export type Direction = 'up' | 'down' | 'left' | 'right'

const ahead = {
  up: (from: Point, to: Point) => from.y - to.y,
  down: (from: Point, to: Point) => to.y - from.y,
  left: (from: Point, to: Point) => from.x - to.x,
  right: (from: Point, to: Point) => to.x - from.x,
}

/** The place that an arrow key leads to: the nearest one ahead. What lies mostly aside is not ahead. */
export function nextPlace<Place extends { readonly centre: Point }>(
  places: readonly Place[],
  from: Point,
  direction: Direction,
): Place | null {
  let best: Place | null = null
  let shortest = Number.POSITIVE_INFINITY
  for (const place of places) {
    const forward = ahead[direction](from, place.centre)
    const vertical = direction === 'up' || direction === 'down'
    const aside = Math.abs(vertical ? place.centre.x - from.x : place.centre.y - from.y)
    const way = forward + 2 * aside
    if (forward > 1 && aside <= 2 * forward && way < shortest) {
      best = place
      shortest = way
    }
  }
  return best
}
