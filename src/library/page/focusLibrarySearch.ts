import type { Shell } from '../../shell/page/createShell.ts'

export function focusLibrarySearch({ selectHomeTab, showSidebar }: Shell): void {
  selectHomeTab('songs')
  showSidebar()
  // A sidebar that was away takes the focus only when it is back.
  requestAnimationFrame(() => {
    const field = document.querySelector<HTMLInputElement>('search input')
    field?.focus()
    field?.select()
  })
}
