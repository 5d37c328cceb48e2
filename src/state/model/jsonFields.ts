import type { JsonField } from './jsonRecord.ts'
import { clampWithWarning, readLenientInt, readLenientNum, readLenientTyped } from './lenientJsonReader.ts'

interface NumberRules {
  /** A value that is not written, because every reader takes it anyway. */
  readonly leftOut?: number
  readonly minimum?: number
  readonly maximum?: number
}

function numberField(
  readNumber: typeof readLenientNum,
  fallback: number,
  rules: NumberRules,
): JsonField<number> {
  const { leftOut, minimum = -Infinity, maximum = Infinity } = rules
  return {
    read: (reader, key) => {
      const value = readNumber(reader, key)
      return value === null ? fallback : clampWithWarning(value, minimum, maximum, key, reader)
    },
    write: (value) => (value === leftOut ? undefined : value),
  }
}

export const realField = (fallback: number, rules: NumberRules = {}) =>
  numberField(readLenientNum, fallback, rules)

export const integerField = (fallback: number, rules: NumberRules = {}) =>
  numberField(readLenientInt, fallback, rules)

export const truthField = (
  fallback: boolean,
  rules: { readonly leftOut?: boolean } = {},
): JsonField<boolean> => ({
  read: (reader, key) => readLenientTyped(reader, key, 'truth') ?? fallback,
  write: (value) => (value === rules.leftOut ? undefined : value),
})

export const textField = (fallback: string): JsonField<string> => ({
  read: (reader, key) => readLenientTyped(reader, key, 'text') ?? fallback,
  write: (value) => value,
})

/** Null stands in the JSON when there is no text. */
export const nullableTextField: JsonField<string | null> = {
  read: (reader, key) => readLenientTyped(reader, key, 'text'),
  write: (value) => value,
}

/** The key is missing when there is no text. */
export const optionalTextField: JsonField<string | null> = {
  read: (reader, key) => readLenientTyped(reader, key, 'text'),
  write: (value) => value ?? undefined,
}

/** A colour as one integer, 0xAARRGGBB. The key is missing when there is none. */
export const optionalColorField: JsonField<number | null> = {
  read: (reader, key) => readLenientTyped(reader, key, 'integer'),
  write: (value) => value ?? undefined,
}

/** The key is missing when there is no number. */
export const optionalRealField: JsonField<number | null> = {
  read: readLenientNum,
  write: (value) => value ?? undefined,
}
