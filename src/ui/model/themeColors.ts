import { blendOver, type Color, contrast } from './color.ts'
import type { AppColorPalette } from './colorPalettes.ts'
import { colorOfOklch, oklchOf } from './oklch.ts'

/** Below this, text is hard to read at arm's length. */
const readableContrast = 4.5
/** Enough to find an icon or the edge of a control. */
const visibleContrast = 3
/** Something that cannot be used now: there, but standing back. */
const faintContrast = 2.5

const red = 0xffe5383b
const danger = { light: 0xffba1a1a, dark: 0xffffb4ab }
const onDanger = { light: 0xffffffff, dark: 0xff690005 }
const warning = { light: 0xffffe08a, dark: 0xff4a3d00 }
const onWarning = { light: 0xff3a2f00, dark: 0xffffe08a }
const shadow = { light: 0x2e000000, dark: 0x8c000000 }
const scrim = { light: 0x66000000, dark: 0x99000000 }

/**
 * The colours of the screens for one palette, by role. A palette's own colours stay as they are wherever they
 * can be read; text and fills that would be too faint move along their own hue until they can.
 */
export function themeColors(palette: AppColorPalette) {
  const { brightness, background, surface, surfaceVariant, foreground, accent, onAccent } = palette
  const field = blendOver(accent, surfaceVariant, 0.06)
  const selection = blendOver(accent, surface, 0.12)
  const dangerContainer = blendOver(red, surface, 0.22)
  const grounds = [background, surface, surfaceVariant, field, selection]
  const onGrounds = (color: Color, least: number) => standingOut(blendOver(color, background), grounds, least)

  return {
    background,
    surface,
    'surface-variant': surfaceVariant,
    popover: brightness === 'dark' ? surfaceVariant : background,
    field,
    selection,
    text: onGrounds(foreground, readableContrast),
    'text-secondary': onGrounds(palette.secondaryText, readableContrast),
    'text-disabled': onGrounds(palette.faintText, faintContrast),
    'text-accent': onGrounds(accent, readableContrast),
    'text-danger': standingOut(danger[brightness], [...grounds, dangerContainer], readableContrast),
    accent: onGrounds(accent, visibleContrast),
    'accent-third': onGrounds(thirdAccent(palette), visibleContrast),
    'accent-fill': standingOut(accent, [onAccent], readableContrast),
    'on-accent': onAccent,
    'accent-container': palette.accentContainer,
    'on-accent-container': palette.onAccentContainer,
    'danger-fill': danger[brightness],
    'on-danger': onDanger[brightness],
    'danger-container': dangerContainer,
    'on-danger-container': standingOut(foreground, [dangerContainer], readableContrast),
    'warning-container': warning[brightness],
    'on-warning-container': onWarning[brightness],
    border: blendOver(palette.border, background),
    divider: blendOver(palette.divider, background),
    'control-border': onGrounds(palette.mutedText, visibleContrast),
    shadow: shadow[brightness],
    scrim: scrim[brightness],
  } satisfies Record<string, Color>
}

export type ThemeColorRole = keyof ReturnType<typeof themeColors>

/** The colour itself where it stands out enough from all grounds, else the nearest lightness of its hue that does. */
function standingOut(color: Color, grounds: readonly Color[], least: number): Color {
  const { lightness, chroma, hue } = oklchOf(color)
  const step = oklchOf(grounds[0]!).lightness > 0.6 ? -0.01 : 0.01
  let result = color
  for (let next = lightness; next > 0 && next < 1; next += step) {
    if (grounds.every((ground) => contrast(result, ground) >= least)) break
    result = colorOfOklch({ lightness: next, chroma, hue })
  }
  return result
}

/** A palette has one accent; a neighbouring hue of the same strength goes with it. */
export function thirdAccent({ accent }: AppColorPalette): Color {
  const { lightness, chroma, hue } = oklchOf(accent)
  return colorOfOklch({ lightness, chroma, hue: hue + Math.PI / 3 })
}
