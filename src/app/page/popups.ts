/** Dialogs, menus and notices are drawn beside the app's own element, over everything in it. */
export function isInPopup(element: Element): boolean {
  return element !== document.body && !document.getElementById('app')!.contains(element)
}

/** Escape is what all of them listen to, and a dialog that needs an answer refuses to go. */
export function closeTopmost(): void {
  const focused = document.activeElement
  if (focused && isInPopup(focused))
    focused.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true, cancelable: true }))
}
