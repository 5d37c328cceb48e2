/** The room that a dialog has above the on-screen keyboard, in pixels. */
export type KeyboardFit = {
  readonly availableHeight: number
  /** Too little room for the usual margins and texts: show what is being typed, and little else. */
  readonly compact: boolean
}

export function keyboardFit(height: number, keyboard: number): KeyboardFit {
  const availableHeight = Math.max(0, height - keyboard)
  return { availableHeight, compact: availableHeight < 300 }
}
