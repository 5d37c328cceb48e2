import { clamp } from '../../ui/model/clamp.ts'
import {
  isJsonList,
  isJsonObject,
  type JsonList,
  type JsonObject,
  type JsonValue,
  jsonNumber,
} from './json.ts'

/** Reads one object whose values may have any type. What it cannot use it sets aside, to be written back. */
export interface LenientJsonReader {
  readonly source: JsonObject
  readonly unreadValues: Map<string, JsonValue>
  readonly unreadEntries: Map<string, Map<string, JsonValue>>
  readonly unreadItems: Map<string, JsonValue[]>
}

export function createLenientJsonReader(source: JsonObject): LenientJsonReader {
  return { source, unreadValues: new Map(), unreadEntries: new Map(), unreadItems: new Map() }
}

export function hasUnreadJson({ unreadValues, unreadEntries, unreadItems }: LenientJsonReader): boolean {
  return unreadValues.size + unreadEntries.size + unreadItems.size > 0
}

interface JsonTypes {
  text: string
  truth: boolean
  integer: number
  object: JsonObject
  list: JsonList
}

const isOfType: { [Name in keyof JsonTypes]: (value: JsonValue) => boolean } = {
  text: (value) => typeof value === 'string',
  truth: (value) => typeof value === 'boolean',
  integer: (value) => Number.isSafeInteger(value),
  object: isJsonObject,
  list: isJsonList,
}

/** The value under the key, or null when it is missing, null or of another type. */
export function readLenientTyped<Type extends keyof JsonTypes>(
  reader: LenientJsonReader,
  key: string,
  type: Type,
): JsonTypes[Type] | null {
  const value = reader.source.get(key) ?? null
  if (value === null) return null
  if (isOfType[type](value)) return value as JsonTypes[Type]
  keepUnreadJsonValue(reader, key)
  return null
}

export function readLenientNum(reader: LenientJsonReader, key: string): number | null {
  const value = reader.source.get(key) ?? null
  const number = jsonNumber(value)
  if (value !== null && number === null) keepUnreadJsonValue(reader, key)
  return number
}

/** Cuts off a fraction and sets the raw value aside then. */
export function readLenientInt(reader: LenientJsonReader, key: string): number | null {
  const number = readLenientNum(reader, key)
  if (number === null) return null
  if (!Number.isSafeInteger(number)) keepUnreadJsonValue(reader, key)
  return Math.trunc(number)
}

/** Brings a number that was read under the key into its range. The raw value is set aside when that changes it. */
export function clampWithWarning(
  value: number,
  minimum: number,
  maximum: number,
  key: string,
  reader: LenientJsonReader,
): number {
  const clamped = clamp(value, minimum, maximum)
  if (clamped !== value) keepUnreadJsonValue(reader, key)
  return clamped
}

/** For readers of values with their own syntax, such as a name that nobody knows. */
export function keepUnreadJsonValue(reader: LenientJsonReader, key: string): void {
  const value = reader.source.get(key)
  if (value !== undefined) reader.unreadValues.set(key, value)
}

export function keepUnreadNestedJsonValue(
  reader: LenientJsonReader,
  key: string,
  innerKey: string,
  value: JsonValue,
): void {
  const entries = reader.unreadEntries.get(key) ?? new Map<string, JsonValue>()
  reader.unreadEntries.set(key, entries.set(innerKey, value))
}

export function keepUnreadJsonItem(reader: LenientJsonReader, key: string, item: JsonValue): void {
  const items = reader.unreadItems.get(key)
  if (items) items.push(item)
  else reader.unreadItems.set(key, [item])
}
