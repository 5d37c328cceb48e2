/** Less than a whole screen, as browsers do it for the page keys: the last lines stay in sight. */
const part = 7 / 8

/** Moves the song as a musician's hand would: 1 is on, -1 is back. */
export function scrollByScreen(direction: 1 | -1): void {
  const view = document.querySelector('main article')?.closest('[tabindex]')
  view?.scrollBy({ top: direction * part * view.clientHeight, behavior: 'smooth' })
}
