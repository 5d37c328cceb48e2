import { type AppLocale, locales, tryingLocale } from './locales.ts'

/**
 * The locale that the app shows: the one that the musician chose, else the best match of the system's list.
 * An unknown language gives English.
 */
export function pickAppLocale(chosen: string | undefined, systemLocales: readonly string[]): AppLocale {
  if (chosen === tryingLocale) return chosen
  if (chosen !== undefined) return locales.find((locale) => locale === chosen) ?? bestMatch([chosen])
  return bestMatch(systemLocales)
}

function bestMatch(tags: readonly string[]): AppLocale {
  const [first, second] = tags.flatMap(parseTag).filter(({ language }) => isLocale(language))
  if (!first) return 'en'

  // The same language may follow and match more closely: [es-ES, es-419] means es_419.
  const next = second?.language === first.language ? second : first
  return closeMatch(first) ?? closeMatch(next) ?? (first.language as AppLocale)
}

/** The locale that matches all that a tag says, or its script or region besides the language. */
function closeMatch({ language, script, region }: Intl.Locale): AppLocale | undefined {
  const names = script || region ? [`${language}_${script}`, `${language}_${region}`] : [language]
  return names.find(isLocale)
}

function isLocale(name: string): name is AppLocale {
  return locales.some((locale) => locale === name)
}

/** Replaces outdated codes too ("in" becomes "id"). A system may report names that are no tags, such as "C". */
function parseTag(tag: string): Intl.Locale[] {
  try {
    return [new Intl.Locale(tag)]
  } catch {
    return []
  }
}
