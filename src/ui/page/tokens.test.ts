/*
 * Holds the colours written out in tokens.css to those that themeColors works out from the first
 * light and first dark palette.
 */
import { readFileSync } from 'node:fs'
import { expect, test } from 'vitest'
import { cssColor } from '../model/color.ts'
import { darkColorPalettes, lightColorPalettes } from '../model/colorPalettes.ts'
import { themeColors } from '../model/themeColors.ts'

const tokens = readFileSync(new URL('./tokens.css', import.meta.url), 'utf8')
/**
 * A colour found only behind the media query cannot satisfy the light case.
 */
const [light = '', dark = ''] = tokens.split('@media (prefers-color-scheme: dark)')

test.each([
  ['light', light, lightColorPalettes[0]!],
  ['dark', dark, darkColorPalettes[0]!],
])('the first paint has the colours of the first %s palette', (_, css, palette) => {
  for (const [role, color] of Object.entries(themeColors(palette))) {
    expect(css).toContain(`--color-${role}: ${cssColor(color)};`)
  }
})
