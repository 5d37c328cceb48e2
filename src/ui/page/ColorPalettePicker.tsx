/*
 * Offers palettes in a select, each with its preview dots, and reports the id of the chosen one.
 */
import { type AppColorPalette, paletteById } from '../model/colorPalettes.ts'
import { PalettePreviewDots } from './PalettePreviewDots.tsx'
import { Select } from './Select.tsx'

type Props = {
  label: string
  /** The light ones or the dark ones. */
  palettes: readonly AppColorPalette[]
  selectedId: string
  onChange(id: string): void
}

export function ColorPalettePicker({ label, palettes, selectedId, onChange }: Props) {
  const options = palettes.map((palette) => ({
    value: palette.id,
    label: palette.label,
    mark: <PalettePreviewDots palette={palette} />,
  }))
  // The select shows the id of the palette that the lookup returns, which need not be `selectedId`
  // itself.
  const { id } = paletteById(palettes, selectedId)
  return <Select label={label} options={options} value={id} onChange={onChange} />
}
