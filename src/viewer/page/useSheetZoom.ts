/*
 * Zooms a sheet and keeps the point under the fingers or the mouse where it is. While a pinch goes
 * on, only the returned preview changes; the real zoom is asked for once, when the fingers leave.
 * The wheel asks for it at each turn. Either way zoomTo notes the scroll place that will fit, and
 * the layout effect goes there when the sheet comes back with its new zoom.
 */
import { type RefObject, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import type { SheetSpace } from '../../chart/page/SheetPages.tsx'
import type { SongScroller } from '../../chart/page/songScroller.ts'
import { clamp } from '../../ui/model/clamp.ts'
import type { Point } from '../../ui/model/dragGesture.ts'
import { followPinch } from '../../ui/page/followPinch.ts'
import { largestZoom, sheetZoomStep } from './createSheetScreen.ts'
import type { ShownZoom } from './useSongViewZoom.ts'

/** Two fingers on a sheet, and the wheel with Control, make it up to four times as wide as the window. */
export function useSheetZoom(
  view: RefObject<HTMLElement | null>,
  scroller: RefObject<SongScroller | undefined>,
  sheet: SheetSpace | undefined,
): ShownZoom | undefined {
  const [shown, setShown] = useState<ShownZoom>()
  // Waits here between the request for a zoom and the drawing that has it; a ref, because setting
  // it must not draw anything.
  const next = useRef<{ readonly left: number; readonly top: number }>(undefined)
  const zoom = sheet?.zoom ?? 1

  /** What lies at a point of the window stays there. */
  const zoomTo = useEffectEvent((wanted: number, { x, y }: Point) => {
    const chosen = clamp(wanted, 1, largestZoom)
    // A zoom that stays the same would not run the layout effect, and the noted place would be
    // left for a later change.
    if (Math.abs(chosen - zoom) < 0.001) return
    const growth = chosen / zoom
    // The point is measured from the start of the content, grown, and put back under the finger.
    // From zoom 1 to 2 with scrollLeft 100 and x 200: (100 + 200) * 2 - 200 = 400.
    next.current = {
      left: (view.current!.scrollLeft + x) * growth - x,
      top: (scroller.current!.place() + y) * growth - y,
    }
    sheet?.onZoom(chosen)
  })
  const startZoom = useEffectEvent(() => zoom)

  // biome-ignore lint/correctness/useExhaustiveDependencies: the sheet has its new size only after it was drawn
  useLayoutEffect(() => {
    if (!next.current) return
    view.current!.scrollLeft = next.current.left
    // Shrinking near the top can give a negative place: from 0 with y 300 and growth 0.5 it is
    // -150, which becomes 0.
    scroller.current!.stand(Math.max(0, next.current.top))
    next.current = undefined
  }, [zoom, view, scroller])

  // The effect depends on whether there is a sheet, not on which one, so a new sheet object does
  // not take the listeners away during a pinch.
  const isSheet = sheet !== undefined
  useEffect(() => {
    if (!isSheet) return
    const element = view.current!
    const listening = new AbortController()
    const { signal } = listening
    const inView = ({ x, y }: Point): Point => {
      const box = element.getBoundingClientRect()
      return { x: x - box.left, y: y - box.top }
    }

    let pinch: { readonly factor: number; readonly place: Point } | undefined
    const onMove = (spread: number, fingers: Point) => {
      const startScale = startZoom()
      const place = inView(fingers)
      // The limit holds for the resulting zoom, not for the spread: if largestZoom is 4, a start
      // at 2 and a spread of 3 give a factor of 2.
      pinch = { factor: clamp(startScale * spread, 1, largestZoom) / startScale, place }
      const centre = { x: place.x + element.scrollLeft, y: place.y + element.scrollTop }
      setShown({ startScale, factor: pinch.factor, centre })
    }
    const onEnd = () => {
      setShown(undefined)
      // Fingers that left without a move have set no pinch, and the zoom stays.
      if (pinch) zoomTo(startZoom() * pinch.factor, pinch.place)
      pinch = undefined
    }
    followPinch(element, { onMove, onEnd }, signal)

    const turnWheel = (event: WheelEvent) => {
      if (!event.ctrlKey && !event.metaKey) return
      event.preventDefault()
      if (event.deltaY === 0) return
      const factor = event.deltaY < 0 ? sheetZoomStep : 1 / sheetZoomStep
      zoomTo(startZoom() * factor, inView({ x: event.clientX, y: event.clientY }))
    }
    // Not passive, or preventDefault could not keep the browser from zooming the whole page.
    element.addEventListener('wheel', turnWheel, { signal, passive: false })
    return () => listening.abort()
  }, [view, isSheet])
  return shown
}
