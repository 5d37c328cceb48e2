/** Less than a whole screen, as browsers do it for the page keys: the last lines stay in sight. */
const part = 7 / 8

/** Moves the song as a musician's hand would: 1 is on, -1 is back. Returns false at an end of the song. */
export function scrollByScreen(view: HTMLElement, screens: number): boolean {
  const farthest = view.scrollHeight - view.clientHeight
  const left = screens > 0 ? farthest - view.scrollTop : view.scrollTop
  if (left < 1) return false
  const distance = Math.sign(screens) * Math.min(left, Math.abs(screens) * part * view.clientHeight)
  // The browser needs some frames to set out: a foot would press again.
  const first = distance / 100
  view.scrollBy({ top: first })
  view.scrollBy({ top: distance - first, behavior: 'smooth' })
  return true
}
