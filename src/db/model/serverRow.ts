import type { ChangesOf, TableDescriptor } from './defineTable.ts'
import { tryParseDateTime } from './tryParseDateTime.ts'

export type ServerValue = string | number | boolean | null

/** A row, or some of its columns, as the server and the outbox hold it: by column name, times as text in UTC. */
export type ServerRow = Readonly<Record<string, ServerValue>>

export function toServerRow<T extends TableDescriptor>(
  table: T,
  row: { readonly [Field in keyof T['fields']]?: unknown },
): Record<string, ServerValue> {
  const result: Record<string, ServerValue> = {}
  for (const { field, name, kind } of table.columns) {
    const value = row[field] as ServerValue | undefined
    if (value === undefined) continue
    result[name] = kind === 'time' && typeof value === 'number' ? new Date(value * 1000).toISOString() : value
  }
  return result
}

/** Leaves out what the table does not know and times that cannot be read. */
export function fromServerRow<T extends TableDescriptor>(
  table: T,
  data: Readonly<Record<string, unknown>>,
): ChangesOf<T> {
  const result: Record<string, unknown> = {}
  for (const { field, name, kind } of table.columns) {
    const value = data[name]
    if (value === undefined) continue
    if (kind === 'time' && typeof value === 'string') {
      const milliseconds = tryParseDateTime(value)
      if (milliseconds !== undefined) result[field] = Math.floor(milliseconds / 1000)
    } else result[field] = kind === 'boolean' ? Boolean(value) : value
  }
  return result as ChangesOf<T>
}
