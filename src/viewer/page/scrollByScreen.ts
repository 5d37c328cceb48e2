/** Less than a whole screen, as browsers do it for the page keys: the last lines stay in sight. */
const part = 7 / 8

/** Moves the song as a musician's hand would: 1 is on, -1 is back. */
export const scrollByScreen = (view: HTMLElement, direction: 1 | -1): void =>
  view.scrollBy({ top: direction * part * view.clientHeight, behavior: 'smooth' })
