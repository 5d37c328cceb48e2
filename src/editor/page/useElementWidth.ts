import { type RefObject, useLayoutEffect, useState } from 'react'
import { followSize } from '../../ui/page/followSize.ts'

/** In pixels; it follows when the element grows or shrinks. */
export function useElementWidth(element: RefObject<HTMLElement | null>): number {
  const [width, setWidth] = useState(0)
  useLayoutEffect(() => {
    const measured = element.current!
    return followSize(measured, () => setWidth(measured.clientWidth))
  }, [element])
  return width
}
