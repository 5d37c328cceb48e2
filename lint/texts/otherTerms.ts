import { type AppLocale, withVariant } from '../../src/l10n/model/locales.ts'
import { type Terms, terms } from '../../src/l10n/model/terms.ts'
import type { Wording } from '../../src/l10n/model/wording.ts'
import { formsOf, textOf } from './translationFaults.ts'

export interface OtherTerm {
  readonly term: string
  readonly key: string
  readonly wording: string
}

/** Texts whose English speaks of something that musicians have a word for, and whose translation lacks that word. */
export async function otherTerms(
  locale: AppLocale,
  translations: Readonly<Record<string, Wording>>,
): Promise<OtherTerm[]> {
  const stems = Object.entries(await loadTerms(locale)).map(
    ([term, words]) => [term, stemPattern(words)] as const,
  )
  return Object.entries(translations).flatMap(([key, wording]) => {
    const [form = ''] = Object.values(formsOf(wording)).reverse()
    return stems
      .filter(([term, stem]) => terms[term as keyof Terms].test(textOf(key)) && !stem.test(form))
      .map(([term]) => ({ term, key, wording: form }))
  })
}

async function loadTerms(locale: AppLocale): Promise<Partial<Terms>> {
  const files = await Promise.all(
    withVariant(locale).map((name) => import(`../../src/l10n/model/translations/${name}/terms.ts`)),
  )
  return Object.assign({}, ...files.map((file) => file.default))
}

/** 'tasto / tast·i': the words of one term, each of which may end otherwise behind the dot. */
const stemPattern = (words: string): RegExp =>
  new RegExp(
    words
      .split(' / ')
      .map((word) =>
        word
          .split(' ')
          .map((part) => part.split('·')[0])
          .join('\\S*\\s+'),
      )
      .join('|'),
    'iu',
  )
