/**
 * Answers `next` with every part that did not change replaced by the old object, and the old value itself when
 * nothing changed. Screens then compare with `===`. Rows are matched by `id` where they have one, else by place.
 */
export function keepIdentity<T>(previous: T | undefined, next: T): T {
  if (previous === undefined) return next
  if (Array.isArray(previous) && Array.isArray(next)) return keepRows(previous, next) as T
  return sameValue(previous, next) ? previous : next
}

function keepRows(previous: readonly unknown[], next: readonly unknown[]): readonly unknown[] {
  let byId: Map<unknown, unknown> | undefined
  let same = previous.length === next.length
  const rows = next.map((row, index) => {
    const atPlace = previous[index]
    if (sameValue(atPlace, row)) return atPlace
    same = false
    const id = idOf(row)
    if (id === undefined) return row
    byId ??= new Map(previous.map((old) => [idOf(old), old]))
    const old = byId.get(id)
    return sameValue(old, row) ? old : row
  })
  return same ? previous : rows
}

const idOf = (row: unknown): unknown =>
  typeof row === 'object' && row !== null ? (row as { id?: unknown }).id : undefined

export function sameValue(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true
  if (typeof a !== 'object' || typeof b !== 'object' || a === null || b === null) return false
  if (Array.isArray(a) || a instanceof Uint8Array) {
    if (a.constructor !== b.constructor) return false
    const other = b as unknown as ArrayLike<unknown>
    if (a.length !== other.length) return false
    for (let index = 0; index < a.length; index++) if (!sameValue(a[index], other[index])) return false
    return true
  }
  if (Array.isArray(b) || Object.getPrototypeOf(a) !== Object.getPrototypeOf(b)) return false
  const left = a as Record<string, unknown>
  const right = b as Record<string, unknown>
  let count = 0
  for (const key in left) {
    if (!sameValue(left[key], right[key])) return false
    count++
  }
  for (const _ in right) count--
  return count === 0
}
