import { type RefObject, useEffect, useState } from 'react'
import { type SongViewZoom, scaleAfterZoom, spreadFingers } from '../model/songViewZoom.ts'
import { useSongScreen } from './useSongScreen.ts'

interface ShownZoom extends SongViewZoom {
  /** Between the fingers, in the scrolled song. */
  readonly centre: { readonly x: number; readonly y: number }
}

/** How far a wheel turns for one step of size; trackpads send many small turns for a pinch. */
const wheelStep = 50

/** Two fingers on the song, and the wheel with Control, change its size. */
export function useSongViewZoom(view: RefObject<HTMLElement | null>): ShownZoom | undefined {
  const { effectiveSongDisplayStyle, setSongDisplayScale } = useSongScreen()
  const [zoom, setZoom] = useState<ShownZoom>()

  useEffect(() => {
    const element = view.current!
    let shown: ShownZoom | undefined
    let startSpan = 0
    const show = (next: ShownZoom | undefined) => {
      shown = next
      setZoom(next)
    }

    const pinch = (event: TouchEvent) => {
      const [first, second] = [...event.touches].filter(({ target }) => element.contains(target as Node))
      if (!first || !second) {
        const scale = shown && scaleAfterZoom(shown)
        if (shown) show(undefined)
        if (scale !== undefined) void setSongDisplayScale(scale)
        return
      }
      // Otherwise the browser zooms the whole window.
      if (event.cancelable) event.preventDefault()
      const span = Math.hypot(first.clientX - second.clientX, first.clientY - second.clientY)
      const box = element.getBoundingClientRect()
      const centre = {
        x: (first.clientX + second.clientX) / 2 - box.left,
        y: (first.clientY + second.clientY) / 2 - box.top + element.scrollTop,
      }
      if (!shown) {
        startSpan = span
        show({ startScale: effectiveSongDisplayStyle.peek().scale, factor: 1, centre })
      } else show({ ...spreadFingers(shown, span / startSpan), centre })
    }

    let turned = 0
    const turnWheel = (event: WheelEvent) => {
      if (!event.ctrlKey && !event.metaKey) return
      event.preventDefault()
      turned += event.deltaY
      if (Math.abs(turned) < wheelStep) return
      void setSongDisplayScale(effectiveSongDisplayStyle.peek().scale - 0.1 * Math.sign(turned))
      turned = 0
    }

    const listening = new AbortController()
    const options = { signal: listening.signal, passive: false }
    for (const touch of ['touchstart', 'touchmove', 'touchend', 'touchcancel'] as const)
      element.addEventListener(touch, pinch, options)
    element.addEventListener('wheel', turnWheel, options)
    return () => listening.abort()
  }, [view, effectiveSongDisplayStyle, setSongDisplayScale])
  return zoom
}
