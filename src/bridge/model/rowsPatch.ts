/**
 * How one list becomes the next: rows at both ends that stay, and between them runs of old rows
 * (`[from, count]`) and new rows. A moved row costs a few numbers, a changed one itself.
 */
export interface RowsPatch {
  readonly head: number
  readonly tail: number
  readonly middle: readonly (
    | { readonly kept: readonly [from: number, count: number] }
    | { readonly row: unknown }
  )[]
}

/** Rows are the same when they are the same object. */
export function diffRows(previous: readonly unknown[], next: readonly unknown[]): RowsPatch {
  const shorter = Math.min(previous.length, next.length)
  let head = 0
  while (head < shorter && previous[head] === next[head]) head++
  let tail = 0
  while (tail < shorter - head && previous[previous.length - 1 - tail] === next[next.length - 1 - tail])
    tail++

  const oldIndexes = new Map<unknown, number>()
  for (let index = head; index < previous.length - tail; index++) oldIndexes.set(previous[index], index)

  const middle: ({ kept: [number, number] } | { row: unknown })[] = []
  for (const row of next.slice(head, next.length - tail)) {
    const oldIndex = oldIndexes.get(row)
    const last = middle.at(-1)
    if (oldIndex === undefined) middle.push({ row })
    else if (last && 'kept' in last && last.kept[0] + last.kept[1] === oldIndex) last.kept[1]++
    else middle.push({ kept: [oldIndex, 1] })
  }
  return { head, tail, middle }
}

export function patchRows(
  previous: readonly unknown[],
  { head, tail, middle }: RowsPatch,
): readonly unknown[] {
  const next = previous.slice(0, head)
  for (const part of middle) {
    if ('kept' in part)
      for (let index = 0; index < part.kept[1]; index++) next.push(previous[part.kept[0] + index])
    else next.push(part.row)
  }
  for (let index = previous.length - tail; index < previous.length; index++) next.push(previous[index])
  return next
}
