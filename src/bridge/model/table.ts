/** Rows with the same fields, which are named once: in a long list the names would be half of what crosses. */
export interface Table {
  readonly names: readonly string[]
  /** The values of all rows, one after the other. */
  readonly cells: readonly unknown[]
}

const shortest = 100

/** So many rows take both sides a few milliseconds: a longer list crosses in parts, and others have their turn. */
export const rowsOfPart = 2000

/** Returns nothing when the value is no long list of such rows. */
export function toTable(value: unknown): Table | undefined {
  if (!Array.isArray(value) || value.length < shortest || !isRecord(value[0])) return undefined
  const names = Object.keys(value[0])
  if (!names.length) return undefined
  const cells: unknown[] = []
  for (const row of value) {
    if (!isRecord(row)) return undefined
    let place = 0
    for (const name in row) {
      // JSON leaves out what is undefined; a cell cannot.
      if (name !== names[place++] || row[name] === undefined) return undefined
      cells.push(row[name])
    }
    if (place !== names.length) return undefined
  }
  return { names, cells }
}

export function fromTable({ names, cells }: Table): readonly unknown[] {
  const rows: unknown[] = []
  for (let start = 0; start < cells.length; start += names.length) {
    const row: Record<string, unknown> = {}
    for (let place = 0; place < names.length; place++) row[names[place]!] = cells[start + place]
    rows.push(row)
  }
  return rows
}

/** What JSON writes as an object with the same fields. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value) && !('toJSON' in value)
