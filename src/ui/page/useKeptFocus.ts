import { useState } from 'react'

/**
 * A button that is disabled while it has the focus keeps it until it is left, and a menu that closes can give it back:
 * the keyboard must not lose its place. The Tab key passes over every other disabled button.
 */
export function useKeptFocus(isDisabled: boolean) {
  const [hasFocus, setHasFocus] = useState(false)
  return {
    focusableWhenDisabled: true,
    onFocusCapture: () => setHasFocus(true),
    onBlurCapture: () => setHasFocus(false),
    ...(isDisabled && !hasFocus && { tabIndex: -1 }),
  }
}
