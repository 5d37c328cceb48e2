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

export type AppLocale = (typeof locales)[number]

/** The name by which browsers and `Intl` know the locale. */
export const languageTag = (locale: AppLocale): string => locale.replace('_', '-')
