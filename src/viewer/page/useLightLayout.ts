import { type RefObject, useLayoutEffect } from 'react'

/** About as many as a frame has time for. */
const linesPerFrame = 60

/**
 * While a finger changes a size, only what is in view is laid out. When it has lifted, the rest of a long song follows
 * frame by frame, so that turning pages finds the true height of every line.
 */
export function useLightLayout(chart: RefObject<HTMLElement | null>, isPulled: boolean): void {
  useLayoutEffect(() => {
    if (!isPulled) return
    const article = chart.current!
    article.dataset.layout = 'light'
    return () => void layOutRest(article)
  }, [chart, isPulled])
}

async function layOutRest(article: HTMLElement): Promise<void> {
  article.dataset.layout = 'settling'
  const parts = [...article.children]
  let lines = 0
  for (const part of parts) {
    if (lines > linesPerFrame) {
      await new Promise(requestAnimationFrame)
      // The finger is back.
      if (article.dataset.layout !== 'settling') break
      lines = 0
    }
    part.setAttribute('data-settled', '')
    lines += part.querySelectorAll('[data-line]').length
  }
  if (article.dataset.layout === 'settling') delete article.dataset.layout
  for (const part of parts) part.removeAttribute('data-settled')
}
