import { computed, type ReadonlySignal } from '@preact/signals-core'
import { keepIdentity } from '../../bridge/model/keepIdentity.ts'
import { isInterrupted } from '../../bridge/page/connection.ts'
import { createOptimistic } from '../../bridge/page/optimistic.ts'
import type { Notices } from '../../ui/page/notices.ts'
import {
  acceptedChange,
  defaultUiPreferences,
  type PreferenceChange,
  type PreferenceName,
  type UiPreferences,
} from '../model/uiPreferences.ts'

interface Needs extends Pick<Notices, 'asActions'> {
  /** What the core holds; undefined until it has arrived. */
  readonly arrived: ReadonlySignal<UiPreferences | undefined>
  readonly send: (change: PreferenceChange) => Promise<void>
  readonly onClose: (release: () => void) => void
}

export type PagePreferences = ReturnType<typeof createPagePreferences>

/** The preferences as this window shows them: a change is seen before the core has answered. */
export function createPagePreferences({ arrived, send, asActions, onClose }: Needs) {
  // Event handlers read the preferences too, when no screen follows them.
  onClose(arrived.subscribe(() => {}))
  const shown = createOptimistic(
    computed(() => arrived.value ?? defaultUiPreferences()),
    (preferences, change: PreferenceChange) => ({ ...preferences, ...acceptedChange(preferences, change) }),
  )

  // A core that went away meanwhile hears of it when it is back. Choosing the same twice does no harm.
  const store = (change: PreferenceChange): Promise<void> =>
    send(change).catch((error) => {
      if (!isInterrupted(error)) throw error
      return store(change)
    })

  // When the core confirms a choice, what shows stays the same: screens are drawn once for it.
  let last: UiPreferences | undefined
  const uiPreferences = computed(() => {
    last = keepIdentity(last, shown.value.value)
    return last
  })

  const single = new Map<PreferenceName, ReadonlySignal<unknown>>()
  const groups = new WeakMap<readonly PreferenceName[], ReadonlySignal<Partial<UiPreferences>>>()

  return {
    uiPreferences,

    /** False until the core has answered: what shows before then are the defaults. */
    preferencesArrived: computed(() => arrived.value !== undefined),

    /** Shows at once: `changePreferences({ chordNotation: 'german' })`; null clears. */
    ...asActions({
      changePreferences: (change: PreferenceChange) => shown.change(change, () => store(change)),
    }),

    /** One preference, which changes only when that one does. */
    preference: <Name extends PreferenceName>(name: Name): ReadonlySignal<UiPreferences[Name]> => {
      const value = single.get(name) ?? computed(() => uiPreferences.value[name])
      single.set(name, value)
      return value as ReadonlySignal<UiPreferences[Name]>
    },

    /** Several as one object, which stays the same until one of them changes. `names` is a constant. */
    preferences: <Name extends PreferenceName>(
      names: readonly Name[],
    ): ReadonlySignal<Pick<UiPreferences, Name>> => {
      let group = groups.get(names)
      if (!group) {
        let known: Partial<UiPreferences> | undefined
        group = computed(() => {
          const latest = Object.fromEntries(names.map((name) => [name, uiPreferences.value[name]]))
          known = keepIdentity(known, latest)
          return known
        })
        groups.set(names, group)
      }
      return group as ReadonlySignal<Pick<UiPreferences, Name>>
    },
  }
}
