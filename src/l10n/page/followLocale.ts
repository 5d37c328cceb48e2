import { computed, effect, type ReadonlySignal, type Signal } from '@preact/signals-core'
import { createLocaleSwitch } from '../model/createLocaleSwitch.ts'
import type { Messages } from '../model/messages.ts'
import { pickAppLocale } from '../model/pickAppLocale.ts'

interface Needs {
  readonly messages: Signal<Messages>
  /** The language that the musician chose, null to follow the system; undefined until that is known. */
  readonly localeCode: ReadonlySignal<string | null | undefined>
  readonly systemLocales: readonly string[]
  readonly onClose: (release: () => void) => void
}

/** From now on the texts follow the musician's choice. The promise ends when the first ones can be drawn. */
export function followLocale({ messages, localeCode, systemLocales, onClose }: Needs): Promise<void> {
  const chosen = computed(
    () => localeCode.value !== undefined && pickAppLocale(localeCode.value ?? undefined, systemLocales),
  )
  const showLocale = createLocaleSwitch((loaded) => {
    messages.value = loaded
  })
  return new Promise((resolve) => {
    onClose(
      effect(() => {
        // Without its texts a language shows in English, which is better than no screen.
        if (chosen.value) void showLocale(chosen.value).finally(resolve)
      }),
    )
  })
}
