import { useSyncExternalStore } from 'react'
import { type KeyboardFit, keyboardFit } from '../model/keyboardFit.ts'

interface WindowSpace {
  readonly height: number
  readonly keyboard: number
  readonly top: number
}

/** To ask anew whenever a dialog is drawn would make the browser lay out the page each time. */
let known: WindowSpace | undefined

/** The part of the window that no on-screen keyboard covers, and where it begins. */
export function useWindowSpace(): KeyboardFit & { readonly top: number } {
  const height = useSyncExternalStore(subscribe, () => windowSpace().height)
  const keyboard = useSyncExternalStore(subscribe, () => windowSpace().keyboard)
  const top = useSyncExternalStore(subscribe, () => windowSpace().top)
  return { ...keyboardFit(height, keyboard), top }
}

function windowSpace(): WindowSpace {
  if (known) return known
  const { innerHeight: height, visualViewport: visible } = window
  known = {
    height,
    // Two fingers that enlarge the page make the visible part smaller as well: that is no keyboard.
    keyboard: visible ? Math.max(0, Math.round(height - visible.height * visible.scale)) : 0,
    top: Math.round(visible?.offsetTop ?? 0),
  }
  return known
}

function subscribe(changed: () => void): () => void {
  // It may have changed since it was drawn, while nobody listened.
  known = undefined
  const listening = new AbortController()
  const { signal } = listening
  const follow = () => {
    known = undefined
    changed()
  }
  window.addEventListener('resize', follow, { signal })
  window.visualViewport?.addEventListener('resize', follow, { signal })
  window.visualViewport?.addEventListener('scroll', follow, { signal })
  return () => {
    listening.abort()
    // Nobody hears of the next change.
    known = undefined
  }
}
