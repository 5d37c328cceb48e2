import { type RefObject, useLayoutEffect, useRef } from 'react'

/** About as many as a frame has time for. */
const linesPerFrame = 40

/**
 * While a finger changes a size, only what is in view is laid out. When it has lifted, the rest of a long song follows
 * frame by frame, so that turning pages finds the true height of every line.
 */
export function useLightLayout(chart: RefObject<HTMLElement | null>, isPulled: boolean): void {
  const following = useRef<AbortController>(undefined)
  useLayoutEffect(() => {
    if (!isPulled) return
    const article = chart.current!
    following.current?.abort()
    article.dataset.layout = 'light'
    return () => {
      following.current = new AbortController()
      void layOutRest(article, following.current.signal)
    }
  }, [chart, isPulled])
}

async function layOutRest(article: HTMLElement, signal: AbortSignal): Promise<void> {
  const parts = [...article.children]
  let lines = linesPerFrame
  for (const part of parts) {
    if (lines >= linesPerFrame) {
      await new Promise(requestAnimationFrame)
      lines = 0
    }
    if (signal.aborted) break
    part.setAttribute('data-settled', '')
    lines += part.querySelectorAll('[data-line]').length
  }
  if (!signal.aborted) delete article.dataset.layout
  for (const part of parts) part.removeAttribute('data-settled')
}
