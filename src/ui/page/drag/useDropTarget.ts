import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react'
import type { Point } from '../../model/dragGesture.ts'
import { useDragLayer } from './DragArea.tsx'

type Target<Payload> = {
  /** Says by type what the target takes, and by answer whether it takes it now. */
  readonly accepts: (payload: unknown) => payload is Payload
  readonly name?: string
  readonly onHover?: (payload: Payload, at: Point) => void
  readonly onLeave?: () => void
  readonly onDrop: (payload: Payload, at: Point) => void
}

/** Lets things be dropped on an element. Of nested targets, the innermost one that accepts gets them. */
export function useDropTarget<Payload>(
  element: RefObject<HTMLElement | null>,
  target: Target<Payload>,
): void {
  const layer = useDragLayer()
  const latest = useRef(target)
  useLayoutEffect(() => {
    latest.current = target
  })
  useEffect(() => {
    // The layer hands over only payloads that `accepts` has let through.
    if (element.current) return layer.addTarget(element.current, () => latest.current as Target<unknown>)
  }, [layer, element])
}
