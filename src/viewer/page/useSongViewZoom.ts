/*
 * Turns a pinch or a wheel with Control or Meta into a new display scale for the song. A pinch is
 * only previewed through the returned zoom, and the scale is set once, when it ends. The wheel
 * sets the scale directly, in steps.
 */
import { type RefObject, useEffect, useState } from 'react'
import type { Point } from '../../ui/model/dragGesture.ts'
import { followPinch } from '../../ui/page/followPinch.ts'
import { type SongViewZoom, scaleAfterZoom, spreadFingers } from '../model/songViewZoom.ts'
import { useSongStyle } from './useSongStyle.ts'

export interface ShownZoom extends SongViewZoom {
  /** Between the fingers, in the scrolled song. */
  readonly centre: Point
}

/** How far a wheel turns for one step of size; trackpads send many small turns for a pinch. */
const wheelStep = 50

/** Two fingers on the song, and the wheel with Control, change its size. */
export function useSongViewZoom(view: RefObject<HTMLElement | null>, isOn: boolean): ShownZoom | undefined {
  const { effectiveSongDisplayStyle, setSongDisplayScale } = useSongStyle()
  const [zoom, setZoom] = useState<ShownZoom>()

  useEffect(() => {
    if (!isOn) return
    const element = view.current!
    // The handlers read the latest zoom here, since the state they would see is the one from when
    // the effect ran.
    let shown: ShownZoom | undefined
    const show = (next: ShownZoom | undefined) => {
      shown = next
      setZoom(next)
    }

    const listening = new AbortController()
    const { signal } = listening
    const onMove = (spread: number, fingers: Point) => {
      const box = element.getBoundingClientRect()
      const centre = { x: fingers.x - box.left, y: fingers.y - box.top + element.scrollTop }
      const { scale } = effectiveSongDisplayStyle.peek()
      // The first move only fixes the scale and a factor of 1; the later ones build on what is
      // shown.
      show(shown ? { ...spreadFingers(shown, spread), centre } : { startScale: scale, factor: 1, centre })
    }
    const onEnd = () => {
      // Has to be worked out before the preview is cleared, which empties shown.
      const scale = shown && scaleAfterZoom(shown)
      show(undefined)
      if (scale !== undefined) void setSongDisplayScale(scale)
    }
    followPinch(element, { onMove, onEnd }, signal)

    let turned = 0
    const turnWheel = (event: WheelEvent) => {
      if (!event.ctrlKey && !event.metaKey) return
      event.preventDefault()
      turned += event.deltaY
      // Small turns add up: three of -20 make -60, which passes 50 and enlarges the song by 0.1.
      // The remaining 10 are dropped, and a single large turn is one step too.
      if (Math.abs(turned) < wheelStep) return
      void setSongDisplayScale(effectiveSongDisplayStyle.peek().scale - 0.1 * Math.sign(turned))
      turned = 0
    }

    element.addEventListener('wheel', turnWheel, { signal, passive: false })
    return () => listening.abort()
  }, [view, isOn, effectiveSongDisplayStyle, setSongDisplayScale])
  return zoom
}
