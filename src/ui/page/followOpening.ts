import { followSize } from './followSize.ts'

/** In milliseconds. */
const opening = 500

/** Keeps in sight what grows while it opens, on a phone far below. The returned function ends it. */
export function followOpening(element: Element, block: ScrollLogicalPosition): () => void {
  const stopFollowing = followSize(element, () => element.scrollIntoView({ block }))
  const timer = setTimeout(stopFollowing, opening)
  return () => {
    clearTimeout(timer)
    stopFollowing()
  }
}
