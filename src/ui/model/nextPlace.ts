import type { ArrowStep } from './arrowSteps.ts'
import type { Point } from './dragGesture.ts'

/** The place that an arrow key leads to: the nearest one ahead. What lies mostly aside is not ahead. */
export function nextPlace<Place extends { readonly centre: Point }>(
  places: readonly Place[],
  from: Point,
  [x, y]: ArrowStep,
): Place | null {
  let best: Place | null = null
  let shortest = Number.POSITIVE_INFINITY
  for (const place of places) {
    const right = place.centre.x - from.x
    const down = place.centre.y - from.y
    const forward = right * x + down * y
    const aside = Math.abs(right * y + down * x)
    const way = forward + 2 * aside
    if (forward > 1 && aside <= 2 * forward && way < shortest) {
      best = place
      shortest = way
    }
  }
  return best
}
