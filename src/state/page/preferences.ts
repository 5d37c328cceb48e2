import { computed, type ReadonlySignal } from '@preact/signals-core'
import { keepIdentity } from '../../bridge/model/keepIdentity.ts'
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

const groups = new WeakMap<readonly PreferenceName[], ReadonlySignal<Partial<UiPreferences>>>()

/** Several preferences as one object, which stays the same until one of them changes. `names` is a constant. */
export function usePreferences<Name extends PreferenceName>(
  names: readonly Name[],
): Pick<UiPreferences, Name> {
  let group = groups.get(names)
  if (!group) {
    let last: Partial<UiPreferences> | undefined
    group = computed(() => {
      last = keepIdentity(last, Object.fromEntries(names.map((name) => [name, uiPreferences.value[name]])))
      return last
    })
    groups.set(names, group)
  }
  return useValue(group) as Pick<UiPreferences, Name>
}
