import type { AppLocale } from './locales.ts'
import { loadLocaleMessages, type Messages } from './messages.ts'

/**
 * Shows the texts of a locale as soon as they are loaded. When the musician changes the language twice in a row,
 * the second one stays, whichever arrives first.
 */
export function createLocaleSwitch(show: (messages: Messages) => void): (locale: AppLocale) => Promise<void> {
  let wanted: AppLocale
  return async (locale) => {
    wanted = locale
    const messages = await loadLocaleMessages(locale)
    if (wanted === locale) show(messages)
  }
}
