import type { Column } from './columns.ts'

export type Fields = Readonly<Record<string, Column>>

/** A column as SQL knows it, with the field that holds it in records. */
export interface TableColumn extends Column {
  readonly field: string
  readonly name: string
}

export interface Table<Name extends string = string, Declared extends Fields = Fields> {
  readonly name: Name
  readonly fields: Declared
  readonly columns: readonly TableColumn[]
  /** The primary key. */
  readonly key: TableColumn
  readonly uniqueKeys: readonly (readonly TableColumn[])[]
  /** What stands between SELECT and FROM to read whole records: each column under its field's name. */
  readonly selection: string
}

/** A whole row, as it is read. */
export type RowOf<T extends Table> = {
  readonly [Field in keyof T['fields']]: NonNullable<T['fields'][Field]['valueType']> | NullOf<T, Field>
}

/** The values of an insert: what is absent takes its default. */
export type NewRowOf<T extends Table> = Pick<RowOf<T>, NeededFields<T>> & Partial<RowOf<T>>

/** The values of an update: what is absent stays, `null` clears. */
export type ChangesOf<T extends Table> = Partial<RowOf<T>>

type NullOf<T extends Table, Field extends keyof T['fields']> =
  null extends Exclude<T['fields'][Field]['valueType'], undefined> ? null : never

type NeededFields<T extends Table> = {
  [Field in keyof T['fields']]: T['fields'][Field] extends Column<unknown, true> ? Field : never
}[keyof T['fields']]

export function defineTable<const Name extends string, Declared extends Fields>(
  name: Name,
  fields: Declared,
  {
    key = 'id',
    uniqueKeys = [],
  }: { key?: keyof Declared & string; uniqueKeys?: (keyof Declared & string)[][] } = {},
): Table<Name, Declared> {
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
    selection: columns.map((column) => `"${column.name}" AS "${column.field}"`).join(', '),
  }
}
