/*
 * Shows small controls that belong over or beside a song, most of them driven by state held here.
 * The text size goes to its stepper and to the badge, so a step shows in both.
 */
import Play from 'lucide-react/icons/play'
import { useState } from 'react'
import { ColorOverrideRow } from '../../src/ui/page/ColorOverrideRow.tsx'
import { FieldPair } from '../../src/ui/page/FieldPair.tsx'
import { IndentStepper } from '../../src/ui/page/IndentStepper.tsx'
import { PercentBadge } from '../../src/ui/page/PercentBadge.tsx'
import { TextField } from '../../src/ui/page/TextField.tsx'
import { TextSizeStepper } from '../../src/ui/page/TextSizeStepper.tsx'
import { TheaterPlayPauseFlash } from '../../src/ui/page/TheaterPlayPauseFlash.tsx'
import { Row } from '../Row.tsx'

export function Overlays() {
  // A factor, not a percentage: the badge gets it times 100 and rounded, so 1 becomes 100.
  const [size, setSize] = useState(1)
  const [margin, setMargin] = useState(20)
  // Null means that no colour overrides the default, which the row gets separately.
  const [color, setColor] = useState<number | null>(null)
  // Text, not a number, so an empty or half-typed width is kept as it stands.
  const [width, setWidth] = useState('210')
  return (
    <>
      <Row>
        <TextSizeStepper value={size} onChange={setSize} onDrag={setSize} />
        <IndentStepper value={margin} onChange={setMargin} onDrag={setMargin} />
      </Row>
      <Row>
        <PercentBadge percent={Math.round(size * 100)} />
        <TheaterPlayPauseFlash icon={Play} />
      </Row>
      <ColorOverrideRow label="Chords" override={color} defaultColor={0xff8dd5b2} onChange={setColor} />
      <FieldPair>
        <TextField label="Page width" value={width} onChange={setWidth} unit="mm" />
        <TextField label="Page height" value="297" onChange={() => {}} unit="mm" />
      </FieldPair>
    </>
  )
}
