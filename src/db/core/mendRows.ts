import type { ColumnDefinition, TableDescriptor } from '../model/defineTable.ts'
import { tryParseDateTime } from '../model/tryParseDateTime.ts'

type Row = Record<string, unknown>

/**
 * SQLite keeps whatever was written, of any type. Each value becomes what its column declares, and a row in which one
 * cannot is left out: it must not take the others with it. It stays in the file.
 */
export function mendRows<Found extends object>(
  { columns }: Pick<TableDescriptor, 'columns'>,
  found: Found[],
  reportLeftOut: (row: Found) => void,
): Found[] {
  if (!found[0]) return found
  // A query may name only some of them.
  const read = columns.filter(({ field }) => field in found[0]!)
  let isBroken = false
  for (const row of found as Row[])
    for (const column of read) {
      const value = row[column.field]
      if (fits(column, value)) continue
      row[column.field] = mend(column, value)
      isBroken ||= row[column.field] === undefined
    }
  if (!isBroken) return found
  return found.filter((row) => {
    const isWhole = read.every(({ field }) => (row as Row)[field] !== undefined)
    if (!isWhole) reportLeftOut(row)
    return isWhole
  })
}

/** Whether a value is what the column declares, as it is read and as it may be written. */
export function fits({ kind, nullable }: ColumnDefinition, value: unknown): boolean {
  if (value === null) return nullable
  if (kind === 'text') return typeof value === 'string'
  if (kind === 'boolean') return typeof value === 'boolean'
  return kind === 'real' ? Number.isFinite(value) : Number.isSafeInteger(value)
}

function mend({ kind, nullable, defaultSql }: ColumnDefinition, value: unknown): unknown {
  if (kind === 'boolean') return value !== 0
  if (kind === 'text') {
    if (typeof value === 'number') return String(value)
  } else {
    const number = typeof value === 'string' ? readNumber(kind, value) : Number(value ?? Number.NaN)
    const wanted = kind === 'real' ? number : Math.trunc(number)
    if (Math.abs(wanted) <= Number.MAX_SAFE_INTEGER) return wanted
  }
  if (nullable) return null
  // A song of unknown age is better than none.
  if (kind === 'time') return 0
  const usual = /^'(.*)'$|^(-?[\d.]+)$/.exec(defaultSql ?? '')
  return usual ? (usual[1]?.replaceAll("''", "'") ?? Number(usual[2])) : undefined
}

function readNumber(kind: ColumnDefinition['kind'], text: string): number {
  const date = kind === 'time' ? tryParseDateTime(text) : undefined
  return date === undefined ? Number.parseFloat(text) : date / 1000
}
