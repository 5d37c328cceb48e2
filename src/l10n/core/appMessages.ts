import { computed, effect, type ReadonlySignal, signal } from '@preact/signals-core'
import { createLocaleSwitch } from '../model/createLocaleSwitch.ts'
import { english, type Messages } from '../model/messages.ts'
import { pickAppLocale } from '../model/pickAppLocale.ts'

interface Needs {
  /** The language that the musician chose; undefined follows the system. */
  readonly localeCode: ReadonlySignal<string | undefined>
  readonly systemLocales: readonly string[]
  readonly runBackgroundTask: (task: Promise<unknown>, name: string) => void
}

/** The app's locale, and its texts for what the core words itself: notices, errors, names of copies. */
export function createAppMessages({ localeCode, systemLocales, runBackgroundTask }: Needs) {
  const appLocale = computed(() => pickAppLocale(localeCode.value, systemLocales))
  const appMessages = signal<Messages>(english)
  const switchTo = createLocaleSwitch((messages) => {
    appMessages.value = messages
  })
  const close = effect(() => runBackgroundTask(switchTo(appLocale.value), 'load texts'))

  return { appLocale, appMessages: appMessages as ReadonlySignal<Messages>, close }
}
