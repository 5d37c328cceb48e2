/*
 * Puts the shared editor settings above two switches, one for filters and one for line spacing.
 * EditorSettings is also shown by GeneralPage, so a change inside it appears in both places.
 */
import { EditorSettings } from '../../editor/page/EditorSettings.tsx'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { PreferenceSwitch } from '../../state/page/PreferenceSwitch.tsx'

/** How songs are written and found. */
export function EditingPage() {
  // Both switches find their preference by the name they are given, so a name has to match the
  // stored key exactly, whatever the label says.
  const t = useMessages()
  return (
    <>
      <EditorSettings />
      <PreferenceSwitch
        name="separateFiltersPerTab"
        label={t('Separate filters per tab')}
        help={t(
          'When on, the Songs tab and the setlist song picker each keep their own search, star, tag and sort filters. When off, both tabs share one set of filters (the previous behaviour).',
        )}
      />
      <PreferenceSwitch
        name="showInlineLineSpacing"
        label={t('Show per-section line-spacing sliders')}
        help={t(
          "Off (default): each Format → Fonts row shows only a size slider; adjust a section's line spacing from its “Aa” font popup, or use the global Appearance “Line spacing”. On: also show an inline line-spacing slider in every Fonts row.",
        )}
      />
    </>
  )
}
