/** A colour as one 32-bit number: alpha in the highest byte, then red, green and blue. */
export type Color = number

/**
 * Reads `RRGGBB` or `AARRGGBB`, with or without "#". Alpha comes first, as in stored tags and settings:
 * CSS would read the eight digits the other way round.
 */
export function parseHexColor(text: string | null | undefined): Color | null {
  const digits = text?.trim().replace(/^#/, '') ?? ''
  if (!/^([0-9a-f]{2})?[0-9a-f]{6}$/i.test(digits)) return null
  return Number.parseInt(digits.padStart(8, 'f'), 16)
}

export function cssColor(color: Color): string {
  const [alpha, ...rest] = hexBytes(color)
  return `#${rest.join('')}${alpha === 'ff' ? '' : alpha}`
}

/** Undefined where a style leaves the colour to what lies around. */
export function optionalCssColor(color: Color | null | undefined): string | undefined {
  return color == null ? undefined : cssColor(color)
}

/** The opaque colour that shows when `top` lies over the opaque colour `below`. */
export function blendOver(top: Color, below: Color, opacity = (top >>> 24) / 255): Color {
  const channel = (shift: number) =>
    Math.round(((top >>> shift) & 255) * opacity + ((below >>> shift) & 255) * (1 - opacity)) << shift
  return (0xff000000 | channel(16) | channel(8) | channel(0)) >>> 0
}

/** Contrast of two opaque colours from 1 to 21, as the accessibility guidelines count it. */
export function contrast(first: Color, second: Color): number {
  const [lighter, darker] = [luminance(first), luminance(second)].sort((a, b) => b - a) as [number, number]
  return (lighter + 0.05) / (darker + 0.05)
}

function luminance(color: Color): number {
  const [red, green, blue] = lightOf(color)
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue
}

function hexBytes(color: Color): string[] {
  return (color >>> 0).toString(16).padStart(8, '0').match(/../g) ?? []
}

/** What the browser says of a colour that is drawn: "rgb(45, 106, 78)" or "rgba(…)". Always opaque. */
export function parseCssRgb(text: string): Color {
  const [red = 0, green = 0, blue = 0] = (text.match(/[\d.]+/g) ?? []).map(Number)
  return rgbColor(red, green, blue)
}

/** An opaque colour of three channels from 0 to 255. */
export const rgbColor = (red: number, green: number, blue: number): Color =>
  (0xff000000 | (Math.round(red) << 16) | (Math.round(green) << 8) | Math.round(blue)) >>> 0

type Channels = readonly [red: number, green: number, blue: number]

export const channelsOf = (color: Color): Channels => [(color >>> 16) & 255, (color >>> 8) & 255, color & 255]

/** The channels from 0 to 1, as light instead of as stored. */
export function lightOf(color: Color): Channels {
  const light = (channel: number) => {
    const stored = channel / 255
    return stored <= 0.04045 ? stored / 12.92 : ((stored + 0.055) / 1.055) ** 2.4
  }
  const [red, green, blue] = channelsOf(color)
  return [light(red), light(green), light(blue)]
}
