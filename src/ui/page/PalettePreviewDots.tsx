/*
 * Draws a palette as a row of coloured dots, hidden from screen readers.
 */
import { cssColor } from '../model/color.ts'
import type { AppColorPalette } from '../model/colorPalettes.ts'
import css from './PalettePreviewDots.module.css'

/**
 * The dots follow this order. Each name is looked up in the palette and also serves as the React
 * key, so it may stand here only once.
 */
const roles = ['accent', 'background', 'accentContainer', 'foreground', 'mutedText', 'surface'] as const

export function PalettePreviewDots({ palette }: { palette: AppColorPalette }) {
  return (
    <span aria-hidden className={css.preview}>
      {roles.map((role) => (
        <span key={role} className={css.dot} style={{ backgroundColor: cssColor(palette[role]) }} />
      ))}
    </span>
  )
}
