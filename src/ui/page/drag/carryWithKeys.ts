import { type ArrowStep, arrowSteps } from '../../model/arrowSteps.ts'
import type { DragGesture, Hand, Point } from '../../model/dragGesture.ts'
import { nextPlace } from '../../model/nextPlace.ts'

const keyboard: Hand = { id: -1, kind: 'keyboard' }

/** Alt and an arrow key pick up. Then arrow keys choose the place, Enter puts down, and Escape gives up. */
export function carryWithKeys<Source extends { readonly element: HTMLElement }>(
  gesture: DragGesture<Source>,
  sourceAround: (start: EventTarget | null) => Source | null,
  targetsFor: (source: Source) => readonly HTMLElement[],
  signal: AbortSignal,
): void {
  let carried: Source | null = null
  let at: Point = { x: 0, y: 0 }

  function pickUp(source: Source | null) {
    if (!source) return
    carried = source
    at = centreOf(source.element)
    gesture.press(source, keyboard, at)
  }

  function carry(source: Source, step: ArrowStep) {
    const targets = targetsFor(source)
    const innermost = targets.filter(
      (outer) => !targets.some((inner) => inner !== outer && outer.contains(inner)),
    )
    const next = nextPlace(
      innermost.map((element) => ({ element, centre: centreOf(element) })),
      at,
      step,
    )
    if (!next) return
    next.element.scrollIntoView({ block: 'nearest', inline: 'nearest' })
    at = centreOf(next.element)
    gesture.move(keyboard, at)
  }

  function onKeyDown(event: KeyboardEvent) {
    const dragging = gesture.step() === 'dragging'
    if (!dragging) carried = null
    const step = arrowSteps[event.key]
    if (dragging && event.key === 'Escape') gesture.cancel()
    else if (carried && (event.key === 'Enter' || event.key === ' ')) gesture.release(keyboard)
    else if (step && (carried || event.altKey)) {
      if (!dragging) pickUp(sourceAround(event.target))
      if (!carried) return
      carry(carried, step)
    } else return
    event.preventDefault()
    event.stopPropagation()
  }

  window.addEventListener('keydown', onKeyDown, { signal, capture: true })
}

function centreOf(element: Element): Point {
  const { x, y, width, height } = element.getBoundingClientRect()
  return { x: x + width / 2, y: y + height / 2 }
}
