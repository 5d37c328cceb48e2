/*
 * Translates between the English names that journeys use and the wordings of another language, in
 * both directions. readWordings pairs the English forms of each key with those of the language.
 * From these, otherName builds an expression that finds an element by either name, and keyOf leads
 * from a text on the screen back to its key. Placeholders such as {count} become groups, so that
 * values found in an English name can be put into the translation.
 */
import { keys, textOf } from '../../lint/texts/translationFaults.ts'
import { countedTexts } from '../../src/l10n/model/catalogue/countedTexts.ts'
import { lengthenText } from '../../src/l10n/model/lengthenedTexts.ts'
import { type AppLocale, tryingLocale } from '../../src/l10n/model/locales.ts'
import { loadAllTranslations } from '../../src/l10n/model/messages.ts'
import type { Forms, Wording } from '../../src/l10n/model/wording.ts'

interface Wordings {
  readonly key: string
  readonly english: readonly string[]
  readonly own: readonly string[]
}

/**
 * Matches placeholders after RegExp.escape, when {count} has become \{count\}.
 */
const isPlaceholder = /\\\{(\w+)\\\}/g
/** What a wording looks like once its placeholders are filled. */
function patternOf(wording: string): RegExp {
  const known = new Set<string>()
  const source = RegExp.escape(wording).replace(isPlaceholder, (_, name: string) => {
    // A placeholder that comes again must have the same value: "{n} of {n}" fits "3 of 3" but not
    // "3 of 4".
    if (known.has(name)) return `\\k<${name}>`
    known.add(name)
    return `(?<${name}>.+?)`
  })
  return new RegExp(`^${source}$`, 'isu')
}

/** What the screens of another language call the things that journeys know by their English names. */
export async function createOtherNames(locale: AppLocale) {
  const all = await readWordings(locale)
  const found = new Map<string, RegExp | string>()
  // If two keys share a wording, the later one wins.
  const keys = new Map(all.flatMap(({ key, own }) => own.map((text) => [text, key] as const)))
  // Only wordings with two letters in a row outside their placeholders. One like "{a} · {b}" would
  // claim almost any text with a dot.
  const patterns = all.flatMap(({ key, own }) =>
    own
      .filter((text) => /\p{L}{2}/u.test(text.replaceAll(/\{\w+\}/g, '')) && text.includes('{'))
      .map((text) => ({ key, pattern: patternOf(text) })),
  )

  const wordingsOf = (name: string | RegExp, exact: boolean): readonly string[] => {
    if (typeof name !== 'string') {
      return all
        .filter(({ english }) => english.some((text) => name.test(text)))
        .flatMap(({ own }) => own.map(loose))
    }
    // The name "3 songs" fits "{count} songs" with count = 3, and that 3 is then filled into each
    // form of the translation.
    const whole = all.flatMap(({ english, own }) => {
      const values = english.map((text) => patternOf(text).exec(name)).find(Boolean)
      return values ? own.map((text) => RegExp.escape(fill(text, values.groups ?? {}))) : []
    })
    // "Add: Fixtures" and "Print…" are put together on the screen.
    if (whole.length === 0 && /. ?…$/.test(name))
      return wordingsOf(name.replace(/ ?…$/, ''), true).map((wording) => `${wording} ?…`)
    if (whole.length === 0 && name.includes(': ')) {
      // Each part may stand as it is or translated, since a part such as a song's title has no
      // wording.
      const parts = name.split(': ').map((part) => [RegExp.escape(part), ...wordingsOf(part, true)])
      return [parts.map((own) => `(?:${own.join('|')})`).join(': ')]
    }
    // One or two letters are part of too many texts to say which is meant.
    if (exact || name.length < 3) return whole
    // Locators also find a part of a name unless told to be exact, so every longer text that
    // contains it is a candidate.
    const part = name.toLowerCase()
    const longer = all.filter(({ english }) => english.some((text) => text.toLowerCase().includes(part)))
    return [...whole, ...longer.flatMap(({ own }) => own.map(loose))]
  }

  return {
    /** As locators take it. What nobody translates, such as a song's title, is found as well. */
    otherName(name: string | RegExp, exact = false): string | RegExp {
      const id = `${name}|${exact}`
      const known = found.get(id)
      if (known) return known
      const wordings = wordingsOf(name, exact)
      // The name itself stays among the choices, for things that keep their English name in every
      // language.
      const itself = typeof name === 'string' ? RegExp.escape(name) : name.source
      const union = [itself, ...new Set(wordings)].join('|')
      const other =
        wordings.length === 0
          ? name
          : new RegExp(exact ? `^(?:${union})$` : `(?:${union})`, exact ? 'u' : 'iu')
      found.set(id, other)
      return other
    },
    /** Which text of the catalogue stands on the screen. */
    keyOf(shown: string): string | undefined {
      // The exact text goes first, as a pattern with placeholders could fit it too and lead to
      // another key.
      const known = keys.get(shown)
      if (known !== undefined) return known
      return patterns.find(({ pattern }) => pattern.test(shown))?.key
    },
  }
}

const fill = (text: string, values: Readonly<Record<string, string>>) =>
  text.replace(/\{(\w+)\}/g, (all, name: string) => values[name] ?? all)
const loose = (wording: string) => RegExp.escape(wording).replace(isPlaceholder, '.*')

async function readWordings(locale: AppLocale): Promise<readonly Wordings[]> {
  const isEnglish = locale === 'en' || locale === tryingLocale
  const translations: Readonly<Record<string, Wording>> = isEnglish ? {} : await loadAllTranslations(locale)
  const counted: Readonly<Record<string, Forms>> = countedTexts
  return keys.map((key) => {
    // The counted forms and the plain text may be the same, and the set keeps one of them.
    const english = [...new Set([...Object.values(counted[key] ?? {}), textOf(key)])]
    const own = translations[key]
    // The trying locale has no translations: its wordings are the English ones, made longer.
    if (locale === tryingLocale) return { key, english, own: english.map(lengthenText) }
    return {
      key,
      english,
      own: own === undefined ? english : typeof own === 'string' ? [own] : Object.values(own),
    }
  })
}
