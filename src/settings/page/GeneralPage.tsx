/*
 * Gathers the theme mode, the language, the scale, the palettes and the editor settings on one
 * page. Current values come from usePreference and are passed down to the controls, whose onChange
 * writes the new value back through changePreferences. The language has a row component of its
 * own, because its stored value has to be translated to and from what the menu uses.
 */
import { EditorSettings } from '../../editor/page/EditorSettings.tsx'
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePagePreferences, usePreference } from '../../state/page/usePreference.ts'
import { darkColorPalettes, lightColorPalettes } from '../../ui/model/colorPalettes.ts'
import { interfaceScales } from '../../ui/model/interfaceScale.ts'
import { ColorPalettePicker } from '../../ui/page/ColorPalettePicker.tsx'
import { Section } from '../../ui/page/Section.tsx'
import { Select } from '../../ui/page/Select.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import { languageChoices } from '../model/languageChoices.ts'
import css from './GeneralPage.module.css'

/** How the app looks, and which language it speaks. */
export function GeneralPage() {
  const t = useMessages()
  const { changePreferences } = usePagePreferences()
  // The onChange handlers below name their parameter after the preference, which hides these
  // constants inside them. What gets written is therefore the newly picked value and not the one
  // read here.
  const themeMode = usePreference('themeMode')
  const uiScale = usePreference('uiScale')
  const lightThemeId = usePreference('lightThemeId')
  const darkThemeId = usePreference('darkThemeId')
  return (
    <div className={css.general}>
      <div>
        <SettingRow label={t('Theme')}>
          <Select
            label={t('Theme')}
            options={[
              { value: 'system', label: t('System default', 'theme') },
              { value: 'light', label: t('Light') },
              { value: 'dark', label: t('Dark', 'theme') },
            ]}
            value={themeMode}
            onChange={(themeMode) => changePreferences({ themeMode })}
          />
        </SettingRow>
        <LanguageRow />
      </div>
      <Section title={t('THEMES & SCALE')}>
        <SettingRow
          label={t('UI scale')}
          help={t(
            'Applies app-wide to text and control density. System accessibility text size still applies on top.',
          )}
        >
          <Select
            label={t('UI scale')}
            options={interfaceScales.map((scale) => ({ value: scale, label: scaleLabels(t)[scale] }))}
            value={uiScale}
            onChange={(uiScale) => changePreferences({ uiScale })}
          />
        </SettingRow>
        <SettingRow label={t('Light theme')}>
          <ColorPalettePicker
            label={t('Light theme')}
            palettes={lightColorPalettes}
            selectedId={lightThemeId}
            onChange={(lightThemeId) => changePreferences({ lightThemeId })}
          />
        </SettingRow>
        <SettingRow label={t('Dark theme')}>
          <ColorPalettePicker
            label={t('Dark theme')}
            palettes={darkColorPalettes}
            selectedId={darkThemeId}
            onChange={(darkThemeId) => changePreferences({ darkThemeId })}
          />
        </SettingRow>
      </Section>
      <Section title={t('EDITING')}>
        <EditorSettings />
      </Section>
    </div>
  )
}

/**
 * Maps between the stored locale, where null follows the system, and the menu, where the same
 * choice is the string "system".
 */
function LanguageRow() {
  const t = useMessages()
  const { changePreferences } = usePagePreferences()
  // If no option matches the stored code, as with null, the menu falls back to "system". That
  // affects the display alone: the preference stays as it is until someone picks an entry.
  const localeCode = usePreference('localeCode')
  // A code of null becomes "system" and "de" stays "de". On a change the way back is taken, so
  // picking the first entry stores null again. This works as long as no locale in the table is
  // itself called "system".
  const options = languageChoices(t).map(({ code, label }) => ({ value: code ?? 'system', label }))
  return (
    <SettingRow label={t('Language')}>
      <Select
        label={t('Language')}
        options={options}
        value={options.find(({ value }) => value === localeCode)?.value ?? 'system'}
        onChange={(code) => changePreferences({ localeCode: code === 'system' ? null : code })}
      />
    </SettingRow>
  )
}

/**
 * Keyed by the numbers in interfaceScales, so 0.85 gives "Small (85%)". A scale without an entry
 * would leave its option without a label. AppearancePage.tsx keeps a table of the same kind.
 */
const scaleLabels = (t: Messages): Readonly<Record<(typeof interfaceScales)[number], string>> => ({
  0.85: t('Small (85%)'),
  1: t('Default (100%)'),
  1.15: t('Large (115%)'),
  1.3: t('Extra large (130%)'),
  1.5: t('Huge (150%)'),
})
