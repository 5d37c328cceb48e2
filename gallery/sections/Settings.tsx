/*
 * Lays out a page of settings with sample values: appearance in one section, and in the other an
 * instrument and a switch inside a locked area. The choices are held in this component and go back
 * to the controls that made them, so nothing is saved and a reload starts from the values below.
 * Mode and palette do not change the look of this page either.
 */
import { useState } from 'react'
import { parseHexColor } from '../../src/ui/model/color.ts'
import { darkColorPalettes } from '../../src/ui/model/colorPalettes.ts'
import { ColorPalettePicker } from '../../src/ui/page/ColorPalettePicker.tsx'
import { ColorSwatchButton } from '../../src/ui/page/ColorSwatchButton.tsx'
import { LockedArea } from '../../src/ui/page/LockedArea.tsx'
import { Section } from '../../src/ui/page/Section.tsx'
import { SegmentedChoice } from '../../src/ui/page/SegmentedChoice.tsx'
import { Select } from '../../src/ui/page/Select.tsx'
import { SettingRow } from '../../src/ui/page/SettingRow.tsx'
import { SwitchRow } from '../../src/ui/page/SwitchRow.tsx'
import { Row } from '../Row.tsx'

/**
 * Outside the component, so that each render passes the same array; 'ukulele', chosen at first, is
 * one of its values.
 */
const instruments = [
  { value: 'guitar', label: 'Guitar' },
  { value: 'ukulele', label: 'Ukulele' },
  { value: 'banjo', label: 'Banjo' },
]

export function Settings() {
  // Goes to the picker as the selected id beside the dark palettes, so it names a palette from
  // that list.
  const [themeId, setThemeId] = useState('gruvboxDark')
  // Holds the value of an option, not its label: 'system' is shown as Auto.
  const [mode, setMode] = useState('system')
  const [instrument, setInstrument] = useState('ukulele')
  // Both colours sit in one object, so each handler spreads the present one and replaces its own
  // half; without the spread, changing the light colour would drop the dark one. The assertions
  // rely on both literals being colours that parseHexColor can read.
  const [colors, setColors] = useState({ light: parseHexColor('ff8800')!, dark: parseHexColor('ffb300')! })
  return (
    <div>
      <Section title="Appearance">
        <SettingRow label="Theme">
          <SegmentedChoice
            label="Theme"
            value={mode}
            onChange={setMode}
            options={[
              { value: 'light', label: 'Light' },
              { value: 'dark', label: 'Dark' },
              { value: 'system', label: 'Auto' },
            ]}
          />
        </SettingRow>
        <SettingRow label="Dark colours">
          <ColorPalettePicker
            label="Dark colours"
            palettes={darkColorPalettes}
            selectedId={themeId}
            onChange={setThemeId}
          />
        </SettingRow>
        <SettingRow label="Root of a chord" help="In the light and in the dark theme.">
          <Row>
            <ColorSwatchButton
              label="Light"
              color={colors.light}
              onChange={(light) => setColors({ ...colors, light })}
            />
            <ColorSwatchButton
              label="Dark"
              color={colors.dark}
              onChange={(dark) => setColors({ ...colors, dark })}
              highlighted
            />
          </Row>
        </SettingRow>
      </Section>
      <Section title="Chords">
        <LockedArea locked reason="This device only receives" onPress={() => {}}>
          <SettingRow label="Instrument for new songs">
            <Select
              label="Instrument for new songs"
              options={instruments}
              value={instrument}
              onChange={setInstrument}
            />
          </SettingRow>
          <SwitchRow label="Finger numbers" checked onChange={() => {}} />
        </LockedArea>
      </Section>
    </div>
  )
}
