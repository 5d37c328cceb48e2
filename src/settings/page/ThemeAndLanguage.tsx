/*
 * Lets the user pick the theme and the language. Each pick goes straight into the preferences. The
 * language list uses 'system' where the preference holds null, so the row translates between the
 * two in both directions.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { PreferenceSelect } from '../../state/page/PreferenceSelect.tsx'
import { usePagePreferences, usePreference } from '../../state/page/usePreference.ts'
import { Select } from '../../ui/page/Select.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import { languageChoices } from '../model/languageChoices.ts'

/** What is looked for first. */
export function ThemeAndLanguage() {
  const t = useMessages()
  return (
    <div>
      <PreferenceSelect
        name="themeMode"
        label={t('Theme')}
        options={[
          { value: 'system', label: t('System default', 'theme') },
          { value: 'light', label: t('Light') },
          { value: 'dark', label: t('Dark', 'theme') },
        ]}
      />
      <LanguageRow />
    </div>
  )
}

/** It shows as soon as there is a choice, or one to take back. */
function LanguageRow() {
  const t = useMessages()
  const { changePreferences } = usePagePreferences()
  const chosen = usePreference('localeCode')
  const choices = languageChoices(t)
  // Stands after the hooks, which must run in the same order on every render. Two choices and a
  // null preference hide the row; two choices and a stored code keep it.
  if (choices.length < 3 && chosen === null) return null
  return (
    <SettingRow label={t('Language')}>
      <Select
        label={t('Language')}
        options={choices.map(({ code, label }) => ({ value: code ?? 'system', label }))}
        value={choices.find(({ code }) => code === chosen)?.code ?? 'system'}
        onChange={(code) => changePreferences({ localeCode: code === 'system' ? null : code })}
      />
    </SettingRow>
  )
}
