import type { TableDescriptor } from './defineTable.ts'
import { type ServerRow, toServerRow } from './serverRow.ts'

/** What a change tells the server: the values that were written, without the times that every write sets. */
export function changePayload<T extends TableDescriptor>(
  table: T,
  values: { readonly [Field in keyof T['fields']]?: unknown },
): ServerRow {
  const { created_at, updated_at, ...payload } = toServerRow(table, values)
  return payload
}
