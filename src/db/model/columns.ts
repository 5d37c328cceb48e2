/** Whole seconds since 1970: the form in which the database holds every time. */
export type UnixSeconds = number

export type ColumnKind = 'text' | 'integer' | 'real' | 'boolean' | 'time'

/** `Needed` says whether an insert must give the value. */
export interface Column<Value = unknown, Needed extends boolean = boolean> {
  readonly kind: ColumnKind
  readonly nullable: boolean
  readonly defaultSql?: string
  readonly constraint?: string
  /** Stands where the column is not called like its field. */
  readonly columnName?: string
  /** The server keeps it encrypted. */
  readonly encrypted?: true
  /** Never there: they carry the types. */
  readonly valueType?: Value
  readonly neededType?: Needed
}

const column = <Value>(kind: ColumnKind): Column<Value, true> => ({ kind, nullable: false })

export const text = column<string>('text')
export const integer = column<number>('integer')
export const real = column<number>('real')
export const boolean = column<boolean>('boolean')
export const time = column<UnixSeconds>('time')

export const orNull = <Value>(base: Column<Value, true>): Column<Value | null, false> => ({
  ...base,
  nullable: true,
  neededType: undefined,
})

export const withDefault = <Value extends string | number | boolean>(
  base: Column<Value, true>,
  value: Value,
): Column<Value, false> => ({ ...base, defaultSql: literal(base.kind, value), neededType: undefined })

export const timeOfInsert: Column<UnixSeconds, false> = {
  kind: 'time',
  nullable: false,
  defaultSql: "(CAST(strftime('%s', CURRENT_TIMESTAMP) AS INTEGER))",
}

/** Numbers only grow: one that was given out never comes back, also after its row is gone. */
export const ownNumber: Column<number, false> = {
  kind: 'integer',
  nullable: false,
  constraint: 'PRIMARY KEY AUTOINCREMENT',
}

export const encrypted = <Value, Needed extends boolean>(
  base: Column<Value, Needed>,
): Column<Value, Needed> => ({ ...base, encrypted: true })

function literal(kind: ColumnKind, value: string | number | boolean): string {
  if (typeof value === 'string') return `'${value.replaceAll("'", "''")}'`
  if (typeof value === 'boolean') return value ? '1' : '0'
  return kind === 'real' && Number.isInteger(value) ? value.toFixed(1) : String(value)
}
