/*
 * Shows the interface scale and the light and dark palettes as three rows of settings. The scale
 * row is bound to its preference by name through PreferenceSelect, while the two palette rows read
 * their current id with usePreference and write the picked one with changePreferences. The
 * component holds no state of its own.
 */
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { PreferenceSelect } from '../../state/page/PreferenceSelect.tsx'
import { usePagePreferences, usePreference } from '../../state/page/usePreference.ts'
import { darkColorPalettes, lightColorPalettes } from '../../ui/model/colorPalettes.ts'
import { interfaceScales } from '../../ui/model/interfaceScale.ts'
import { ColorPalettePicker } from '../../ui/page/ColorPalettePicker.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'

/** How large everything is, and in which colours. */
export function AppearancePage() {
  const t = useMessages()
  // Each picker passes an object with just the one key it changes.
  const { changePreferences } = usePagePreferences()
  return (
    <>
      <PreferenceSelect
        name="uiScale"
        label={t('UI scale')}
        help={t(
          'Applies app-wide to text and control density. System accessibility text size still applies on top.',
        )}
        options={interfaceScales.map((scale) => ({ value: scale, label: scaleLabels(t)[scale] }))}
      />
      <SettingRow label={t('Light theme')}>
        <ColorPalettePicker
          label={t('Light theme')}
          palettes={lightColorPalettes}
          selectedId={usePreference('lightThemeId')}
          onChange={(lightThemeId) => changePreferences({ lightThemeId })}
        />
      </SettingRow>
      <SettingRow label={t('Dark theme')}>
        <ColorPalettePicker
          label={t('Dark theme')}
          palettes={darkColorPalettes}
          selectedId={usePreference('darkThemeId')}
          onChange={(darkThemeId) => changePreferences({ darkThemeId })}
        />
      </SettingRow>
    </>
  )
}

/**
 * Each option looks up its label by the scale itself, so the keys must equal the numbers in
 * interfaceScales: 1.15 gives "Large (115%)". GeneralPage.tsx has its own copy of this table, so a
 * new scale needs a label in both.
 */
const scaleLabels = (t: Messages): Readonly<Record<(typeof interfaceScales)[number], string>> => ({
  0.85: t('Small (85%)'),
  1: t('Default (100%)'),
  1.15: t('Large (115%)'),
  1.3: t('Extra large (130%)'),
  1.5: t('Huge (150%)'),
})
