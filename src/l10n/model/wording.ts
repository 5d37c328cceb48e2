/** One wording, or one for each plural category (where a word decides instead of a number: for each word). */
export type Wording = string | Forms

export type Forms = Readonly<Record<string, string>>

export type TextValues = Readonly<Record<string, string | number>>

const exactForms = ['zero', 'one', 'two']

export function selectForm(text: string, forms: Forms, values: TextValues, rules: Intl.PluralRules): string {
  const decisive = values[decidingPlaceholder(text)] ?? ''
  const form = typeof decisive === 'number' ? selectPluralForm(decisive, forms, rules) : forms[decisive]
  return form ?? forms.other ?? text
}

/** A form for exactly 0, 1 or 2 comes before the rules of the language, which may know no such category. */
function selectPluralForm(count: number, forms: Forms, rules: Intl.PluralRules): string | undefined {
  return forms[exactForms[count] ?? ''] ?? forms[rules.select(count)]
}

/** The placeholder of the English text whose value chooses the form: {count}, or else the last one. */
export function decidingPlaceholder(text: string): string {
  const names = placeholders(text)
  return names.includes('count') ? 'count' : (names.at(-1) ?? '')
}

export function placeholders(text: string): readonly string[] {
  return Array.from(text.matchAll(/\{(\w+)\}/g), ([, name = '']) => name)
}

/** Numbers are written in plain digits in every language, never grouped; texts are inserted unchanged. */
export function fillPlaceholders(text: string, values: TextValues): string {
  return text.replace(/\{(\w+)\}/g, (placeholder, name: string) => String(values[name] ?? placeholder))
}
