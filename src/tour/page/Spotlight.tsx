import { autoUpdate } from '@floating-ui/dom'
import { useLayoutEffect, useRef } from 'react'
import { isOnScreen } from './findControl.ts'
import css from './Spotlight.module.css'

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
      const { left, top, width, height } = control.getBoundingClientRect()
      Object.assign(style, {
        left: `${left}px`,
        top: `${top}px`,
        width: `${width}px`,
        height: `${height}px`,
      })
    })
  }, [control])
  return (
    // A press here must not take the keyboard's place away from the card.
    <div className={css.window} onPointerDown={(event) => event.preventDefault()}>
      <div ref={hole} className={css.hole} hidden={!control} />
    </div>
  )
}
