import { type ReactNode, useLayoutEffect, useRef } from 'react'
import css from './CollapsingHeader.module.css'

/**
 * The first thing inside what scrolls. It leaves with the content, and is back as soon as one scrolls up, however far
 * down the list.
 */
export function CollapsingHeader({ children }: { children: ReactNode }) {
  const header = useRef<HTMLDivElement>(null)

  useLayoutEffect(() => {
    const element = header.current!
    const scroller = element.parentElement!
    let last = scroller.scrollTop
    let hidden = 0
    const follow = () => {
      // Some machines scroll past the ends and spring back.
      const now = Math.max(0, Math.min(scroller.scrollTop, scroller.scrollHeight - scroller.clientHeight))
      hidden = Math.max(0, Math.min(hidden + now - last, element.offsetHeight))
      last = now
      element.style.top = `${-hidden}px`
    }
    scroller.addEventListener('scroll', follow, { passive: true })
    return () => scroller.removeEventListener('scroll', follow)
  }, [])

  return (
    <div ref={header} className={css.header}>
      {children}
    </div>
  )
}
