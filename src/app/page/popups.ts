/** Dialogs, menus and notices are drawn beside the app's own element, over everything in it. */
export function isInPopup(element: Element): boolean {
  return element !== document.body && !document.getElementById('app')!.contains(element)
}
