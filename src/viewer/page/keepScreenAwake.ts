import { effect, signal } from '@preact/signals-core'
import { uiPreferences } from '../../state/page/preferences.ts'
import { theaterMode } from './theaterMode.ts'

/** From now on the screen stays on while a song is on stage in this window, if the musician wants that. */
export function keepScreenAwake(): void {
  const inFront = signal(document.visibilityState === 'visible')
  document.addEventListener('visibilitychange', () => {
    inFront.value = document.visibilityState === 'visible'
  })

  effect(() => {
    if (!inFront.value || !theaterMode.value || !uiPreferences.value.keepAwakeDuringTheater) return
    // Missing where the page came over the network without encryption; refused when the battery is low.
    const lock = navigator.wakeLock?.request('screen').catch(() => undefined)
    return () => void lock?.then((held) => held?.release())
  })
}
