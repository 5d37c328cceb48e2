import { type RefObject, useLayoutEffect, useMemo, useState } from 'react'
import { followSize } from './followSize.ts'
import { textMeasurer } from './textMeasurer.ts'

/**
 * The width that an element has, and a measure for texts in its font. Both are known before anything is painted, so
 * what is decided by them never jumps.
 */
export function useTextRoom(ref: RefObject<HTMLElement | null>) {
  const [width, setWidth] = useState(Number.POSITIVE_INFINITY)
  const [rem, setRem] = useState(16)
  const [font, setFont] = useState('')
  const [letterSpacing, setLetterSpacing] = useState('0px')

  useLayoutEffect(() => {
    const element = ref.current!
    return followSize(element, () => {
      const style = getComputedStyle(element)
      setWidth(element.getBoundingClientRect().width)
      setRem(Number.parseFloat(getComputedStyle(document.documentElement).fontSize))
      setFont(style.font)
      setLetterSpacing(style.letterSpacing === 'normal' ? '0px' : style.letterSpacing)
    })
  }, [ref])

  const measure = useMemo(() => textMeasurer(font, letterSpacing), [font, letterSpacing])
  return { width, measure, rem }
}
