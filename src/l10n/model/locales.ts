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

/** Those that have all their texts; a test sees to it that they keep them. The others wait until they can be offered. */
export const completeLocales: readonly AppLocale[] = [
  'de',
  'en',
  'es',
  'es_419',
  'fr',
  'it',
  'nl',
  'pt',
  'pt_BR',
]

/** Of the languages that a system asks for, those that can be offered. */
export const inCompleteLocales = (tags: readonly string[]): readonly string[] =>
  tags.filter((tag) => completeLocales.some((locale) => tag.split(/[-_]/)[0] === locale.split('_')[0]))

/** The name by which browsers and `Intl` know the locale. */
export const languageTag = (locale: AppLocale): string => locale.replace('_', '-')
