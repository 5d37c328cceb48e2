import { computed, signal } from '@preact/signals-core'
import { Family } from '../../bridge/core/family.ts'

interface Needs {
  /** Called when the window that sounds has closed. */
  readonly silence: () => void
}

/** Two windows that play at once would only disturb each other: one of them has the turn to sound. */
export function createSoundTurns({ silence }: Needs) {
  const soundingWindow = signal<string | null>(null)

  return {
    /** The name of the window that sounds, or null. A window that watches it no longer has given its turn away. */
    soundingWindow: new Family((window: string) =>
      computed(() => soundingWindow.value, {
        unwatched: () => {
          if (soundingWindow.peek() !== window) return
          soundingWindow.value = null
          silence()
        },
      }),
    ),

    takeSoundTurn: (window: string): void => {
      soundingWindow.value = window
    },
  }
}
