import { tryingLocale } from './locales.ts'
import type { Messages } from './messages.ts'

const longVowels: Readonly<Record<string, string>> = { a: 'āā', e: 'ēē', i: 'īī', o: 'ōō', u: 'ūū' }

/** Still to be read, half as long again, and told at a glance from a text that nobody can translate. */
export function lengthenText(text: string): string {
  const long = text.replace(/[aeiou]/g, (vowel) => longVowels[vowel]!)
  return long.padEnd(Math.ceil(text.length * 1.5), 'ō')
}

export function lengthenMessages(messages: Messages): Messages {
  const say = messages as (...call: readonly unknown[]) => string
  const sayLonger = (...call: readonly unknown[]) => lengthenText(say(...call))
  return Object.assign(sayLonger as Messages, { locale: tryingLocale, withoutNames: messages.withoutNames })
}
