import type { AppLocale } from '../../l10n/model/locales.ts'

/** The name under which help pages and manuals of a language are kept. Chinese is written in one script only. */
export const contentLocaleCode = (locale: AppLocale): string => (locale === 'zh_Hans' ? 'zh' : locale)
