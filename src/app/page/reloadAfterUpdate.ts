import { effect } from '@preact/signals-core'
import type { AppWindow } from './window.ts'

/**
 * A window can stay open while the app is updated, and its old screens don't understand the new core. A musician on
 * stage keeps what is there until the song is over.
 */
export function reloadAfterUpdate(
  { core, connectionState, theater, onClose }: AppWindow,
  version: string,
): void {
  onClose(
    effect(() => {
      if (connectionState.value !== 'open' || theater.theaterMode.value) return
      core.app.about().then(
        (now) => now.version === version || location.reload(),
        // What stands in for a core that could not start says no more than why: the new page shows it.
        ({ code }) => code === 'not_offered' && location.reload(),
      )
    }),
  )
}
