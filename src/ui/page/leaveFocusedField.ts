/** Lets a field commit what was typed before its panel closes: an element that just vanishes hears nothing. */
export function leaveFocusedField(panel: Element | null): void {
  const focused = document.activeElement
  if (focused instanceof HTMLElement && panel?.contains(focused)) focused.blur()
}
