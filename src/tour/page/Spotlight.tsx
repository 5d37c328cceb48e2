import { autoUpdate } from '@floating-ui/dom'
import { useLayoutEffect, useRef } from 'react'
import { isOnScreen } from './findControl.ts'
import css from './Spotlight.module.css'

/** In pixels: between the control and its frame, and the frame itself, which stays inside the window. */
const room = 6
const edge = 2

type Props = {
  control: Element | undefined
  /** The control is no longer where it can be seen. */
  onLost(): void
}

/** Darkens the window around a control, and takes every press: what lies below is only looked at. */
export function Spotlight({ control, onLost }: Props) {
  const hole = useRef<HTMLDivElement>(null)
  const lost = useRef(onLost)
  useLayoutEffect(() => {
    lost.current = onLost
  })
  useLayoutEffect(() => {
    const { style } = hole.current!
    if (!control) return
    return autoUpdate(control, hole.current!, () => {
      if (!isOnScreen(control)) return lost.current()
      const { left, top, right, bottom } = control.getBoundingClientRect()
      const [x, y] = [Math.max(edge, left - room), Math.max(edge, top - room)]
      style.left = `${x}px`
      style.top = `${y}px`
      style.width = `${Math.min(innerWidth - edge, right + room) - x}px`
      style.height = `${Math.min(innerHeight - edge, bottom + room) - y}px`
    })
  }, [control])
  return (
    // A press here must not take the keyboard's place away from the card.
    <div className={css.window} onPointerDown={(event) => event.preventDefault()}>
      <div ref={hole} className={css.hole} hidden={!control} />
    </div>
  )
}
