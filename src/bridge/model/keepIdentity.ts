/**
 * Returns `next` with every part that did not change replaced by the old object, and the old value itself when
 * nothing changed. Screens then compare with `===`. Rows are matched by `id` where they have one, else by index.
 */
export function keepIdentity<T>(previous: T | undefined, next: T): T {
  if (previous === undefined) return next
  if (Array.isArray(previous) && Array.isArray(next)) return keepRows(previous, next) as T
  return sameValue(previous, next) ? previous : next
}

/** Keeps the identity of what one place shows, from each value to the next. */
export function createKeeper<T>(): (next: T) => T {
  let last: T | undefined
  return (next) => {
    last = keepIdentity(last, next)
    return last
  }
}

const keepRows = (previous: readonly unknown[], next: readonly unknown[]): readonly unknown[] =>
  keepList(previous, next.map(createRowKeeper(previous)))

/** Returns the old list when the new one holds the same. */
export const keepList = (
  previous: readonly unknown[] | undefined,
  next: readonly unknown[],
): readonly unknown[] =>
  previous?.length === next.length && next.every((row, index) => row === previous[index]) ? previous : next

/** The same for rows that come one after the other. */
export function createRowKeeper(previous: readonly unknown[]): (row: unknown, index: number) => unknown {
  let byId: Map<unknown, unknown> | undefined
  return (row, index) => {
    const before = previous[index]
    if (sameValue(before, row)) return before
    const id = idOf(row)
    if (id === undefined) return row
    byId ??= new Map(previous.map((old) => [idOf(old), old]))
    const old = byId.get(id)
    return sameValue(old, row) ? old : row
  }
}

const idOf = (row: unknown): unknown =>
  typeof row === 'object' && row !== null ? (row as { id?: unknown }).id : undefined

export function sameValue(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true
  if (Array.isArray(a))
    return Array.isArray(b) && a.length === b.length && a.every((value, index) => sameValue(value, b[index]))
  if (!isRecord(a) || !isRecord(b)) return false
  // Counting is twice as fast as lists of keys, and long lists of rows are compared after each change.
  let more = 0
  for (const key in a) {
    if (!sameValue(a[key], b[key])) return false
    more++
  }
  for (const _ in b) more--
  return more === 0
}

/** A map or a set is none: its keys don't tell what it holds. */
function isRecord(value: unknown): value is Readonly<Record<string, unknown>> {
  if (typeof value !== 'object' || value === null) return false
  const prototype = Object.getPrototypeOf(value)
  return prototype === null || prototype === Object.prototype
}
