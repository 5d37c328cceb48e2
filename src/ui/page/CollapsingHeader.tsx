import { type ReactNode, useLayoutEffect, useRef } from 'react'
import { clamp } from '../model/clamp.ts'
import css from './CollapsingHeader.module.css'
import { followSize } from './followSize.ts'

type Props = {
  /** Tells the height of the header, at first and whenever it changes. */
  onResize?(height: number): void
  children: ReactNode
}

/**
 * The first thing inside what scrolls. It leaves with the content, and is back as soon as one scrolls up, however far
 * down the list. A VirtualList has it as its `header`. Where the list moves by itself, to show a new song, it stays.
 */
export function CollapsingHeader({ onResize, children }: Props) {
  const header = useRef<HTMLDivElement>(null)

  useLayoutEffect(() => {
    const element = header.current!
    const scroller = element.parentElement!
    const listening = new AbortController()
    let last = scroller.scrollTop
    let hidden = 0
    let isByHand = false
    const hide = (height: number) => {
      hidden = clamp(height, 0, element.offsetHeight)
      element.style.top = `${-hidden}px`
    }
    const follow = () => {
      // Some machines scroll past the ends and spring back.
      const now = clamp(scroller.scrollTop, 0, scroller.scrollHeight - scroller.clientHeight)
      if (isByHand) hide(hidden + now - last)
      last = now
    }
    const { signal } = listening
    for (const gesture of ['wheel', 'touchmove', 'pointerdown', 'keydown'] as const)
      scroller.addEventListener(
        gesture,
        ({ type, target }) => {
          // A search that is typed or cleared here moves the list, and must not take its own field away.
          isByHand = !(/down$/.test(type) && element.contains(target as Node))
        },
        { passive: true, signal },
      )
    // Not with the last touch: the list rolls on.
    scroller.addEventListener('scrollend', () => (isByHand = false), { signal })
    scroller.addEventListener('scroll', follow, { passive: true, signal })
    // Whoever comes here with the keyboard must see where they are. A press must find its button where it was.
    let isPressed = false
    element.addEventListener('pointerdown', () => (isPressed = true), { signal })
    element.addEventListener('focusin', () => isPressed || hide(0), { signal })
    for (const end of ['click', 'pointercancel', 'keydown'] as const)
      element.addEventListener(
        end,
        () => {
          if (end === 'click' && element.contains(document.activeElement)) hide(0)
          isPressed = false
        },
        { signal },
      )
    return () => listening.abort()
  }, [])

  useLayoutEffect(() => {
    if (!onResize) return
    const element = header.current!
    return followSize(element, () => onResize(element.offsetHeight))
  }, [onResize])

  return (
    <div ref={header} className={css.header}>
      {children}
    </div>
  )
}
