import type { JsonValue } from './json.ts'

/** No settings are nested like this; what is would overflow the stack of whoever walks through it. */
const deepestLevel = 1000

/** Reads JSON without losing the order of keys or the digits of numbers. Gives undefined for any other text. */
export function parseJson(text: string): JsonValue | undefined {
  try {
    JSON.parse(text)
    // The syntax is proven now: commas and colons can be skipped like spaces.
    return createReader(text)(0)
  } catch {
    return undefined
  }
}

function createReader(text: string): (level: number) => JsonValue {
  const gap = /[\s,:]*/y
  const word = /[^\s,\]}]+/y
  let at = 0

  function take(pattern: RegExp): string {
    pattern.lastIndex = at
    const found = pattern.exec(text)?.[0] ?? ''
    at += found.length
    return found
  }

  function next(): string | undefined {
    take(gap)
    return text[at]
  }

  function readText(): string {
    const start = at
    let escaped = false
    for (at++; text[at] !== '"'; at++) {
      if (text[at] !== '\\') continue
      escaped = true
      at++
    }
    at++
    return escaped ? JSON.parse(text.slice(start, at)) : text.slice(start + 1, at - 1)
  }

  function readWord(): JsonValue {
    const literal = take(word)
    const value: boolean | number | null = JSON.parse(literal)
    return typeof value === 'number' && String(value) !== literal ? { literal } : value
  }

  return function readValue(level): JsonValue {
    if (level > deepestLevel) throw new RangeError('JSON nested too deeply')
    switch (next()) {
      case '{': {
        const object = new Map<string, JsonValue>()
        at++
        while (next() !== '}') object.set(readText(), readValue(level + 1))
        at++
        return object
      }
      case '[': {
        const list: JsonValue[] = []
        at++
        while (next() !== ']') list.push(readValue(level + 1))
        at++
        return list
      }
      case '"':
        return readText()
      default:
        return readWord()
    }
  }
}
