import type { Column } from './columns.ts'

export type Fields = Readonly<Record<string, Column>>

/** A column as SQL knows it, with the field that holds it in records. */
export interface ColumnDefinition extends Column {
  readonly field: string
  readonly name: string
}

export interface TableDescriptor<Name extends string = string, Declared extends Fields = Fields> {
  readonly name: Name
  readonly fields: Declared
  readonly columns: readonly ColumnDefinition[]
  /** The primary key. */
  readonly key: ColumnDefinition
  readonly uniqueKeys: readonly (readonly ColumnDefinition[])[]
  /** Its rows mean nothing elsewhere: a library that comes from another device loses them. */
  readonly isOfDevice?: true
  /** What stands between SELECT and FROM to read whole records: each column under its field's name. */
  readonly selection: string
}

/** A whole row, as it is read. */
export type RowOf<T extends TableDescriptor> = {
  readonly [Field in keyof T['fields']]: NonNullable<T['fields'][Field]['valueType']> | NullOf<T, Field>
}

/** The values of an insert: what is absent takes its default. */
export type NewRowOf<T extends TableDescriptor> = Pick<RowOf<T>, NeededFields<T>> & Partial<RowOf<T>>

/** The values of an update: what is absent stays, `null` clears. */
export type ChangesOf<T extends TableDescriptor> = Partial<RowOf<T>>

type NullOf<T extends TableDescriptor, Field extends keyof T['fields']> =
  null extends Exclude<T['fields'][Field]['valueType'], undefined> ? null : never

type NeededFields<T extends TableDescriptor> = {
  [Field in keyof T['fields']]: T['fields'][Field] extends Column<unknown, true> ? Field : never
}[keyof T['fields']]

export function defineTable<const Name extends string, Declared extends Fields>(
  name: Name,
  fields: Declared,
  {
    key = 'id',
    uniqueKeys = [],
    isOfDevice,
  }: { key?: keyof Declared & string; uniqueKeys?: (keyof Declared & string)[][]; isOfDevice?: true } = {},
): TableDescriptor<Name, Declared> {
  const columns = Object.entries(fields).map(([field, column]) => ({
    ...column,
    field,
    name: column.columnName ?? field.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`),
  }))
  const columnOf = (field: string) => columns.find((column) => column.field === field)!
  return {
    name,
    fields,
    columns,
    key: columnOf(key),
    uniqueKeys: uniqueKeys.map((unique) => unique.map(columnOf)),
    isOfDevice,
    selection: columns.map((column) => `"${column.name}" AS "${column.field}"`).join(', '),
  }
}
