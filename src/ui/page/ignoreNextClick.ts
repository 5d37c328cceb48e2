/** After a drag or a long press, letting go is no click on whatever lies there. */
export function ignoreNextClick(): void {
  const done = new AbortController()
  const swallow = (event: MouseEvent) => {
    done.abort()
    // A press of the Enter key has no detail: it is meant.
    if (event.detail === 0) return
    event.preventDefault()
    event.stopPropagation()
  }
  window.addEventListener('click', swallow, { capture: true, signal: done.signal })
  window.addEventListener('pointerdown', () => done.abort(), { capture: true, signal: done.signal })
}
