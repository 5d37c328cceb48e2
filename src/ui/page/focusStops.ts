const focusable = 'a[href], button, input, textarea, select, [tabindex]'

/** What the Tab key reaches inside an element, in order. */
export function focusStops(element: Element): HTMLElement[] {
  return [...element.querySelectorAll<HTMLElement>(focusable)].filter(
    (stop) => stop.tabIndex >= 0 && !stop.matches(':disabled'),
  )
}
