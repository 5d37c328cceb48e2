/** A row as it is stored. Another build may have written more than this one understands. */
export type StoredRow = Readonly<Record<string, unknown>>

/** Rows of any kind, and whatever else stands between them. */
export type StoredRows = readonly unknown[]

export type Direction = 'inbound' | 'outbound'

export const isObject = (value: unknown): value is StoredRow =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

export const memberOf = <const Member extends string>(members: readonly Member[], value: unknown) =>
  members.find((member) => member === value)

/** A number as it counts in a row; nothing else is one. */
export const wholeNumber = (value: unknown): number | undefined =>
  typeof value === 'number' && Number.isFinite(value) ? Math.trunc(value) : undefined

export const textOf = (value: unknown): string | undefined => (typeof value === 'string' ? value : undefined)

const hasId = (row: unknown, id: string) => isObject(row) && row.id === id

/** A change that is undefined takes its key out; what this build does not know of the row stays. */
export const changeRow = (rows: StoredRows, id: string, change: StoredRow): StoredRows =>
  rows.map((row) => {
    if (!isObject(row) || row.id !== id) return row
    const changed = Object.entries({ ...row, ...change }).filter(([, value]) => value !== undefined)
    return Object.fromEntries(changed)
  })

export const removeRow = (rows: StoredRows, id: string): StoredRows => rows.filter((row) => !hasId(row, id))

/** Puts a row where another one stands. What stands between the rows of a list stays where it is. */
export function moveRow(rows: StoredRows, list: readonly string[], id: string, to: number): StoredRows {
  const places = rows.flatMap((row, place) => (list.some((id) => hasId(row, id)) ? place : []))
  const order = list.filter((other) => other !== id)
  order.splice(to, 0, id)
  const moved = [...rows]
  for (const [index, place] of places.entries()) moved[place] = rows.find((row) => hasId(row, order[index]!))
  return moved
}
