import { type Color, lightOf } from '../../ui/model/color.ts'

/** A colour as L*a*b* in daylight (D65): lightness 0 to 100, green to red, blue to yellow. */
export function labColor(color: Color): readonly [lightness: number, a: number, b: number] {
  const [red, green, blue] = lightOf(color)
  const x = cubeRoot((0.4124 * red + 0.3576 * green + 0.1805 * blue) / 0.95047)
  const y = cubeRoot(0.2126 * red + 0.7152 * green + 0.0722 * blue)
  const z = cubeRoot((0.0193 * red + 0.1192 * green + 0.9505 * blue) / 1.08883)
  return [116 * y - 16, 500 * (x - y), 200 * (y - z)]
}

/** Straight near black, where the root is too steep. */
function cubeRoot(value: number): number {
  return value > 216 / 24389 ? Math.cbrt(value) : ((24389 / 27) * value + 16) / 116
}
