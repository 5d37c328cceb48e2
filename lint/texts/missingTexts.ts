import type { AppLocale } from '../../src/l10n/model/locales.ts'
import { loadAllTranslations } from '../../src/l10n/model/messages.ts'
import { keys } from './translationFaults.ts'

/** What shows in English to whoever chose the language. */
export async function missingTexts(locale: AppLocale): Promise<string[]> {
  const translations = await loadAllTranslations(locale)
  return keys.filter((key) => !(key in translations))
}
