/*
 * Finds faults in translations that can be told without knowing the language. Each wording is
 * first turned into a record of forms, which then passes the checks for placeholders, forms and
 * edges; every fault becomes one line that starts with its key. An empty list means that nothing
 * was found.
 */
import { catalogue } from '../../src/l10n/model/catalogue/catalogue.ts'
import { countedTexts } from '../../src/l10n/model/catalogue/countedTexts.ts'
import { type AppLocale, languageTag } from '../../src/l10n/model/locales.ts'
import {
  decidingPlaceholder,
  type Forms,
  fillPlaceholders,
  placeholders,
  selectForm,
  type Wording,
} from '../../src/l10n/model/wording.ts'

/** All texts, as translations name them. */
export const keys: readonly string[] = [...catalogue, ...Object.keys(countedTexts)]
/**
 * A role may follow the text behind a bar: 'Reset|tuner' gives 'Reset', and a key without a bar
 * gives itself.
 */
export const textOf = (key: string): string => key.split('|')[0]!
export const keysByText = Map.groupBy(keys, textOf)

const englishForms: Readonly<Record<string, Forms>> = countedTexts

/** What would read wrong on the screen, whatever the words are. */
export function translationFaults(
  locale: AppLocale,
  translations: Readonly<Record<string, Wording>>,
): string[] {
  const rules = new Intl.PluralRules(languageTag(locale))

  return Object.entries(translations).flatMap(([key, wording]) => {
    const text = textOf(key)
    // An unknown key gets this one fault and no further checks, as there is no English to compare
    // it with.
    if (!keysByText.get(text)?.includes(key)) return [`${key}: not in the catalogue`]

    const english = englishForms[key] ?? {}
    const forms = formsOf(wording)
    // A plain string is checked for forms only where the English has them; a wording that brings
    // forms of its own is checked in any case.
    const hasForms = key in englishForms || typeof wording !== 'string'
    return [
      ...placeholderFaults(english.other ?? text, forms),
      ...(hasForms ? formFaults(text, forms, english, rules) : []),
      ...Object.values(forms).flatMap((form) => edgeFaults(text, form)),
    ].map((fault) => `${key}: ${fault}`)
  })
}

/**
 * A plain string counts as its 'other' form, so the checks deal with one shape.
 */
export const formsOf = (wording: Wording): Forms =>
  typeof wording === 'string' ? { other: wording } : wording

function placeholderFaults(english: string, forms: Forms): string[] {
  const expected = new Set(placeholders(english))
  return Object.entries(forms)
    .filter(([name, form]) => {
      const found = new Set(placeholders(form))
      // The 'other' form needs exactly the English placeholders; another form may leave some out
      // but not add any. As these are sets, repeating one makes no difference.
      return name === 'other' ? found.symmetricDifference(expected).size > 0 : !found.isSubsetOf(expected)
    })
    .map(([, form]) => `other placeholders in "${form}"`)
}

/** Every category that the language knows has its form, and each form names the number that it is shown for. */
function formFaults(text: string, forms: Forms, english: Forms, rules: Intl.PluralRules): string[] {
  // English names beyond 'zero' and 'one' mean that a word picks the form, as 'red' does for a
  // status. Those names are then required in place of the plural categories.
  const cases = Object.keys(english).filter((name) => name !== 'zero' && name !== 'one')
  const isChosenByWord = cases.length > 0
  // Counts 0 to 129 go past 100 because some rules look at the last two digits: in Russian 101
  // takes 'one', but 111 takes 'many'.
  const counts = isChosenByWord ? [] : Array.from({ length: 130 }, (_, count) => count)
  const needed = new Set([...cases, ...counts.map((count) => rules.select(count)), 'other'])
  const missing = [...needed].filter((name) => !(name in forms)).map((name) => `no form "${name}"`)

  const decisive = decidingPlaceholder(text)
  const read = (count: number) =>
    fillPlaceholders(selectForm(text, forms, { [decisive]: count }, rules), { [decisive]: count })
  // Only the zero form may do without its number. No counts are tried where a word picks the form,
  // so nothing is found there.
  const wrongCount = counts.find(
    (count) => read(count) !== forms.zero && !read(count).includes(String(count)),
  )
  // Only the first wrong count is reported, since one faulty form usually fails for many.
  return wrongCount === undefined ? missing : [...missing, `${wrongCount} reads "${read(wrongCount)}"`]
}

/** Texts are put together and broken as they stand. */
function edgeFaults(text: string, form: string): string[] {
  // The bar keeps the two ends apart: ' a' gives ' |' and 'a ' gives '| ', so a space moved to the
  // other end is noticed.
  const edges = (string: string) => [/^\s*/.exec(string)![0], /\s*$/.exec(string)![0]].join('|')
  const lines = (string: string) => string.split('\n').length
  return [
    ...(form.trim() === '' ? ['empty'] : []),
    ...(edges(form) === edges(text) && lines(form) === lines(text)
      ? []
      : [`other spaces or lines in "${form}"`]),
    ...(form.includes('"') ? [`straight quotation marks in "${form}"`] : []),
  ]
}
