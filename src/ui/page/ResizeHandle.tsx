import { type KeyboardEvent, type PointerEvent, useRef } from 'react'
import { clamp } from '../model/clamp.ts'
import css from './ResizeHandle.module.css'

type Props = {
  /** What the handle resizes: read aloud, and shown when the pointer rests on it. */
  label: string
  /** The size of the pane that it belongs to, in pixels, and how far it may go. */
  size: number
  smallest: number
  largest: number
  onResize(size: number): void
  /** The hand let go, or an arrow key was pressed: the time to remember the size. */
  onResizeEnd(size: number): void
  /** The pane lies after the handle, so that pulling towards it makes it smaller. */
  paneFollows?: boolean
}

const keyStep = 24

export function ResizeHandle(props: Props) {
  const { label, size, smallest, largest, onResize, onResizeEnd, paneFollows } = props
  const grab = useRef<{ readonly at: number; readonly size: number } | null>(null)
  const direction = paneFollows ? -1 : 1
  const within = (next: number) => clamp(next, smallest, largest)

  const sizeAt = (event: PointerEvent, from: { at: number; size: number }) =>
    within(from.size + direction * (event.clientX - from.at))

  const letGo = (event: PointerEvent) => {
    if (grab.current) onResizeEnd(event.type === 'pointerup' ? sizeAt(event, grab.current) : size)
    grab.current = null
  }

  const onKeyDown = (event: KeyboardEvent) => {
    const next = {
      ArrowLeft: size - direction * keyStep,
      ArrowRight: size + direction * keyStep,
      Home: smallest,
      End: largest,
    }[event.key]
    if (next === undefined) return
    event.preventDefault()
    onResizeEnd(within(next))
  }

  return (
    // biome-ignore lint/a11y/useSemanticElements: a rule (<hr>) cannot hold the grip
    <div
      role="separator"
      tabIndex={0}
      data-tooltip={label}
      data-pulls-itself=""
      aria-label={label}
      aria-orientation="vertical"
      aria-valuemin={Math.round(smallest)}
      aria-valuemax={Math.round(largest)}
      aria-valuenow={Math.round(size)}
      className={css.handle}
      onPointerDown={(event) => {
        if (event.button !== 0) return
        event.currentTarget.setPointerCapture(event.pointerId)
        grab.current = { at: event.clientX, size }
      }}
      onPointerMove={(event) => grab.current && onResize(sizeAt(event, grab.current))}
      onPointerUp={letGo}
      onPointerCancel={letGo}
      onKeyDown={onKeyDown}
    >
      <span className={css.grip} />
    </div>
  )
}
