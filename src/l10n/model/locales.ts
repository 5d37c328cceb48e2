/** The languages and regional variants that the app speaks, by the names under which the choice is stored. */
export const locales = [
  'cs',
  'da',
  'de',
  'en',
  'es',
  'es_419',
  'fi',
  'fr',
  'hi',
  'id',
  'it',
  'ja',
  'ko',
  'nb',
  'nl',
  'pl',
  'pt',
  'pt_BR',
  'ru',
  'sv',
  'tr',
  'uk',
  'zh',
  'zh_Hans',
] as const

/**
 * English with each text half as long again, for developers: what has no room for it has none for Finnish. It is on once
 * `locale` in the folder's preferences.json says so.
 */
export const tryingLocale = 'en_XA'

export type AppLocale = (typeof locales)[number] | typeof tryingLocale

/** The name by which browsers and `Intl` know the locale. */
export const languageTag = (locale: AppLocale): string => locale.replace('_', '-')

/** "pt" and "pt_BR": a variant has texts of its own only where they differ from those of its language. */
export function withVariant(locale: AppLocale): readonly string[] {
  const [language = locale] = locale.split('_')
  return language === locale ? [language] : [language, locale]
}
