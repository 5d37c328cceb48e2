import type { ReactNode } from 'react'
import { createDragGesture, type DragEnd, type Hand, type Point } from '../../model/dragGesture.ts'
import { ignoreNextClick } from '../ignoreNextClick.ts'
import { carryWithKeys } from './carryWithKeys.ts'
import { carryWithPointers } from './carryWithPointers.ts'
import { edgeScroller } from './edgeScroller.ts'

export type DragSource = {
  readonly payload: unknown
  /** How long a finger rests before the source comes loose: 300 ms unless given, 0 for a handle. */
  readonly holdTime?: number
  /** What hangs under the finger. Without it, a copy of the source. */
  readonly preview?: () => ReactNode
  readonly onEnd?: (end: DragEnd, at: Point) => void
}

/** Says what comes loose in a place under a hand. */
type FindSource = (start: Element, at: Point) => Participant<DragSource> | undefined

type DropTarget = {
  /** A target that does not take the payload leaves it to the ones around it. */
  readonly accepts: (payload: unknown) => boolean
  /** Read aloud when something is held over it. Without a name, it is what the target says. */
  readonly name?: string
  readonly onHover?: (payload: unknown, at: Point) => void
  readonly onLeave?: () => void
  readonly onDrop: (payload: unknown, at: Point) => void
}

/** An element that takes part, and its options as they are now. */
type Participant<Options> = { readonly element: HTMLElement; readonly options: () => Options }

export type Carried = {
  readonly hand: Hand
  /** Where in the source the hand took hold. */
  readonly grip: Point
  readonly preview: ReactNode | HTMLElement
  readonly size: DOMRect
}

// In a text field a pull selects text, in a slider it moves the thumb.
const ownGestures = 'input, textarea, select, [contenteditable], [data-pulls-itself]'

export type DragLayer = ReturnType<typeof createDragLayer>

/**
 * Everything that is dragged in a window goes through here. What is dragged carries `data-dragged` meanwhile,
 * and the target below it `data-drop-over`, so that no row has to render for it.
 */
export function createDragLayer(show: (carried: Carried | null, targetName: string) => void) {
  const sources = new Map<Element, Participant<DragSource>>()
  const places = new Map<Element, FindSource>()
  const targets = new Map<Element, Participant<DropTarget>>()
  let carried: Carried | null = null
  let at: Point = { x: 0, y: 0 }
  let preview: HTMLElement | null = null

  const scroller = edgeScroller(() => carried && gesture.move(carried.hand, at))

  const gesture = createDragGesture<Participant<DragSource>, Participant<DropTarget>>({
    after(milliseconds, run) {
      const timer = setTimeout(run, milliseconds)
      return () => clearTimeout(timer)
    },
    holdTime: (source) => source.options().holdTime ?? 300,
    pickUp({ element, options }, { x, y }, hand) {
      const size = element.getBoundingClientRect()
      const preview = options().preview?.() ?? (element.cloneNode(true) as HTMLElement)
      carried = { hand, grip: { x: x - size.x, y: y - size.y }, preview, size }
      show(carried, '')
      element.dataset.dragged = ''
      if (hand.kind === 'touch') navigator.vibrate?.(10)
    },
    carry(point) {
      at = point
      placePreview()
      if (carried?.hand.kind !== 'keyboard') scroller.follow(at)
    },
    targetAt: ({ options }, point) =>
      participantAround(document.elementFromPoint(point.x, point.y), targets, (target) =>
        target.options().accepts(options().payload),
      ),
    hover({ element, options }, source, point) {
      if (!('dropOver' in element.dataset)) {
        element.dataset.dropOver = ''
        show(carried, options().name ?? element.ariaLabel ?? element.textContent)
      }
      options().onHover?.(source.options().payload, point)
    },
    leave({ element, options }) {
      delete element.dataset.dropOver
      options().onLeave?.()
    },
    drop: (target, source, point) => target.options().onDrop(source.options().payload, point),
    putDown({ element, options }, end) {
      scroller.stop()
      if (carried?.hand.kind !== 'keyboard') ignoreNextClick()
      carried = null
      show(null, '')
      delete element.dataset.dragged
      options().onEnd?.(end, at)
    },
  })

  function placePreview() {
    if (!preview || !carried) return
    // A preview smaller than its source must still hang at the finger.
    const x = at.x - Math.min(carried.grip.x, preview.offsetWidth)
    const y = at.y - Math.min(carried.grip.y, preview.offsetHeight)
    preview.style.transform = `translate(${x}px, ${y}px)`
  }

  function sourceAround(start: EventTarget | null): Participant<DragSource> | null {
    if (!(start instanceof Element) || start.closest(ownGestures)) return null
    return participantAround(start, sources)
  }

  function sourceUnder(start: EventTarget | null, at: Point): Participant<DragSource> | null {
    const source = sourceAround(start)
    if (source || !(start instanceof Element) || start.closest(ownGestures)) return source
    const place = [...places.keys()].find((place) => place.contains(start))
    return (place && places.get(place)!(start, at)) ?? null
  }

  function targetsFor(source: Participant<DragSource>): HTMLElement[] {
    const { payload } = source.options()
    return [...targets.values()]
      .filter(({ options }) => options().accepts(payload))
      .map(({ element }) => element)
  }

  const hold = (event: TouchEvent) => {
    if (gesture.step() === 'dragging' && event.cancelable) event.preventDefault()
  }
  /** Only a listener that stood here before the touch began may keep the browser from scrolling. */
  function holdStill(element: HTMLElement): () => void {
    element.addEventListener('touchmove', hold, { passive: false })
    return () => {
      // From what has left the page it goes by itself; taking it away costs more than the row.
      if (element.isConnected) element.removeEventListener('touchmove', hold)
    }
  }

  return {
    addSource(element: HTMLElement, options: () => DragSource) {
      const letGo = holdStill(element)
      element.dataset.draggable = ''
      sources.set(element, { element, options })
      return () => {
        letGo()
        delete element.dataset.draggable
        sources.delete(element)
      }
    },
    /** For hundreds of small things, such as the chords of a song. Keys do not carry them. */
    addSourcesIn(place: HTMLElement, find: FindSource) {
      const letGo = holdStill(place)
      places.set(place, find)
      return () => {
        letGo()
        places.delete(place)
      }
    },
    addTarget(element: HTMLElement, options: () => DropTarget) {
      targets.set(element, { element, options })
      return () => {
        targets.delete(element)
      }
    },
    /** The element that follows the hand. */
    setPreview(element: HTMLElement | null) {
      preview = element
      placePreview()
    },
    listen() {
      const listening = new AbortController()
      carryWithPointers(gesture, sourceUnder, listening.signal)
      carryWithKeys(gesture, sourceAround, targetsFor, listening.signal)
      return () => {
        listening.abort()
        gesture.cancel()
      }
    },
  }
}

function participantAround<Options>(
  start: Element | null,
  participants: ReadonlyMap<Element, Participant<Options>>,
  fits: (participant: Participant<Options>) => boolean = () => true,
): Participant<Options> | null {
  for (let element = start; element !== null; element = element.parentElement) {
    const participant = participants.get(element)
    if (participant && fits(participant)) return participant
  }
  return null
}
