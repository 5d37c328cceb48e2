import { type AppLocale, languageTag } from './locales.ts'

export type CompareTexts = (one: string, other: string) => number

const orders = new Map<AppLocale, CompareTexts>()

/**
 * How those who speak a language look for names: "Čas" stands before "Zima", and "Étude 9" before "Étude 10". Small and
 * capital letters are the same.
 */
export function textOrder(locale: AppLocale): CompareTexts {
  const known = orders.get(locale)
  if (known) return known
  const { compare } = new Intl.Collator(languageTag(locale), { numeric: true, sensitivity: 'accent' })
  orders.set(locale, compare)
  return compare
}

/** Sorts rows by one of their texts, as SQLite cannot: it knows the English alphabet only. */
export function orderBy<Field extends string>(field: Field, { locale }: { readonly locale: AppLocale }) {
  const compareTexts = textOrder(locale)
  return (one: Readonly<Record<Field, string>>, other: Readonly<Record<Field, string>>): number =>
    compareTexts(one[field], other[field])
}
