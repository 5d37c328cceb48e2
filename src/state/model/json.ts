/** A number that JavaScript would not write as it was read, such as 1.0 or an id beyond 2^53, is raw. */
export type JsonValue = null | boolean | number | string | RawJSON | JsonList | JsonObject

export type JsonList = readonly JsonValue[]

/** No plain object: that takes "__proto__" for its own. */
export type JsonObject = ReadonlyMap<string, JsonValue>

export function isJsonObject(value: JsonValue | undefined): value is JsonObject {
  return value instanceof Map
}

export function isJsonList(value: JsonValue | undefined): value is JsonList {
  return Array.isArray(value)
}

/** The value as a number to reckon with, or null when it is none. */
export function jsonNumber(value: JsonValue | undefined): number | null {
  const number = JSON.isRawJSON(value) ? Number(value.rawJSON) : value
  return typeof number === 'number' && Number.isFinite(number) ? number : null
}

/** The text that `JSON.stringify` would give, with every number as it came. */
export const encodeJson = (value: JsonValue): string =>
  JSON.stringify(value, (_, value) => (value instanceof Map ? Object.fromEntries(value) : value))

/** Objects are equal in any order of their keys, numbers by value: 1 equals 1.0. */
export function deepJsonEquals(a: JsonValue | undefined, b: JsonValue | undefined): boolean {
  if (a === b) return true
  if (isJsonObject(a)) {
    return (
      isJsonObject(b) &&
      a.size === b.size &&
      a.entries().every(([key, value]) => b.has(key) && deepJsonEquals(value, b.get(key)))
    )
  }
  if (isJsonList(a)) {
    return isJsonList(b) && a.length === b.length && a.every((item, index) => deepJsonEquals(item, b[index]))
  }
  if (JSON.isRawJSON(a) && JSON.isRawJSON(b) && a.rawJSON === b.rawJSON) return true
  const number = jsonNumber(a)
  // Beyond 2^53 two different integers can read as the same number.
  return number !== null && number === jsonNumber(b) && Math.abs(number) <= Number.MAX_SAFE_INTEGER
}
