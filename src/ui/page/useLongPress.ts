import { type MouseEvent, type PointerEvent, useRef } from 'react'
import { ignoreNextClick } from './ignoreNextClick.ts'

const holdTime = 500

/** What an element needs to give a second answer: to a finger that rests on it, and to the right mouse button. */
export function useLongPress(answer: (() => void) | undefined) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  if (!answer) return
  const stop = () => clearTimeout(timer.current)
  return {
    // The finger calls for this answer, not for a tooltip.
    'data-long-press': '',
    onPointerDown(event: PointerEvent) {
      if (event.pointerType === 'mouse') return
      stop()
      timer.current = setTimeout(() => {
        ignoreNextClick()
        answer()
      }, holdTime)
    },
    onPointerUp: stop,
    onPointerCancel: stop,
    onPointerLeave: stop,
    onContextMenu(event: MouseEvent) {
      event.preventDefault()
      // Some machines report a finger that rests in this way too.
      if ((event.nativeEvent as globalThis.PointerEvent).pointerType !== 'touch') answer()
    },
  }
}
