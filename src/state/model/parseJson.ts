import type { JsonValue } from './json.ts'

/** Reads JSON without losing the digits of numbers. Gives undefined for any other text. */
export function parseJson(text: string): JsonValue | undefined {
  try {
    return JSON.parse(text, keepExactly)
  } catch {
    // Also what is nested so deeply that whoever walks through it would overflow the stack.
    return undefined
  }
}

function keepExactly(_: string, value: unknown, { source }: { readonly source?: string }): unknown {
  if (typeof value === 'number') return String(value) === source ? value : JSON.rawJSON(source!)
  const isObject = typeof value === 'object' && value !== null && !Array.isArray(value)
  return isObject ? new Map(Object.entries(value)) : value
}
