import { useRef, useState } from 'react'
import { type Color, optionalCssColor, parseCssRgb } from '../../ui/model/color.ts'
import { Tooltip } from '../../ui/page/Tooltip.tsx'
import css from './ColorButton.module.css'
import { ColorPickerDialog } from './ColorPickerDialog.tsx'

type Props = {
  label: string
  /** Null as long as none was chosen. */
  color: Color | null
  /** What shows then, as CSS. */
  fallback: string
  /** Called with null when the usual colour shall hold again. */
  onChange(color: Color | null): void
}

/** A swatch that opens the colour picker. */
export function ColorButton({ label, color, fallback, onChange }: Props) {
  const swatch = useRef<HTMLSpanElement>(null)
  const [startingColor, setStartingColor] = useState<Color>()
  const open = () => setStartingColor(parseCssRgb(getComputedStyle(swatch.current!).backgroundColor))
  return (
    <>
      <Tooltip text={label}>
        <button type="button" className={css.button} aria-label={label} onClick={open}>
          <span
            ref={swatch}
            className={css.swatch}
            style={{ backgroundColor: optionalCssColor(color) ?? fallback }}
          />
        </button>
      </Tooltip>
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
