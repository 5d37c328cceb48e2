import { type Color, channelsOf, rgbColor } from './color.ts'

/** Hue in degrees; saturation and value from 0 to 1. */
export interface Hsv {
  readonly hue: number
  readonly saturation: number
  readonly value: number
}

/** A grey has no hue of its own: it keeps the one that is given, so that a picker does not jump to red. */
export function hsvOf(color: Color, hueOfGrey = 0): Hsv {
  const [red, green, blue] = channelsOf(color).map((channel) => channel / 255) as [number, number, number]
  const value = Math.max(red, green, blue)
  const range = value - Math.min(red, green, blue)
  if (range === 0) return { hue: hueOfGrey, saturation: 0, value }
  const sixths =
    value === red
      ? (green - blue) / range
      : value === green
        ? 2 + (blue - red) / range
        : 4 + (red - green) / range
  return { hue: (sixths * 60 + 360) % 360, saturation: range / value, value }
}

export function colorOfHsv({ hue, saturation, value }: Hsv): Color {
  const channel = (offset: number) => {
    const sixth = (offset + hue / 60) % 6
    return 255 * (value - value * saturation * Math.max(0, Math.min(sixth, 4 - sixth, 1)))
  }
  return rgbColor(channel(5), channel(3), channel(1))
}
