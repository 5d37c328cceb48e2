import { type RefObject, useLayoutEffect, useState } from 'react'
import { followSize } from './followSize.ts'

/**
 * Whether an element is at least this many rem wide. It is known before anything is painted, and while somebody pulls
 * at the edge of the song, nothing is drawn again until the answer changes.
 */
export function useHasRoom(ref: RefObject<HTMLElement | null>, wantedWidth: number): boolean {
  const [hasRoom, setHasRoom] = useState(true)
  useLayoutEffect(() => {
    const element = ref.current!
    return followSize(element, () => {
      const { width } = element.getBoundingClientRect()
      const rem = Number.parseFloat(getComputedStyle(document.documentElement).fontSize)
      // What is out of sight comes back as it was.
      if (width > 0) setHasRoom(width >= wantedWidth * rem)
    })
  }, [ref, wantedWidth])
  return hasRoom
}
