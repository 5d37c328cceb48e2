import type { JsonObject, JsonValue } from './json.ts'
import { createLenientJsonReader, hasUnreadJson, type LenientJsonReader } from './lenientJsonReader.ts'
import {
  collectPreservedJsonFields,
  dropPreservedJsonKeys,
  mergePreservedJsonFields,
  type PreservedJsonFields,
} from './preservedJsonFields.ts'

/** How one field of a record stands in JSON. */
export interface JsonField<Value> {
  /** The key in JSON, when it is not the field's name. */
  readonly key?: string
  read(reader: LenientJsonReader, key: string): Value
  /** Without a result the key is left out. */
  write(value: Value): JsonValue | undefined
}

/** What a record carries along, so that a build that knows more finds its values again. */
interface KeptJson {
  /** The entries whose keys this build does not know. */
  readonly extraJsonKeys: JsonObject
  /** The values that this build could not read. */
  readonly preservedJsonFields: PreservedJsonFields
}

type JsonFields = Readonly<Record<string, JsonField<unknown>>>
type FieldValues<Fields> = {
  readonly [Name in keyof Fields]: Fields[Name] extends JsonField<infer Value> ? Value : never
}
type JsonRecord<Fields> = FieldValues<Fields> & KeptJson

interface JsonRecordForm<Type extends KeptJson> {
  read(source: JsonObject): Type
  write(record: Type): JsonObject
  /** An absent change leaves its field. Null clears it, together with the raw value that would come back. */
  copy(record: Type, changes: Partial<Type>): Type
}

const nothingKept: KeptJson = { extraJsonKeys: new Map(), preservedJsonFields: new Map() }

/** One table of fields, in the order in which they are written, reads, writes and copies a record. */
export function defineJsonRecord<Fields extends JsonFields>(
  fields: Fields,
  /** Keys that are read but never written. */
  formerKeys: readonly string[] = [],
): JsonRecordForm<JsonRecord<Fields>> {
  type Type = JsonRecord<Fields>
  const table = Object.entries(fields).map(([name, field]) => ({ name, field, key: field.key ?? name }))
  const knownKeys = new Set([...table.map(({ key }) => key), ...formerKeys])

  function read(source: JsonObject): Type {
    const reader = createLenientJsonReader(source)
    const values = Object.fromEntries(table.map(({ name, field, key }) => [name, field.read(reader, key)]))
    const extra = source
      .entries()
      .filter(([key]) => !knownKeys.has(key))
      .toArray()
    const record = { ...values, ...nothingKept } as Type
    return {
      ...record,
      ...(extra.length > 0 && { extraJsonKeys: new Map(extra) }),
      ...(hasUnreadJson(reader) && {
        preservedJsonFields: collectPreservedJsonFields(reader, write(record)),
      }),
    }
  }

  function write(record: Type): JsonObject {
    const output = new Map<string, JsonValue>()
    for (const { name, field, key } of table) {
      const value = field.write(record[name as keyof Type])
      if (value !== undefined) output.set(key, value)
    }
    mergePreservedJsonFields(output, record.preservedJsonFields)
    for (const [key, value] of record.extraJsonKeys) if (!output.has(key)) output.set(key, value)
    return output
  }

  function copy(record: Type, changes: Partial<Type>): Type {
    const given = Object.entries(changes).filter(([, value]) => value !== undefined)
    const cleared = table.filter(({ name }) => changes[name as keyof Type] === null).map(({ key }) => key)
    const preservedJsonFields = dropPreservedJsonKeys(record.preservedJsonFields, cleared)
    return { ...record, preservedJsonFields, ...Object.fromEntries(given) }
  }

  return { read, write, copy }
}
