import { computed, type ReadonlySignal } from '@preact/signals-core'
import { core, mirrorOf } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import type { PreferenceName, UiPreferences } from '../model/uiPreferences.ts'
import { createPagePreferences } from './pagePreferences.ts'

const arrived = mirrorOf(core.preferences.uiPreferences)
// Event handlers read the preferences too, when no screen follows them.
arrived.subscribe(() => {})

const preferences = createPagePreferences({ arrived, send: core.preferences.change })

/** False until the core has answered: what shows before then are the defaults. */
export const preferencesArrived = computed(() => arrived.value !== undefined)

export const uiPreferences = preferences.uiPreferences

/** Why the latest choice could not be stored. The choice holds until the app closes and is gone at the next start. */
export const preferencesFault = preferences.fault

/** Shows at once: `changePreferences({ chordNotation: 'german' })`; null clears. Failures go to `preferencesFault`. */
export const changePreferences = preferences.changePreferences

const single = new Map<PreferenceName, ReadonlySignal<unknown>>()

/** Draws again only when this preference changes: `const notation = usePreference('chordNotation')`. */
export function usePreference<Name extends PreferenceName>(name: Name): UiPreferences[Name] {
  let value = single.get(name)
  if (!value) {
    value = computed(() => uiPreferences.value[name])
    single.set(name, value)
  }
  return useValue(value) as UiPreferences[Name]
}
