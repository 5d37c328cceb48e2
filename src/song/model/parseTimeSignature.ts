/*
 * Reads text such as `6 / 8` into numerator and denominator, or gives null when it has another
 * form.
 */
import { parseWholeNumber } from './numberText.ts'

export function parseTimeSignature(value = ''): [numerator: number, denominator: number] | null {
  const [, above = '', below = ''] = /^(\d+)\s*\/\s*(\d+)$/.exec(value) ?? []
  const numerator = parseWholeNumber(above)
  const denominator = parseWholeNumber(below)
  // Zero is falsy, so 0/4 gives null.
  return numerator && denominator ? [numerator, denominator] : null
}
