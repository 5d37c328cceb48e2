import type { TextByLanguage } from './appNotice.ts'

/** The text for a language tag such as "pt-BR": else that of its language, else the English one, else any. */
export function localizedNoticeText(translations: TextByLanguage | null, tag: string): string {
  const all = new Map(Object.entries(translations ?? {}))
  const [language = ''] = tag.split('-')
  return all.get(tag) || all.get(language) || all.get('en') || [...all.values()][0] || ''
}
