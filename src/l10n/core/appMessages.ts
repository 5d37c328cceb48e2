import { computed, effect, type ReadonlySignal, signal } from '@preact/signals-core'
import { createLocaleSwitch } from '../model/createLocaleSwitch.ts'
import { english, type Messages } from '../model/messages.ts'
import { pickAppLocale } from '../model/pickAppLocale.ts'

interface Needs {
  /** The language that the musician chose; undefined follows the system. */
  readonly localeCode: ReadonlySignal<string | undefined>
  readonly systemLocales: readonly string[]
  readonly runBackgroundTask: (task: Promise<unknown>, name: string) => void
  readonly onClose: (release: () => void) => void
}

/** The texts in the app's language, for what the core words itself: notices, errors, names of copies. */
export function createAppMessages(needs: Needs): ReadonlySignal<Messages> {
  const { localeCode, systemLocales, runBackgroundTask, onClose } = needs
  const appLocale = computed(() => pickAppLocale(localeCode.value, systemLocales))
  const appMessages = signal<Messages>(english)
  const switchTo = createLocaleSwitch((messages) => {
    appMessages.value = messages
  })
  onClose(effect(() => runBackgroundTask(switchTo(appLocale.value), 'load texts')))
  return appMessages
}
