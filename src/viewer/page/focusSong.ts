/** A browser scrolls what has the focus. */
export function focusSong(): void {
  const view = document.querySelector('main article')?.closest<HTMLElement>('[tabindex]')
  view?.focus({ preventScroll: true })
}
