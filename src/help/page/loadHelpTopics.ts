import type { AppLocale } from '../../l10n/model/locales.ts'
import { contentLocaleCode } from '../model/contentLocaleCode.ts'
import type { HelpTopic } from '../model/helpTopic.ts'

type Pages = { readonly topics: readonly HelpTopic[] }

/** A language that is translated gets a line here. */
const languages: Readonly<Record<string, () => Promise<Pages>>> = {
  en: () => import('./englishTopics.ts'),
}

/** The help pages in the order in which they are listed, in English where the language has none. */
export const loadHelpTopics = async (locale: AppLocale): Promise<readonly HelpTopic[]> =>
  (await (languages[contentLocaleCode(locale)] ?? languages.en!)()).topics
