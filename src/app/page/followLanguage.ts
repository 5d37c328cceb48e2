import { computed, effect } from '@preact/signals-core'
import { languageTag } from '../../l10n/model/locales.ts'
import { pickAppLocale } from '../../l10n/model/pickAppLocale.ts'
import { showLocale, shownMessages } from '../../l10n/page/shownMessages.ts'
import { preferencesArrived, uiPreferences } from '../../state/page/preferences.ts'

const chosenLocale = computed(() =>
  pickAppLocale(uiPreferences.value.localeCode ?? undefined, navigator.languages),
)

/** From now on the texts follow the musician's choice. Answers when the first ones can be drawn. */
export function followLanguage(): Promise<void> {
  // Screen readers pronounce by it, and browsers choose between Chinese and Japanese letter shapes.
  effect(() => {
    document.documentElement.lang = languageTag(shownMessages.value.locale)
  })
  return new Promise((resolve) => {
    effect(() => {
      // Without its texts a language shows in English, which is better than no screen.
      if (preferencesArrived.value) void showLocale(chosenLocale.value).finally(resolve)
    })
  })
}
