/**
 * How one list becomes the next: rows at both ends that stay, and between them runs of old rows
 * (`[from, count]`) and of new ones. A moved row costs a few numbers, a changed one itself.
 */
export interface RowsPatch {
  readonly head: number
  readonly tail: number
  readonly middle: readonly (
    | { readonly kept: readonly [from: number, count: number] }
    | { readonly rows: readonly unknown[] }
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

  const end = previous.length - tail
  const placeOf = createPlaceFinder(previous, head, end)
  const middle: ({ kept: [number, number] } | { rows: unknown[] })[] = []
  let run: [from: number, count: number] | undefined
  let newRows: unknown[] | undefined
  /** Where the old list goes on after what was found last. */
  let following = head
  /** A number costs as much as its old place, so it is not looked for where the old list goes on soon after it. */
  const isNewNumber = (index: number): boolean => {
    if (typeof next[index] !== 'number' || following >= end) return false
    return next.slice(index + 1, index + 1 + fewLooks).includes(previous[following])
  }
  for (let index = head; index < next.length - tail; index++) {
    const row = next[index]
    const follows = following < end && previous[following] === row
    const place = follows ? following : isNewNumber(index) ? -1 : placeOf(row)
    if (place < 0) {
      run = undefined
      if (!newRows) {
        newRows = []
        middle.push({ rows: newRows })
      }
      newRows.push(row)
      continue
    }
    newRows = undefined
    if (run && place === run[0] + run[1]) run[1]++
    else {
      run = [place, 1]
      middle.push({ kept: run })
    }
    following = place + 1
  }
  return { head, tail, middle }
}

// After so many, a table of all rows costs less than looking for each.
const fewLooks = 20

function createPlaceFinder(rows: readonly unknown[], start: number, end: number): (row: unknown) => number {
  let looks = 0
  let places: Map<unknown, number> | undefined
  return (row) => {
    if (++looks <= fewLooks) {
      const place = rows.indexOf(row, start)
      return place < end ? place : -1
    }
    if (!places) {
      places = new Map()
      for (let index = start; index < end; index++) places.set(rows[index], index)
    }
    return places.get(row) ?? -1
  }
}

export function patchRows(
  previous: readonly unknown[],
  { head, tail, middle }: RowsPatch,
): readonly unknown[] {
  const parts = middle.map((part) =>
    'kept' in part ? previous.slice(part.kept[0], part.kept[0] + part.kept[1]) : part.rows,
  )
  return previous.slice(0, head).concat(parts.flat(), previous.slice(previous.length - tail))
}
