import { flushSync } from 'react-dom'
import type { Layers } from '../../ui/page/layers.ts'

/** What is asked of the browser: its window, or what stands for it in a test. */
export interface BackWindow extends Pick<Window, 'addEventListener'> {
  readonly history: Pick<History, 'state' | 'pushState' | 'go'>
  readonly navigator: { readonly userActivation?: { readonly hasBeenActive: boolean } }
}

const mark = { closesLayers: true }

/**
 * The browser's way back closes what lies on top, and leaves the app when nothing is open. One entry in its history is
 * all there is for it: browsers pass over entries that were added without a touch, and so over one that was renewed
 * while the musician went back. The entry keeps the address, and survives when the page is loaded again.
 */
export function followBackButton(
  { open, closeTop, beginGesture }: Layers,
  { history, navigator, addEventListener }: BackWindow,
): () => void {
  const isAtEntry = () => Boolean((history.state as Partial<typeof mark> | null)?.closesLayers)
  /** The musician went back from the entry, or the last layer was closed by its own button. */
  let liesAhead = false
  let isMoving = false

  const move = (steps: 1 | -1) => {
    isMoving = true
    history.go(steps)
  }
  const settle = () => {
    const hasLayers = open.peek().length > 0
    if (isMoving || hasLayers === isAtEntry()) return
    if (!hasLayers) move(-1)
    else if (liesAhead) move(1)
    else if (navigator.userActivation?.hasBeenActive !== false) history.pushState(mark, '')
  }

  const listening = new AbortController()
  const { signal } = listening
  addEventListener(
    'popstate',
    () => {
      const isOwnMove = isMoving
      isMoving = false
      liesAhead = !isAtEntry()
      // What has closed must be gone before the next step is decided.
      if (!isOwnMove && liesAhead) flushSync(closeTop)
      settle()
    },
    { signal },
  )
  for (const touch of ['pointerdown', 'keydown'])
    addEventListener(touch, beginGesture, { signal, capture: true })
  // A song that was restored lies over its list already: the first touch adds the entry.
  for (const touch of ['pointerup', 'click', 'keydown'])
    addEventListener(touch, settle, { signal, capture: true })
  const stopFollowing = open.subscribe(settle)
  return () => {
    listening.abort()
    stopFollowing()
  }
}
