import { type MouseEvent, useState } from 'react'
import { type Color, optionalCssColor, parseCssRgb } from '../../ui/model/color.ts'
import { ColorPickerDialog } from './ColorPickerDialog.tsx'
import { ColorSwatch } from './ColorSwatch.tsx'

type Props = {
  label: string
  /** Null as long as none was chosen. */
  color: Color | null
  /** What shows then, as CSS. */
  fallback: string
  /** Called with null when the usual colour shall hold again. */
  onChange(color: Color | null): void
}

/** A swatch that opens the colour picker, with the colour that it shows. */
export function ColorButton({ label, color, fallback, onChange }: Props) {
  const [startingColor, setStartingColor] = useState<Color>()
  const open = ({ currentTarget }: MouseEvent) => {
    const { backgroundColor } = getComputedStyle(currentTarget.firstElementChild!)
    setStartingColor(parseCssRgb(backgroundColor))
  }
  return (
    <>
      <ColorSwatch label={label} color={optionalCssColor(color) ?? fallback} onPress={open} />
      {startingColor !== undefined && (
        <ColorPickerDialog
          title={label}
          color={startingColor}
          onAnswer={(answer) => {
            setStartingColor(undefined)
            if (answer !== undefined) onChange(answer)
          }}
        />
      )}
    </>
  )
}
