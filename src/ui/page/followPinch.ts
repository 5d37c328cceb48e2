import type { Point } from '../model/dragGesture.ts'

interface Pinch {
  /** How far apart the fingers are, measured by how far they were at first. */
  readonly onMove: (spread: number, centre: Point) => void
  readonly onEnd: () => void
}

/** Two fingers on an element. Otherwise the browser zooms the whole window. */
export function followPinch(element: HTMLElement, { onMove, onEnd }: Pinch, signal: AbortSignal): void {
  let startSpan: number | undefined
  const follow = (event: TouchEvent) => {
    const [first, second] = [...event.touches].filter(({ target }) => element.contains(target as Node))
    if (!first || !second) {
      if (startSpan !== undefined) onEnd()
      startSpan = undefined
      return
    }
    if (event.cancelable) event.preventDefault()
    const span = Math.hypot(first.clientX - second.clientX, first.clientY - second.clientY)
    startSpan ??= span
    onMove(span / startSpan, {
      x: (first.clientX + second.clientX) / 2,
      y: (first.clientY + second.clientY) / 2,
    })
  }
  for (const touch of ['touchstart', 'touchmove', 'touchend', 'touchcancel'] as const)
    element.addEventListener(touch, follow, { signal, passive: false })
}
