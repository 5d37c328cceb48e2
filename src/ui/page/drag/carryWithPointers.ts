import type { DragGesture, Hand, Point } from '../../model/dragGesture.ts'

/** Lets fingers and the mouse drag. */
export function carryWithPointers<Source>(
  gesture: DragGesture<Source>,
  sourceUnder: (start: EventTarget | null, at: Point) => Source | null,
  signal: AbortSignal,
): void {
  window.addEventListener(
    'pointerdown',
    (event) => {
      if (!event.isPrimary) return gesture.disturb()
      const source = event.button === 0 ? sourceUnder(event.target, pointOf(event)) : null
      if (source) gesture.press(source, handOf(event), pointOf(event))
    },
    { signal },
  )
  window.addEventListener('pointermove', (event) => gesture.move(handOf(event), pointOf(event)), { signal })
  window.addEventListener('pointerup', (event) => gesture.release(handOf(event)), { signal })
  // The browser scrolls, a call comes in, another window takes over.
  window.addEventListener('pointercancel', (event) => event.isPrimary && gesture.cancel(), { signal })
  window.addEventListener('blur', gesture.cancel, { signal })

  // The browser's own answers to a long press or a pull: its menu, a text selection, a dragged link.
  for (const name of ['contextmenu', 'selectstart', 'dragstart']) {
    const refuse = (event: Event) => gesture.step() !== 'resting' && event.preventDefault()
    window.addEventListener(name, refuse, { signal, capture: true })
  }
}

function handOf(event: PointerEvent): Hand {
  return { id: event.pointerId, kind: event.pointerType === 'mouse' ? 'mouse' : 'touch' }
}

function pointOf(event: PointerEvent): Point {
  return { x: event.clientX, y: event.clientY }
}
