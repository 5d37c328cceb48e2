import { type ReactNode, useCallback, useState } from 'react'
import { splitSize } from '../model/splitShare.ts'
import { ResizeHandle } from './ResizeHandle.tsx'
import css from './SplitPane.module.css'
import { useHeldValue } from './useHeldValue.ts'

type Props = {
  /** What pulling the handle does: "Drag to resize the sidebar". */
  label: string
  first: ReactNode
  second: ReactNode
  /** The first pane's part of the room, from 0 to 1. */
  share: number
  /** Called once, when the handle is let go. */
  onShareChange(share: number): void
  /** The least size of each pane in pixels. */
  minimum?: number
  /** One above the other. */
  stacked?: boolean
}

/** Two panes and a handle between them. */
export function SplitPane(props: Props) {
  const { label, first, second, share, onShareChange, minimum = 160, stacked = false } = props
  const [room, setRoom] = useState<number | null>(null)
  const { shown, hold, letGo } = useHeldValue(share)

  const measure = useCallback(
    (element: HTMLElement | null) => {
      if (!element) return
      const handle = element.children[1] as HTMLElement
      const observer = new ResizeObserver(() => {
        setRoom(
          stacked ? element.clientHeight - handle.offsetHeight : element.clientWidth - handle.offsetWidth,
        )
      })
      observer.observe(element)
      return () => observer.disconnect()
    },
    [stacked],
  )

  const { size, smallest, largest } = splitSize(shown, room ?? 0, minimum)
  const part = room ? size / room : shown
  const tracks = `minmax(0, ${part}fr) auto minmax(0, ${1 - part}fr)`
  return (
    <div
      ref={measure}
      className={css.split}
      style={stacked ? { gridTemplateRows: tracks } : { gridTemplateColumns: tracks }}
    >
      <div className={css.pane}>{first}</div>
      <ResizeHandle
        label={label}
        size={size}
        smallest={smallest}
        largest={largest}
        stacked={stacked}
        onResize={(next) => room && hold(next / room)}
        onResizeEnd={(next) => {
          if (!room) return
          letGo(next / room)
          onShareChange(next / room)
        }}
      />
      <div className={css.pane}>{second}</div>
    </div>
  )
}
