/*
 * Shows sliders and a stepper, each bound to a state of its own. The output at the end prints the
 * four values as JSON under a test id, so that a test can read what a control has set.
 */
import { useState } from 'react'
import { SettingRow } from '../../src/ui/page/SettingRow.tsx'
import { Slider } from '../../src/ui/page/Slider.tsx'
import { Stepper } from '../../src/ui/page/Stepper.tsx'
import { UnitSliderField } from '../../src/ui/page/UnitSliderField.tsx'
import { Row } from '../Row.tsx'

export function Sliders() {
  // A factor between 0.5 and 4, shown as a percentage: 1.2 is 120 percent.
  const [size, setSize] = useState(1.2)
  const [spacing, setSpacing] = useState(12)
  // Two numbers make a range; the label joins them, at first to "Frets 0 to 12".
  const [frets, setFrets] = useState<readonly number[]>([0, 12])
  // Stays between 0 and 12, because the stepper gets undefined in place of a handler at either
  // end.
  const [capo, setCapo] = useState(2)
  return (
    <>
      <SettingRow label="Text size">
        <UnitSliderField
          label="Text size"
          kind="percent"
          minimum={0.5}
          maximum={4}
          value={size}
          onChange={setSize}
        />
      </SettingRow>
      <SettingRow label="Left margin">
        <UnitSliderField
          label="Left margin"
          kind="pixels"
          minimum={0}
          maximum={600}
          value={spacing}
          onChange={setSpacing}
        />
      </SettingRow>
      <SettingRow label={`Frets ${frets.join(' to ')}`}>
        <Slider label="Frets" value={frets} minimum={0} maximum={24} onChange={setFrets} />
      </SettingRow>
      <Row>
        Capo {capo}
        <Stepper
          onDecrease={capo > 0 ? () => setCapo(capo - 1) : undefined}
          onIncrease={capo < 12 ? () => setCapo(capo + 1) : undefined}
        />
      </Row>
      <output data-testid="values">{JSON.stringify({ size, spacing, frets, capo })}</output>
    </>
  )
}
