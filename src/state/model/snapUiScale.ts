import { interfaceScales } from '../../ui/model/interfaceScale.ts'

/** The nearest size that can be chosen, the smaller one of two as near. */
export function snapUiScale(scale: number): number {
  // Halfway between two sizes the distances differ by a rounding error.
  const distance = (size: number) => Math.round(Math.abs(size - scale) * 1e9)
  return interfaceScales.reduce((best, size) => (distance(size) < distance(best) ? size : best))
}
