import { countedTexts } from './catalogue/countedTexts.ts'
import { type AppLocale, languageTag, tryingLocale, withVariant } from './locales.ts'
import { createSaidTexts } from './saidTexts.ts'
import type { Text, TextArguments, TextKey } from './texts.ts'
import { fillPlaceholders, selectForm, type TextValues, type Wording } from './wording.ts'

/**
 * The texts of one locale, called by their English wording: `t('Could not read file: {error}', { error })`.
 * What words something outside a screen takes them as an argument; in tests `english` serves.
 */
export interface Messages {
  <T extends Text>(text: T, ...rest: TextArguments<T>): string
  readonly locale: AppLocale
  /** What a control is called here that an English text names, such as a page of the help. */
  readonly nameOfControl: (english: string) => string
  /** What a message says that was made with these texts, for a log: in English, and without the names in it. */
  readonly withoutNames: (message: string) => string
}

/** What a language says, by the keys of the catalogue. A text that it lacks shows in English. */
export type Translations = { readonly [Key in TextKey]?: Wording }

interface Language {
  readonly rules: Intl.PluralRules
  readonly wordings: Readonly<Record<string, Wording>>
}

const englishLanguage: Language = { rules: new Intl.PluralRules('en'), wordings: countedTexts }

export const english = createLocaleMessages('en', {})

/** Loads no more than the language that is asked for. */
export async function loadLocaleMessages(locale: AppLocale): Promise<Messages> {
  if (locale === 'en') return english
  if (locale === tryingLocale) {
    const { lengthenedTexts } = await import('./lengthenedTexts.ts')
    return createLocaleMessages(locale, lengthenedTexts)
  }
  return createLocaleMessages(locale, await loadAllTranslations(locale))
}

/** With those that a variant has from its language. */
export const loadAllTranslations = async (locale: AppLocale): Promise<Translations> =>
  Object.assign({}, ...(await Promise.all(withVariant(locale).map(loadTranslations))))

/** All topics of a language are one file in the page. */
export async function loadTranslations(locale: string): Promise<Translations> {
  const topics: Readonly<Record<string, Translations>> = await import(`./translations/${locale}/all.ts`)
  return Object.assign({}, ...Object.values(topics))
}

export function createLocaleMessages(locale: AppLocale, translations: Translations): Messages {
  const ownLanguage: Language = {
    rules: new Intl.PluralRules(languageTag(locale)),
    wordings: translations,
  }

  const saidTexts = createSaidTexts()

  function t(text: string, ...rest: readonly (string | TextValues)[]): string {
    const [first, last] = [rest[0], rest.at(-1)]
    const key = typeof first === 'string' ? `${text}|${first}` : text
    const values = typeof last === 'object' ? last : {}
    const { rules, wordings } = key in translations ? ownLanguage : englishLanguage
    const wording = wordings[key] ?? text
    const form = typeof wording === 'string' ? wording : selectForm(text, wording, values, rules)
    const said = fillPlaceholders(form, values)
    saidTexts.note(said, text, values)
    return said
  }

  function nameOfControl(english: string): string {
    const key = Object.keys(translations).find((key) => key === english || key.startsWith(`${english}|`))
    const name = translations[key as TextKey]
    return typeof name === 'string' ? name : english
  }

  return Object.assign(t, { locale, nameOfControl, withoutNames: saidTexts.withoutNames })
}
