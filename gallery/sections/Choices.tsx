/*
 * Shows switches, checkboxes and segmented choices whose values live in the state of the
 * component. Each live control receives its value and reports a change through its setter, which
 * draws the section again.
 */
import Moon from 'lucide-react/icons/moon'
import Sun from 'lucide-react/icons/sun'
import { useState } from 'react'
import { CheckboxRow } from '../../src/ui/page/CheckboxRow.tsx'
import { SegmentedChoice } from '../../src/ui/page/SegmentedChoice.tsx'
import { SwitchRow } from '../../src/ui/page/SwitchRow.tsx'

export function Choices() {
  // Drives two switches in opposite senses: turning on "Lock chords on stage" stores false here
  // and so turns off "Keep the screen on". Both looks are therefore visible at once.
  const [keepAwake, setKeepAwake] = useState(true)
  // Has to equal the value of one of the options below, as "minor" does, for a segment to match
  // it.
  const [mode, setMode] = useState('minor')
  const [brightness, setBrightness] = useState('dark')
  // Shared by both checkboxes, so exactly one of them is checked.
  const [port, setPort] = useState(true)
  return (
    <div>
      <SwitchRow label="Keep the screen on" checked={keepAwake} onChange={setKeepAwake} />
      <SwitchRow
        label="Lock chords on stage"
        help="Transposing and the capo stay as they are until you leave the stage view."
        checked={!keepAwake}
        onChange={(checked) => setKeepAwake(!checked)}
      />
      <SwitchRow label="Sync over Wi-Fi" checked disabled onChange={() => {}} />
      <CheckboxRow label="USB MIDI pedal" checked={port} onChange={setPort} />
      <CheckboxRow label="Lighting desk" checked={!port} onChange={() => setPort(!port)} />
      <SegmentedChoice
        label="Mode"
        value={mode}
        onChange={setMode}
        options={[
          { value: 'major', label: 'Major' },
          { value: 'minor', label: 'Minor' },
          { value: 'modal', label: 'Modal' },
        ]}
      />
      <br />
      <SegmentedChoice
        label="Brightness"
        value={brightness}
        onChange={setBrightness}
        options={[
          { value: 'light', label: 'Light', icon: Sun },
          { value: 'dark', label: 'Dark', icon: Moon },
        ]}
      />
    </div>
  )
}
