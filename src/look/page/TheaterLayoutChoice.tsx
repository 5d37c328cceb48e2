/*
 * Switches the layout for theater mode on and lets the musician pick which saved one it is. Both
 * answers are preferences: the switch writes one itself, and the picker, which is mounted only
 * while that one is on, writes the id of a layout.
 */
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { PreferenceSwitch } from '../../state/page/PreferenceSwitch.tsx'
import { usePagePreferences, usePreference } from '../../state/page/usePreference.ts'
import { Banner } from '../../ui/page/Banner.tsx'
import { Select } from '../../ui/page/Select.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'

/** The saved layout that all songs wear on stage. */
export function TheaterLayoutChoice() {
  const t = useMessages()
  // The hook stands to the left of the && and so runs on every render, as hooks must.
  return (
    <>
      <PreferenceSwitch
        name="useTheaterLayout"
        label={t('Enable specific layout for theater mode')}
        help={t(
          'When on, entering theater mode applies the chosen layout preset (fonts, scale, visibility, chord-diagram layout) and reverts to the previous look on exit. Instrument, tuning, capo, and per-song chord diagrams are not changed.',
        )}
      />
      {usePreference('useTheaterLayout') && <TheaterLayoutPicker />}
    </>
  )
}

function TheaterLayoutPicker() {
  const t = useMessages()
  const { changePreferences } = usePagePreferences()
  const layouts = useValue(useCore().displayLayouts.displayLayouts) ?? []
  const chosenId = usePreference('theaterLayoutId')
  // The stored id can outlive its layout. Nothing is found then, and the picker shows the prompt
  // to select one, while the preference keeps the old id.
  const chosen = layouts.find(({ id }) => id === chosenId)
  if (layouts.length === 0)
    return <Banner tone="plain">{t('No saved layouts — save one from the Format sidebar first.')}</Banner>
  // The empty option is listed only while no layout is chosen, and picking it changes nothing, so
  // the choice can be replaced here but not cleared.
  return (
    <SettingRow label={t('Theater mode layout')}>
      <Select
        label={t('Theater mode layout')}
        options={[
          ...(chosen ? [] : [{ value: '', label: t('Select a layout…') }]),
          ...layouts.map(({ id, name }) => ({ value: id, label: name })),
        ]}
        value={chosen?.id ?? ''}
        onChange={(id) => id && changePreferences({ theaterLayoutId: id })}
      />
    </SettingRow>
  )
}
