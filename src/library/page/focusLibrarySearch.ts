import type { Shell } from '../../shell/page/createShell.ts'

export function focusLibrarySearch({ selectHomeTab, showSidebar }: Shell): void {
  selectHomeTab('songs')
  showSidebar()
  const focus = (): boolean => {
    const field = document.querySelector<HTMLInputElement>('search input')
    field?.focus()
    field?.select()
    return field === document.activeElement
  }
  // At once, or the first letters would go astray. A sidebar that was away takes the focus only when it is back.
  if (!focus()) requestAnimationFrame(focus)
}
