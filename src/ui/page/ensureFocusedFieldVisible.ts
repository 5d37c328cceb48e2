/**
 * Keeps the field that is being typed in in view when a list or dialog loses height, as it does when an
 * on-screen keyboard opens. Serves as the ref of the element that scrolls.
 */
export function ensureFocusedFieldVisible(scroller: HTMLElement | null): (() => void) | undefined {
  if (!scroller) return
  let before = scroller.clientHeight
  const observer = new ResizeObserver(() => {
    const shrank = before - scroller.clientHeight > 0.5
    before = scroller.clientHeight
    const field = document.activeElement
    if (!shrank || !field || field === scroller || !scroller.contains(field)) return
    const fits = field.clientHeight <= scroller.clientHeight
    field.scrollIntoView({ block: fits ? 'nearest' : 'start', inline: 'nearest', behavior: 'instant' })
  })
  observer.observe(scroller)
  return () => observer.disconnect()
}
