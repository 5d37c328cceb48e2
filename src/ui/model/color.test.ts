/*
 * Checks reading, writing, blending and comparing colours, and the way to OKLCH and back.
 */
import { expect, test } from 'vitest'
import { blendOver, contrast, cssColor, parseHexColor } from './color.ts'
import { colorOfOklch, oklchOf } from './oklch.ts'

// Six digits become opaque; any other length but eight is refused.
test.each([
  ['#ff8800', 0xffff8800],
  ['FF8800', 0xffff8800],
  ['80FF0000', 0x80ff0000],
  [' #00ff00 ', 0xff00ff00],
  ['', null],
  ['#', null],
  ['#12345', null],
  ['#1234567', null],
  ['GG0000', null],
  [null, null],
])('%j is read as %d', (text, color) => expect(parseHexColor(text)).toBe(color))

test('writes alpha where CSS wants it', () => {
  expect(cssColor(0x80ff0000)).toBe('#ff000080')
  expect(cssColor(0xff00000a)).toBe('#00000a')
})

test('blends and compares as the eye does', () => {
  // Alpha 0x80 is 128 / 255, so white over black gives 128, or 0x80, in each channel.
  expect(blendOver(0x80ffffff, 0xff000000)).toBe(0xff808080)
  expect(contrast(0xffffffff, 0xff000000)).toBeCloseTo(21)
})

test('finds a colour again by its lightness, strength and hue', () => {
  for (const color of [0xff268bd2, 0xffffffff, 0xff000000, 0xff8da101, 0xffff0000]) {
    // Exact equality: rounding on the way back must restore every channel.
    expect(colorOfOklch(oklchOf(color))).toBe(color)
  }
})
