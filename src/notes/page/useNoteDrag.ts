import { type PointerEvent, type RefObject, useRef } from 'react'
import type { Point } from '../../ui/model/dragGesture.ts'

interface Drag {
  /** The whole way since the hand took hold, in pixels. */
  carry(by: Point): void
  drop(by: Point): void
  cancel(): void
  /** The hand came and went at one place. `wasHeld`: the note had been touched before. */
  tap?(wasHeld: boolean): void
  readonly holder: RefObject<HTMLElement | null>
}

/** A finger trembles. */
const slop = 6

/** Carries something with one finger or the mouse. */
export function useNoteDrag({ carry, drop, cancel, tap, holder }: Drag) {
  const grab = useRef<(Point & { readonly wasHeld: boolean; isMoving: boolean }) | undefined>(undefined)
  const wayOf = ({ clientX, clientY }: PointerEvent) => ({
    x: clientX - grab.current!.x,
    y: clientY - grab.current!.y,
  })
  return {
    onPointerDown(event: PointerEvent) {
      if (event.button !== 0 || !event.isPrimary) return
      event.currentTarget.setPointerCapture(event.pointerId)
      const wasHeld = holder.current!.contains(document.activeElement)
      grab.current = { x: event.clientX, y: event.clientY, wasHeld, isMoving: false }
    },
    onPointerMove(event: PointerEvent) {
      if (!grab.current) return
      const way = wayOf(event)
      grab.current.isMoving ||= Math.hypot(way.x, way.y) > slop
      if (grab.current.isMoving) carry(way)
    },
    onPointerUp(event: PointerEvent) {
      if (!grab.current) return
      const { isMoving, wasHeld } = grab.current
      if (isMoving) {
        drop(wayOf(event))
        holder.current!.focus()
      } else tap?.(wasHeld)
      grab.current = undefined
    },
    onPointerCancel() {
      grab.current = undefined
      cancel()
    },
  }
}
