/*
 * Holds the catalogue and every translation to the rules that the types cannot check. The keys of
 * both catalogues are grouped by their text without the role, and `translationFaults` compares
 * each entry of a language with that group and with the English forms. It returns readable lines
 * instead of throwing, so one run shows all faults of a locale. The same function is tried on a
 * faulty sample, so that an empty result means something.
 */
import { expect, test } from 'vitest'
import { catalogue } from './catalogue/catalogue.ts'
import { countedTexts } from './catalogue/countedTexts.ts'
import { type AppLocale, languageTag, locales } from './locales.ts'
import {
  decidingPlaceholder,
  type Forms,
  fillPlaceholders,
  placeholders,
  selectForm,
  type Wording,
} from './wording.ts'

const englishForms: Readonly<Record<string, Forms>> = countedTexts
const keys: readonly string[] = [...catalogue, ...Object.keys(countedTexts)]
/**
 * 'Reset|tuner' falls under 'Reset', together with the other roles of that text.
 */
const keysByText = Map.groupBy(keys, textOf)

test('the catalogue holds each text once, and shared texts only with their roles', () => {
  // A text with several keys is at fault when one of them has no role, or when the same key occurs
  // twice, be it within one catalogue or across both.
  const confused = [...keysByText].filter(
    ([text, shared]) => shared.length > 1 && (shared.includes(text) || new Set(shared).size < shared.length),
  )
  expect(confused).toEqual([])
})

// English is left out because its wording is the key itself. Variants are checked by themselves,
// without the texts of their language.
test.each(locales.filter((locale) => locale !== 'en'))('the texts in %s are sound', async (locale) => {
  const { default: translations } = await import(`./translations/${locale}.ts`)
  expect(translationFaults(locale, translations)).toEqual([])
})

test('the check finds what a translator may get wrong', () => {
  // Each entry breaks one rule, except for the chords, which break two: "many" is missing, and the
  // form for "one" spells out a 1 that Russian would also show for 21.
  const faults = translationFaults('ru', {
    'Could not read file: {error}': 'Не удалось прочитать файл',
    '{count} chords': { one: '1 аккорд', few: '{count} аккорда', other: '{count} аккорда' },
    'Reset|tuner': 'Сброс',
    'Dark them': 'Тёмная тема',
    'Workflow status: {status}': { red: 'красный', other: 'нет' },
  })
  expect(faults).toEqual([
    'Could not read file: {error}: other placeholders in "Не удалось прочитать файл"',
    '{count} chords: no form "many"',
    '{count} chords: 21 reads "1 аккорд"',
    'Reset|tuner: other roles are missing',
    'Dark them: not in the catalogue',
    'Workflow status: {status}: no form "yellow"',
    'Workflow status: {status}: no form "green"',
  ])
})

function textOf(key: string): string {
  return key.split('|')[0]!
}

function translationFaults(locale: AppLocale, translations: Readonly<Record<string, Wording>>): string[] {
  const rules = new Intl.PluralRules(languageTag(locale))
  // A variant holds only what differs from its language, so it may translate one role of a text
  // and leave out the rest.
  const isVariant = locale.includes('_')

  return Object.entries(translations).flatMap(([key, wording]) => {
    const text = textOf(key)
    const keysOfText = keysByText.get(text) ?? []
    // Stops here, since an unknown key has no English to compare with.
    if (!keysOfText.includes(key)) return [`${key}: not in the catalogue`]

    const english = englishForms[key] ?? {}
    const forms: Forms = typeof wording === 'string' ? { other: wording } : wording
    // A plain string for a text that English counts is checked as well: as its only form is
    // `other`, it passes just where the language needs no more.
    const hasForms = key in englishForms || typeof wording !== 'string'
    const hasAllRoles = isVariant || keysOfText.every((other) => other in translations)
    return [
      ...placeholderFaults(english.other ?? text, forms),
      ...(hasForms ? formFaults(text, forms, english, rules) : []),
      ...(hasAllRoles ? [] : ['other roles are missing']),
    ].map((fault) => `${key}: ${fault}`)
  })
}

function placeholderFaults(english: string, forms: Forms): string[] {
  const expected = new Set(placeholders(english))
  return Object.entries(forms)
    .filter(([name, form]) => {
      const found = new Set(placeholders(form))
      // `other` must have exactly the placeholders of the English text, in whatever order. The
      // remaining forms may leave some out, as "1 song" does with {count}, but may not bring new
      // ones.
      return name === 'other' ? found.symmetricDifference(expected).size > 0 : !found.isSubsetOf(expected)
    })
    .map(([, form]) => `other placeholders in "${form}"`)
}

/** Every category that the language knows has its form, and each form names the number that it is shown for. */
function formFaults(text: string, forms: Forms, english: Forms, rules: Intl.PluralRules): string[] {
  // English forms named by something else than zero or one, such as "red", mean that a word
  // decides. Then those names are required and no counts are tried.
  const cases = Object.keys(english).filter((name) => name !== 'zero' && name !== 'one')
  const isChosenByWord = cases.length > 0
  // Trying 0 to 129 finds the categories that the language uses for these numbers. One that starts
  // only with far larger numbers, such as the French "many" at a million, is not demanded.
  const counts = isChosenByWord ? [] : Array.from({ length: 130 }, (_, count) => count)
  const needed = new Set([...cases, ...counts.map((count) => rules.select(count)), 'other'])
  const missing = [...needed].filter((name) => !(name in forms)).map((name) => `no form "${name}"`)

  // The same placeholder has to decide here as on the screen, or the forms would be tried with the
  // wrong value.
  const decisive = decidingPlaceholder(text)
  const read = (count: number) =>
    fillPlaceholders(selectForm(text, forms, { [decisive]: count }, rules), { [decisive]: count })
  // The form for zero may do without its number, as in "No songs match". Every other reading must
  // contain the digits of its count; the first that does not is reported.
  const wrongCount = counts.find(
    (count) => read(count) !== forms.zero && !read(count).includes(String(count)),
  )
  // Compared with `undefined` because 0 is a count that can be wrong too.
  return wrongCount === undefined ? missing : [...missing, `${wrongCount} reads "${read(wrongCount)}"`]
}
