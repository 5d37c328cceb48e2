import { clamp } from '../../ui/model/clamp.ts'

/** The order with some ids at a place, wherever they stood before. A place beyond the end is the end. */
export function placeAt(order: readonly string[], ids: readonly string[], index: number): readonly string[] {
  const moved = new Set(ids)
  const others = order.filter((id) => !moved.has(id))
  return others.toSpliced(clamp(index, 0, others.length), 0, ...ids)
}
