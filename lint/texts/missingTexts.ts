import type { AppLocale } from '../../src/l10n/model/locales.ts'
import { loadTranslations } from '../../src/l10n/model/messages.ts'
import { keys } from './translationFaults.ts'

/** What shows in English to whoever chose the language. A variant says the rest as its language does. */
export async function missingTexts(locale: AppLocale): Promise<string[]> {
  const [language = locale] = locale.split('_')
  const translations = { ...(await loadTranslations(language)), ...(await loadTranslations(locale)) }
  return keys.filter((key) => !(key in translations))
}
