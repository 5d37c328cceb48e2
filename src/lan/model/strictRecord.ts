type Fields = Readonly<Record<string, (value: unknown) => unknown>>
type OptionalNames<Table extends Fields> = {
  [Name in keyof Table]: undefined extends ReturnType<Table[Name]> ? Name : never
}[keyof Table]
type RecordOf<Table extends Fields> = {
  readonly [Name in Exclude<keyof Table, OptionalNames<Table>>]: ReturnType<Table[Name]>
} & { readonly [Name in OptionalNames<Table>]?: ReturnType<Table[Name]> }

/**
 * Reads what a device wrote for another or for itself. Every field must be what its function expects, or else it throws:
 * a part that is guessed would end as a wrong file.
 */
export function strictRecord<const Table extends Fields>(table: Table): (value: unknown) => RecordOf<Table> {
  return (value) => {
    if (typeof value !== 'object' || !value) return refuse('object', value)
    const fields = Object.entries(table).map(([name, read]) => [name, read((value as never)[name])])
    return Object.fromEntries(fields) as RecordOf<Table>
  }
}

export const text = (value: unknown): string => (typeof value === 'string' ? value : refuse('text', value))

export const integer = (value: unknown): number =>
  Number.isFinite(value) ? Math.trunc(value as number) : refuse('number', value)

export const listOf =
  <Item>(read: (value: unknown) => Item) =>
  (value: unknown): readonly Item[] =>
    Array.isArray(value) ? value.map(read) : refuse('list', value)

/** Null counts as absent, and what is absent is not written. */
export const optional =
  <Value>(read: (value: unknown) => Value) =>
  (value: unknown): Value | undefined =>
    value == null ? undefined : read(value)

/** In lower-case hexadecimal digits. Files are named by it, so it must be nothing else. */
export const sha256Text = (value: unknown): string =>
  /^[0-9a-f]{64}$/.test(text(value)) ? (value as string) : refuse('SHA-256', value)

/** As text, in UTC. */
export const timeText = (value: unknown): string =>
  Number.isNaN(Date.parse(text(value))) ? refuse('time', value) : (value as string)

function refuse(expected: string, value: unknown): never {
  throw new TypeError(`Not a ${expected}: ${typeof value}`)
}
