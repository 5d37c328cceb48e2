/*
 * Builds the options of a language menu from a fixed table of locale codes and names. Each row's
 * translated name and own name are joined into one label, the labels are sorted by the rules of
 * the current locale, and the system choice is put in front.
 */
import type { AppLocale } from '../../l10n/model/locales.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import { textOrder } from '../../l10n/model/textOrder.ts'

interface LanguageChoice {
  /** Null follows the system. */
  readonly code: AppLocale | null
  /**
   * Already translated, and ready to show as it is.
   */
  readonly label: string
}

/** Every language, by its name here and by its own name, so that whoever cannot read this one finds theirs. */
export function languageChoices(t: Messages): readonly LanguageChoice[] {
  const languages = languageNames(t).map(([code, name, ownName]) => ({
    code,
    // Not every language writes its name with a capital.
    label: name.toLowerCase() === ownName.toLowerCase() ? ownName : `${name} / ${ownName}`,
  }))
  // The sorting runs on the finished labels, and the system choice is added afterwards, so it
  // stays first whatever its translation is.
  const inOrder = textOrder(t.locale)
  return [
    { code: null, label: t('System default', 'language') },
    ...languages.toSorted((one, other) => inOrder(one.label, other.label)),
  ]
}

/**
 * The order of the rows does not reach the menu, since the caller sorts them. A function rather
 * than a constant, because the second column depends on the messages passed in.
 */
const languageNames = (t: Messages): readonly (readonly [AppLocale, name: string, ownName: string])[] => [
  ['id', t('Indonesian'), 'Bahasa Indonesia'],
  ['cs', t('Czech'), 'Čeština'],
  ['da', t('Danish'), 'Dansk'],
  ['de', t('German'), 'Deutsch'],
  ['en', t('English'), 'English'],
  ['es', t('Spanish'), 'Español'],
  ['es_419', t('Spanish (Latin America)'), 'Español (Latinoamérica)'],
  ['fr', t('French'), 'Français'],
  ['it', t('Italian'), 'Italiano'],
  ['nl', t('Dutch'), 'Nederlands'],
  ['nb', t('Norwegian Bokmål'), 'Norsk bokmål'],
  ['pl', t('Polish'), 'Polski'],
  ['pt', t('Portuguese', 'language'), 'Português'],
  ['pt_BR', t('Portuguese (Brazil)'), 'Português (Brasil)'],
  ['fi', t('Finnish'), 'Suomi'],
  ['sv', t('Swedish'), 'Svenska'],
  ['tr', t('Turkish', 'language'), 'Türkçe'],
  ['ru', t('Russian'), 'Русский'],
  ['uk', t('Ukrainian'), 'Українська'],
  ['hi', t('Hindi'), 'हिन्दी'],
  ['ko', t('Korean'), '한국어'],
  ['ja', t('Japanese'), '日本語'],
  ['zh_Hans', t('Simplified Chinese'), '简体中文'],
]
