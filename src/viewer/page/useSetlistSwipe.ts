import { type RefObject, useEffect } from 'react'
import { swipeDirection, type TouchPlace } from '../model/swipe.ts'
import { answersByItself } from './answersByItself.ts'
import { useSetlistSteps } from './useSetlistSteps.ts'

/** In theater mode a finger that sweeps across the song brings the next one of the setlist, or the one before. */
export function useSetlistSwipe(view: RefObject<HTMLElement | null>, isTheater: boolean): void {
  const { stepSetlistEntry } = useSetlistSteps()
  useEffect(() => {
    if (!isTheater) return
    const element = view.current!
    let path: TouchPlace[] | undefined
    const follow = ({ touches, timeStamp }: TouchEvent) => {
      const [finger, another] = touches
      // Two fingers change the size of the song, also when one of them leaves first.
      if (!finger || another) path = undefined
      else path?.push({ x: finger.clientX, y: finger.clientY, time: timeStamp })
    }
    const listening = new AbortController()
    const options = { signal: listening.signal, passive: true }
    element.addEventListener(
      'touchstart',
      (event) => {
        if (event.touches.length === 1) path = answersByItself(event) ? undefined : []
        follow(event)
      },
      options,
    )
    element.addEventListener('touchmove', follow, options)
    element.addEventListener(
      'touchend',
      () => {
        const direction = path && swipeDirection(path)
        path = undefined
        if (direction) void stepSetlistEntry(direction)
      },
      options,
    )
    element.addEventListener(
      'touchcancel',
      () => {
        path = undefined
      },
      options,
    )
    return () => listening.abort()
  }, [view, isTheater, stepSetlistEntry])
}
