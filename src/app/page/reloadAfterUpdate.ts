import { effect } from '@preact/signals-core'
import { connection, core } from '../../bridge/page/core.ts'
import { theaterMode } from '../../viewer/page/theaterMode.ts'

/**
 * A window can stay open while the app is updated, and its old screens don't understand the new core. A musician on
 * stage keeps what is there until the song is over.
 */
export function reloadAfterUpdate(version: string): void {
  effect(() => {
    if (connection.state.value !== 'open' || theaterMode.value) return
    core.app.about().then(
      (now) => now.version === version || location.reload(),
      () => {},
    )
  })
}
