import { cssColor } from '../model/color.ts'
import type { AppColorPalette } from '../model/colorPalettes.ts'
import { themeColors } from '../model/themeColors.ts'

export function applyTheme(palette: AppColorPalette): void {
  const { style } = document.documentElement
  style.colorScheme = palette.brightness
  for (const [role, color] of Object.entries(themeColors(palette))) {
    style.setProperty(`--color-${role}`, cssColor(color))
  }
}
