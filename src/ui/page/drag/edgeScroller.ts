import type { Point } from '../../model/dragGesture.ts'
import { edgeScrollSpeed } from '../../model/edgeScroll.ts'

/** Scrolls the list under the finger while it is held near one of its ends. */
export function edgeScroller(scrolled: () => void) {
  let frame = 0
  let before = 0
  let at: Point = { x: 0, y: 0 }

  function step(now: number) {
    frame = 0
    const list = scrollableAt(at)
    if (!list) return
    const { top, bottom } = list.getBoundingClientRect()
    const speed = edgeScrollSpeed(at.y, top, bottom)
    if (speed === 0) return
    // The first frame after a pause, or after a hitch, must not leap.
    const seconds = Math.min(now - before, 32) / 1000
    before = now
    const start = list.scrollTop
    list.scrollTop += speed * seconds
    frame = requestAnimationFrame(step)
    if (list.scrollTop !== start) scrolled()
  }

  return {
    follow(point: Point) {
      at = point
      if (frame === 0) frame = requestAnimationFrame(step)
    },
    stop() {
      cancelAnimationFrame(frame)
      frame = 0
    },
  }
}

function scrollableAt({ x, y }: Point): Element | null {
  let element = document.elementFromPoint(x, y)
  for (; element !== null; element = element.parentElement) {
    if (
      element.scrollHeight > element.clientHeight &&
      /auto|scroll/.test(getComputedStyle(element).overflowY)
    )
      break
  }
  return element
}
