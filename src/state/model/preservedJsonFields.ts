import {
  deepJsonEquals,
  isJsonList,
  isJsonObject,
  type JsonList,
  type JsonObject,
  type JsonValue,
} from './json.ts'
import type { LenientJsonReader } from './lenientJsonReader.ts'

/** What a reader set aside under one key, and how it goes back when the record is written. */
type PreservedJsonField =
  /** `written` is what the record, freshly read, wrote itself; undefined when it left the key out. */
  | { readonly kind: 'value'; readonly raw: JsonValue; readonly written: JsonValue | undefined }
  | { readonly kind: 'entries'; readonly raw: JsonObject }
  | { readonly kind: 'items'; readonly raw: JsonList }

export type PreservedJsonFields = ReadonlyMap<string, PreservedJsonField>

/** `fresh` is the JSON that the record just read would write. */
export function collectPreservedJsonFields(
  reader: LenientJsonReader,
  fresh: JsonObject,
): PreservedJsonFields {
  const preserved = new Map<string, PreservedJsonField>()
  for (const [key, raw] of reader.unreadValues)
    preserved.set(key, { kind: 'value', raw, written: fresh.get(key) })
  for (const [key, raw] of reader.unreadEntries) preserved.set(key, { kind: 'entries', raw })
  for (const [key, raw] of reader.unreadItems) preserved.set(key, { kind: 'items', raw })
  return preserved
}

/** Puts what was set aside back into the JSON of a record, where the user has not changed the setting since. */
export function mergePreservedJsonFields(
  output: Map<string, JsonValue>,
  preserved: PreservedJsonFields,
): void {
  for (const [key, field] of preserved) {
    const merged = mergeField(output.get(key), field)
    if (merged !== undefined) output.set(key, merged)
  }
}

function mergeField(current: JsonValue | undefined, field: PreservedJsonField): JsonValue | undefined {
  if (field.kind === 'value') return deepJsonEquals(current, field.written) ? field.raw : current
  if (current === undefined) return field.raw
  if (field.kind === 'items') return isJsonList(current) ? [...current, ...field.raw] : current
  if (!isJsonObject(current)) return current
  return new Map([...current, ...field.raw.entries().filter(([key]) => !current.has(key))])
}

/** The fields without those of the given keys, so that a cleared setting does not come back. */
export function dropPreservedJsonKeys(
  preserved: PreservedJsonFields,
  keys: readonly string[],
): PreservedJsonFields {
  if (!keys.some((key) => preserved.has(key))) return preserved
  return new Map(preserved.entries().filter(([key]) => !keys.includes(key)))
}

/** The entries whose keys are in the list; the same map when that is all of them. */
export function filterMapByKeys<Value>(
  map: ReadonlyMap<string, Value>,
  keys: readonly string[],
): ReadonlyMap<string, Value> {
  if (map.keys().every((key) => keys.includes(key))) return map
  return new Map(map.entries().filter(([key]) => keys.includes(key)))
}
