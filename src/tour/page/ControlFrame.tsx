import { autoUpdate } from '@floating-ui/dom'
import { useLayoutEffect, useRef } from 'react'
import css from './ControlFrame.module.css'
import { isOnScreen } from './findControl.ts'

/** In pixels: between the control and its frame, and the frame itself, which stays inside the window. */
const room = 6
const edge = 2

type Props = {
  control: Element
  /** All that lies outside is dark. */
  isLit?: boolean
  /** The control is no longer where it can be seen. */
  onLost(): void
}

/** Stands around a control, and follows it. */
export function ControlFrame({ control, isLit, onLost }: Props) {
  const frame = useRef<HTMLDivElement>(null)
  const lost = useRef(onLost)
  useLayoutEffect(() => {
    lost.current = onLost
  })
  useLayoutEffect(() => {
    const { style } = frame.current!
    return autoUpdate(control, frame.current!, () => {
      if (!isOnScreen(control)) return lost.current()
      const { left, top, right, bottom } = control.getBoundingClientRect()
      const [x, y] = [Math.max(edge, left - room), Math.max(edge, top - room)]
      style.left = `${x}px`
      style.top = `${y}px`
      style.width = `${Math.min(innerWidth - edge, right + room) - x}px`
      style.height = `${Math.min(innerHeight - edge, bottom + room) - y}px`
    })
  }, [control])
  return <div ref={frame} className={css.frame} data-lit={isLit || undefined} />
}
