import { useSyncExternalStore } from 'react'
import { type KeyboardFit, keyboardFit } from '../model/keyboardFit.ts'

/** The part of the window that no on-screen keyboard covers, and where it begins. */
export function useWindowSpace(): KeyboardFit & { readonly top: number } {
  const height = useSyncExternalStore(subscribe, () => window.innerHeight)
  const keyboard = useSyncExternalStore(subscribe, keyboardHeight)
  const top = useSyncExternalStore(subscribe, () => Math.round(window.visualViewport?.offsetTop ?? 0))
  return { ...keyboardFit(height, keyboard), top }
}

function keyboardHeight(): number {
  const visible = window.visualViewport
  // Two fingers that enlarge the page make the visible part smaller as well: that is no keyboard.
  return visible ? Math.max(0, Math.round(window.innerHeight - visible.height * visible.scale)) : 0
}

function subscribe(changed: () => void): () => void {
  const listening = new AbortController()
  const { signal } = listening
  window.addEventListener('resize', changed, { signal })
  window.visualViewport?.addEventListener('resize', changed, { signal })
  window.visualViewport?.addEventListener('scroll', changed, { signal })
  return () => listening.abort()
}
