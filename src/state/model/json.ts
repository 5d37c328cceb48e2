export type JsonValue = null | boolean | number | string | ExactNumber | JsonList | JsonObject

export type JsonList = readonly JsonValue[]

/** Keeps its keys in the order read. A plain object moves "2" to the front and takes "__proto__" for its own. */
export type JsonObject = ReadonlyMap<string, JsonValue>

/** A number that JavaScript would not write as it was read: 1.0, or an id beyond 2^53. */
interface ExactNumber {
  readonly literal: string
}

export function isJsonObject(value: JsonValue | undefined): value is JsonObject {
  return value instanceof Map
}

export function isJsonList(value: JsonValue | undefined): value is JsonList {
  return Array.isArray(value)
}

function isExactNumber(value: JsonValue | undefined): value is ExactNumber {
  return typeof value === 'object' && value !== null && 'literal' in value
}

/** The value as a number to reckon with, or null when it is none. */
export function jsonNumber(value: JsonValue | undefined): number | null {
  const number = isExactNumber(value) ? Number(value.literal) : value
  return typeof number === 'number' && Number.isFinite(number) ? number : null
}

/** The text that `JSON.stringify` would give, with every key and number as it came. */
export function encodeJson(value: JsonValue): string {
  if (isJsonObject(value)) {
    return `{${Array.from(value, ([key, entry]) => `${JSON.stringify(key)}:${encodeJson(entry)}`).join(',')}}`
  }
  if (isJsonList(value)) return `[${value.map(encodeJson).join(',')}]`
  return isExactNumber(value) ? value.literal : JSON.stringify(value)
}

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
  if (isExactNumber(a) && isExactNumber(b) && a.literal === b.literal) return true
  const number = jsonNumber(a)
  // Beyond 2^53 two different integers can read as the same number.
  return number !== null && number === jsonNumber(b) && Math.abs(number) <= Number.MAX_SAFE_INTEGER
}
