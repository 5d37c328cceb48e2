/*
 * Measures the contrast of the colours that themeColors gives for the light and dark palettes,
 * pair by pair of text and ground.
 */
import { expect, test } from 'vitest'
import { contrast } from './color.ts'
import { darkColorPalettes, lightColorPalettes } from './colorPalettes.ts'
import { type ThemeColorRole, themeColors } from './themeColors.ts'

const texts: ThemeColorRole[] = ['text', 'text-secondary', 'text-accent', 'text-danger']
const grounds: ThemeColorRole[] = [
  'background',
  'surface',
  'surface-variant',
  'popover',
  'field',
  'selection',
]
/**
 * Four texts on six grounds give 24 pairs; the other six set a text on the fill or container it
 * belongs to.
 */
const pairs: [ThemeColorRole, ThemeColorRole][] = [
  ...texts.flatMap((text) => grounds.map((ground): [ThemeColorRole, ThemeColorRole] => [text, ground])),
  ['on-accent', 'accent-fill'],
  ['on-accent-container', 'accent-container'],
  ['on-danger', 'danger-fill'],
  ['on-danger-container', 'danger-container'],
  ['text-danger', 'danger-container'],
  ['on-warning-container', 'warning-container'],
]

test.each([...lightColorPalettes, ...darkColorPalettes])('text can be read in $label', (palette) => {
  const colors = themeColors(palette)
  // Collects the failing pairs, so that a failed test names them.
  const faint = pairs.filter(([text, ground]) => contrast(colors[text], colors[ground]) < 4.5)
  expect(faint).toEqual([])
  expect(contrast(colors['control-border'], colors.background)).toBeGreaterThanOrEqual(3)
})

test("keeps a palette's own colours where they can be read", () => {
  // Relies on the first dark palette having a text and an accent that already pass, since
  // standingOut then returns them untouched.
  const [palette] = darkColorPalettes
  expect(themeColors(palette!)).toMatchObject({
    background: palette!.background,
    text: palette!.foreground,
    'text-accent': palette!.accent,
    'accent-fill': palette!.accent,
  })
})
