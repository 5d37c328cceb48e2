/*
 * Binds the choice of a notice's text to the current locale, so that one call of the hook serves
 * any number of texts.
 */
import { languageTag } from '../../l10n/model/locales.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { TextByLanguage } from '../model/appNotice.ts'
import { localizedNoticeText } from '../model/localizedNoticeText.ts'

/** Gives the texts of notices in the musician's language. */
export function useNoticeText(): (translations: TextByLanguage | null) => string {
  const { locale } = useMessages()
  return (translations) => localizedNoticeText(translations, languageTag(locale))
}
