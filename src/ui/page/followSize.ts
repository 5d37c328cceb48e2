/** Calls `measure` now, and again whenever the element has another size. The returned function ends it. */
export function followSize(element: Element, measure: () => void): () => void {
  measure()
  const observer = new ResizeObserver(measure)
  observer.observe(element)
  return () => observer.disconnect()
}
