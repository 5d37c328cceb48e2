import { type ReadonlySignal, signal } from '@preact/signals-core'

type Release = () => void

/** What a window asks of the browser that shows it. Tests give it another one. */
export interface Browser {
  readonly languages: readonly string[]
  /** Somebody can see the window. */
  readonly isVisible: ReadonlySignal<boolean>
  /** The window has the focus. */
  readonly isInFront: ReadonlySignal<boolean>
  /** Whether a media query holds now. */
  matches(query: string): boolean
  /** The screen stays on until the release. */
  keepAwake(): Release
  /** Asks whoever closes the window, while this is so. */
  askBeforeClosing(isNeeded: () => boolean): Release
}

export function openBrowser(): Browser {
  const follow = (target: EventTarget, events: readonly string[], read: () => boolean) => {
    const state = signal(read())
    for (const event of events)
      target.addEventListener(event, () => {
        state.value = read()
      })
    return state
  }
  return {
    languages: navigator.languages,
    isVisible: follow(document, ['visibilitychange'], () => document.visibilityState === 'visible'),
    isInFront: follow(window, ['focus', 'blur'], () => document.hasFocus()),
    matches: (query) => matchMedia(query).matches,

    keepAwake: () => {
      // Missing where the page came over the network without encryption; refused when the battery is low.
      const lock = navigator.wakeLock?.request('screen').catch(() => undefined)
      return () => void lock?.then((held) => held?.release())
    },

    askBeforeClosing: (isNeeded) => {
      const listening = new AbortController()
      const ask = (event: BeforeUnloadEvent) => {
        if (isNeeded()) event.preventDefault()
      }
      addEventListener('beforeunload', ask, { signal: listening.signal })
      return () => listening.abort()
    },
  }
}
