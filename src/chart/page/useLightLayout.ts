import type { ReadonlySignal } from '@preact/signals-core'
import { type RefObject, useLayoutEffect, useRef } from 'react'

/** About as many as a frame has time for. */
const linesPerFrame = 40

/**
 * While a finger changes a size, only what is in view is laid out, and so it is when a neighbour takes half of the
 * room or gives it back. The rest of a long song follows frame by frame, so that turning pages finds the true height of every
 * line.
 */
export function useLightLayout(
  chart: RefObject<HTMLElement | null>,
  isPulled: boolean,
  neighbour: ReadonlySignal<unknown> | undefined,
): void {
  const following = useRef<AbortController>(undefined)
  useLayoutEffect(() => {
    const article = chart.current!
    const begin = () => {
      following.current?.abort()
      for (const part of article.children) part.setAttribute('data-light', '')
    }
    const end = () => {
      following.current = new AbortController()
      void layOutRest(article, following.current.signal)
    }
    if (isPulled) {
      begin()
      return end
    }
    let isKnown = false
    return neighbour?.subscribe(() => {
      if (isKnown) {
        begin()
        end()
      }
      isKnown = true
    })
  }, [chart, isPulled, neighbour])
}

async function layOutRest(article: HTMLElement, signal: AbortSignal): Promise<void> {
  let lines = linesPerFrame
  for (const part of [...article.children]) {
    if (lines >= linesPerFrame) {
      await new Promise(requestAnimationFrame)
      lines = 0
    }
    if (signal.aborted) return
    part.removeAttribute('data-light')
    lines += part.querySelectorAll('[data-line]').length
  }
}
