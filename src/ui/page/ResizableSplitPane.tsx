import { type ReactNode, useCallback, useState } from 'react'
import { splitSize } from '../model/splitShare.ts'
import css from './ResizableSplitPane.module.css'
import { ResizeHandle } from './ResizeHandle.tsx'
import { useHeldValue } from './useHeldValue.ts'

type Props = {
  /** What pulling the handle does: "Drag to resize the sidebar". */
  label: string
  first: ReactNode
  /** `null` gives all the room to the first pane. */
  second: ReactNode | null
  /** The first pane's part of the room, from 0 to 1. */
  share: number
  /** Called once, when the handle is let go. */
  onShareChange(share: number): void
}

/** The least size of each pane in pixels, as long as there is room. */
const minimums = [280, 240] as const

/** Two panes and a handle between them. */
export function ResizableSplitPane({ label, first, second, share, onShareChange }: Props) {
  const [room, setRoom] = useState<number | null>(null)
  const { shown, hold, letGo } = useHeldValue(share)
  const divided = second !== null

  const measure = useCallback(
    (element: HTMLElement | null) => {
      if (!element || !divided) return
      const handle = element.children[1] as HTMLElement
      const observer = new ResizeObserver(() => {
        setRoom(element.clientWidth - handle.offsetWidth)
      })
      observer.observe(element)
      return () => observer.disconnect()
    },
    [divided],
  )

  const { size, smallest, largest } = splitSize(shown, room ?? 0, minimums)
  const part = room ? size / room : shown
  const tracks = divided ? `minmax(0, ${part}fr) auto minmax(0, ${1 - part}fr)` : 'minmax(0, 1fr)'
  return (
    <div ref={measure} className={css.split} style={{ gridTemplateColumns: tracks }}>
      <div className={css.pane}>{first}</div>
      {divided && (
        <ResizeHandle
          label={label}
          size={size}
          smallest={smallest}
          largest={largest}
          onResize={(next) => room && hold(next / room)}
          onResizeEnd={(next) => {
            if (!room) return
            letGo(next / room)
            onShareChange(next / room)
          }}
        />
      )}
      {divided && <div className={css.pane}>{second}</div>}
    </div>
  )
}
