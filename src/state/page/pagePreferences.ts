import { computed, type ReadonlySignal, signal } from '@preact/signals-core'
import { keepIdentity } from '../../bridge/model/keepIdentity.ts'
import {
  acceptedChange,
  defaultUiPreferences,
  type PreferenceChange,
  type UiPreferences,
} from '../model/uiPreferences.ts'

interface Needs {
  /** What the core holds; undefined until it has arrived. */
  readonly arrived: ReadonlySignal<UiPreferences | undefined>
  readonly send: (change: PreferenceChange) => Promise<void>
}

/** The preferences as this window shows them: a change is seen before the core has answered. */
export function createPagePreferences({ arrived, send }: Needs) {
  const underWay = signal<readonly PreferenceChange[]>([])
  const fault = signal<Error | undefined>(undefined)

  // When the core confirms a choice, what shows stays the same: screens are drawn once for it.
  let shown: UiPreferences | undefined
  const uiPreferences = computed(() => {
    shown = keepIdentity(shown, underWay.value.reduce(withChange, arrived.value ?? defaultUiPreferences()))
    return shown
  })

  return {
    uiPreferences,
    fault: fault as ReadonlySignal<Error | undefined>,

    changePreferences: async (change: PreferenceChange): Promise<void> => {
      underWay.value = [...underWay.peek(), change]
      try {
        await send(change)
        fault.value = undefined
      } catch (error) {
        fault.value = error as Error
      }
      underWay.value = underWay.peek().filter((other) => other !== change)
    },
  }
}

const withChange = (shown: UiPreferences, change: PreferenceChange): UiPreferences => ({
  ...shown,
  ...acceptedChange(shown, change),
})
