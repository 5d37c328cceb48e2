import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react'
import { useDragLayer } from './DragArea.tsx'
import type { DragSource } from './dragLayer.ts'

/** Makes an element draggable, as long as there is something to drag. */
export function useDragSource(element: RefObject<HTMLElement | null>, source: DragSource | null): void {
  const layer = useDragLayer()
  const latest = useRef(source)
  useLayoutEffect(() => {
    // What is being dragged keeps its payload, even if its row may no longer be dragged.
    latest.current = source ?? latest.current
  })
  const enabled = source !== null
  useEffect(() => {
    if (element.current && enabled) return layer.addSource(element.current, () => latest.current!)
  }, [layer, element, enabled])
}
