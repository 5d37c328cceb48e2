import { countedTexts } from './catalogue/countedTexts.ts'
import type { Translations } from './messages.ts'
import type { Forms } from './wording.ts'

const longVowels: Readonly<Record<string, string>> = { a: 'āā', e: 'ēē', i: 'īī', o: 'ōō', u: 'ūū' }

/** Still to be read, half as long again, and told at a glance from a text that nobody can translate. */
export const lengthenText = (text: string): string =>
  text
    .split(/(\{\w+\})/)
    .map((part) => (part.startsWith('{') ? part : lengthen(part)))
    .join('')

function lengthen(words: string): string {
  const [, start = '', end = ''] = /^(.*?)(\W*)$/s.exec(words)!
  return (
    start.replace(/[aeiou]/g, (vowel) => longVowels[vowel]!).padEnd(Math.ceil(start.length * 1.5), 'ō') + end
  )
}

/** Every text of the catalogue, made longer when it is asked for. */
export const lengthenedTexts: Translations = new Proxy(
  {},
  {
    has: () => true,
    get: (_, key: string) => {
      const counted: Readonly<Record<string, Forms>> = countedTexts
      const forms = { ...counted[key], other: counted[key]?.other ?? key.split('|')[0]! }
      return Object.fromEntries(Object.entries(forms).map(([form, text]) => [form, lengthenText(text)]))
    },
  },
)
