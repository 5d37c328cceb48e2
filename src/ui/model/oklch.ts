/*
 * Converts colours to Oklch and back, so that lightness can be changed while strength and hue
 * stay. The way there takes linear light through a matrix, cube roots and a second matrix, then
 * turns the two colour axes into a length and an angle. The way back undoes these steps in reverse
 * order and ends in stored channels from 0 to 255.
 */
import { clamp } from './clamp.ts'
import { type Color, lightOf, rgbColor } from './color.ts'

/** A colour as the eye sorts it: lightness 0 to 1, strength of colour, and the angle of its hue. */
type Oklch = Readonly<{ lightness: number; chroma: number; hue: number }>

export function oklchOf(color: Color): Oklch {
  const [r, g, b] = lightOf(color)
  const l = Math.cbrt(0.4122214708 * r + 0.5363325363 * g + 0.0514459929 * b)
  const m = Math.cbrt(0.2119034982 * r + 0.6806995451 * g + 0.1073969566 * b)
  const s = Math.cbrt(0.0883024619 * r + 0.2817188376 * g + 0.6299787005 * b)
  const x = 1.9779984951 * l - 2.428592205 * m + 0.4505937099 * s
  const y = 0.0259040371 * l + 0.7827717662 * m - 0.808675766 * s
  const lightness = 0.2104542553 * l + 0.793617785 * m - 0.0040720468 * s
  return { lightness, chroma: Math.hypot(x, y), hue: Math.atan2(y, x) }
}

/** The opaque colour; one that no screen can show loses strength until it can be shown. */
export function colorOfOklch({ lightness, chroma, hue }: Oklch): Color {
  const channels = linearChannels(lightness, chroma * Math.cos(hue), chroma * Math.sin(hue))
  // The small margin lets rounding errors of the matrices pass; clamp cuts them off below.
  const shown = channels.every((value) => value > -0.0005 && value < 1.0005)
  // Each call takes a twentieth of the chroma, so 0.3 falls below the limit of 0.001 after 112
  // calls at most, and what remains is clamped.
  if (!shown && chroma > 0.001) return colorOfOklch({ lightness, chroma: chroma * 0.95, hue })
  return rgbColor(...(channels.map((value) => 255 * encoded(clamp(value, 0, 1))) as Triple))
}

type Triple = [number, number, number]

function encoded(value: number): number {
  return value <= 0.0031308 ? value * 12.92 : 1.055 * value ** (1 / 2.4) - 0.055
}

function linearChannels(lightness: number, x: number, y: number): Triple {
  const l = (lightness + 0.3963377774 * x + 0.2158037573 * y) ** 3
  const m = (lightness - 0.1055613458 * x - 0.0638541728 * y) ** 3
  const s = (lightness - 0.0894841775 * x - 1.291485548 * y) ** 3
  return [
    4.0767416621 * l - 3.3077115913 * m + 0.2309699292 * s,
    -1.2684380046 * l + 2.6097574011 * m - 0.3413193965 * s,
    -0.0041960863 * l - 0.7034186147 * m + 1.707614701 * s,
  ]
}
